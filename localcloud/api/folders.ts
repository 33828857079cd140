import { id, numericFlag, text } from "../fields"
import { findRetriedCreation, requireActiveItem, requireEditableItem, requireFreeName, sealedName } from "../items"
import { type EventType } from "../journal"
import { type AccountCall, type Area, post } from "../route"

const nameFields = { uuid: id, name: text, nameHashed: text }

export const folders: Area = {
  routes: [
    post("dir", { uuid: id }, ({ me, db }, { uuid }) => {
      const { parent, metadata } = requireActiveItem(db, me, "folder", uuid)
      return { uuid, parent, nameEncrypted: metadata }
    }),

    post("dir/create", { ...nameFields, parent: id }, ({ me, db, now, log }, { uuid, name, nameHashed, parent }) => {
      if (findRetriedCreation(db, me, "folder", uuid)) return
      const folder = { uuid, type: "folder", parent, nameHashed, metadata: name, lineage: uuid } as const
      requireActiveItem(db, me, "folder", parent)
      requireFreeName(db, folder)
      db.insert("items", { ...folder, owner: me.id, timestamp: now })
      log(me.id, "subFolderCreated", { name })
    }),

    post("dir/rename", nameFields, (call, folder) => rename(call, "folderRenamed", folder)),
    post("dir/metadata", nameFields, (call, folder) => rename(call, "folderMetadataChanged", folder)),

    post("dir/color", { uuid: id, color: text }, ({ me, db, log }, { uuid, color }) => {
      const folder = requireEditableItem(db, me, "folder", uuid)
      if (folder.color === color) return
      db.run("UPDATE items SET color = ? WHERE uuid = ?", color, uuid)
      log(me.id, "folderColorChanged", sealedName(folder))
    }),

    // No client uses the response of "dir/tree", so it is empty.
    post("dir/tree", { uuid: id, deviceId: text, skipCache: numericFlag }, ({ me, db }, { uuid }) => {
      requireActiveItem(db, me, "folder", uuid)
      return {}
    })
  ]
}

function rename(
  { me, db, log }: AccountCall,
  event: EventType,
  { uuid, name, nameHashed }: { uuid: string; name: string; nameHashed: string }
): void {
  const folder = requireEditableItem(db, me, "folder", uuid)
  // Every encryption yields a different ciphertext, so an identical name means a retried request.
  if (folder.metadata === name) return
  requireFreeName(db, { ...folder, nameHashed })
  db.run("UPDATE items SET metadata = ?, nameHashed = ? WHERE uuid = ?", name, nameHashed, uuid)
  log(me.id, event, { name, oldName: folder.metadata })
}
