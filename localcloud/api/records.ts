/*
 * Reads an account's event log, exports its data and deletes its files on request. Both event
 * routes and the export share readEvents, which takes a condition and decodes the stored info. The
 * deletion routes act on the items table or send a confirmation mail, and then add an event that
 * the log routes can return.
 */
import { type Account } from "../accounts"
import { type Database } from "../database"
import { id, number, text } from "../fields"
import { refuse } from "../refusal"
import { type Area, get, post } from "../route"
import { verifyTwoFactorCode } from "../twoFactor"
import { NO_CODE } from "./signIn"

/**
 * Applies to user/events. The export in user/gdpr lists the events without a limit.
 */
const EVENTS_PER_PAGE = 100

/** The routes for the event log, the data export and the deletion of data or of the account. */
export const records: Area = {
  routes: [
    post("user/events", { filter: text, timestamp: number }, ({ me, db }, { filter, timestamp }) => ({
      events: readEvents(
        db,
        `account = @me AND timestamp < @before AND @filter IN ('all', type)
         ORDER BY timestamp DESC, rowid DESC LIMIT ${EVENTS_PER_PAGE}`,
        // Clients send the event log's timestamp in seconds, unlike all other timestamps.
        { me: me.id, before: timestamp * 1000, filter }
      )
    })),
    post("user/event", { uuid: id }, ({ me, db }, { uuid }) => {
      // The account is part of the condition, so an event of someone else gives an empty list and
      // ends as not_found.
      const [event] = readEvents(db, "account = @me AND uuid = @uuid", { me: me.id, uuid })
      return event ?? refuse("not_found")
    }),
    get("user/gdpr", ({ me, db }) => ({
      account: accountData(me),
      settings: {
        twoFactorEnabled: me.twoFactorEnabled === 1,
        versioningEnabled: me.versioningEnabled === 1,
        loginAlertsEnabled: me.loginAlertsEnabled === 1,
        appearOffline: me.appearOffline === 1
      },
      events: readEvents(db, "account = @me ORDER BY timestamp DESC, rowid DESC", { me: me.id })
    })),

    post("user/delete/versions", {}, ({ me, db, log }) => {
      // Trashed files stay if they are the current version. The trigger in search.ts removes the
      // search hashes of the deleted rows.
      db.run("DELETE FROM items WHERE owner = ? AND current = 0", me.id)
      log(me.id, "deleteVersioned")
    }),
    post("user/delete/all", {}, ({ me, db, log }) => {
      // Takes current files, old versions, folders and the trash alike. The base folder stays
      // because the account refers to it by uuid.
      db.run("DELETE FROM items WHERE owner = ? AND uuid <> ?", me.id, me.baseFolder)
      log(me.id, "deleteAll")
    }),
    post("user/delete", { twoFactorKey: text }, ({ me, now, log, mail }, { twoFactorKey: code }) => {
      // Without two-factor login the code is ignored, whatever it is.
      if (me.twoFactorEnabled) {
        // An empty code and NO_CODE both mean that none was entered. The separate error lets a
        // client ask for a code instead of reporting a wrong one.
        if (code === "" || code === NO_CODE) refuse("two_factor_required")
        if (!verifyTwoFactorCode(me.twoFactorKey, code, now)) refuse("wrong_two_factor_code")
      }
      mail(me.email, "Confirm the deletion of your account")
      log(me.id, "requestAccountDeletion")
    })
  ]
}

/**
 * Names the exported fields one by one, so a new account column stays out of the export until it
 * is added here. personal is stored as JSON text and is parsed for the response.
 */
const accountData = ({ id: userId, email, nickName, avatarURL, lastActive, personal }: Account) => ({
  id: userId,
  email,
  nickName,
  avatarURL,
  lastActive,
  personal: JSON.parse(personal) as unknown
})

/**
 * The condition becomes part of the SQL text and may also carry ORDER BY and LIMIT. Callers must
 * write it themselves and pass request data through values.
 */
const readEvents = (db: Database, condition: string, values: Record<string, string | number>): unknown[] =>
  db
    .all<{ info: string }>(`SELECT uuid, type, timestamp, info FROM events WHERE ${condition}`, values)
    .map(event => ({ ...event, info: JSON.parse(event.info) as unknown }))
