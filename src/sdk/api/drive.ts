import * as v from "valibot"
import { uuidv4 } from "../utils/uuid"
import {
  flag,
  maybe,
  optionalFlag,
  optionalNumber,
  optionalNumericFlag,
  optionalText,
  optionalTime,
  read,
  record,
  shownList,
  time,
  uuid
} from "./answer"
import { endpoint, fields, get, type Item, item, payload, post } from "./endpoint"

// Callers pass encrypted names, metadata, MIME types and sizes, and hashed names. The API layer encrypts nothing.

/** What is known about a single file, which may also be an old version or in the trash. */
export type FileDetails = v.InferOutput<typeof fileDetails>
export type FileVersionRecord = v.InferOutput<typeof fileVersion>
export type SearchHit = v.InferOutput<typeof searchHit>

export interface SearchItem {
  hash: string
  uuid: string
  type: "file" | "directory"
}

interface FileEdit extends Item {
  /** The name, encrypted with the file's key. */
  nameEncrypted: string
  nameHashed: string
  metadataEncrypted: string
}

interface FolderEdit extends Item {
  metadataEncrypted: string
  nameHashed: string
}

interface Name {
  parent: string
  nameHashed: string
}

interface DirCreateParams extends Name {
  uuid?: string
  metadataEncrypted: string
}

/** For a shared folder, `sharerId` and `receiverId` identify the share. */
interface DirSizeParams extends Item {
  sharerId?: number
  receiverId?: number
  trash?: boolean
}

interface DirTreeParams extends Item {
  deviceId: string
  skipCache?: boolean
  includeRaw?: boolean
}

interface EmptyUpload extends Item {
  /** `name`, `size` and `mime` are encrypted with the file's key. */
  name: string
  nameHashed: string
  size: string
  parent: string
  mime: string
  metadata: string
  version: number
}

interface FinishedUpload extends Omit<EmptyUpload, "parent"> {
  chunks: number
  rm: string
  /** The upload key that was sent with every chunk. */
  uploadKey: string
}

const name = fields<Name>("parent", "nameHashed")
const move = fields<Item & { to: string }>("uuid", "to")
const editedFile = ({ uuid, nameEncrypted, nameHashed, metadataEncrypted }: FileEdit) => ({
  uuid,
  name: nameEncrypted,
  nameHashed,
  metadata: metadataEncrypted
})
const editedFolder = ({ uuid, metadataEncrypted, nameHashed }: FolderEdit) => ({
  uuid,
  name: metadataEncrypted,
  nameHashed
})

/** Where a file's chunks are and how they are encrypted. Without these fields it cannot be downloaded. */
export const storedFile = { version: v.number(), chunks: v.number(), bucket: v.string(), region: v.string() }

const optionalPlace = v.looseObject({ bucket: optionalText, region: optionalText })

/** Reads a record with the fields of `storedFile`. An empty file has no chunks, so it needs no bucket and no region. */
export const unlessEmpty = <T>(schema: v.GenericSchema<unknown, T>): v.GenericSchema<unknown, T> =>
  v.pipe(
    v.looseObject({ chunks: v.number() }),
    v.transform((file): unknown => (file.chunks > 0 ? file : v.parse(optionalPlace, file))),
    schema
  )

export const color = v.fallback(v.nullable(v.string()), null)

// An item whose name cannot be read is still listed, so that it can be deleted.
const folder = record({
  uuid,
  /** The folder's encrypted metadata. */
  name: optionalText,
  parent: optionalText,
  color,
  timestamp: maybe(time),
  favorited: optionalNumericFlag
})
const file = unlessEmpty(
  record({
    ...storedFile,
    uuid,
    metadata: optionalText,
    /** Size of the unencrypted content, in bytes. */
    size: optionalNumber,
    parent: optionalText,
    rm: optionalText,
    favorited: optionalNumericFlag,
    timestamp: maybe(time)
  })
)
const foundItem = {
  uuid,
  metadata: v.string(),
  /** Encrypted metadata of the ancestor folders; "default" stands for the base folder. */
  metadataPath: v.fallback(v.array(v.string()), []),
  parent: optionalText,
  timestamp: optionalTime,
  favorited: optionalNumericFlag,
  color,
  trash: optionalFlag,
  versioned: optionalFlag
}
const searchHit = v.union([
  unlessEmpty(record({ ...foundItem, ...storedFile, type: v.literal("file") })),
  record({
    ...foundItem,
    type: v.literal("directory"),
    chunks: optionalNumber,
    region: optionalText,
    bucket: optionalText,
    version: optionalNumber
  })
])

