/*
 * Serves the routes that only files need, along with favorites and emptying the trash. Each
 * version of a file is an item row of its own; versions share a lineage and one of them is
 * current. Restoring therefore just moves the current mark, and no content is copied. The changing
 * handlers compare the stored row with the request first and return early if there is nothing to
 * do, so a retry leaves no second log entry.
 */
import { id, numericFlag, oneOf, text } from "../fields"
import {
  FILE_COLUMNS,
  findItem,
  refuseMissing,
  requireActiveItem,
  requireEditableItem,
  requireFreeName,
  sealedName
} from "../items"
import { type EventType } from "../journal"
import { type AccountCall, type Area, post } from "../route"

const nameFields = { uuid: id, name: text, nameHashed: text, metadata: text }

export const files: Area = {
  routes: [
    post(
      "file",
      { uuid: id },
      ({ me, db }, { uuid }) =>
        db.one(`SELECT ${FILE_COLUMNS} FROM items WHERE uuid = ? AND owner = ? AND type = 'file'`, uuid, me.id) ??
        refuseMissing("file")
    ),

    post("file/rename", nameFields, (call, file) => rename(call, "fileRenamed", file)),
    post("file/metadata", nameFields, (call, file) => rename(call, "fileMetadataChanged", file)),

    post("file/versions", { uuid: id }, ({ me, db }, { uuid }) => {
      // The UUID of any version will do, since it only serves to find the lineage.
      const { lineage } = findItem(db, me, "file", uuid) ?? refuseMissing("file")
      // Versions with the same timestamp are told apart by rowid, so the one inserted later still
      // comes first.
      return {
        versions: db.all(
          "SELECT uuid, timestamp FROM items WHERE lineage = ? ORDER BY timestamp DESC, rowid DESC",
          lineage
        )
      }
    }),

    post("file/version/restore", { uuid: id, current: id }, ({ me, db, log }, { uuid, current }) => {
      const version = findItem(db, me, "file", uuid) ?? refuseMissing("file")
      // The version is already current, so this is a retry. Swapping again would undo the restore.
      if (version.current) return
      const former = requireActiveItem(db, me, "file", current)
      // Both UUIDs must belong to the same file. Otherwise one file would lose its current version
      // and another would gain a second one.
      if (former.lineage !== version.lineage) refuseMissing("file")
      // An old version keeps the name it had, which another file may be using by now.
      requireFreeName(db, version)
      // The former version gives up the mark first, so there are never two current rows in the
      // lineage.
      db.run("UPDATE items SET current = 0 WHERE uuid = ?", current)
      // The favorite mark belongs to the file as a whole and moves on to the restored version.
      db.run("UPDATE items SET current = 1, favorited = ? WHERE uuid = ?", former.favorited, uuid)
      log(me.id, "versionedFileRestored", sealedName(version))
    }),

    post(
      "item/favorite",
      { uuid: id, type: oneOf("file", "folder"), value: numericFlag },
      ({ me, db, log }, { uuid, type, value }) => {
        const item = requireEditableItem(db, me, type, uuid)
        // The value is already set, so a repeated request is not logged again.
        if (item.favorited === value) return
        db.run("UPDATE items SET favorited = ? WHERE uuid = ?", value, uuid)
        log(me.id, "itemFavorite", { metadata: item.metadata, value })
      }
    ),

    post("trash/empty", {}, ({ me, db, log }) => {
      // Includes the contents of trashed folders, which have the value 2, and not just the items
      // that were trashed directly.
      db.run("DELETE FROM items WHERE owner = ? AND trash <> 0", me.id)
      log(me.id, "trashEmptied")
    })
  ]
}

/**
 * Does the work for both routes, which take the same fields and differ only in the event they log.
 */
function rename(
  { me, db, log }: AccountCall,
  event: EventType,
  { uuid, name, nameHashed, metadata }: { uuid: string; name: string; nameHashed: string; metadata: string }
): void {
  const file = requireEditableItem(db, me, "file", uuid)
  // Every encryption yields a different ciphertext, so identical metadata means a retried request.
  if (file.metadata === metadata) return
  // Checks a copy of the file with the new hash, in its present folder, before anything is
  // written.
  requireFreeName(db, { ...file, nameHashed })
  // Changes this version only. Older versions keep their names, which is why restoring one has to
  // check its name again.
  db.run("UPDATE items SET name = ?, nameHashed = ?, metadata = ? WHERE uuid = ?", name, nameHashed, metadata, uuid)
  // The file was read before the update, so it still holds the old metadata that the event needs.
  log(me.id, event, { metadata, oldMetadata: file.metadata })
}
