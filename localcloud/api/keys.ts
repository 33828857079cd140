import { accountByEmail } from "../accounts"
import { text } from "../fields"
import { refuse } from "../refusal"
import { type Area, get, post } from "../route"

/** Clients treat a key of 16 characters or fewer as missing. */
const isKey = (key: string): boolean => key.length > 16

/**
 * The routes for the user's encrypted keys. A stored key is never replaced by a different one, so that a faulty client
 * cannot lock an account out of its data.
 */
export const keys: Area = {
  routes: [
    get("user/info", ({ me }) => ({ id: me.id })),
    get("user/baseFolder", ({ me }) => ({ uuid: me.baseFolder })),

    post("user/publicKey", { email: text }, ({ db }, { email }) => {
      const publicKey = accountByEmail(db, email)?.publicKey ?? ""
      return { publicKey: isKey(publicKey) ? publicKey : refuse("user_not_found") }
    }),

    get("user/keyPair/info", ({ me }) => ({ publicKey: me.publicKey, privateKey: me.privateKey })),
    post("user/keyPair/set", { publicKey: text, privateKey: text }, ({ me, db }, { publicKey, privateKey }) => {
      if (me.publicKey === publicKey && me.privateKey === privateKey) return
      if (isKey(me.publicKey) && isKey(me.privateKey)) refuse("forbidden")
      db.run("UPDATE accounts SET publicKey = ?, privateKey = ? WHERE id = ?", publicKey, privateKey, me.id)
    }),
    post("user/keyPair/update", { publicKey: text, privateKey: text }, ({ me, db }, { publicKey, privateKey }) => {
      if (!isKey(me.publicKey) || me.publicKey !== publicKey) refuse("forbidden")
      db.run("UPDATE accounts SET privateKey = ? WHERE id = ?", privateKey, me.id)
    }),

    // Every sign-in sends a list with only the current key. Overwriting the stored list would lose the older keys.
    post("user/masterKeys", { masterKeys: text }, ({ me, db }, { masterKeys }) => {
      if (isKey(me.masterKeys)) return { keys: me.masterKeys }
      db.run("UPDATE accounts SET masterKeys = ? WHERE id = ?", masterKeys, me.id)
      return { keys: masterKeys }
    }),
    post("user/didExportMasterKeys", {}, ({ me, db }) => {
      db.run("UPDATE accounts SET didExportMasterKeys = 1 WHERE id = ?", me.id)
    }),

    get("user/dek", ({ me }) => ({ dek: me.dek })),
    post("user/dek", { dek: text }, ({ me, db }, { dek }) => {
      if (me.dek === dek) return
      if (isKey(me.dek)) refuse("forbidden")
      db.run("UPDATE accounts SET dek = ? WHERE id = ?", dek, me.id)
    })
  ]
}
