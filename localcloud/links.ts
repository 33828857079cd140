import { type Account } from "./accounts"
import { type Database } from "./database"
import { flag, type Input, oneOf, text } from "./fields"
import { type ItemType } from "./items"
import { type Call } from "./platform"
import { refuse } from "./refusal"

export const linksSchema = `
  CREATE TABLE links (
    uuid TEXT PRIMARY KEY,
    owner INTEGER NOT NULL REFERENCES accounts,
    item TEXT UNIQUE,                       -- unknown until the linked folder itself was added
    key TEXT NOT NULL DEFAULT '',           -- of a folder's link, sealed
    expirationText TEXT NOT NULL DEFAULT 'never',
    expiration INTEGER NOT NULL DEFAULT 0,  -- 0: never
    password TEXT NOT NULL DEFAULT '',      -- or 'notempty'
    passwordHashed TEXT NOT NULL DEFAULT '',
    salt TEXT NOT NULL DEFAULT '',
    downloadBtn INTEGER NOT NULL DEFAULT 1
  );
  CREATE TRIGGER linkDeleted AFTER DELETE ON links BEGIN
    INSERT OR IGNORE INTO gone VALUES (OLD.uuid, OLD.owner);
    DELETE FROM copies WHERE holder = OLD.uuid;
  END;
  CREATE TRIGGER linkedItemDeleted AFTER DELETE ON items BEGIN
    DELETE FROM links WHERE item = OLD.uuid;
  END;
`

export interface Link {
  uuid: string
  owner: number
  item: string | null
  key: string
  expirationText: keyof typeof DURATIONS_MS
  expiration: number
  password: "" | "notempty"
  passwordHashed: string
  salt: string
  downloadBtn: 0 | 1
}

const HOUR = 60 * 60 * 1000
const DAY = 24 * HOUR

const DURATIONS_MS = {
  never: Infinity,
  "1h": HOUR,
  "6h": 6 * HOUR,
  "1d": DAY,
  "3d": 3 * DAY,
  "7d": 7 * DAY,
  "14d": 14 * DAY,
  "30d": 30 * DAY
}

export const expiration = oneOf("never", "1h", "6h", "1d", "3d", "7d", "14d", "30d")

/** The link settings that the owner can change. */
export const settingsFields = {
  expiration,
  password: oneOf("empty", "notempty"),
  passwordHashed: text,
  salt: text,
  downloadBtn: flag
}

export const linkOfItem = (db: Database, item: string): Link | undefined =>
  db.one("SELECT * FROM links WHERE item = ?", item)

/** Returns the caller's link, or undefined if it does not exist yet. Refuses another user's link. */
export function ownLink(db: Database, owner: Account, uuid: string): Link | undefined {
  const link = db.one<Link>("SELECT * FROM links WHERE uuid = ?", uuid)
  return link && link.owner !== owner.id ? refuse("forbidden") : link
}

/** Returns the status of a link, with default values for an item that has none. */
export const linkStatus = (link?: Link) => ({
  uuid: link?.uuid ?? "",
  password: link?.password ?? "",
  expiration: link?.expiration ?? 0,
  expirationText: link?.expirationText ?? "never",
  downloadBtn: link?.downloadBtn ?? 1
})

/**
 * Updates the settings of a link and returns false if nothing changed. The expiry time restarts only if another
 * duration is chosen or the link has already expired.
 */
export const changeLink = (
  db: Database,
  now: number,
  uuid: string,
  { expiration: word, password, passwordHashed, salt, downloadBtn }: Input<typeof settingsFields>
): boolean =>
  db.run(
    `UPDATE links SET expiration = iif(expirationText = @word AND expiration > @now, expiration, @end),
       expirationText = @word, password = @password, passwordHashed = @passwordHashed, salt = @salt,
       downloadBtn = @downloadBtn
     WHERE uuid = @uuid AND (expiration BETWEEN 1 AND @now
       OR (expirationText, password, passwordHashed, salt, downloadBtn)
         <> (@word, @password, @passwordHashed, @salt, @downloadBtn))`,
    {
      uuid,
      now,
      word,
      end: expiryTime(word, now),
      password: password === "notempty" ? password : "",
      passwordHashed,
      salt,
      downloadBtn: Number(downloadBtn)
    }
  ) > 0

export const expiryTime = (word: keyof typeof DURATIONS_MS, now: number): number =>
  word === "never" ? 0 : now + DURATIONS_MS[word]

/**
 * Returns a link for a visitor, unless it has expired or its item is trashed. The password is checked only if given.
 */
export function requirePublicLink(
  { db, now }: Pick<Call, "db" | "now">,
  type: ItemType,
  uuid: string,
  password?: string
): Link & { item: string } {
  const link =
    db.one<Link & { item: string }>(
      `SELECT links.* FROM links JOIN items ON items.uuid = item
       WHERE links.uuid = ? AND type = ? AND trash = 0 AND (expiration = 0 OR expiration > ?)`,
      uuid,
      type,
      now
    ) ?? refuse("link_not_found")
  const wrong = link.password === "notempty" && password !== undefined && password !== link.passwordHashed
  return wrong ? refuse("wrong_password") : link
}
