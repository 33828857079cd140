import { type Database } from "./database"
import { type Item, refuseMissing, treeWith } from "./items"
import { wasDeleted } from "./journal"

/**
 * Identifies who an encrypted copy of an item's metadata is for: the receiver of a share (account id) or a folder link
 * (UUID). A copy only grants access while the item or one of its current ancestors is itself shared or linked (`top`).
 */
export type Holder = number | string

export const copiesSchema = `
  CREATE TABLE copies (
    uuid TEXT NOT NULL,
    holder NOT NULL,
    top INTEGER NOT NULL,                   -- 1: shared or linked itself, not only with the folder above
    metadata TEXT NOT NULL,
    PRIMARY KEY (uuid, holder)
  );
  CREATE INDEX copiesOfHolder ON copies (holder, top);
  CREATE TRIGGER itemOfCopiesDeleted AFTER DELETE ON items BEGIN
    DELETE FROM copies WHERE uuid = OLD.uuid;
  END;
  CREATE TRIGGER copyDeleted AFTER DELETE ON copies WHEN typeof(OLD.holder) <> 'text' BEGIN
    INSERT OR IGNORE INTO gone VALUES (OLD.uuid, OLD.holder);
  END;
`

interface Copy {
  uuid: string
  holder: Holder
  top: boolean
  metadata: string
}

/** Inserts or replaces a copy without ever clearing its `top` flag. Returns false if nothing changed. */
export const putCopy = (db: Database, { uuid, holder, top, metadata }: Copy): boolean =>
  db.run(
    `INSERT INTO copies VALUES (?, ?, ?, ?)
     ON CONFLICT DO UPDATE SET metadata = excluded.metadata, top = max(top, excluded.top)
     WHERE metadata <> excluded.metadata OR top < excluded.top`,
    uuid,
    holder,
    Number(top),
    metadata
  ) > 0

export const renameCopy = (db: Database, uuid: string, holder: Holder, metadata: string): boolean =>
  db.run("UPDATE copies SET metadata = ? WHERE uuid = ? AND holder = ?", metadata, uuid, holder) > 0

export const holdersOf = (db: Database, uuid: string): Holder[] =>
  db
    .all<{ holder: Holder }>(
      `WITH RECURSIVE up (uuid) AS (SELECT @uuid UNION ALL SELECT parent FROM up JOIN items USING (uuid))
       SELECT holder FROM copies WHERE uuid = @uuid
       AND holder IN (SELECT holder FROM copies JOIN up USING (uuid) WHERE top = 1)`,
      { uuid }
    )
    .map(({ holder }) => holder)

/**
 * Returns, for each holder of an ancestor folder, the topmost folder on the path for which it has no copy. Such gaps
 * arise when a client stops before it has sent its copies. A folder that was unshared on purpose is not a gap.
 */
export function findMissingCopies(db: Database, uuid: string): { holder: Holder; folder: string }[] {
  const path = db.all<{ uuid: string }>(
    `WITH RECURSIVE up (uuid, height) AS (SELECT ?, 0 UNION ALL SELECT parent, height + 1 FROM up JOIN items USING (uuid))
     SELECT uuid FROM up ORDER BY height DESC`,
    uuid
  )
  const gaps = new Map<Holder, string>()
  let holders = new Set<Holder>()
  for (const { uuid: folder } of path) {
    const copies = db.all<{ holder: Holder; top: number }>("SELECT holder, top FROM copies WHERE uuid = ?", folder)
    const here = new Set(copies.filter(({ holder, top }) => top || holders.has(holder)).map(({ holder }) => holder))
    for (const holder of holders) {
      const wasEnded = typeof holder === "number" && wasDeleted(db, folder, holder)
      if (!here.has(holder) && !wasEnded) gaps.set(holder, folder)
    }
    holders = here
  }
  return [...gaps].map(([holder, folder]) => ({ holder, folder }))
}

/**
 * Returns whether access to a folder was ended, for example while a client was still sharing its content. The nearest
 * folder on the path that the holder has or had decides, so it is enough to share any folder above the item again.
 */
export function wasShareEnded(db: Database, folder: string, holder: number): boolean {
  const nearest = db.one<{ ended: 0 | 1 }>(
    `WITH RECURSIVE up (uuid, height) AS (
       SELECT @folder, 0 UNION ALL SELECT parent, height + 1 FROM up JOIN items USING (uuid)
     )
     SELECT copies.uuid IS NULL AS ended
     FROM up LEFT JOIN copies ON copies.uuid = up.uuid AND copies.holder = @holder
       LEFT JOIN gone ON gone.uuid = up.uuid AND gone.account = @holder
     WHERE copies.uuid IS NOT NULL OR gone.uuid IS NOT NULL ORDER BY height LIMIT 1`,
    { folder, holder }
  )
  return nearest?.ended === 1
}

/** Returns a folder that the holder can access through a share or link, and refuses the request otherwise. */
export function requireAccessibleFolder(db: Database, holder: Holder, uuid: string): Item {
  const folder = db.one<Item>("SELECT * FROM items WHERE uuid = ? AND type = 'folder' AND trash = 0", uuid)
  return folder && holdersOf(db, uuid).includes(holder) ? folder : refuseMissing("folder")
}

/**
 * Removes a holder's access to an item and its descendants, except those that are shared separately. Returns false if
 * the holder had no copy of the item.
 */
export function removeCopies(db: Database, { uuid, lineage }: Item, holder: Holder): boolean {
  const copy = db.one<{ top: number }>("SELECT top FROM copies WHERE uuid = ? AND holder = ?", uuid, holder)
  if (!copy) return false
  db.run("UPDATE copies SET top = 0 WHERE uuid = ? AND holder = ?", uuid, holder)
  // The item stays accessible if an ancestor folder is shared with the same holder.
  if (copy.top && holdersOf(db, uuid).includes(holder)) return true
  db.run(
    `${treeWith("NOT EXISTS (SELECT 1 FROM copies WHERE copies.uuid = child.uuid AND holder = @holder AND top = 1)")}
     DELETE FROM copies WHERE holder = @holder AND uuid IN (SELECT uuid FROM tree WHERE depth > 0 OR uuid = @uuid)`,
    { uuid, lineage, holder }
  )
  return true
}
