/*
 * Stores notes with their participants, version history and personal pin and favorite marks, and
 * answers the requests that read or change them. Access rests on two checks: findNote admits the
 * owner and the participants, while ownNote admits the owner alone. New content goes through
 * write, which adds a history row, copies the version into the note and announces it.
 * notifyParticipants reads its recipients from the participant table when it is called, so its
 * position before or after a delete decides who hears of the change.
 */
import { type Account } from "../accounts"
import { type Database } from "../database"
import { flag, id, idOr, oneOf, text, unsignedInt } from "../fields"
import { groupBy } from "../groupBy"
import { recordDeletion, requireAlreadyDeleted } from "../journal"
import { type Call } from "../platform"
import { refuse } from "../refusal"
import { type AccountCall, type Area, get, post } from "../route"
import { PERSON, personOfContact } from "./contacts"
import { tagsByNote } from "./noteTags"

/**
 * A row of the notes table. SQLite has no boolean type, so archive and trash arrive as 0 or 1, and
 * allNotes turns them into booleans for the client.
 */
interface Note {
  uuid: string
  owner: number
  type: string
  metadata: string
  title: string
  preview: string
  content: string
  /**
   * Together with contentTimestamp this describes the current content version. editedTimestamp is
   * broader: it also moves when the title changes or the note is trashed or restored.
   */
  editor: number
  contentTimestamp: number
  /**
   * The handlers set at most one of archive and trash to 1. Both are 0 for a note in its normal
   * place.
   */
  archive: number
  trash: number
  createdTimestamp: number
  editedTimestamp: number
}

/**
 * The three values that hasVersion compares. A change of type alone therefore makes a new version,
 * even if the content stays the same.
 */
interface Version {
  content: string
  preview: string
  type: string
}

/**
 * A version with the time and author it was written by. store copies all five values into the
 * note, so a restored version keeps its own time and author.
 */
interface HistoryEntry extends Version {
  editedTimestamp: number
  editorId: number
}

/**
 * Both routes that write content accept these types. A new note gets its type from the column
 * default instead.
 */
const noteType = oneOf("text", "md", "code", "rich", "checklist")

/**
 * Participants and history hang off a note by cascading foreign keys, so removing the notes row is
 * enough to remove them too. History ids come from AUTOINCREMENT and are not reused, which makes
 * descending id the order from newest to oldest.
 */
