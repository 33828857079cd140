import { createHash, randomUUID } from "node:crypto"
import {
  type Account,
  accountByEmail,
  hashPassword,
  isEmail,
  newAPIKey,
  normalizeEmail,
  verifyPassword
} from "../accounts"
import { type Database } from "../database"
import { type Field, optional, text } from "../fields"
import { createBaseFolder } from "../items"
import { refuse, refuseField } from "../refusal"
import { type Area, publicGet, publicPost } from "../route"
import { newTwoFactorKey, verifyTwoFactorCode } from "../twoFactor"

/** Validates the version of the password derivation scheme. */
export const authVersion: Field<number> = {
  expected: "1, 2 or 3",
  accepts: (value): value is number => value === 1 || value === 2 || value === 3
}

/** The placeholder that clients send when the user has entered no two-factor code. */
export const NO_CODE = "ZZZZZZ"

export const signIn: Area = {
  routes: [
    publicGet("health", () => ({})),

    publicPost("auth/info", { email: text }, ({ db }, { email }) => {
      const account = accountByEmail(db, email) ?? accountByFormerEmail(db, email)
      return account
        ? { authVersion: account.authVersion, salt: account.salt }
        : { authVersion: 2, salt: fakeSalt(normalizeEmail(email)) }
    }),

    publicPost(
      "register",
      { email: text, password: text, salt: text, authVersion, refId: optional(text), affId: optional(text) },
      ({ db, now, settings, log, mail }, { email, password, salt, authVersion: version }) => {
        const address = normalizeEmail(email)
        if (!isEmail(address)) refuseField("email", "an email address")
        if (accountByEmail(db, address)) refuse("email_taken")
        // Ids start at 2, because signed-out clients use 1 as a placeholder.
        const { id } = db.one<{ id: number }>("SELECT ifnull(max(id), 1) + 1 AS id FROM accounts") ?? { id: 2 }
        const baseFolder = randomUUID()
        db.insert("accounts", {
          id,
          email: address,
          confirmed: Number(!settings.confirmEmails),
          password: hashPassword(password),
          authVersion: version,
          salt,
          baseFolder,
          twoFactorKey: newTwoFactorKey()
        })
        createBaseFolder(db, baseFolder, id, now)
        log(id, "baseFolderCreated")
        if (settings.confirmEmails) mail(address, CONFIRMATION)
      }
    ),

    publicPost("confirmation/send", { email: text }, ({ db, mail }, { email }) => {
      const account = accountByEmail(db, email)
      if (account) mail(account.email, CONFIRMATION)
    }),

    publicPost(
      "login",
      { email: text, password: text, twoFactorCode: text, authVersion },
      ({ db, now, log }, { email, password, twoFactorCode: code }) => {
        const account = accountByEmail(db, email) ?? refuse("wrong_credentials")
        const attempt = { account: account.id, type: "failedLogin" } as const
        if (!verifyPassword(account, password)) refuse("wrong_credentials", undefined, attempt)
        if (!account.confirmed) refuse("email_not_confirmed")
        if (account.twoFactorEnabled) {
          if (code === "" || code === NO_CODE) refuse("two_factor_required")
          if (!verifyTwoFactorCode(account.twoFactorKey, code, now) && code !== account.recoveryKeys) {
            refuse("wrong_two_factor_code", undefined, attempt)
          }
        }
        log(account.id, "login")
        return { apiKey: newAPIKey(db, account.id) }
      }
    )
  ]
}

const CONFIRMATION = "Confirm your email address"

/**
 * Finds an account by an earlier email address. A signed-in client keeps the address that it signed in with, and uses
 * it to request the salt when the password is changed.
 */
const accountByFormerEmail = (db: Database, email: string): Account | undefined =>
  db.one(
    "SELECT accounts.* FROM formerEmails JOIN accounts ON accounts.id = account WHERE formerEmails.email = ?",
    normalizeEmail(email)
  )

/** Returns a stable, realistic salt for an unknown address, so that responses do not reveal who is registered. */
const fakeSalt = (email: string): string =>
  ["left", "right"].map(half => createHash("sha512").update(`${half} ${email}`).digest("hex")).join("")
