import { randomUUID } from "node:crypto"
import { type Account } from "../accounts"
import { type Database } from "../database"
import { flag, id, text } from "../fields"
import { groupBy } from "../groupBy"
import { recordDeletion, requireAlreadyDeleted } from "../journal"
import { refuse } from "../refusal"
import { type Area, get, post } from "../route"

interface Tag {
  uuid: string
  name: string
  favorite: boolean
  editedTimestamp: number
  createdTimestamp: number
}

/**
 * Tags are private to each user, even on shared notes, because their names are encrypted with the user's master key.
 */
export const noteTags: Area = {
  schema: `
    CREATE TABLE noteTags (
      uuid TEXT PRIMARY KEY,
      account INTEGER NOT NULL REFERENCES accounts,
      name TEXT NOT NULL,
      favorite INTEGER NOT NULL DEFAULT 0,
      editedTimestamp INTEGER NOT NULL,
      createdTimestamp INTEGER NOT NULL
    );
    CREATE INDEX noteTagsOfAccount ON noteTags (account);
    CREATE TABLE taggedNotes (
      note TEXT NOT NULL,
      account INTEGER NOT NULL,
      tag TEXT NOT NULL REFERENCES noteTags ON DELETE CASCADE,
      PRIMARY KEY (note, tag),
      FOREIGN KEY (note, account) REFERENCES noteParticipants ON DELETE CASCADE
    );
    CREATE INDEX taggedNotesOfParticipant ON taggedNotes (note, account);
    CREATE INDEX notesOfTag ON taggedNotes (tag);
  `,
  routes: [
    get("notes/tags", ({ me, db }) =>
      db
        .all<Tag>(
          "SELECT uuid, name, favorite, editedTimestamp, createdTimestamp FROM noteTags WHERE account = ?",
          me.id
        )
        .map(withFlag)
    ),
    post("notes/tags/create", { name: text }, ({ me, db, now }, { name }) => {
      // Every encryption yields a different ciphertext, so an identical name means a retried request.
      const known = db.one<Tag>("SELECT * FROM noteTags WHERE account = ? AND name = ?", me.id, name)
      const uuid = known?.uuid ?? randomUUID()
      if (!known) db.insert("noteTags", { uuid, account: me.id, name, editedTimestamp: now, createdTimestamp: now })
      return { uuid }
    }),
    post("notes/tags/rename", { uuid: id, name: text }, ({ me, db, now }, { uuid, name }) => {
      requireTag(db, me, uuid)
      db.run("UPDATE noteTags SET name = ?, editedTimestamp = ? WHERE uuid = ?", name, now, uuid)
    }),
    post("notes/tags/favorite", { uuid: id, favorite: flag }, ({ me, db }, { uuid, favorite }) => {
      requireTag(db, me, uuid)
      db.run("UPDATE noteTags SET favorite = ? WHERE uuid = ?", Number(favorite), uuid)
    }),
    post("notes/tags/delete", { uuid: id }, ({ me, db }, { uuid }) => {
      if (db.run("DELETE FROM noteTags WHERE uuid = ? AND account = ?", uuid, me.id) === 0) {
        return requireAlreadyDeleted(db, uuid, me.id)
      }
      recordDeletion(db, uuid, me.id)
    }),

    post("notes/tag", { uuid: id, tag: id }, ({ me, db }, { uuid, tag }) => {
      requireTag(db, me, tag)
      requireParticipation(db, me, uuid)
      db.run("INSERT OR IGNORE INTO taggedNotes (note, account, tag) VALUES (?, ?, ?)", uuid, me.id, tag)
    }),
    post("notes/untag", { uuid: id, tag: id }, ({ me, db }, { uuid, tag }) => {
      requireTag(db, me, tag)
      requireParticipation(db, me, uuid)
      db.run("DELETE FROM taggedNotes WHERE note = ? AND tag = ?", uuid, tag)
    })
  ]
}

/** Returns the caller's tags, grouped by the UUID of the note. */
export const tagsByNote = (db: Database, me: Account): Map<string, Tag[]> =>
  groupBy(
    db
      .all<Tag & { note: string }>(
        `SELECT note, uuid, name, favorite, editedTimestamp, createdTimestamp
         FROM noteTags JOIN taggedNotes ON tag = uuid WHERE noteTags.account = ?`,
        me.id
      )
      .map(withFlag),
    "note"
  )

const withFlag = <Row extends Tag>(row: Row): Row => ({ ...row, favorite: Boolean(row.favorite) })

function requireTag(db: Database, me: Account, uuid: string): void {
  if (!db.one("SELECT 1 FROM noteTags WHERE uuid = ? AND account = ?", uuid, me.id)) refuse("not_found")
}

function requireParticipation(db: Database, me: Account, note: string): void {
  if (!db.one("SELECT 1 FROM noteParticipants WHERE note = ? AND account = ?", note, me.id)) refuse("not_found")
}