export const notes: Area = {
  schema: `
    CREATE TABLE notes (
      uuid TEXT PRIMARY KEY,
      owner INTEGER NOT NULL REFERENCES accounts,
      type TEXT NOT NULL DEFAULT 'text',
      metadata TEXT NOT NULL,
      title TEXT NOT NULL,
      preview TEXT NOT NULL DEFAULT '',
      content TEXT NOT NULL DEFAULT '',
      editor INTEGER NOT NULL REFERENCES accounts,
      contentTimestamp INTEGER NOT NULL,
      archive INTEGER NOT NULL DEFAULT 0,
      trash INTEGER NOT NULL DEFAULT 0,
      createdTimestamp INTEGER NOT NULL,
      editedTimestamp INTEGER NOT NULL
    );
    CREATE INDEX notesOfOwner ON notes (owner);
    CREATE TABLE noteParticipants (
      note TEXT NOT NULL REFERENCES notes ON DELETE CASCADE,
      account INTEGER NOT NULL REFERENCES accounts,
      metadata TEXT NOT NULL,
      permissionsWrite INTEGER NOT NULL,
      addedTimestamp INTEGER NOT NULL,
      pinned INTEGER NOT NULL DEFAULT 0,
      favorite INTEGER NOT NULL DEFAULT 0,
      -- Pinning counts as an edit, but only for the one who does it. The next real edit takes over.
      pinnedTimestamp INTEGER,
      PRIMARY KEY (note, account)
    );
    CREATE INDEX notesOfParticipant ON noteParticipants (account);
    CREATE TABLE noteHistory (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      note TEXT NOT NULL REFERENCES notes ON DELETE CASCADE,
      content TEXT NOT NULL,
      preview TEXT NOT NULL,
      type TEXT NOT NULL,
      editedTimestamp INTEGER NOT NULL,
      editorId INTEGER NOT NULL REFERENCES accounts
    );
    CREATE INDEX historyOfNote ON noteHistory (note);
  `,
  routes: [
    get("notes", ({ me, db }) => allNotes(db, me)),

    post("notes/content", { uuid: id }, ({ me, db }, { uuid }) => {
      const { content, type, contentTimestamp, editor, preview } = requireNote(db, me, uuid)
      // The client gets the time of the content here, not that of the note, so renaming or pinning
      // a note does not make its content look newer.
      return { content, type, editedTimestamp: contentTimestamp, editorId: editor, preview }
    }),

    post("notes/create", { uuid: id, title: text, metadata: text }, ({ me, db, now }, { uuid, title, metadata }) => {
      // The client picks the uuid, so a create request can be repeated. For the owner the repeat
      // succeeds and leaves the stored title and metadata as they are. A uuid held by another
      // account is refused.
      const known = db.one<Note>("SELECT * FROM notes WHERE uuid = ?", uuid)
      if (known) return known.owner === me.id ? undefined : refuse("forbidden")
      // The omitted columns take their schema defaults: an empty note of type text, neither
      // archived nor trashed. No participant and no history row is added here.
      db.insert("notes", {
        uuid,
        owner: me.id,
        metadata,
        title,
        editor: me.id,
        contentTimestamp: now,
        createdTimestamp: now,
        editedTimestamp: now
      })
    }),

    post(
      "notes/content/edit",
      { uuid: id, preview: text, content: text, type: noteType },
      (call, { uuid, ...version }) => {
        const { me, db } = call
        const note = requireNote(db, me, uuid)
        // The owner may write even without a participant row. Anyone else who got past requireNote
        // has a row, but also needs its permissionsWrite to be 1.
        if (note.owner !== me.id && !participantOf(db, uuid, me.id)?.permissionsWrite) refuse("forbidden")
        write(call, note, version)
      }
    ),
    post(
      "notes/type/change",
      { uuid: id, type: noteType, preview: text, content: text },
      (call, { uuid, ...version }) => write(call, ownNote(call, uuid), version)
    ),

    post("notes/title/edit", { uuid: id, title: text }, (call, { uuid, title }) => {
      // The ownership check runs before the comparison, so a stranger is refused even with an
      // identical title. For the owner, an unchanged title causes neither a new edit time nor an
      // event.
      if (ownNote(call, uuid).title === title) return
      call.db.run("UPDATE notes SET title = ? WHERE uuid = ?", title, uuid)
      markEdited(call.db, uuid, call.now)
      notifyParticipants(call, uuid, "noteTitleEdited")
    }),

    post("notes/archive", { uuid: id }, (call, { uuid }) => {
      // Archiving tells the participants but leaves editedTimestamp alone, so the note keeps its
      // edit time. Archiving a trashed note takes it out of the trash.
      if (moveTo(call, uuid, { archive: 1, trash: 0 })) notifyParticipants(call, uuid, "noteArchived")
    }),
    post("notes/trash", { uuid: id }, (call, { uuid }) => {
      if (moveTo(call, uuid, { archive: 0, trash: 1 })) markEdited(call.db, uuid, call.now)
    }),
    post("notes/restore", { uuid: id }, (call, { uuid }) => {
      // The note leaves both the archive and the trash. If it was in neither, the request ends
      // here, so a repeat does not count as an edit.
      if (!moveTo(call, uuid, { archive: 0, trash: 0 })) return
      markEdited(call.db, uuid, call.now)
      notifyParticipants(call, uuid, "noteRestored")
    }),
    post("notes/delete", { uuid: id }, (call, { uuid }) => {
      const { me, db } = call
      // A note that cannot be found may have been deleted by an earlier attempt whose response got
      // lost. requireAlreadyDeleted decides that from the journal.
      if (!findNote(db, me, uuid)) return requireAlreadyDeleted(db, uuid, me.id)
      ownNote(call, uuid)
      // This has to come before the delete. The cascade removes the participant rows, and
      // notifyParticipants would then find nobody to tell.
      notifyParticipants(call, uuid, "noteDeleted")
      db.run("DELETE FROM notes WHERE uuid = ?", uuid)
      // The journal entry is what lets a repeated delete be recognized by the check at the top.
      recordDeletion(db, uuid, me.id)
    }),

    post("notes/pinned", { uuid: id, pinned: flag }, ({ me, db, now }, { uuid, pinned }) => {
      // In an UPDATE, SQLite evaluates the right-hand sides against the old row, so iif compares
      // the stored flag with the new one. Going from 0 to 1 sets pinnedTimestamp to now, while
      // sending 1 again keeps the earlier time. Unpinning is a change as well and also sets the
      // time.
      const changed = db.run(
        `UPDATE noteParticipants
         SET pinned = @pinned, pinnedTimestamp = iif(pinned = @pinned, pinnedTimestamp, @now)
         WHERE note = @uuid AND account = @me`,
        { pinned: Number(pinned), now, uuid, me: me.id }
      )
      // The count covers matched rows, even if their values stay the same. Zero therefore means
      // that the user has no participant row, not that the flag was already set.
      if (changed === 0) refuse("not_found")
    }),
    post("notes/favorite", { uuid: id, favorite: flag }, ({ me, db }, { uuid, favorite }) => {
      // Unlike pinning, this leaves the timestamps alone, so marking a favorite does not make the
      // note look edited.
      const set = "UPDATE noteParticipants SET favorite = ? WHERE note = ? AND account = ?"
      if (db.run(set, Number(favorite), uuid, me.id) === 0) refuse("not_found")
    }),

    post("notes/history", { uuid: id }, ({ me, db }, { uuid }) => {
      // The history query does not look at the user, so access has to be settled first.
      requireNote(db, me, uuid)
      return db.all(
        "SELECT id, content, preview, type, editedTimestamp, editorId FROM noteHistory WHERE note = ? ORDER BY id DESC",
        uuid
      )
    }),
    post("notes/history/restore", { uuid: id, id: unsignedInt }, (call, { uuid, id: entryId }) => {
      const note = ownNote(call, uuid)
      // Matching the note as well as the id keeps an owner from restoring a version that belongs
      // to another note.
      const entry =
        call.db.one<HistoryEntry>("SELECT * FROM noteHistory WHERE note = ? AND id = ?", uuid, entryId) ??
        refuse("not_found")
      // No history row is added, because the entry is already in the history. The note takes over
      // the entry's time and editor.
      store(call.db, uuid, entry)
      // note was read before store ran, so it still holds the former content. Restoring the
      // version that was already current sends no event.
      if (!hasVersion(note, entry)) notifyParticipants(call, uuid, "noteContentEdited")
    }),

    post(
      "notes/participants/add",
      { uuid: id, contactUUID: idOr("owner"), metadata: text, permissionsWrite: flag },
      (call, { uuid, contactUUID, metadata, permissionsWrite }) => {
        const { me, db, now, emit } = call
        ownNote(call, uuid)
        // The word owner stands for the caller, who has just been confirmed as the owner. This is
        // how owners get their own participant row.
        const account = contactUUID === "owner" ? me.id : personOfContact(db, me, contactUUID)
        // Adding someone again with the same metadata changes nothing, permissions included, and
        // returns 0. With different metadata, the row takes the new metadata and permission but
        // keeps its pin, favorite mark and time of addition.
        const added = db.run(
          `INSERT INTO noteParticipants (note, account, metadata, permissionsWrite, addedTimestamp)
           VALUES (?, ?, ?, ?, ?)
           ON CONFLICT DO UPDATE SET metadata = excluded.metadata, permissionsWrite = excluded.permissionsWrite
           WHERE metadata <> excluded.metadata`,
          uuid,
          account,
          metadata,
          Number(permissionsWrite),
          now
        )
        if (added === 0) return
        // Read after the insert, so that the list includes the new participant with the profile
        // fields the event carries.
        const participants = participantsByNote(db, [uuid]).get(uuid) ?? []
        const participant = participants.find(({ userId }) => userId === account)
        const others = participants.filter(each => each !== participant).map(({ userId }) => userId)
        // The added account learns of a new note, the others of a new participant. Nobody gets
        // both events.
        emit([account], "noteNew", { note: uuid })
        emit(others, "noteParticipantNew", { note: uuid, ...participant })
      }
    ),
    post("notes/participants/remove", { uuid: id, userId: unsignedInt }, (call, { uuid, userId }) => {
      const { me, db, emit } = call
      // Participants who already removed themselves no longer find the note, so their repeated
      // request is answered from the journal.
      const note = findNote(db, me, uuid)
      if (!note) return requireAlreadyDeleted(db, uuid, me.id)
      // The owner cannot be removed, as nobody else can delete the note. Others may only remove themselves.
      if (userId === note.owner || ![userId, note.owner].includes(me.id)) refuse("forbidden")
      // Zero rows means that the account is not a participant now. That is accepted only if the
      // journal knows of its removal.
      if (db.run("DELETE FROM noteParticipants WHERE note = ? AND account = ?", uuid, userId) === 0) {
        return requireAlreadyDeleted(db, uuid, userId)
      }
      recordDeletion(db, uuid, userId)
      // The row is gone by now, so this reaches the remaining participants. The removed account is
      // told separately that the note has disappeared for it.
      notifyParticipants(call, uuid, "noteParticipantRemoved", { userId })
      emit([userId], "noteDeleted", { note: uuid })
    }),
    post(
      "notes/participants/permissions",
      { uuid: id, userId: unsignedInt, permissionsWrite: flag },
      (call, { uuid, userId, permissionsWrite }) => {
        ownNote(call, uuid)
        const participant = participantOf(call.db, uuid, userId) ?? refuse("not_found")
        // The column holds 0 or 1 and the request a boolean, so they are compared as booleans. An
        // unchanged permission sends no event.
        if (Boolean(participant.permissionsWrite) === permissionsWrite) return
        call.db.run(
          "UPDATE noteParticipants SET permissionsWrite = ? WHERE note = ? AND account = ?",
          Number(permissionsWrite),
          uuid,
          userId
        )
        notifyParticipants(call, uuid, "noteParticipantPermissions", { userId, permissionsWrite })
      }
    )
  ]
}

