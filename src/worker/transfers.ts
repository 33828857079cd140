import { filesOfHost } from "@/sdk/utils/files"
import { normalizePath } from "@/sdk/utils/paths"
import { serializeError } from "./errors"
import type { Handlers, TransferFunctions } from "./functions"
import type { FolderUploadEvent } from "./messages"

export const transfers: Handlers<TransferFunctions> = {
  uploadFile: (
    { sdk, transfers },
    {
      uuid,
      parent,
      localPath,
      isShared,
      creation,
      lastModified,
      onlyIfNameIsFree,
      replaces,
      keepExisting,
      originalName,
      skipPresent,
      ...file
    }
  ) =>
    transfers.run({ ...file, type: "uploadFile" }, async transfer => {
      transfer.size = (await contentOf(localPath)).size
      const item = await sdk.cloud().uploadLocalFile({
        ...transfer.options,
        source: localPath,
        uuid,
        parent,
        name: file.name,
        creation,
        lastModified,
        onlyIfNameIsFree,
        replaces,
        keepExisting,
        originalName,
        skipPresent
      })
      return { ...item, isShared, selected: false }
    }),
  uploadDirectory: (engine, { parent, localPath, keepExisting, skipPresent, ...folder }) =>
    engine.transfers.run({ ...folder, type: "uploadDirectory" }, async transfer => {
      const report = (event: FolderUploadEvent) => engine.post({ type: "folderUpload", data: { id: folder.id, event } })
      const pathBelowFolder = (path: string) => path.slice(normalizePath(localPath).length + 1)
      const { size, files } = await contentOf(localPath)
      transfer.size = size
      report({ type: "filesFound", files: files.map(({ path, size }) => ({ path: pathBelowFolder(path), size })) })
      let uploaded = 0
      await engine.sdk.cloud().uploadLocalDirectory({
        ...transfer.options,
        source: localPath,
        parent,
        name: folder.name,
        keepExisting,
        skipPresent,
        onTopDirectory: uuid => report({ type: "folderExists", uuid }),
        onFileEnded(path, error) {
          if (!error) uploaded++
          report({ type: "fileEnded", path: pathBelowFolder(path), error: error ? serializeError(error) : undefined })
        }
      })
      if (uploaded < files.length) {
        throw new Error(`${files.length - uploaded} of ${files.length} files could not be uploaded.`)
      }
    }),
  downloadFile: ({ sdk, transfers }, { destination, ...file }) =>
    transfers.run(
      { ...file, type: "downloadFile" },
      async ({ options }) => void (await sdk.cloud().downloadFileToLocal({ ...options, ...file, to: destination }))
    ),
  downloadDirectory: ({ sdk, transfers }, { uuid, type = "normal", destination, ...folder }) =>
    transfers.run({ ...folder, type: "downloadDirectory" }, async ({ options }) => {
      const missing: string[] = []
      let total = 0
      const onMissing = (path: string, fileCount: number) => {
        missing.push(path)
        total = fileCount
      }
      await sdk.cloud().downloadDirectoryToLocal({ ...options, uuid, type, to: destination, onMissing })
      return { missing, total }
    }),
  transferAction: async ({ transfers }, { id, action }) => transfers.act(id, action),
  fetchTransfers: async ({ transfers }) => transfers.snapshot()
}

/**
 * Returns the files at a path and their total size. A missing path counts as empty, and the upload rejects it.
 */
async function contentOf(path: string): Promise<{ size: number; files: { path: string; size: number }[] }> {
  const disk = filesOfHost()
  const content = { size: 0, files: [] as { path: string; size: number }[] }
  const paths = [normalizePath(path)]
  // The loop also visits the paths that it appends.
  for (const path of paths) {
    const found = await disk.stat(path)
    if (found?.kind === "folder") for (const name of await disk.list(path)) paths.push(`${path}/${name}`)
    if (found?.kind !== "file") continue
    content.files.push({ path, size: found.size })
    content.size += found.size
  }
  return content
}
