/*
 * Gives file access on the real disk, below a temporary folder that is made when the module loads
 * and removed when the process exits. Paths go to Node as they are given, so callers build them
 * from the documents and cache folders. A missing path is an ordinary answer for some methods:
 * size gives null and list gives an empty array, whereas read and text reject.
 */
import { mkdirSync, mkdtempSync, rmSync } from "node:fs"
import { appendFile, cp, mkdir, readdir, readFile, rename, rm, stat, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { dirname, join } from "node:path"
import type { Entry, Files } from "@/device/files"

const root = mkdtempSync(join(tmpdir(), "orvex-files-"))
// An exit handler can only finish synchronous work, hence rmSync.
process.on("exit", () => rmSync(root, { recursive: true, force: true }))

const missing = () => null

export const files: Files = {
  documents: `${root}/documents`,
  cache: `${root}/cache`,
  copies: [`${root}/cache`],
  ensureFolder: path => void mkdirSync(path, { recursive: true }),
  url: path => `file://${path}`,
  exists: async path => (await stat(path).catch(missing)) !== null,
  async size(path) {
    const found = await stat(path).catch(missing)
    // A file gives its own size and a missing path gives null. Only a folder goes on to the
    // recursive sum, so one with files of 3 and 5 bytes gives 8.
    if (!found?.isDirectory()) return found?.size ?? null
    const sizes = await Promise.all((await files.list(path)).map(entry => files.size(join(path, entry.name))))
    return sizes.reduce<number>((sum, size) => sum + (size ?? 0), 0)
  },
  async list(path) {
    const entries = await readdir(path, { withFileTypes: true }).catch(() => [])
    return Promise.all(
      entries.map(async (entry): Promise<Entry> => {
        if (entry.isDirectory()) return { name: entry.name, kind: "folder", size: 0 }
        return { name: entry.name, kind: "file", size: (await stat(join(path, entry.name))).size }
      })
    )
  },
  read: async (path, start, end) => new Uint8Array(await readFile(path)).slice(start, end),
  text: path => readFile(path, "utf8"),
  stream: path =>
    new ReadableStream({
      async start(reader) {
        reader.enqueue(await files.read(path))
        reader.close()
      }
    }),
  async write(path, content) {
    // The pieces are gathered before the disk is touched, so a stream that fails halfway leaves an
    // existing file as it was. Each piece is copied in case its source reuses the buffer.
    const pieces: Uint8Array[] = []
    if (typeof content === "string" || content instanceof Uint8Array) pieces.push(Buffer.from(content))
    else for await (const piece of content) pieces.push(piece.slice())
    await mkdir(dirname(path), { recursive: true })
    await writeFile(path, Buffer.concat(pieces))
  },
  async append(path, bytes) {
    await mkdir(dirname(path), { recursive: true })
    await appendFile(path, bytes)
  },
  copy: async (from, to) => cp(from, to, { recursive: true }),
  async move(from, to) {
    await mkdir(dirname(to), { recursive: true })
    // A rename fails if the target is a folder with content, so the target goes first.
    await rm(to, { recursive: true, force: true })
    await rename(from, to)
  },
  remove: path => rm(path, { recursive: true, force: true }),
  freeSpace: async () => 1e12,
  download: () => Promise.reject(new Error("Unit tests have no network."))
}