/**
 * Lists the user's notes without their content. The account condition sits in the join, so a note
 * yields one row at most, and an owned note without a participant row still appears, with null
 * marks that become false. A personal pin time replaces the edit time: edited at 500 and pinned at
 * 600, the note shows 600 to this user and 500 to the others.
 */
function allNotes(db: Database, me: Account): unknown[] {
  // The owner becomes a participant in a separate request, so a new note may have no participant row yet.
  const rows = db.all<Omit<Note, "content" | "editor" | "contentTimestamp"> & { pinned: number; favorite: number }>(
    `SELECT uuid, type, owner, notes.metadata, title, preview, archive, trash, createdTimestamp,
       ifnull(pinnedTimestamp, editedTimestamp) AS editedTimestamp, pinned, favorite
     FROM notes LEFT JOIN noteParticipants ON note = uuid AND account = @me
     WHERE owner = @me OR account = @me`,
    { me: me.id }
  )
  // Participants and tags are loaded once for the whole list rather than once per note.
  const participants = participantsByNote(
    db,
    rows.map(({ uuid }) => uuid)
  )
  const tags = tagsByNote(db, me)
  return rows.map(({ owner, ...note }) => ({
    ...note,
    ownerId: owner,
    isOwner: owner === me.id,
    tags: tags.get(note.uuid) ?? [],
    participants: participants.get(note.uuid) ?? [],
    favorite: Boolean(note.favorite),
    pinned: Boolean(note.pinned),
    archive: Boolean(note.archive),
    trash: Boolean(note.trash)
  }))
}

