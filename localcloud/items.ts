import { type Account } from "./accounts"
import { type Database } from "./database"
import { type EventInfo, wasDeleted } from "./journal"
import { refuse } from "./refusal"

export const itemsSchema = `
  CREATE TABLE items (
    uuid TEXT PRIMARY KEY,
    owner INTEGER NOT NULL REFERENCES accounts,
    type TEXT NOT NULL,                     -- 'file' or 'folder'
    parent TEXT NOT NULL,                   -- 'base' for the base folder itself
    metadata TEXT NOT NULL,                 -- sealed, of a folder its name
    nameHashed TEXT NOT NULL,
    timestamp INTEGER NOT NULL,
    favorited INTEGER NOT NULL DEFAULT 0,
    trash INTEGER NOT NULL DEFAULT 0,       -- 1: trashed itself, 2: lies below a trashed folder
    color TEXT,
    lineage TEXT NOT NULL,                  -- the same for all versions of a file, which share parent and trash too
    current INTEGER NOT NULL DEFAULT 1,     -- 0: an old version
    -- Files alone have the rest.
    name TEXT,                              -- name, mime and size are sealed with the file's own key, for links
    mime TEXT,
    size TEXT,
    rm TEXT,
    version INTEGER,
    chunks INTEGER NOT NULL DEFAULT 0,
    bytes INTEGER NOT NULL DEFAULT 0,       -- without what the cipher adds
    bucket TEXT,
    region TEXT
  );
  CREATE INDEX itemsInFolder ON items (parent);
  CREATE INDEX itemsOfOwner ON items (owner, type, timestamp);
  CREATE INDEX versionsOfFile ON items (lineage);
  CREATE UNIQUE INDEX names ON items (parent, type, nameHashed) WHERE trash = 0 AND current = 1;
  CREATE TRIGGER itemDeleted AFTER DELETE ON items BEGIN
    INSERT OR IGNORE INTO gone VALUES (OLD.uuid, OLD.owner);
    DELETE FROM chunks WHERE uuid = OLD.uuid;
  END;
`

export type ItemType = "file" | "folder"

export interface Item {
  uuid: string
  owner: number
  type: ItemType
  parent: string
  metadata: string
  nameHashed: string
  favorited: 0 | 1
  trash: 0 | 1 | 2
  color: string | null
  lineage: string
  current: 0 | 1
  chunks: number
}

/** The columns that listings return for folders and for files. */
export const FOLDER_COLUMNS = "uuid, metadata AS name, parent, color, timestamp, favorited"
export const FILE_COLUMNS =
  "uuid, metadata, bytes AS size, parent, rm, version, chunks, favorited, bucket, region, timestamp"

/**
 * Builds the SQL table "tree" with all versions of @lineage and their descendants, parents before children. Descendants
 * that were trashed separately are left out, because they belong to the trash.
 */
export const treeWith = (children: string): string => `
  WITH RECURSIVE tree (uuid, depth) AS (
    SELECT uuid, 0 FROM items WHERE lineage = @lineage
    UNION ALL
    SELECT child.uuid, depth + 1 FROM tree JOIN items AS child ON child.parent = tree.uuid
    WHERE child.trash <> 1 AND ${children}
  )
`

export const TREE = treeWith("true")

const MISSING = { file: "file_not_found", folder: "folder_not_found" } as const

export const refuseMissing = (type: ItemType): never => refuse(MISSING[type])

/** Finds one of the owner's items, including trashed items and old versions. */
export const findItem = (db: Database, owner: Account, type: ItemType, uuid: string): Item | undefined =>
  db.one("SELECT * FROM items WHERE uuid = ? AND owner = ? AND type = ?", uuid, owner.id, type)

export const itemOfAnyType = (db: Database, owner: Account, uuid: string): Item =>
  findItem(db, owner, "file", uuid) ?? findItem(db, owner, "folder", uuid) ?? refuseMissing("file")

/** Returns an item and refuses trashed ones and old versions, so that clients cannot add files to a trashed folder. */
export function requireActiveItem(db: Database, owner: Account, type: ItemType, uuid: string): Item {
  const item = findItem(db, owner, type, uuid)
  return item?.trash === 0 && item.current === 1 ? item : refuseMissing(type)
}

/** Returns an item that may be modified. The base folder is refused. */
export function requireEditableItem(db: Database, owner: Account, type: ItemType, uuid: string): Item {
  const item = requireActiveItem(db, owner, type, uuid)
  return item.parent === "base" ? refuse("forbidden") : item
}

/**
 * Returns the existing item when a client retries a creation whose response was lost, and undefined for a new UUID.
 * Refuses the UUID of a deleted item or of another user's item.
 */
export function findRetriedCreation(db: Database, owner: Account, type: ItemType, uuid: string): Item | undefined {
  const item = findItem(db, owner, type, uuid)
  if (item) return item
  if (wasDeleted(db, uuid, owner.id)) refuseMissing(type)
  if (db.one("SELECT 1 FROM items WHERE uuid = ?", uuid)) refuse("forbidden")
  return undefined
}

export const itemWithName = (
  db: Database,
  { parent, type, nameHashed }: Pick<Item, "parent" | "type" | "nameHashed">
): Item | undefined =>
  db.one(
    "SELECT * FROM items WHERE parent = ? AND type = ? AND nameHashed = ? AND trash = 0 AND current = 1",
    parent,
    type,
    nameHashed
  )

/** Refuses the request if another item of the same type in the folder has this name. */
export function requireFreeName(db: Database, item: Pick<Item, "parent" | "type" | "nameHashed" | "lineage">): void {
  const present = itemWithName(db, item)
  if (!present || present.lineage === item.lineage) return
  refuse(
    "name_taken",
    item.type === "folder" ? "A directory with the same name already exists in this directory." : undefined
  )
}

/** Returns the encrypted name of an item in the form that the event log stores. */
export const sealedName = ({ type, metadata }: Pick<Item, "type" | "metadata">): EventInfo =>
  type === "file" ? { metadata } : { name: metadata }

export const createBaseFolder = (db: Database, uuid: string, owner: number, timestamp: number): void =>
  db.insert("items", {
    uuid,
    owner,
    type: "folder",
    parent: "base",
    lineage: uuid,
    timestamp,
    // The base folder has this placeholder instead of an encrypted name.
    metadata: "default",
    nameHashed: uuid
  })

/** Returns the storage in use as unencrypted bytes, including the trash and old versions. */
export const storageOf = (db: Database, owner: Account): { storage: number; versionedStorage: number } =>
  db.one<{ storage: number; versionedStorage: number }>(
    `SELECT ifnull(sum(bytes), 0) AS storage, ifnull(sum(bytes) FILTER (WHERE current = 0), 0) AS versionedStorage
     FROM items WHERE owner = ?`,
    owner.id
  ) ?? { storage: 0, versionedStorage: 0 }
