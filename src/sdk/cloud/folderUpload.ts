/*
 * Uploads a whole folder, from the local disk or from files picked in a browser. Each of the two
 * entry points gives `uploadDirectory` a callback that creates the folders and returns one
 * deferred upload per file. The uploads start only after that callback has finished, so the uuid
 * of each file's parent is known by then. Both phases belong to one task of `runTransfer`, and a
 * failed file is treated more leniently than a failed folder.
 */
import { MAX_CONCURRENT_UPLOADS } from "../constants"
import { filesOfHost } from "../utils/files"
import { promiseAllChunked } from "../utils/lists"
import { normalizePath } from "../utils/paths"
import type { Cloud } from "./cloud"
import { createDirectory } from "./createDirectory"
import { requireEnvironment } from "./environment"
import { assertValidName } from "./names"
import type { CloudDirectory } from "./records"
import type { Task } from "./task"
import { runTransfer, type TransferOptions } from "./transfer"
import { uploadLocalFile, type UploadOptions, uploadWebFile } from "./upload"
import type { Coexistence } from "./uploadPlace"

interface DirectoryUploadOptions
  extends TransferOptions, Pick<UploadOptions, "parent" | "onUploaded">, Omit<Coexistence, "originalName"> {
  name?: string
  onDirectoryCreated?: (directory: CloudDirectory) => void
  /** By default failed files are skipped. */
  throwOnSingleFileUploadError?: boolean
}

interface LocalDirectoryUploadOptions extends DirectoryUploadOptions {
  source: string
  /** Called with the uuid of the top folder, which may have existed before. */
  onTopDirectory?: (uuid: string) => void
  /** Called for each file that was uploaded or has failed, with its local path. */
  onFileEnded?: (path: string, error?: unknown) => void
}

type CreateFolder = (name: string, parent: string) => Promise<string>
/**
 * An upload that is prepared but not started. Its file and parent are fixed when it is made, and
 * the options common to the whole folder are passed when it starts.
 */
type UploadFile = (options: Omit<UploadOptions & Coexistence, "parent">) => Promise<unknown>

/** Uploads a local folder, merging it into an existing folder of the same name. */
export async function uploadLocalDirectory(
  cloud: Cloud,
  { source, onTopDirectory, onFileEnded, ...options }: LocalDirectoryUploadOptions
): Promise<void> {
  requireEnvironment("node", "uploadLocalDirectory")
  await uploadDirectory(cloud, options, async (create, task) => {
    const disk = filesOfHost()
    const top = normalizePath(source)
    if ((await disk.stat(top))?.kind !== "folder") throw new Error(`Could not find source directory at path ${top}.`)
    // For "/data/Photos" the name is "Photos". A path without a slash is used whole, since
    // `lastIndexOf` then gives -1 and the slice starts at 0.
    const name = options.name ?? top.slice(top.lastIndexOf("/") + 1)
    if (["", ".", "/"].includes(name)) {
      throw new Error(`Invalid source directory at path ${top}. Could not parse directory name.`)
    }
    // Created directly and not through `create`, so `onDirectoryCreated` is not called for the top
    // folder. Its uuid goes to `onTopDirectory` instead.
    const base = await task.wait(task.retryWhileOffline(() => createDirectory(cloud, { name, parent: options.parent })))
    onTopDirectory?.(base)
    // Maps local folders to their uuids in the drive. A map keeps insertion order, so the tree is
    // walked level by level and a parent exists before its children: top, top/a, top/b, then
    // top/a/c.
    const folders = new Map([[top, base]])
    const uploads: UploadFile[] = []
    // The loop also visits the folders that it adds to the map.
    for (const [folder, parent] of folders) {
      // An entry for which `stat` finds nothing, or that is neither a file nor a folder, matches
      // no branch below and is left out.
      const entries = (await disk.list(folder)).map(async name => {
        const path = `${folder}/${name}`
        return { name, path, kind: (await disk.stat(path))?.kind }
      })
      for (const { name, path, kind } of await promiseAllChunked(entries)) {
        if (kind === "folder") folders.set(path, await create(name, parent))
        if (kind === "file") {
          uploads.push(async file => {
            try {
              await uploadLocalFile(cloud, { ...file, source: path, parent })
              onFileEnded?.(path)
            } catch (error) {
              // Reported and then thrown again, because `uploadDirectory` decides whether a failed
              // file fails the whole upload.
              onFileEnded?.(path, error)
              throw error
            }
          })
        }
      }
    }
    return uploads
  })
}