/**
 * Loads the participants of several notes in one query. The uuids travel as a single JSON
 * parameter, so the SQL text stays the same for any number of notes. A note without participants
 * has no group, which is why callers fall back to an empty list.
 */
const participantsByNote = (db: Database, notes: string[]) =>
  groupBy(
    db
      .all<{ note: string; userId: number; isOwner: number; permissionsWrite: number }>(
        `SELECT note, account AS userId, account = owner AS isOwner, ${PERSON}, noteParticipants.metadata,
           permissionsWrite, addedTimestamp
         FROM noteParticipants JOIN notes ON notes.uuid = note JOIN accounts ON accounts.id = account
         WHERE note IN (SELECT value FROM json_each(?)) ORDER BY addedTimestamp`,
        JSON.stringify(notes)
      )
      .map(row => ({ ...row, isOwner: Boolean(row.isOwner), permissionsWrite: Boolean(row.permissionsWrite) })),
    "note"
  )

const participantOf = (db: Database, note: string, account: number) =>
  db.one<{ permissionsWrite: number }>("SELECT * FROM noteParticipants WHERE note = ? AND account = ?", note, account)

/**
 * Returns undefined both for a note that does not exist and for one the user has no part in, so
 * callers cannot tell these apart.
 */
const findNote = (db: Database, me: Account, uuid: string): Note | undefined =>
  db.one(
    `SELECT * FROM notes WHERE uuid = @uuid
     AND (owner = @me OR EXISTS (SELECT 1 FROM noteParticipants WHERE note = uuid AND account = @me))`,
    { uuid, me: me.id }
  )

