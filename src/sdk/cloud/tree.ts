import type { DirDownloadParams } from "../api/sharing"
import type { OrvexSDK } from "../orvexSDK"
import { promiseAllSettledChunked } from "../utils/lists"
import type { Cloud } from "./cloud"
import { itemsOfOthers, linkedItems, type Opener, ownItems } from "./opener"
import {
  type CloudDirectory,
  type CloudFile,
  type CloudItem,
  type CloudItemTree,
  directoryOf,
  fileOf,
  isPathStep,
  pathSegment
} from "./records"

/** The folder and how the user comes to it. In a public link, `uuid` is that of a folder within it. */
export interface TreeParams extends DirDownloadParams {
  /** From the link's address. */
  linkKey?: string
}

interface Placed<Item extends CloudItem> {
  path: string
  item: Item
}

/** Where a file has the name of a folder beside it, the file takes its place here. */
export async function getDirectoryTree({ sdk }: Cloud, params: TreeParams): Promise<CloudItemTree> {
  const { directories, files } = await itemsBelow(sdk, params)
  return Object.fromEntries([...directories, ...files].map(({ path, item }) => [path, item]))
}

/** Every item, the folder itself included. Names are made steps of a path; two items may come to the same one. */
export async function itemsBelow(
  sdk: OrvexSDK,
  params: TreeParams
): Promise<{ directories: Placed<CloudDirectory>[]; files: Placed<CloudFile>[] }> {
  const { folders, files } = await sdk.api(3).dir().download(params)
  const open = openerFor(sdk, params)
  const [openedFolders, openedFiles] = await Promise.all([
    promiseAllSettledChunked(
      folders.map(async folder => ({
        ...directoryOf(folder, await open.directory(folder.name)),
        parent: folder.parent,
        favorited: folder.favorited === 1
      }))
    ),
    promiseAllSettledChunked(
      files.map(async file => ({
        ...fileOf(file, await open.file(file.metadata), file.chunksSize),
        parent: file.parent,
        favorited: file.favorited === 1
      }))
    )
  ])
  const directories = place(openedFolders)
  // Callers would take an empty tree for an empty folder, and send everything anew.
  if (directories.size === 0) throw new Error("Could not build directory tree.")
  return {
    directories: [...directories.values()],
    files: openedFiles.flatMap(item => {
      const parent = directories.get(item.parent)
      return parent && isPathStep(item.name) ? { path: join(parent.path, item), item } : []
    })
  }
}

/** By uuid. A folder may be listed ahead of its parent. */
function place(folders: CloudDirectory[]): Map<string, Placed<CloudDirectory>> {
  const children = new Map<string, CloudDirectory[]>()
  for (const folder of folders) {
    const siblings = children.get(folder.parent)
    if (siblings) siblings.push(folder)
    else children.set(folder.parent, [folder])
  }
  const [top] = children.get("base") ?? []
  const placed = new Map(top && [[top.uuid, { path: "/", item: top }]])
  // Goes on to what it adds.
  for (const { path, item } of placed.values()) {
    for (const child of children.get(item.uuid) ?? []) {
      if (!placed.has(child.uuid) && isPathStep(child.name))
        placed.set(child.uuid, { path: join(path, child), item: child })
    }
  }
  return placed
}

const join = (folder: string, item: CloudItem): string => `${folder === "/" ? "" : folder}/${pathSegment(item)}`

function openerFor(sdk: OrvexSDK, { type, linkKey }: TreeParams): Opener {
  if (type === "shared") return itemsOfOthers(sdk)
  return type === "linked" && linkKey ? linkedItems(sdk, linkKey) : ownItems(sdk)
}
