import { randomUUID } from "node:crypto"
import { type LocalCloud, type Options, startLocalCloud } from "./start"

type Body = Record<string, unknown>

/** An error response of the API. */
class RefusedError extends Error {
  constructor(
    readonly code: string,
    message: string
  ) {
    super(message)
  }
}

export interface User {
  email: string
  id: number
  key: string
  baseFolder: string
  get: <T = unknown>(path: string) => Promise<T>
  post: <T = unknown>(path: string, body?: Body) => Promise<T>
  /** Sends one chunk of a file. */
  sendChunk: (chunk: Chunk, bytes?: string | Buffer) => Promise<{ bucket: string; region: string }>
  /**
   * `addFile` and `addFolder` return the new item's UUID. They fake the encrypted fields and the hash from the name.
   */
  addFile: (name: string, parent: string) => Promise<string>
  addFolder: (name: string, parent: string) => Promise<string>
}

export interface Chunk {
  uuid: string
  index: number
  parent: string
  uploadKey?: string
  hash?: string
}

/** Returns the "upload/done" body for a file whose single chunk has already been sent. */
export const newFile = (uuid: string, name: string) => ({
  uuid,
  name: `${name}, for links`,
  nameHashed: name,
  size: "size",
  chunks: 1,
  mime: "mime",
  rm: "rm",
  metadata: `${name}, sealed as ${uuid}`,
  version: 2,
  uploadKey: "upload key"
})

/** Starts a platform and returns it together with a minimal HTTP client. */
export async function testPlatform(options: Options = {}) {
  const cloud: LocalCloud = await startLocalCloud(options)
  return { ...cloud, ...clientOf(cloud.address) }
}

/** Returns a minimal HTTP client. Its users have fake keys, since the server accepts any string over 16 characters. */
export function clientOf(address: string) {
  async function user(name: string): Promise<User> {
    const email = `${name}@orvex.test`
    const sealed = (what: string) => `${what} of ${name}, sealed`
    const password = sealed("password")
    await call(address, "", "POST", "register", { email, password, salt: "salt", authVersion: 2 })
    const login = { email, password, twoFactorCode: "ZZZZZZ", authVersion: 2 }
    const { apiKey: key } = await call<{ apiKey: string }>(address, "", "POST", "login", login)
    const get = <T>(path: string) => call<T>(address, key, "GET", path)
    const post = <T>(path: string, body: Body = {}) => call<T>(address, key, "POST", path, body)
    await post("user/keyPair/set", { publicKey: sealed("public key"), privateKey: sealed("private key") })
    const { id } = await get<{ id: number }>("user/info")
    const { uuid: baseFolder } = await get<{ uuid: string }>("user/baseFolder")

    const sendChunk = (
      { uuid, index, parent, uploadKey = "upload key", hash }: Chunk,
      bytes: string | Buffer = "chunk"
    ) => {
      const query = new URLSearchParams({ uuid, index: String(index), parent, uploadKey, ...(hash && { hash }) })
      return readResponse<{ bucket: string; region: string }>(
        fetch(`${address}/v3/file/upload/chunk?${query.toString()}`, {
          method: "POST",
          headers: { Authorization: `Bearer ${key}` },
          body: bytes
        })
      )
    }
    const addFile = async (name: string, parent: string) => {
      const uuid = randomUUID()
      await sendChunk({ uuid, index: 0, parent })
      await post("upload/done", newFile(uuid, name))
      return uuid
    }
    const addFolder = async (name: string, parent: string) => {
      const uuid = randomUUID()
      await post("dir/create", { uuid, name: `${name}, sealed`, nameHashed: name, parent })
      return uuid
    }
    return { email, id, key, baseFolder, get, post, sendChunk, addFile, addFolder }
  }

  return {
    user,
    open: <T = unknown>(path: string, body: Body) => call<T>(address, "", "POST", path, body),
    control: <T = unknown>(method: "GET" | "POST" | "DELETE", path: string, body?: Body) =>
      readResponse<T>(
        fetch(`${address}/control/${path}`, {
          method,
          headers: { "Content-Type": "application/json" },
          body: body && JSON.stringify(body)
        })
      )
  }
}

const call = <T>(address: string, key: string, method: string, path: string, body?: Body): Promise<T> =>
  readResponse<T>(
    fetch(`${address}/v3/${path}`, {
      method,
      headers: { Authorization: `Bearer ${key}` },
      body: body && JSON.stringify(body)
    })
  )

async function readResponse<T>(request: Promise<Response>): Promise<T> {
  const answer = (await (await request).json()) as { data: T } | { error: { code: string; message: string } }
  if ("error" in answer) throw new RefusedError(answer.error.code, answer.error.message)
  return answer.data
}