const fileDetails = record({ parent: optionalText, metadata: v.string(), size: optionalNumber })
const fileVersion = record({ uuid, timestamp: optionalTime })

const presence = read(record({ present: flag }))
/** The uuid is empty if no item has the name. */
const existence = read(record({ uuid: v.nullish(v.union([v.literal(""), uuid]), ""), exists: flag }))
export const folderSize = read(
  record({
    size: v.number(),
    folders: optionalNumber,
    files: optionalNumber
  })
)

export const Health = get("/v3/health", payload<unknown>)

/** `uuid` may be one of the words "recents", "trash", "favorites" and "links". */
export const DirContent = post(
  "/v3/dir/content",
  ({ uuid, dirsOnly }: Item & { dirsOnly?: boolean }) => ({ uuid, ...(dirsOnly && { foldersOnly: true }) }),
  read(record({ folders: shownList(folder), uploads: shownList(file) }))
)
export const DirGet = post("/v3/dir", item, read(record({ uuid, parent: optionalText, nameEncrypted: v.string() })))
export const FileGet = post("/v3/file", item, read(fileDetails))
export const DirPresent = post("/v3/dir/present", item, presence)
export const FilePresent = post("/v3/file/present", item, presence)
export const DirExists = post("/v3/dir/exists", name, existence)
export const FileExists = post("/v3/file/exists", name, existence)
export const DirSize = post(
  "/v3/dir/size",
  ({ uuid, sharerId = 0, receiverId = 0, trash }: DirSizeParams) => ({
    uuid,
    sharerId,
    receiverId,
    trash: trash ? 1 : 0
  }),
  folderSize
)
export const DirTree = endpoint((client, { uuid, deviceId, skipCache, includeRaw = false }: DirTreeParams) => {
  const data = { uuid, deviceId, skipCache: skipCache ? 1 : 0 }
  return client.request({ method: "POST", endpoint: "/v3/dir/tree", data, includeRaw })
})

export const DirCreate = endpoint(async (client, { uuid, metadataEncrypted, parent, nameHashed }: DirCreateParams) => {
  const data = { uuid: uuid || (await uuidv4()), name: metadataEncrypted, nameHashed, parent }
  return client.request({ method: "POST", endpoint: "/v3/dir/create", data })
})
export const UploadDone = post(
  "/v3/upload/done",
  fields<FinishedUpload>(
    "uuid",
    "name",
    "nameHashed",
    "size",
    "chunks",
    "mime",
    "rm",
    "metadata",
    "version",
    "uploadKey"
  ),
  payload<unknown>
)
export const UploadEmpty = post(
  "/v3/upload/empty",
  fields<EmptyUpload>("uuid", "name", "nameHashed", "size", "parent", "mime", "metadata", "version"),
  payload<unknown>
)

export const FileRename = post("/v3/file/rename", editedFile)
export const FileMetadata = post("/v3/file/metadata", editedFile)
export const DirRename = post("/v3/dir/rename", editedFolder)
export const DirMetadata = post("/v3/dir/metadata", editedFolder)
export const FileMove = post("/v3/file/move", move)
export const DirMove = post("/v3/dir/move", move)
export const DirColor = post("/v3/dir/color", fields<Item & { color: string }>("uuid", "color"))
export const ItemFavorite = post(
  "/v3/item/favorite",
  ({ uuid, type, favorite }: Item & { type: "file" | "folder"; favorite: boolean }) => ({
    uuid,
    type,
    value: favorite ? 1 : 0
  })
)

export const FileTrash = post("/v3/file/trash", item)
export const DirTrash = post("/v3/dir/trash", item)
export const FileRestore = post("/v3/file/restore", item)
export const DirRestore = post("/v3/dir/restore", item)
export const FileDeletePermanent = post("/v3/file/delete/permanent", item)
export const DirDeletePermanent = post("/v3/dir/delete/permanent", item)
export const TrashEmpty = post("/v3/trash/empty", () => ({}))

export const FileVersions = post(
  "/v3/file/versions",
  item,
  read(
    record({
      versions: v.array(fileVersion)
    })
  )
)
export const FileVersionRestore = post(
  "/v3/file/version/restore",
  ({ uuid, currentUUID }: Item & { currentUUID: string }) => ({ uuid, current: currentUUID })
)

export const SearchAdd = post("/v3/search/add", fields<{ items: SearchItem[] }>("items"), payload<unknown>)
export const SearchFind = post(
  "/v3/search/find",
  fields<{ hashes: string[] }>("hashes"),
  read(record({ items: shownList(searchHit) }))
)