/** Uploads a folder picked in a browser. Each path starts with the folder's name. */
export async function uploadDirectoryFromWeb(
  cloud: Cloud,
  { files, ...options }: DirectoryUploadOptions & { files: { file: File; path: string }[] }
): Promise<void> {
  requireEnvironment("browser", "uploadDirectoryFromWeb")
  const { parent } = options
  await uploadDirectory(cloud, options, async create => {
    const name = options.name ?? files.find(({ path }) => path !== "")?.path.split("/")[0]
    if (!name) {
      throw new Error(`Can not upload directory to parent directory ${parent}. Could not parse base directory name.`)
    }
    assertValidName("directory", name)
    // The empty path stands for the folder that receives the upload. It is there from the start
    // and ends the recursion of `folderAt`.
    const folders = new Map([["", parent]])
    // Finds a folder or creates it after its missing ancestors. For ["Photos", "2024"] it first
    // asks for ["Photos"], which asks for [] and gets `parent`. Then "Photos" is created, and
    // "2024" inside it.
    const folderAt = async (steps: string[]): Promise<string> => {
      const path = steps.join("/")
      const uuid = folders.get(path) ?? (await create(steps.at(-1) ?? "", await folderAt(steps.slice(0, -1))))
      folders.set(path, uuid)
      return uuid
    }
    const uploads: UploadFile[] = []
    for (const { file, path } of files) {
      // Awaited one file at a time, since two calls at once could both miss the map and create the
      // same folder. A path without a slash gives no steps, so its file goes directly into the
      // receiving folder.
      const parent = await folderAt(path.split("/").slice(0, -1))
      uploads.push(options => uploadWebFile(cloud, { ...options, file, parent }))
    }
    return uploads
  })
}

/** Creates all folders sequentially, then uploads the files in parallel. */
const uploadDirectory = (
  cloud: Cloud,
  { onDirectoryCreated, onUploaded, throwOnSingleFileUploadError, ...options }: DirectoryUploadOptions,
  createFolders: (create: CreateFolder, task: Task) => Promise<UploadFile[]>
): Promise<void> =>
  runTransfer(cloud._semaphores.directoryUploads, options, async task => {
    const { pauseSignal, onProgress, onProgressId, keepExisting, skipPresent } = options
    // An error while folders are listed or created fails the transfer here, before any file is
    // sent.
    const uploads = await createFolders(folderCreator(cloud, task, onDirectoryCreated), task)
    await task.inParallel(uploads, MAX_CONCURRENT_UPLOADS, upload =>
      task
        .send(abortSignal =>
          upload({ abortSignal, pauseSignal, onProgress, onProgressId, onUploaded, keepExisting, skipPresent })
        )
        .then(
          () => {},
          error => {
            // Without the flag the error ends here, so a failed file does not reject `inParallel`.
            // For local uploads, `onFileEnded` has already reported it.
            if (throwOnSingleFileUploadError) throw error
          }
        )
    )
  })

const folderCreator =
  (cloud: Cloud, task: Task, onDirectoryCreated?: (directory: CloudDirectory) => void): CreateFolder =>
  async (name, parent) => {
    await task.checkpoint()
    const uuid = await task.wait(task.retryWhileOffline(() => createDirectory(cloud, { name, parent })))
    // `createDirectory` returns only a uuid, so the record is put together here, with this
    // device's clock for both times and fixed values for size, colour and favourite.
    const now = Date.now()
    onDirectoryCreated?.({
      type: "directory",
      uuid,
      name,
      size: 0,
      lastModified: now,
      timestamp: now,
      color: null,
      parent,
      favorited: false
    })
    return uuid
  }
