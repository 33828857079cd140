import { requireAccessibleFolder } from "../copies"
import { flag, id, idOr, numericFlag, optional, unsignedInt } from "../fields"
import { FILE_COLUMNS, findItem, FOLDER_COLUMNS, requireActiveItem } from "../items"
import { type Area, post } from "../route"
import { sizeOf, treeOf } from "../trees"

/** The SQL conditions of the listings that span all folders. */
const LISTS: Record<string, string> = {
  recents: "current = 1 AND type = 'file' AND trash = 0 ORDER BY timestamp DESC, rowid DESC LIMIT 100",
  trash: "current = 1 AND trash = 1",
  favorites: "current = 1 AND favorited = 1 AND trash = 0",
  // Old versions are included, because a link stays with its version when the file is saved again under a new key.
  links: "uuid IN (SELECT item FROM links WHERE owner = @me) AND trash = 0"
}

export const listings: Area = {
  routes: [
    post(
      "dir/content",
      { uuid: idOr(...Object.keys(LISTS)), foldersOnly: optional(flag) },
      ({ me, db }, { uuid, foldersOnly = false }) => {
        const rule = LISTS[uuid] ?? "current = 1 AND parent = @uuid AND trash = 0"
        if (!LISTS[uuid]) requireActiveItem(db, me, "folder", uuid)
        const list = (type: string, columns: string) =>
          db.all(`SELECT ${columns} FROM items WHERE owner = @me AND type = '${type}' AND ${rule}`, {
            me: me.id,
            uuid
          })
        return { folders: list("folder", FOLDER_COLUMNS), uploads: foldersOnly ? [] : list("file", FILE_COLUMNS) }
      }
    ),

    post("dir/download", { uuid: id, skipCache: optional(flag) }, ({ me, db }, { uuid }) =>
      treeOf(db, requireActiveItem(db, me, "folder", uuid))
    ),

    // `sharerId` and `receiverId` are ignored: they only tell which list the client showed the folder in.
    post(
      "dir/size",
      { uuid: id, sharerId: unsignedInt, receiverId: unsignedInt, trash: numericFlag },
      ({ me, db }, { uuid }) => {
        const own = findItem(db, me, "folder", uuid)
        return own ? sizeOf(db, own) : sizeOf(db, requireAccessibleFolder(db, me.id, uuid), me.id)
      }
    )
  ]
}
