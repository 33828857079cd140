/*
 * Manages the public link of a file for its owner and answers visitors who open such a link. The
 * owner's routes start from the file, which must belong to the caller, while the visitor routes
 * use no account and rest on the UUID of the link, plus the password for the file's details.
 * Editing covers creating, changing and removing a link, and a file has at most one.
 */
import { id, oneOf, text } from "../fields"
import { findItem, refuseMissing, sealedName } from "../items"
import { wasDeleted } from "../journal"
import { changeLink, linkOfItem, linkStatus, ownLink, requirePublicLink, settingsFields } from "../links"
import { refuse } from "../refusal"
import { type Area, post } from "../route"

export const fileLinks: Area = {
  routes: [
    post("file/link/status", { uuid: id }, ({ me, db }, { uuid }) => {
      const link = linkOfItem(db, (findItem(db, me, "file", uuid) ?? refuseMissing("file")).uuid)
      return { enabled: link !== undefined, ...linkStatus(link) }
    }),

    post(
      "file/link/edit",
      { uuid: id, fileUUID: id, ...settingsFields, type: oneOf("enable", "disable") },
      ({ me, db, now, log }, { uuid, fileUUID, type, ...settings }) => {
        const file = findItem(db, me, "file", fileUUID)
        // Any trash value other than 0 counts, so files inside a trashed folder are refused as
        // well.
        if (!file || file.trash) return refuseMissing("file")
        const link = ownLink(db, me, uuid)
        // A link stays with its file. Its UUID cannot be used to edit the link of another one.
        if (link && link.item !== fileUUID) refuse("forbidden")
        if (type === "disable") {
          // Switching off a link that was deleted before is a retry and succeeds without a second
          // log entry.
          if (!link) return wasDeleted(db, uuid, me.id) ? null : refuse("link_not_found")
          db.run("DELETE FROM links WHERE uuid = ?", uuid)
        } else {
          if (!link) {
            // A new UUID replaces the link that the file had, whose old UUID then no longer leads
            // to the file.
            db.run("DELETE FROM links WHERE item = ?", fileUUID)
            db.insert("links", { uuid, owner: me.id, item: fileUUID })
          }
          // Applies the settings to a new link too, which was inserted with nothing but its
          // identity.
          const changed = changeLink(db, now, uuid, settings)
          // A repeated edit changes nothing and is not logged. Creating a link is logged even if
          // the settings equal the defaults.
          if (link && !changed) return
        }
        log(me.id, "fileLinkEdited", sealedName(file))
      }
    ),

    post("file/link/password", { uuid: id }, ({ db, now }, { uuid }) => {
      // Works without the password and reveals only whether there is one, and its salt. The info
      // route passes the password along to the same check.
      const { password, salt } = requirePublicLink({ db, now }, "file", uuid)
      return { hasPassword: password !== "", salt }
    }),

    post("file/link/info", { uuid: id, password: text }, ({ db, now }, { uuid, password }) =>
      db.one(
        "SELECT name, mime, size, uuid, bucket, region, version, chunks FROM items WHERE uuid = ?",
        requirePublicLink({ db, now }, "file", uuid, password).item
      )
    )
  ]
}
