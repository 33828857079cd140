import { type Database } from "./database"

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
    -- Files alone have the rest. All versions of one share parent, trash and lineage.
    lineage TEXT,
    current INTEGER NOT NULL DEFAULT 1,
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

/** The base folder has this word in place of a sealed name. */
const BASE_NAME = "default"

export const createBaseFolder = (db: Database, uuid: string, owner: number, timestamp: number): void =>
  db.insert("items", {
    uuid,
    owner,
    type: "folder",
    parent: "base",
    metadata: BASE_NAME,
    // Each of its kind has a name of its own, since all of them lie in one place.
    nameHashed: uuid,
    timestamp
  })

/** Plain bytes in use; trash and old versions count. */
export const storageOf = (db: Database, owner: number): { storage: number; versionedStorage: number } =>
  db.one<{ storage: number; versionedStorage: number }>(
    `SELECT ifnull(sum(bytes), 0) AS storage, ifnull(sum(bytes) FILTER (WHERE current = 0), 0) AS versionedStorage
     FROM items WHERE owner = ?`,
    owner
  ) ?? { storage: 0, versionedStorage: 0 }
