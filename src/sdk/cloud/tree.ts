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

/** Identifies a folder and how it is accessed. For a public link, `uuid` is a folder within the link. */
export interface TreeParams extends DirDownloadParams {
  /** The key from the link's URL. */
  linkKey?: string
}

interface ItemWithPath<Item extends CloudItem> {
  path: string
  item: Item
}

/** Returns a folder's content by path. A file replaces a sibling folder of the same name in the result. */
export async function getDirectoryTree({ sdk }: Cloud, params: TreeParams): Promise<CloudItemTree> {
  const { directories, files } = await itemsBelow(sdk, params)
  return Object.fromEntries([...directories, ...files].map(({ path, item }) => [path, item]))
}

/** Lists the folder and everything below it with sanitised paths. Two items can end up with the same path. */
export async function itemsBelow(
  sdk: OrvexSDK,
  params: TreeParams
): Promise<{ directories: ItemWithPath<CloudDirectory>[]; files: ItemWithPath<CloudFile>[] }> {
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
  // Fail on an empty tree, which callers would mistake for an empty folder and upload everything again.
  if (directories.size === 0) throw new Error("Could not build directory tree.")
  return {
    directories: [...directories.values()],
    files: openedFiles.flatMap(item => {
      const parent = directories.get(item.parent)
      return parent && isPathStep(item.name) ? { path: join(parent.path, item), item } : []
    })
  }
}

/** Returns each folder with its path, keyed by uuid. A folder may be listed before its parent. */
function place(folders: CloudDirectory[]): Map<string, ItemWithPath<CloudDirectory>> {
  const children = new Map<string, CloudDirectory[]>()
  for (const folder of folders) {
    const siblings = children.get(folder.parent)
    if (siblings) siblings.push(folder)
    else children.set(folder.parent, [folder])
  }
  const [top] = children.get("base") ?? []
  const placed = new Map(top && [[top.uuid, { path: "/", item: top }]])
  // The loop also visits the folders that it adds to the map.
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
