import { entryAt, fileAt, listFolder, moveFile, moveFolder, place, remove, UNFINISHED } from "@/device/web/opfs"
import { sendRequest } from "../../device/sendRequest"
import { webPrimitives } from "../../sdk/crypto/primitives-web"
import type { Files, HttpRequest, NewFile, SDKHost } from "../../sdk/host"
import { wasmSha512 } from "./wasmSha512"

const primitives = webPrimitives()

/** Creates the SDK host for the web worker, the only context that has synchronous file access handles. */
export const webHost = (addresses: SDKHost["addresses"]): SDKHost => ({
  environment: "node",
  crypto: { ...primitives, sha512: wasmSha512(() => primitives.sha512()) },
  // `crypto.subtle` is undefined on pages served over plain HTTP.
  sha512:
    (crypto.subtle as SubtleCrypto | undefined) &&
    (async data => new Uint8Array(await crypto.subtle.digest("SHA-512", data))),
  http: ({ body, ...request }) => sendRequest({ ...request, body: nonBlocking(body) }),
  files,
  tmpPath: "/cache",
  variables: {},
  addresses
})

/** Bodies up to this size are sent as they are, because a blob costs more than it saves. */
const MAX_DIRECT_BYTES = 64 * 1024

/**
 * Wraps a large body in a blob. Otherwise Chromium blocks the whole worker until the server has received the body, which
 * takes seconds over a slow connection.
 */
const nonBlocking = (body: HttpRequest["body"]) =>
  body instanceof Uint8Array && body.length > MAX_DIRECT_BYTES ? new Blob([body]) : body

const files: Files = {
  async stat(path) {
    const entry = await entryAt(path)
    if (entry?.kind !== "file") return entry && { kind: "folder", size: 0, modified: 0 }
    const { size, lastModified } = await entry.getFile()
    return { kind: "file", size, modified: lastModified }
  },
  list: async path => (await listFolder(path)).map(({ name }) => name),
  async open(path) {
    const file = await fileAt(path)
    return {
      read: async (offset, length) => new Uint8Array(await file.slice(offset, offset + length).arrayBuffer()),
      close: async () => {}
    }
  },
  create,
  async ensureFolder(path) {
    await place(`${path}/-`, true)
  },
  async move(from, to) {
    if (from === to) return
    if ((await entryAt(from))?.kind !== "directory") return moveFile(from, to)
    await remove(to)
    await moveFolder(from, to)
  },
  remove
}

async function create(path: string): Promise<NewFile> {
  const unfinished = `${UNFINISHED}/${crypto.randomUUID()}`
  const { folder, name } = await place(unfinished, true)
  const file = await folder.getFileHandle(name, { create: true })
  const handle = await file.createSyncAccessHandle()
  return {
    async write(bytes, at) {
      if (handle.write(bytes, { at }) !== bytes.length) throw new Error("There is no space left on this device.")
    },
    async finish() {
      handle.flush()
      handle.close()
      const target = await place(path, true)
      // This reference is needed: Chromium never completes `createSyncAccessHandle` if `file` is garbage-collected meanwhile.
      await file.move(target.folder, target.name)
    },
    async discard() {
      handle.close()
      await remove(unfinished)
    }
  }
}
