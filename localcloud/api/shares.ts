/*
 * Gives other accounts their own copies of an item's metadata, and lists, renames and removes
 * those copies. The items stay where they are: a copy belongs to one item and one holder, and
 * listings join it to the owner's current folder structure. The handlers look up the item or
 * folder first and leave the questions of who can reach it, and which copies go with it, to the
 * functions for copies. Both listings are built by one query function, which is given the
 * condition for the caller's side.
 */
import { accountByEmail, accountById } from "../accounts"
import {
  findMissingCopies,
  type Holder,
  holdersOf,
  putCopy,
  removeCopies,
  renameCopy,
  requireAccessibleFolder,
  wasShareEnded
} from "../copies"
import { type Database, type Value } from "../database"
import { flag, id, idOr, oneOf, optional, text, unsignedInt } from "../fields"
import {
  type Item,
  itemOfAnyType,
  type ItemType,
  refuseMissing,
  requireActiveItem,
  requireEditableItem,
  sealedName
} from "../items"
import { wasDeleted } from "../journal"
import { refuse } from "../refusal"
import { type Area, post } from "../route"
import { treeOf } from "../trees"
import { hasBlocked } from "./contacts"

export const shares: Area = {
  routes: [
    post(
      "item/share",
      { uuid: id, parent: idOr("none"), email: text, type: oneOf("file", "folder"), metadata: text },
      ({ me, db, log }, { uuid, parent, email, type, metadata }) => {
        const item = requireEditableItem(db, me, type, uuid)
        const receiver = accountByEmail(db, email) ?? refuse("user_not_found")
        // Sharing with oneself and sharing with someone who has blocked the sender give the same
        // refusal.
        if (receiver.id === me.id || hasBlocked(db, receiver.id, me.id)) refuse("forbidden")
        const top = parent === "none"
        // Checks the item's actual parent. The `parent` in the request only decides whether the
        // copy is a root. A client that is still working through a folder can thus not bring back
        // parts of it after the share has ended, while sharing the item as a root skips this
        // check.
        if (!top && wasShareEnded(db, item.parent, receiver.id)) refuse("share_not_found")
        // `putCopy` has to come first in this condition, or nested copies would never be stored.
        // Only roots are logged: a folder with 50 items below it takes 51 requests but adds at
        // most one event.
        if (putCopy(db, { uuid, holder: receiver.id, top, metadata }) && top) {
          log(me.id, `${type}Shared`, { ...sealedName(item), receiverEmail: receiver.email })
        }
      }
    ),

    post("item/shared", { uuid: id }, ({ me, db }, { uuid }) => {
      // Receivers who have blocked the owner are included here, unlike in "dir/shared".
      const users = receiversAmong(db, holdersOf(db, itemOfAnyType(db, me, uuid).uuid))
      return { sharing: users.length > 0, users }
    }),

    // Clients share new items with every user in this response, so users who have blocked the owner are left out.
    post("dir/shared", { uuid: id }, ({ me, db }, { uuid }) => {
      const unblockedReceivers = (holders: Holder[]) =>
        receiversAmong(db, holders).filter(user => !hasBlocked(db, user.id, me.id))
      const users = unblockedReceivers(holdersOf(db, itemOfAnyType(db, me, uuid).uuid))
      // Each entry pairs a receiver with the folder concerned. If the holder has blocked the
      // owner, the inner array is empty and `flatMap` leaves no entry.
      const lacking = findMissingCopies(db, uuid).flatMap(({ holder, folder }) =>
        unblockedReceivers([holder]).map(user => ({ ...user, folder }))
      )
      // Spreading `false` adds nothing, so `lacking` is absent, not empty, when there is nothing
      // to report.
      return { sharing: users.length > 0, users, ...(lacking.length > 0 && { lacking }) }
    }),

    post(
      "item/shared/rename",
      { uuid: id, receiverId: unsignedInt, metadata: text },
      ({ me, db }, { uuid, receiverId, metadata }) => {
        const { type } = itemOfAnyType(db, me, uuid)
        if (!renameCopy(db, uuid, receiverId, metadata)) refuseMissing(type)
      }
    ),

    post("item/shared/out/remove", { uuid: id, receiverId: unsignedInt }, ({ me, db, log }, { uuid, receiverId }) => {
      const receiverEmail = accountById(db, receiverId)?.email ?? refuse("user_not_found")
      const item = itemOfAnyType(db, me, uuid)
      // If nothing was removed, a recorded deletion for this receiver marks the request as a
      // retry: it succeeds, without a second event.
      if (removeCopies(db, item, receiverId)) log(me.id, "removedSharedOutItems", { receiverEmail })
      else if (!wasDeleted(db, uuid, receiverId)) refuseMissing(item.type)
    }),

    post("item/shared/in/remove", { uuid: id }, ({ me, db, log }, { uuid }) => {
      // The caller is a receiver, so the item is read without regard to its owner. The removal is
      // confined to the caller by passing `me.id` as the holder. If the item no longer exists, the
      // recorded deletion decides.
      const item = db.one<Item>("SELECT * FROM items WHERE uuid = ?", uuid)
      if (item && removeCopies(db, item, me.id)) {
        log(me.id, "removedSharedInItems", { sharerEmail: accountById(db, item.owner)?.email })
      } else if (!wasDeleted(db, uuid, me.id)) refuseMissing("file")
    }),

    post("shared/in", { uuid: idOr("shared-in") }, ({ me, db }, { uuid }) => {
      const top = uuid === "shared-in"
      // Holding copies is not enough: after `inner` is moved out of a shared folder, the query
      // alone would still match the copies of the files in it.
      if (!top) requireAccessibleFolder(db, me.id, uuid)
      return listCopies(db, "copies.metadata", `holder = @me AND ${top ? TOP : IN_FOLDER}`, {
        me: me.id,
        place: uuid
      })
    }),

    // The owner cannot decrypt the receivers' copies, so each row carries the owner's own metadata.
    post("shared/out", { uuid: idOr("shared-out"), receiverId: unsignedInt }, ({ me, db }, { uuid, receiverId }) => {
      const top = uuid === "shared-out"
      // Only accounts that can reach this folder count. Someone who holds a file in it merely as a
      // separate root is left out.
      const holders = top ? [] : holdersOf(db, requireActiveItem(db, me, "folder", uuid).uuid)
      const rule = top ? TOP : `${IN_FOLDER} AND holder IN (SELECT value FROM json_each(@holders))`
      // With receiver 0, `0 IN (0, holder)` is true for each row; with 7, only rows whose holder
      // is 7 remain.
      return listCopies(db, "items.metadata", `owner = @me AND @receiverId IN (0, holder) AND ${rule}`, {
        me: me.id,
        place: uuid,
        receiverId,
        holders: JSON.stringify(holders)
      })
    }),

    post("dir/download/shared", { uuid: id, skipCache: optional(flag) }, ({ me, db }, { uuid }) =>
      treeOf(db, requireAccessibleFolder(db, me.id, uuid), me.id)
    )
  ]
}