const requireNote = (db: Database, me: Account, uuid: string): Note => findNote(db, me, uuid) ?? refuse("not_found")

/**
 * A participant who is not the owner gets forbidden, while someone without access gets not_found
 * from requireNote.
 */
function ownNote({ me, db }: AccountCall, uuid: string): Note {
  const note = requireNote(db, me, uuid)
  return note.owner === me.id ? note : refuse("forbidden")
}

/** Saves a new version of a note. Identical ciphertext is ignored, because it is a retry after a lost response. */
function write(call: AccountCall, note: Note, version: Version): void {
  const { me, db, now } = call
  if (hasVersion(note, version)) return
  // One entry feeds both the history and the note, so the two agree on time and editor.
  const entry = { ...version, editedTimestamp: now, editorId: me.id }
  // The history holds the current version too, not just the replaced ones.
  db.insert("noteHistory", { note: note.uuid, ...entry })
  store(db, note.uuid, entry)
  notifyParticipants(call, note.uuid, "noteContentEdited")
}

/**
 * Time and editor are left out on purpose of the comparison: a retry arrives later but carries the
 * same three values.
 */
const hasVersion = (note: Note, { content, preview, type }: Version): boolean =>
  note.content === content && note.preview === preview && note.type === type

function store(db: Database, note: string, { content, preview, type, editedTimestamp, editorId }: HistoryEntry): void {
  db.run(
    "UPDATE notes SET content = ?, preview = ?, type = ?, contentTimestamp = ?, editor = ? WHERE uuid = ?",
    content,
    preview,
    type,
    editedTimestamp,
    editorId,
    note
  )
  // Passes on the version's own time, which for a restored version is the time it was first
  // written.
  markEdited(db, note, editedTimestamp)
}

/**
 * Clearing pinnedTimestamp for all participants makes allNotes fall back to the edit time. With a
 * pin at 600 and an edit at 700, the user who pinned sees 700 afterwards instead of 600.
 */
function markEdited(db: Database, note: string, time: number): void {
  db.run("UPDATE notes SET editedTimestamp = ? WHERE uuid = ?", time, note)
  db.run("UPDATE noteParticipants SET pinnedTimestamp = NULL WHERE note = ?", note)
}

/** Sets the archive and trash flags of a note and returns whether they changed. */
function moveTo(call: AccountCall, uuid: string, place: Pick<Note, "archive" | "trash">): boolean {
  const note = ownNote(call, uuid)
  // Callers use the false result to skip the edit time and the event when a request is repeated.
  if (note.archive === place.archive && note.trash === place.trash) return false
  return call.db.run("UPDATE notes SET archive = ?, trash = ? WHERE uuid = ?", place.archive, place.trash, uuid) > 0
}

/**
 * Includes the user who made the change if they have a participant row. An owner without one is
 * not told, and a note without participants gives an empty list of recipients.
 */
function notifyParticipants({ db, emit }: Call, note: string, event: string, data: Record<string, unknown> = {}): void {
  const participants = db.all<{ account: number }>("SELECT account FROM noteParticipants WHERE note = ?", note)
  emit(
    participants.map(({ account }) => account),
    event,
    { note, ...data }
  )
}
