import { bytesToHex } from "@noble/hashes/utils.js"
import { UPLOAD_CHUNK_SIZE } from "../constants"
import { host } from "../host"
import { freeName, withoutNumber } from "../utils/freeName"
import { mimeOf } from "../utils/mimeOf"
import type { Cloud } from "./cloud"
import { listDirectory } from "./listings"
import { hashName } from "./lookups"
import { NameTakenError } from "./nameTakenError"
import type { CloudFile } from "./records"
import { retryWhileOffline } from "./retryWhileOffline"
import type { Task } from "./task"
import type { UploadSource } from "./uploadSource"

/** How an upload gets along with the files that its folder already has. */
export interface Coexistence {
  /**
   * Numbers the new file if its name is taken, instead of turning the file of that name into an older version. "media"
   * does so only for pictures and videos, because cameras use their names again, and while versioning is off.
   */
  keepExisting?: "all" | "media"
  /** The file's own name, if the caller has numbered `name` because it uploads several files of that name. */
  originalName?: string
  /** Sends nothing if the folder has a file with this content under this name, or under one that it may be kept as. */
  skipPresent?: boolean
}

interface Content {
  size: number
  hash: string
}

/** Finds the name under which one file is added to a folder. */
export class UploadPlace {
  private readonly originalName: string

  constructor(
    private readonly folder: UploadFolder,
    private readonly task: Task,
    private readonly name: string,
    private readonly options: Coexistence
  ) {
    this.originalName = options.originalName ?? name
  }

  /** Returns the file in the folder that already has the content of the source. */
  async findPresent(source: UploadSource): Promise<CloudFile | undefined> {
    let hash: Promise<string> | undefined
    // Reading a large file takes long, so hash it only for a candidate of the same size.
    return this.find(source.size, () => (hash ??= hashOf(source, this.task)))
  }

  /**
   * Adds an uploaded file to the folder by calling `close` with a name. Other devices may take names until the platform's
   * lock is held, so `close` must fail with a `NameTakenError` if it is called with `onlyIfNameIsFree`.
   */
  async fill(
    { size, hash }: Content,
    close: (target: { name: string; onlyIfNameIsFree: boolean }) => Promise<CloudFile>
  ): Promise<CloudFile> {
    const { folder, task } = this
    if (!(await this.isNumbered())) {
      const file = await close({ name: this.name, onlyIfNameIsFree: false })
      folder.add(file)
      return file
    }
    for (;;) {
      const present = await this.find(size, async () => hash)
      if (present) return present
      const files = await task.wait(folder.files())
      const name = files.has(this.name) ? this.nextName(files) : this.name
      const key = name.normalize("NFC")
      const rival = folder.closing.get(key)
      if (rival) {
        await task.wait(rival)
        continue
      }
      const closing = close({ name, onlyIfNameIsFree: true })
      const settled = closing.then(
        file => folder.add(file),
        () => {}
      )
      folder.closing.set(key, settled)
      try {
        return await closing
      } catch (error) {
        if (!(error instanceof NameTakenError)) throw error
        await task.wait(folder.listAgain(name))
      } finally {
        await settled
        folder.closing.delete(key)
      }
    }
  }

  /** Returns a free name with a number. The original name is left to the file that has kept it. */
  private nextName(files: FolderFiles): string {
    const original = this.originalName.normalize("NFC")
    return freeName(this.originalName, { has: name => name === original || files.has(name) })
  }

  private async find(size: number, hash: () => Promise<string>): Promise<CloudFile | undefined> {
    const { folder, task, options } = this
    if (!options.skipPresent) return undefined
    const files = await task.wait(folder.files())
    for (const file of await this.candidates(files)) {
      if (file.size !== size || !file.hash || file.hash !== (await hash())) continue
      // The file may have been changed, renamed or trashed since the folder was listed.
      if (await task.wait(folder.isCurrent(file))) return file
      files.remove(file)
    }
    return undefined
  }

  /** Returns the files that may be the result of an earlier upload of the same file. */
  private async candidates(files: FolderFiles): Promise<CloudFile[]> {
    if (!(await this.isNumbered())) return files.named(this.name)
    const found = files.numbered(this.originalName)
    // The upload that has kept the original name is about to replace the file of that name.
    return (await this.replaces()) ? found.filter(file => !files.named(this.originalName).includes(file)) : found
  }

  /** A name that the caller has numbered may belong to an unrelated file, so it never replaces one. */
  private async isNumbered(): Promise<boolean> {
    return this.name !== this.originalName || !(await this.replaces())
  }

  /** Returns whether an upload under the original name turns the file of that name into an older version. */
  private async replaces(): Promise<boolean> {
    if (this.options.keepExisting === "all" || isMedia(this.name)) return false
    return this.task.wait(this.folder.keepsVersions())
  }
}

