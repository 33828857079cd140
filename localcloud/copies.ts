import { type Database } from "./database"
import { type Item, refuseMissing } from "./items"

export const copiesSchema = `
  CREATE TABLE copies (
    uuid TEXT NOT NULL,
    holder NOT NULL,                        -- a receiver's id, or the UUID of a folder's link
    top INTEGER NOT NULL,                   -- 1: shared or linked itself, not only with the folder above
    metadata TEXT NOT NULL,
    PRIMARY KEY (uuid, holder)
  );
  CREATE INDEX copiesOfHolder ON copies (holder, top);
  CREATE TRIGGER copiesDeleted AFTER DELETE ON items BEGIN
    DELETE FROM copies WHERE uuid = OLD.uuid;
  END;
`

/**
 * Who holds sealed copies of an item's metadata: a receiver, by id, or a folder's link, by UUID. Which copies count
 * follows the owner's present tree: there must be a top one on the way up.
 */
export type Holder = number | string

/** An item and everything above it, as the table "up". */
export const UP = `
  WITH RECURSIVE up (uuid) AS (SELECT @uuid UNION ALL SELECT parent FROM up JOIN items USING (uuid))
`

export const holdersOf = (db: Database, uuid: string): Holder[] =>
  db
    .all<{ holder: Holder }>(
      `${UP} SELECT holder FROM copies WHERE uuid = @uuid
       AND holder IN (SELECT holder FROM copies JOIN up USING (uuid) WHERE top = 1)`,
      { uuid }
    )
    .map(({ holder }) => holder)

/** A folder that somebody else's share or link opens. */
export function heldFolder(db: Database, holder: Holder, uuid: string): Item {
  const folder = db.one<Item>("SELECT * FROM items WHERE uuid = ? AND type = 'folder' AND trash = 0", uuid)
  return folder && holdersOf(db, uuid).includes(holder) ? folder : refuseMissing("folder")
}