/**
 * Selects from the accounts, so a repeated holder gives one row and a holder without an account
 * gives none.
 */
const receiversAmong = (db: Database, holders: Holder[]) =>
  db.all<{ id: number }>(
    "SELECT id, email, publicKey FROM accounts WHERE id IN (SELECT value FROM json_each(?))",
    JSON.stringify(holders)
  )

/**
 * Matches old versions too: a file that is saved again has a new key, so receivers keep the version that was shared.
 */
const TOP = "top = 1"
/**
 * Inside a folder only the current version of a file is listed, in contrast to roots.
 */
const IN_FOLDER = "parent = @place AND current = 1"

/** Lists shared items, with one row per item and receiver. */
function listCopies(db: Database, metadata: string, rule: string, values: Record<string, Value>) {
  // The metadata column, rule, type and columns become part of the SQL text and are fixed strings
  // of this module. Whatever comes from a request has to go into `values`. The parent in each row
  // is the place that was asked for, so roots report "shared-in" or "shared-out".
  const rows = (type: ItemType, columns: string) =>
    db.all(
      `SELECT items.uuid, ${metadata} AS metadata, @place AS parent, timestamp,
         ${columns}, sharer.email AS sharerEmail, sharer.id AS sharerId, receiver.email AS receiverEmail,
         receiver.id AS receiverId
       FROM copies JOIN items USING (uuid) JOIN accounts AS sharer ON sharer.id = owner
         JOIN accounts AS receiver ON receiver.id = holder
       WHERE trash = 0 AND type = '${type}' AND ${rule}`,
      values
    )
  return { folders: rows("folder", "color"), uploads: rows("file", "bytes AS size, version, chunks, bucket, region") }
}