/** ".ts" is registered as a video format, but nearly all such files are source code. */
const isMedia = (name: string): boolean =>
  RAW_PICTURE.test(name) || (/^(image|video)\//.test(mimeOf(name)) && !/\.ts$/i.test(name))

/** The raw formats of common cameras, which the MIME table lacks. */
const RAW_PICTURE = /\.(cr2|cr3|nef|arw|raf|orf|rw2)$/i

async function hashOf(source: UploadSource, task: Task): Promise<string> {
  const hash = host().crypto.sha512()
  for (let index = 0; index * UPLOAD_CHUNK_SIZE < source.size; index++) {
    await task.checkpoint()
    hash.update(await source.read(index))
  }
  return bytesToHex(hash.digest())
}

/** Gives the uploads that go into a folder at the same time the same view of it, so that it is listed only once. */
export async function shareUploadFolder<Result>(
  cloud: Cloud,
  parent: string,
  work: (folder: UploadFolder) => Promise<Result>
): Promise<Result> {
  const folders = cloud._uploadFolders
  const folder = folders.get(parent) ?? new UploadFolder(cloud, parent)
  folders.set(parent, folder)
  folder.users++
  try {
    return await work(folder)
  } finally {
    if (--folder.users === 0) folders.delete(parent)
  }
}

/** A folder that receives uploads. Its requests are shared, so they must not end with the task of a single upload. */
export class UploadFolder {
  users = 0
  /** The uploads that are being completed, by name. */
  readonly closing = new Map<string, Promise<void>>()
  private listing?: Promise<FolderFiles>
  private versioning?: Promise<boolean>
  /** Names that the platform refused. Those of damaged files are missing in listings. */
  private readonly refusedNames = new Set<string>()

  constructor(
    private readonly cloud: Cloud,
    private readonly uuid: string
  ) {}

  files(): Promise<FolderFiles> {
    if (this.listing) return this.listing
    const listing = this.list()
    this.listing = listing
    listing.catch(() => (this.listing = undefined))
    return listing
  }

  /** Adds a file that was just uploaded to the listing. */
  add(file: CloudFile): void {
    this.listing?.then(
      files => files.add(file),
      () => {}
    )
  }

  listAgain(refusedName: string): Promise<FolderFiles> {
    this.refusedNames.add(refusedName.normalize("NFC"))
    this.listing = undefined
    return this.files()
  }

  keepsVersions(): Promise<boolean> {
    if (this.versioning) return this.versioning
    const settings = retryWhileOffline(() => this.cloud.sdk.user().settings())
    const versioning = settings.then(({ versioningEnabled }) => versioningEnabled)
    this.versioning = versioning
    versioning.catch(() => (this.versioning = undefined))
    return versioning
  }

  async isCurrent({ uuid, name }: CloudFile): Promise<boolean> {
    const { sdk } = this.cloud
    const nameHashed = await hashName(sdk, name)
    const found = await retryWhileOffline(() => sdk.api(3).file().exists({ parent: this.uuid, nameHashed }))
    return found.exists && found.uuid === uuid
  }

  private async list(): Promise<FolderFiles> {
    const items = await retryWhileOffline(() => listDirectory(this.cloud, { uuid: this.uuid }))
    const files = new FolderFiles(this.refusedNames)
    for (const item of items) if (item.type === "file") files.add(item)
    return files
  }
}

/** The files of a folder by name. */
class FolderFiles {
  private readonly byName = new Map<string, CloudFile>()
  /** The files whose name has a number, by their name without it. */
  private readonly byOriginalName = new Map<string, Set<CloudFile>>()

  constructor(private readonly refusedNames: ReadonlySet<string>) {}

  readonly has = (name: string): boolean => {
    const key = name.normalize("NFC")
    return this.byName.has(key) || this.refusedNames.has(key)
  }

  add(file: CloudFile): void {
    const name = file.name.normalize("NFC")
    const former = this.byName.get(name)
    if (former) this.remove(former)
    this.byName.set(name, file)
    const original = withoutNumber(name)
    if (original === name) return
    const numbered = this.byOriginalName.get(original) ?? new Set()
    this.byOriginalName.set(original, numbered.add(file))
  }

  remove(file: CloudFile): void {
    const name = file.name.normalize("NFC")
    this.byName.delete(name)
    this.byOriginalName.get(withoutNumber(name))?.delete(file)
  }

  named(name: string): CloudFile[] {
    const file = this.byName.get(name.normalize("NFC"))
    return file ? [file] : []
  }

  numbered(name: string): CloudFile[] {
    return [...this.named(name), ...(this.byOriginalName.get(name.normalize("NFC")) ?? [])]
  }
}
