import { findMissingCopies, type Holder, holdersOf, putCopy, renameCopy, requireAccessibleFolder } from "../copies"
import { type Database } from "../database"
import { flag, id, idOr, oneOf, optional, text } from "../fields"
import { itemOfAnyType, requireActiveItem, requireEditableItem } from "../items"
import { wasDeleted } from "../journal"
import {
  changeLink,
  expiration,
  expiryTime,
  linkOfItem,
  linkStatus,
  ownLink,
  requirePublicLink,
  settingsFields
} from "../links"
import { refuse } from "../refusal"
import { type Area, post } from "../route"
import { sizeOf, treeOf } from "../trees"

/** Public folder links. A link is created with the first item added to it and shows only the items that were added. */
export const folderLinks: Area = {
  routes: [
    post(
      "dir/link/add",
      {
        uuid: id,
        parent: idOr("base"),
        linkUUID: id,
        type: oneOf("file", "folder"),
        metadata: text,
        key: text,
        expiration
      },
      ({ me, db, now, log }, { uuid, parent, linkUUID, type, metadata, key, expiration: expirationText }) => {
        requireEditableItem(db, me, type, uuid)
        // Refuse the item if its link was removed while the client was still adding items.
        if (wasDeleted(db, linkUUID, me.id)) refuse("link_not_found")
        const link = ownLink(db, me, linkUUID)
        // Only the first item sets the expiration, because clients send "never" with all later ones.
        if (!link) {
          db.insert("links", {
            uuid: linkUUID,
            owner: me.id,
            key,
            expirationText,
            expiration: expiryTime(expirationText, now)
          })
        }
        const top = parent === "base"
        if (top && link?.item !== uuid) {
          if (type === "file" || link?.item) refuse("forbidden")
          db.run("DELETE FROM links WHERE item = ?", uuid)
          db.run("UPDATE links SET item = ? WHERE uuid = ?", uuid, linkUUID)
          log(me.id, "folderLinkEdited")
        }
        putCopy(db, { uuid, holder: linkUUID, top, metadata })
      }
    ),

    post("dir/link/status", { uuid: id }, ({ me, db }, { uuid }) => {
      const link = linkOfItem(db, requireActiveItem(db, me, "folder", uuid).uuid)
      return { exists: link !== undefined, key: link?.key ?? "", ...linkStatus(link) }
    }),

    post("dir/link/edit", { uuid: id, ...settingsFields }, ({ me, db, now, log }, { uuid, ...settings }) => {
      const link = linkOfItem(db, requireActiveItem(db, me, "folder", uuid).uuid) ?? refuse("link_not_found")
      if (changeLink(db, now, link.uuid, settings)) log(me.id, "folderLinkEdited")
    }),

    post("dir/link/remove", { uuid: id }, ({ me, db, log }, { uuid }) => {
      const folder = requireActiveItem(db, me, "folder", uuid)
      if (db.run("DELETE FROM links WHERE item = ?", folder.uuid) > 0) log(me.id, "folderLinkEdited")
    }),

    post("item/linked", { uuid: id }, ({ me, db }, { uuid }) => {
      const links = linksAmong(db, holdersOf(db, itemOfAnyType(db, me, uuid).uuid))
      return { link: links.length > 0, links }
    }),

    post("dir/linked", { uuid: id }, ({ me, db }, { uuid }) => {
      const links = linksAmong(db, holdersOf(db, itemOfAnyType(db, me, uuid).uuid))
      const lacking = findMissingCopies(db, uuid).flatMap(({ holder, folder }) =>
        linksAmong(db, [holder]).map(link => ({ ...link, folder }))
      )
      return { link: links.length > 0, links, ...(lacking.length > 0 && { lacking }) }
    }),

    post(
      "item/linked/rename",
      { uuid: id, linkUUID: id, metadata: text },
      ({ me, db }, { uuid, linkUUID, metadata }) => {
        const item = itemOfAnyType(db, me, uuid)
        if (!renameCopy(db, item.uuid, linkUUID, metadata)) refuse("link_not_found")
      }
    ),

    post("dir/link/info", { uuid: id }, ({ db, now }, { uuid }) => {
      const { item, password, salt } = requirePublicLink({ db, now }, "folder", uuid)
      const copy = db.one<{ metadata: string }>("SELECT metadata FROM copies WHERE uuid = ? AND holder = ?", item, uuid)
      return { parent: item, metadata: copy?.metadata, hasPassword: password !== "", salt }
    }),

    post("dir/link/content", { uuid: id, password: text, parent: id }, ({ db, now }, { uuid, password, parent }) => {
      const link = requirePublicLink({ db, now }, "folder", uuid, password)
      const folder = requireAccessibleFolder(db, link.uuid, parent)
      const list = (type: string, columns: string) =>
        db.all(
          `SELECT items.uuid, copies.metadata${columns} FROM items JOIN copies ON copies.uuid = items.uuid AND holder = ?
             WHERE parent = ? AND type = '${type}' AND current = 1 AND trash = 0`,
          link.uuid,
          folder.uuid
        )
      return { folders: list("folder", ""), files: list("file", ", bytes AS size, timestamp") }
    }),

    post("dir/size/link", { uuid: id, linkUUID: id }, ({ db, now }, { uuid, linkUUID }) => {
      const link = requirePublicLink({ db, now }, "folder", linkUUID)
      return sizeOf(db, requireAccessibleFolder(db, link.uuid, uuid), link.uuid)
    }),

    post(
      "dir/download/link",
      { uuid: id, parent: id, password: text, skipCache: optional(flag) },
      ({ db, now }, { uuid, parent, password }) => {
        const link = requirePublicLink({ db, now }, "folder", uuid, password)
        return treeOf(db, requireAccessibleFolder(db, link.uuid, parent), link.uuid)
      }
    )
  ]
}

const linksAmong = (db: Database, holders: Holder[]) =>
  db.all<object>(
    "SELECT uuid AS linkUUID, key AS linkKey FROM links WHERE uuid IN (SELECT value FROM json_each(?))",
    JSON.stringify(holders)
  )
