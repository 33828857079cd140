import { gapsAbove, heldFolder, type Holder, holdersOf, putCopy, renameCopy } from "../copies"
import { type Database } from "../database"
import { flag, id, idOr, maybe, text, word } from "../fields"
import { changeableItem, itemOfAnyType, presentItem } from "../items"
import { isGone } from "../journal"
import { changeLink, endOf, expiration, linkOfItem, linkStatus, ownLink, settingsFields, visitedLink } from "../links"
import { refuse } from "../refusal"
import { type Area, post } from "../route"
import { sizeOf, treeOf } from "../trees"

/** The link of a folder comes into being with the copies of its content, and shows what has one. */
export const folderLinks: Area = {
  routes: [
    post(
      "dir/link/add",
      {
        uuid: id,
        parent: idOr("base"),
        linkUUID: id,
        type: word("file", "folder"),
        metadata: text,
        key: text,
        expiration
      },
      ({ me, db, now, log }, { uuid, parent, linkUUID, type, metadata, key, expiration: expirationText }) => {
        changeableItem(db, me, type, uuid)
        // Still being filled when it was removed.
        if (isGone(db, linkUUID, me.id)) refuse("link_not_found")
        const link = ownLink(db, me, linkUUID)
        // Its settings come with the first item only: each later one says "never".
        if (!link) {
          db.insert("links", {
            uuid: linkUUID,
            owner: me.id,
            key,
            expirationText,
            expiration: endOf(expirationText, now)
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
      const link = linkOfItem(db, presentItem(db, me, "folder", uuid).uuid)
      return { exists: link !== undefined, key: link?.key ?? "", ...linkStatus(link) }
    }),

    post("dir/link/edit", { uuid: id, ...settingsFields }, ({ me, db, now, log }, { uuid, ...settings }) => {
      const link = linkOfItem(db, presentItem(db, me, "folder", uuid).uuid) ?? refuse("link_not_found")
      if (changeLink(db, now, link.uuid, settings)) log(me.id, "folderLinkEdited")
    }),

    post("dir/link/remove", { uuid: id }, ({ me, db, log }, { uuid }) => {
      const folder = presentItem(db, me, "folder", uuid)
      if (db.run("DELETE FROM links WHERE item = ?", folder.uuid) > 0) log(me.id, "folderLinkEdited")
    }),

    post("item/linked", { uuid: id }, ({ me, db }, { uuid }) => {
      const links = linksAmong(db, holdersOf(db, itemOfAnyType(db, me, uuid).uuid))
      return { link: links.length > 0, links }
    }),

    post("dir/linked", { uuid: id }, ({ me, db }, { uuid }) => {
      const links = linksAmong(db, holdersOf(db, itemOfAnyType(db, me, uuid).uuid))
      const lacking = gapsAbove(db, uuid).flatMap(({ holder, folder }) =>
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
      const { item, password, salt } = visitedLink({ db, now }, "folder", uuid)
      const copy = db.one<{ metadata: string }>("SELECT metadata FROM copies WHERE uuid = ? AND holder = ?", item, uuid)
      return { parent: item, metadata: copy?.metadata, hasPassword: password !== "", salt }
    }),

    post("dir/link/content", { uuid: id, password: text, parent: id }, ({ db, now }, { uuid, password, parent }) => {
      const link = visitedLink({ db, now }, "folder", uuid, password)
      const folder = heldFolder(db, link.uuid, parent)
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
      const link = visitedLink({ db, now }, "folder", linkUUID)
      return sizeOf(db, heldFolder(db, link.uuid, uuid), link.uuid)
    }),

    post(
      "dir/download/link",
      { uuid: id, parent: id, password: text, skipCache: maybe(flag) },
      ({ db, now }, { uuid, parent, password }) => {
        const link = visitedLink({ db, now }, "folder", uuid, password)
        return treeOf(db, heldFolder(db, link.uuid, parent), link.uuid)
      }
    )
  ]
}

const linksAmong = (db: Database, holders: Holder[]) =>
  db.all<object>(
    "SELECT uuid AS linkUUID, key AS linkKey FROM links WHERE uuid IN (SELECT value FROM json_each(?))",
    JSON.stringify(holders)
  )
