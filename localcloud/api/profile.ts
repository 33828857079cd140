/*
 * Changes what an account shows to others and keeps about its holder: avatar, nickname,
 * visibility, personal details and email address. Handlers write to the signed-in user's row in
 * accounts, while avatar images go to a table of their own and are reached by a random name in the
 * URL. Changing the email address has the strictest order of checks, because refused attempts are
 * logged and the old address is kept in formerEmails.
 */
import { createHash, randomBytes } from "node:crypto"
import { accountByEmail, isEmail, normalizeEmail, verifyPassword } from "../accounts"
import { flag, number, numericFlag, text, unsignedInt } from "../fields"
import { CONTENT_HOST } from "../hosts"
import { refuse, refuseField } from "../refusal"
import { type Area, post, publicPost } from "../route"
import { PERSON } from "./contacts"
import { authVersion } from "./signIn"

/** The placeholder that clients send for an empty field. */
const NONE = "__NONE__"

/** The routes for the public profile, billing details and email address. */
export const profile: Area = {
  schema: `
    CREATE TABLE avatars (
      name TEXT PRIMARY KEY,
      image BLOB NOT NULL
    );
  `,
  routes: [
    post("user/avatar", { avatar: text, hash: text }, ({ me, db }, { avatar, hash }) => {
      // The hash covers the base64 text as it was sent, not the decoded image, so it has to be
      // checked before decoding.
      if (createHash("sha512").update(avatar).digest("hex") !== hash) refuseField("hash", "the SHA-512 of the avatar")
      // 16 random bytes give a name of 32 hex digits.
      const name = randomBytes(16).toString("hex")
      db.insert("avatars", { name, image: Buffer.from(avatar, "base64") })
      // Every upload gets a new URL, because clients cache pictures by URL.
      db.run("UPDATE accounts SET avatarURL = ? WHERE id = ?", `https://${CONTENT_HOST}/avatars/${name}`, me.id)
    }),
    post("user/nickname", { nickname: text }, ({ me, db }, { nickname }) => {
      db.run("UPDATE accounts SET nickName = ? WHERE id = ?", nickname, me.id)
    }),
    post("user/appearOffline", { appearOffline: flag }, ({ me, db }, { appearOffline }) => {
      // The flag arrives as a boolean and is stored as 0 or 1.
      db.run("UPDATE accounts SET appearOffline = ? WHERE id = ?", Number(appearOffline), me.id)
    }),
    post(
      "user/profile",
      { id: unsignedInt },
      ({ db }, { id }) => db.one(`SELECT id, ${PERSON} FROM accounts WHERE id = ?`, id) ?? refuse("not_found")
    ),

    post(
      "user/personal/update",
      {
        city: text,
        companyName: text,
        country: text,
        firstName: text,
        lastName: text,
        postalCode: text,
        street: text,
        streetNumber: text,
        vatId: text
      },
      ({ me, db }, fields) => {
        // The stored JSON is replaced as a whole. A city of Lund with the placeholder in the other
        // eight fields leaves just the city. An empty string is not the placeholder and is kept.
        const given = Object.entries(fields).filter(([, value]) => value !== NONE)
        db.run("UPDATE accounts SET personal = ? WHERE id = ?", JSON.stringify(Object.fromEntries(given)), me.id)
      }
    ),

    post(
      "user/settings/email/change",
      { email: text, password: text, authVersion },
      ({ me, db, log }, { email, password, authVersion: version }) => {
        // Handed to refuse below, so that a wrong password or a taken address shows up in the
        // account's event log. The two field errors come without it.
        const attempt = { account: me.id, type: "emailChangeAttempt" } as const
        const address = normalizeEmail(email)
        if (!isEmail(address)) refuseField("email", "an email address")
        // Checked before the password, so that a client using another version gets a field error
        // rather than a wrong password in the log.
        if (version !== me.authVersion) refuseField("authVersion", "the account's own")
        if (!verifyPassword(me, password)) refuse("wrong_password", undefined, attempt)
        // A repeated request ends here. It has to come before the next check, which would find the
        // user's own account and report the address as taken.
        if (address === me.email) return
        if (accountByEmail(db, address)) refuse("email_taken", undefined, attempt)
        db.run("UPDATE accounts SET email = ? WHERE id = ?", address, me.id)
        // me was loaded before the update and still holds the old address. REPLACE lets an address
        // that is already recorded be written again without an error.
        db.run("INSERT OR REPLACE INTO formerEmails (email, account) VALUES (?, ?)", me.email, me.id)
        log(me.id, "emailChanged")
      }
    ),
    post("user/loginAlerts", { enabled: numericFlag }, ({ me, db }, { enabled }) => {
      // numericFlag already yields a number, so no conversion is needed here.
      db.run("UPDATE accounts SET loginAlertsEnabled = ? WHERE id = ?", enabled, me.id)
    }),

    publicPost("user/password/forgot", { email: text }, ({ db, mail }, { email }) => {
      const account = accountByEmail(db, email)
      // An unknown address gets the same answer as a known one, just without a mail.
      if (account) mail(account.email, "Reset your password")
    }),

    // The app does not use the following routes, so they only validate their input.
    publicPost(
      "user/password/forgot/reset",
      { token: text, password: text, authVersion, salt: text, hasRecoveryKeys: flag, newMasterKeys: text },
      () => {}
    ),
    post("user/lastActive/desktop", { timestamp: number }, () => {}),
    post("user/affiliate/payout", { method: text, address: text }, () => {})
  ]
}
