/*
 * Builds the same set of routes twice, once for files and once for folders, from a table of their
 * differences. Two columns carry the state of an item: trash is 0 for active items, 1 for those
 * trashed directly and 2 for those that went along with a folder, while current marks the version
 * in use. Moving, trashing and restoring act on a lineage, so the old versions of a file follow
 * it. Handlers first settle whether the request is a repetition, then check permission and names,
 * and write and log last.
 */
import { type Database } from "../database"
import { id, text } from "../fields"
import {
  findItem,
  type Item,
  itemWithName,
  refuseMissing,
  requireActiveItem,
  requireEditableItem,
  requireFreeName,
  sealedName,
  TREE
} from "../items"
import { wasDeleted } from "../journal"
import { refuse } from "../refusal"
import { type Area, post, type Route } from "../route"

/**
 * The type is what items are looked up by, the path is the prefix of the routes. The first entry
 * yields file/move, the second dir/move.
 */
const KINDS = [
  {
    type: "file",
    path: "file",
    events: { moved: "fileMoved", trashed: "fileTrash", restored: "fileRestored", deleted: "deleteFilePermanently" }
  },
  {
    type: "folder",
    path: "dir",
    events: {
      moved: "folderMoved",
      trashed: "folderTrash",
      restored: "folderRestored",
      deleted: "deleteFolderPermanently"
    }
  }
] as const

/** The routes that files and folders share: existence checks, move, trash, restore and permanent deletion. */
export const edits: Area = {
  routes: KINDS.flatMap(({ type, path, events }): Route[] => [
    post(`${path}/present`, { uuid: id }, ({ me, db }, { uuid }) => {
      // A missing item has an undefined trash value, which is not 0, so the answer is false and
      // not an error.
      const item = findItem(db, me, type, uuid)
      return { present: item?.trash === 0 && item.current === 1 }
    }),

    post(`${path}/exists`, { parent: id, nameHashed: text }, ({ me, db }, { parent, nameHashed }) => {
      const item = itemWithName(db, { parent: requireActiveItem(db, me, "folder", parent).uuid, type, nameHashed })
      return { exists: item !== undefined, uuid: item?.uuid ?? "" }
    }),

    post(`${path}/move`, { uuid: id, to: id }, ({ me, db, log }, { uuid, to }) => {
      const item = requireEditableItem(db, me, type, uuid)
      const folder = requireActiveItem(db, me, "folder", to)
      // The item is already there, as after a retry, so nothing is written or logged.
      if (item.parent === to) return
      // Without this check a folder could end up below itself and be cut off from the base folder.
      if (isInside(db, folder, item)) refuse("forbidden")
      requireFreeName(db, { ...item, parent: to })
      // Older versions share the lineage and must stay in the same folder as the current one.
      db.run("UPDATE items SET parent = ? WHERE lineage = ?", to, item.lineage)
      log(me.id, events.moved, sealedName(item))
    }),

    post(`${path}/trash`, { uuid: id }, ({ me, db, log }, { uuid }) => {
      // Checked first, so that repeating the request succeeds. Items with the value 2 do not count
      // as trashed by themselves and go on to the check for editable items.
      const isTrashed = findItem(db, me, type, uuid)?.trash === 1
      if (isTrashed) return
      const item = requireEditableItem(db, me, type, uuid)
      // Trashing a folder "top" that contains "below" sets 1 on top and 2 on below. The difference
      // later tells which items can be restored individually.
      db.run(`${TREE} UPDATE items SET trash = iif(lineage = @lineage, 1, 2) WHERE uuid IN (SELECT uuid FROM tree)`, {
        lineage: item.lineage
      })
      log(me.id, events.trashed, sealedName(item))
    }),

    post(`${path}/restore`, { uuid: id }, ({ me, db, log }, { uuid }) => {
      const item = findItem(db, me, type, uuid)
      // Old versions cannot be restored from the trash, and an item that was trashed with its
      // folder returns only together with that folder.
      if (!item?.current || item.trash === 2) return refuseMissing(type)
      if (item.trash === 0) return
      const folder = findItem(db, me, "folder", item.parent)
      // If the original folder is gone or in the trash itself, the item goes to the base folder,
      // where it can be reached.
      const parent = folder?.trash === 0 ? folder.uuid : me.baseFolder
      // Another item may have taken the name in the meantime, so it is checked in the folder the
      // item will really return to.
      requireFreeName(db, { ...item, parent })
      // Only the restored item may get a new parent. Its descendants keep theirs, which preserves
      // the structure of the folder.
      db.run(
        `${TREE} UPDATE items SET trash = 0, parent = iif(lineage = @lineage, @parent, parent)
         WHERE uuid IN (SELECT uuid FROM tree)`,
        { lineage: item.lineage, parent }
      )
      log(me.id, events.restored, sealedName(item))
    }),

    post(`${path}/delete/permanent`, { uuid: id }, ({ me, db, log }, { uuid }) => {
      const item = findItem(db, me, type, uuid)
      // A recorded deletion by this user means a retry and counts as success.
      if (!item) return wasDeleted(db, uuid, me.id) ? null : refuseMissing(type)
      if (item.parent === "base") refuse("forbidden")
      // Deleting the current version takes its whole lineage and all descendants along. An old
      // version is removed alone.
      if (item.current) deleteTree(db, item, me.baseFolder)
      else db.run("DELETE FROM items WHERE uuid = ?", uuid)
      log(me.id, events.deleted, sealedName(item))
    })
  ])
}

/**
 * Deletes an item and its descendants. Those that were trashed separately stay, and will be restored to the base
 * folder.
 */
function deleteTree(db: Database, { lineage }: Item, baseFolder: string): void {
  // Has to run before the deletion, while the folders still exist that the subquery looks for.
  // Afterwards these items could not be recognised by their parent.
  db.run(`${TREE} UPDATE items SET parent = @baseFolder WHERE trash = 1 AND parent IN (SELECT uuid FROM tree)`, {
    lineage,
    baseFolder
  })
  db.run(`${TREE} DELETE FROM items WHERE uuid IN (SELECT uuid FROM tree)`, { lineage })
}

/**
 * Walks from the folder up through its parents, starting with the folder itself, so moving a
 * folder into itself counts as inside too. For a move of "a" into "a/inner" the walk yields inner,
 * then a, and finds a match. It ends at a parent without an item row. UNION ALL would not stop in
 * a cycle, so it relies on moves never creating one.
 */
const isInside = (db: Database, folder: Item, above: Item): boolean =>
  db.one(
    `WITH RECURSIVE up (uuid) AS (
       SELECT ? UNION ALL SELECT parent FROM up JOIN items USING (uuid)
     ) SELECT 1 FROM up WHERE uuid = ?`,
    folder.uuid,
    above.uuid
  ) !== undefined
