/*
 * Lets signed-in users read their profile and settings, change their password and switch
 * two-factor sign-in on or off. Handlers get the caller's account row as `me` and write changes to
 * the database by its id, so `me` keeps the old values after an update. Changes to the password or
 * to two-factor sign-in first demand proof, the current password or a valid code, and end with a
 * log entry.
 */
import { randomBytes } from "node:crypto"
import { hashPassword, newAPIKey, revokeAPIKeys, verifyPassword } from "../accounts"
import { numericFlag, text } from "../fields"
import { storageOf } from "../items"
import { refuse, refuseField } from "../refusal"
import { type Area, get, post } from "../route"
import { newTwoFactorKey, verifyTwoFactorCode } from "../twoFactor"
import { authVersion } from "./signIn"

export const account: Area = {
  routes: [
    get("user/account", ({ me, db, settings }) => ({
      email: me.email,
      nickName: me.nickName,
      avatarURL: me.avatarURL,
      storage: storageOf(db, me).storage,
      maxStorage: settings.maxStorage,
      didExportMasterKeys: me.didExportMasterKeys === 1,
      personal: JSON.parse(me.personal) as unknown
    })),

    get("user/settings", ({ me, db }) => ({
      twoFactorEnabled: me.twoFactorEnabled,
      twoFactorKey: me.twoFactorKey,
      versioningEnabled: me.versioningEnabled === 1,
      loginAlertsEnabled: me.loginAlertsEnabled === 1,
      versionedStorage: storageOf(db, me).versionedStorage
    })),

    post("user/versioning", { enabled: numericFlag }, ({ me, db }, { enabled }) => {
      db.run("UPDATE accounts SET versioningEnabled = ? WHERE id = ?", enabled, me.id)
    }),

    post(
      "user/settings/password/change",
      { password: text, currentPassword: text, authVersion, salt: text, masterKeys: text },
      ({ me, db, log }, { password, currentPassword, authVersion: version, salt, masterKeys }) => {
        if (!verifyPassword(me, currentPassword)) refuse("wrong_password")
        if (version !== me.authVersion) refuseField("authVersion", "the account's own")
        // The keys are encrypted with the password, so both must change together or the user would be locked out.
        const sealedKeys = version === 3 ? "dek" : "masterKeys"
        // The interpolated column is one of two fixed names, never client input. An account of
        // version 3 gets its new keys in dek, any other in masterKeys, and the other column stays
        // as it was.
        db.run(
          `UPDATE accounts SET password = ?, salt = ?, ${sealedKeys} = ? WHERE id = ?`,
          hashPassword(password),
          salt,
          masterKeys,
          me.id
        )
        // This must run before the new key is made, because it ends every active key of the
        // account. The caller goes on with the returned key, while all other sessions have to sign
        // in again.
        revokeAPIKeys(db, me.id)
        log(me.id, "passwordChanged")
        return { newAPIKey: newAPIKey(db, me.id) }
      }
    ),

    post("user/2fa/enable", { code: text }, ({ me, db, now, log }, { code }) => {
      if (!verifyTwoFactorCode(me.twoFactorKey, code, now)) refuse("wrong_two_factor_code")
      // Repeating the call returns the stored recovery keys, so those that the user has already
      // written down stay valid.
      if (me.twoFactorEnabled) return { recoveryKeys: me.recoveryKeys }
      const recoveryKeys = randomBytes(16).toString("hex")
      db.run("UPDATE accounts SET twoFactorEnabled = 1, recoveryKeys = ? WHERE id = ?", recoveryKeys, me.id)
      log(me.id, "2faEnabled")
      return { recoveryKeys }
    }),

    post("user/2fa/disable", { code: text }, ({ me, db, now, log }, { code }) => {
      if (!verifyTwoFactorCode(me.twoFactorKey, code, now)) refuse("wrong_two_factor_code")
      // Replacing the secret makes codes from the old authenticator entry useless if two-factor
      // sign-in is enabled again later.
      db.run(
        "UPDATE accounts SET twoFactorEnabled = 0, recoveryKeys = '', twoFactorKey = ? WHERE id = ?",
        newTwoFactorKey(),
        me.id
      )
      log(me.id, "2faDisabled")
    })
  ]
}
