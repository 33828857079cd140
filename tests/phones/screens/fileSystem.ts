// Implements the parts of expo-file-system that the app uses, on a temporary folder of this computer.
import * as fs from "node:fs"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { fileURLToPath, pathToFileURL } from "node:url"

/**
 * The name gets a random suffix, so test processes that run side by side do not see each other's
 * files.
 */
const root = fs.mkdtempSync(join(tmpdir(), "orvex-phone-"))
// An exit listener cannot wait for a promise, hence the synchronous removal.
process.on("exit", () => fs.rmSync(root, { recursive: true, force: true }))

class Entry {
  uri: string

  constructor(...parts: (string | Entry)[]) {
    const [first, ...names] = parts.map(part => (typeof part === "string" ? part : part.uri))
    this.uri = [first!.replace(/\/$/, ""), ...names.map(encodeURIComponent)].join("/")
  }

  get path() {
    return fileURLToPath(this.uri)
  }

  delete() {
    fs.rmSync(this.path, { recursive: true })
  }

  async copy(to: Entry) {
    // errorOnExist has an effect only while force is false, so it takes both to make a copy onto
    // an existing file fail.
    fs.cpSync(this.path, to.path, { recursive: true, errorOnExist: true, force: false })
  }

  async move(to: Entry, { overwrite = false } = {}) {
    // A bare rename would silently replace an existing file.
    if (!overwrite && fs.existsSync(to.path)) throw new Error(`${to.path} exists already.`)
    fs.renameSync(this.path, to.path)
    this.uri = to.uri
  }
}

export class File extends Entry {
  static async downloadFileAsync(_url: string, file: File) {
    file.write("A download.")
  }

  get exists() {
    // A missing entry has isDirectory null, so it counts neither as a file nor as a directory.
    return Paths.info(this.uri).isDirectory === false
  }

  get size() {
    return this.exists ? fs.statSync(this.path).size : 0
  }

  create() {
    fs.writeFileSync(this.path, "", { flag: "wx" })
  }

  write(content: string | Uint8Array, { append = false } = {}) {
    fs.writeFileSync(this.path, content, { flag: append ? "a" : "w" })
  }

  async text() {
    return fs.readFileSync(this.path, "utf8")
  }

  async bytes() {
    return new Uint8Array(fs.readFileSync(this.path))
  }

  open(mode: string) {
    const descriptor = fs.openSync(this.path, mode)
    return {
      offset: 0,
      size: this.size,
      // Reads follow the handle's own offset, which a caller can set in order to jump. Near the
      // end they return fewer bytes, then none. Because of "this", the method must be called on
      // the handle.
      readBytes(length: number) {
        const bytes = new Uint8Array(length)
        const read = fs.readSync(descriptor, bytes, 0, length, this.offset)
        this.offset += read
        return bytes.slice(0, read)
      },
      writeBytes: (bytes: Uint8Array) => void fs.writeSync(descriptor, bytes),
      close: () => fs.closeSync(descriptor)
    }
  }
}

export class Directory extends Entry {
  static pickDirectoryAsync = () => Promise.reject(new Error("The user has cancelled."))

  get exists() {
    return Paths.info(this.uri).isDirectory === true
  }

  get size(): number {
    return this.list().reduce((sum, entry) => sum + entry.size, 0)
  }

  create() {
    fs.mkdirSync(this.path, { recursive: true })
  }

  list(): (File | Directory)[] {
    return fs
      .readdirSync(this.path, { withFileTypes: true })
      .map(entry => (entry.isDirectory() ? new Directory(this, entry.name) : new File(this, entry.name)))
  }
}

/**
 * These go to Node as open flags. With "r+" the file must exist, is not emptied, and is
 * overwritten from its first byte.
 */
export const FileMode = { ReadOnly: "r", WriteOnly: "r+" }

export const Paths = {
  document: new Directory(pathToFileURL(join(root, "documents")).href),
  cache: new Directory(pathToFileURL(join(root, "cache")).href),
  availableDiskSpace: 1e12,
  info(uri: string) {
    const found = fs.statSync(fileURLToPath(uri), { throwIfNoEntry: false })
    return { exists: found !== undefined, isDirectory: found?.isDirectory() ?? null }
  }
}
for (const folder of [Paths.document, Paths.cache]) folder.create()
