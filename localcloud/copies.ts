import { type Database } from "./database"
import { type Item, refuseMissing, treeWith } from "./items"
import { isGone } from "./journal"

/**
 * Who holds sealed copies of an item's metadata: the receiver of a share, by id, or the link of a folder, by UUID. Which
 * copies count follows the owner's present tree: a top one must be on the way up.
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

/** Replaces a former copy, but a top item stays one. False when the same copy comes again. */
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
 * For each holder of a folder above, the topmost folder on the way down that it never got: a client stopped between a
 * change and its copies. A folder whose share was ended on purpose is no gap.
 */
export function gapsAbove(db: Database, uuid: string): { holder: Holder; folder: string }[] {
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
      const wasEnded = typeof holder === "number" && isGone(db, folder, holder)
      if (!here.has(holder) && !wasEnded) gaps.set(holder, folder)
    }
    holders = here
  }
  return [...gaps].map(([holder, folder]) => ({ holder, folder }))
}

/** A folder that a share or link opens to its holder. */
export function heldFolder(db: Database, holder: Holder, uuid: string): Item {
  const folder = db.one<Item>("SELECT * FROM items WHERE uuid = ? AND type = 'folder' AND trash = 0", uuid)
  return folder && holdersOf(db, uuid).includes(holder) ? folder : refuseMissing("folder")
}

/** Takes an item with everything below it from a holder, except what another top item opens. False if it was not there. */
export function endCopies(db: Database, { uuid, lineage }: Item, holder: Holder): boolean {
  const copy = db.one<{ top: number }>("SELECT top FROM copies WHERE uuid = ? AND holder = ?", uuid, holder)
  if (!copy) return false
  db.run("UPDATE copies SET top = 0 WHERE uuid = ? AND holder = ?", uuid, holder)
  // Shared twice: the folder above still opens it.
  if (copy.top && holdersOf(db, uuid).includes(holder)) return true
  db.run(
    `${treeWith("NOT EXISTS (SELECT 1 FROM copies WHERE copies.uuid = child.uuid AND holder = @holder AND top = 1)")}
     DELETE FROM copies WHERE holder = @holder AND uuid IN (SELECT uuid FROM tree WHERE depth > 0 OR uuid = @uuid)`,
    { uuid, lineage, holder }
  )
  return true
}
