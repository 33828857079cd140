import { filesOfHost } from "@/sdk/utils/files"
import { normalizePath } from "@/sdk/utils/paths"
import type { Handlers, TransferFunctions } from "./functions"

export const transfers: Handlers<TransferFunctions> = {
  uploadFile: (
    { sdk, transfers },
    { uuid, parent, localPath, isShared, creation, lastModified, onlyIfNameIsFree, ...file }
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
        onlyIfNameIsFree
      })
      return { ...item, isShared, selected: false }
    }),
  uploadDirectory: ({ sdk, transfers }, { parent, localPath, ...folder }) =>
    transfers.run({ ...folder, type: "uploadDirectory" }, async transfer => {
      const { size, files } = await contentOf(localPath)
      transfer.size = size
      let uploaded = 0
      await sdk.cloud().uploadLocalDirectory({
        ...transfer.options,
        source: localPath,
        parent,
        name: folder.name,
        onUploaded: () => uploaded++
      })
      if (uploaded < files) throw new Error(`${files - uploaded} of ${files} files could not be uploaded.`)
    }),
  downloadFile: ({ sdk, transfers }, { destination, ...file }) =>
    transfers.run(
      { ...file, type: "downloadFile" },
      async ({ options }) => void (await sdk.cloud().downloadFileToLocal({ ...options, ...file, to: destination }))
    ),
  downloadDirectory: ({ sdk, transfers }, { uuid, type = "normal", destination, ...folder }) =>
    transfers.run({ ...folder, type: "downloadDirectory" }, async ({ options }) => {
      const missing: string[] = []
      const onMissing = (path: string) => void missing.push(path)
      await sdk.cloud().downloadDirectoryToLocal({ ...options, uuid, type, to: destination, onMissing })
      return missing
    }),
  transferAction: async ({ transfers }, { id, action }) => transfers.act(id, action),
  fetchTransfers: async ({ transfers }) => transfers.snapshot()
}

/**
 * Returns the total size and number of the files at a path. A missing path counts as empty, and the upload rejects it.
 */
async function contentOf(path: string): Promise<{ size: number; files: number }> {
  const disk = filesOfHost()
  const content = { size: 0, files: 0 }
  const paths = [normalizePath(path)]
  // The loop also visits the paths that it appends.
  for (const path of paths) {
    const found = await disk.stat(path)
    if (found?.kind === "folder") for (const name of await disk.list(path)) paths.push(`${path}/${name}`)
    if (found?.kind !== "file") continue
    content.files++
    content.size += found.size
  }
  return content
}
