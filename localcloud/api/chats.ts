/*
 * Keeps the chats of the local server: who belongs to them, how far each member has read, and
 * which chats a user has muted or last opened. Handlers check access first, then change the
 * database and emit events to the accounts concerned. A repeated request does nothing or is
 * checked against the journal of deletions, so that clients can retry. Read marks and the join
 * marks of added members come from the chat's own clock in tick, which is also exported for use
 * elsewhere.
 */
import { type Account } from "../accounts"
import { type Database } from "../database"
import { flag, id, listOf, number, record, text, unsignedInt } from "../fields"
import { groupBy } from "../groupBy"
import { recordDeletion, requireAlreadyDeleted } from "../journal"
import { refuse } from "../refusal"
import { type AccountCall, type Area, get, post } from "../route"
import { PERSON, personOfContact } from "./contacts"

interface Chat {
  uuid: string
  name: string
  ownerId: number
  ownerMetadata: string
}

export const chats: Area = {
  schema: `
    CREATE TABLE chats (
      uuid TEXT PRIMARY KEY,
      name TEXT NOT NULL DEFAULT '',
      ownerId INTEGER NOT NULL REFERENCES accounts,
      ownerMetadata TEXT NOT NULL,
      clock INTEGER NOT NULL DEFAULT 0        -- the last moment that was given out, see tick
    );
    CREATE TABLE chatMembers (
      chat TEXT NOT NULL REFERENCES chats ON DELETE CASCADE,
      account INTEGER NOT NULL REFERENCES accounts,
      metadata TEXT NOT NULL,
      addedTimestamp INTEGER NOT NULL,
      muted INTEGER NOT NULL DEFAULT 0,
      readUntil INTEGER NOT NULL,
      PRIMARY KEY (chat, account)
    );
    CREATE INDEX chatsOfMember ON chatMembers (account);
    -- When the user last had each chat open, stored exactly as the client sends it.
    CREATE TABLE lastFocus (
      account INTEGER NOT NULL REFERENCES accounts,
      uuid TEXT NOT NULL,
      lastFocus INTEGER NOT NULL,
      PRIMARY KEY (account, uuid)
    );
  `,
  routes: [
    get("chat/conversations", ({ me, db }) => allChats(db, me)),

    post(
      "chat/conversations/create",
      { uuid: id, metadata: text, ownerMetadata: text },
      ({ me, db, now, emit }, { uuid, metadata, ownerMetadata }) => {
        const known = db.one<Chat>("SELECT * FROM chats WHERE uuid = ?", uuid)
        // A retry by the owner succeeds without a second event. Anyone else who picks an existing
        // uuid is refused.
        if (known) return known.ownerId === me.id ? undefined : refuse("forbidden")
        db.insert("chats", { uuid, ownerId: me.id, ownerMetadata })
        db.insert("chatMembers", { chat: uuid, account: me.id, metadata, addedTimestamp: now, readUntil: now })
        emit([me.id], "chatConversationsNew", { uuid })
      }
    ),
    post("chat/conversations/name/edit", { uuid: id, name: text }, (call, { uuid, name }) => {
      // The ownership check runs before the comparison, so even an unchanged name is refused to
      // those who do not own the chat.
      if (ownChat(call, uuid).name === name) return
      call.db.run("UPDATE chats SET name = ? WHERE uuid = ?", name, uuid)
      call.emit(membersOf(call.db, uuid), "chatConversationNameEdited", { uuid, name })
    }),
    post("chat/conversations/delete", { uuid: id }, (call, { uuid }) => {
      const { me, db, emit } = call
      // After a deletion the chat can no longer be found, so a retry ends up here and the journal
      // decides whether it passes.
      if (!findChat(db, me, uuid)) return requireAlreadyDeleted(db, uuid, me.id)
      ownChat(call, uuid)
      // Members must be read before the deletion, because deleting the chat also deletes its
      // member rows by cascade.
      emit(membersOf(db, uuid), "chatConversationDeleted", { uuid })
      db.run("DELETE FROM chats WHERE uuid = ?", uuid)
      recordDeletion(db, uuid, me.id)
    }),

    post(
      "chat/conversations/participants/add",
      { uuid: id, contactUUID: id, metadata: text },
      ({ me, db, now, emit }, { uuid, contactUUID, metadata }) => {
        requireChat(db, me, uuid)
        const account = personOfContact(db, me, contactUUID)
        // Read before the insert, so this list holds only the earlier members. The new one gets a
        // different event, which announces the whole chat.
        const others = membersOf(db, uuid)
        if (others.includes(account)) return
        // Messages from before the member joined do not count as unread.
        const readUntil = tick(db, uuid, now)
        db.insert("chatMembers", { chat: uuid, account, metadata, addedTimestamp: now, readUntil })
        // Reads the new row back through the query that also serves the chat list, so the event
        // describes a member with the same fields.
        const member = participantsByChat(db, [uuid])
          .get(uuid)
          ?.find(({ userId }) => userId === account)
        emit([account], "chatConversationsNew", { uuid })
        emit(others, "chatConversationParticipantNew", { conversation: uuid, ...member })
      }
    ),
    post("chat/conversations/participants/remove", { uuid: id, userId: unsignedInt }, (call, { uuid, userId }) => {
      if (userId === ownChat(call, uuid).ownerId) refuse("forbidden")
      removeMember(call, uuid, userId)
    }),
    post("chat/conversations/leave", { uuid: id }, (call, { uuid }) => {
      const { me, db } = call
      // The owner may not leave, because ownership cannot be transferred and nobody else can delete the chat.
      if (findChat(db, me, uuid)?.ownerId === me.id) refuse("forbidden")
      // Someone who has already left passes the check above, since findChat returns undefined for
      // them, and removeMember then deals with the repeat. Calling requireChat here would turn
      // that retry into an error.
      removeMember(call, uuid, me.id)
    }),
    post("chat/conversations/online", { conversation: id }, ({ me, db }, { conversation }) => {
      requireChat(db, me, conversation)
      return []
    }),

    post("chat/conversations/read", { uuid: id }, ({ me, db, now }, { uuid }) => {
      requireChat(db, me, uuid)
      // Taking the mark from the clock puts it above every moment given out so far and below all
      // later ones. With the clock at 1000, the mark becomes 1001 and the next tick gives at least
      // 1002, which counts as unread.
      db.run("UPDATE chatMembers SET readUntil = ? WHERE chat = ? AND account = ?", tick(db, uuid, now), uuid, me.id)
    }),
    post("chat/conversations/unread", { uuid: id }, ({ me, db }, { uuid }) => {
      requireChat(db, me, uuid)
      // UNREAD ends in its WHERE clause, so a condition can be appended. A count without grouping
      // yields a row even when nothing matches, so the result is then 0.
      return db.one(`${UNREAD} AND chatMembers.chat = ?`, me.id, uuid)
    }),
    get("chat/unread", ({ me, db }) => db.one(UNREAD, me.id)),

    post("chat/mute", { uuid: id, mute: flag }, ({ me, db }, { uuid, mute }) => {
      requireChat(db, me, uuid)
      db.run("UPDATE chatMembers SET muted = ? WHERE chat = ? AND account = ?", Number(mute), uuid, me.id)
    }),
    get("chat/lastFocus", ({ me, db }) => db.all("SELECT uuid, lastFocus FROM lastFocus WHERE account = ?", me.id)),
    post(
      "chat/lastFocus",
      { conversations: listOf(record({ uuid: id, lastFocus: number })) },
      ({ me, db }, { conversations }) => {
        db.run("DELETE FROM lastFocus WHERE account = ?", me.id)
        // The list travels as one JSON parameter, whatever its length. If it names a chat twice,
        // OR REPLACE keeps the later entry instead of failing on the primary key. An empty list
        // leaves the user with no entries.
        db.run(
          `INSERT OR REPLACE INTO lastFocus (account, uuid, lastFocus)
           SELECT ?, value ->> 'uuid', value ->> 'lastFocus' FROM json_each(?)`,
          me.id,
          JSON.stringify(conversations)
        )
      }
    )
  ]
}

/** Counts the messages that others have sent since the caller's read mark. */
const UNREAD = `
  SELECT count(*) AS unread FROM chatMembers
  JOIN messages ON messages.conversation = chatMembers.chat AND sentTimestamp > readUntil AND senderId <> account
  WHERE account = ?`

/**
 * Lists the caller's chats with their newest message. The left join keeps chats without messages,
 * whose fields then become empty strings and zeros instead of null.
 */
function allChats(db: Database, me: Account): unknown[] {
  const rows = db.all<Chat & { muted: number }>(
    `SELECT chats.uuid, name, ownerId, ownerMetadata, muted, ifnull(message, '') AS lastMessage,
       ifnull(senderId, 0) AS lastMessageSender, ifnull(sentTimestamp, 0) AS lastMessageTimestamp,
       ifnull(messages.uuid, '') AS lastMessageUUID
     FROM chatMembers JOIN chats ON chats.uuid = chat
     LEFT JOIN messages ON messages.uuid =
       (SELECT uuid FROM messages WHERE conversation = chat ORDER BY sentTimestamp DESC LIMIT 1)
     WHERE account = ?`,
    me.id
  )
  // Loads the members of all listed chats in one query instead of one query per chat.
  const participants = participantsByChat(
    db,
    rows.map(({ uuid }) => uuid)
  )
  return rows.map(chat => ({ ...chat, muted: chat.muted === 1, participants: participants.get(chat.uuid) ?? [] }))
}

const participantsByChat = (db: Database, list: string[]) =>
  groupBy(
    db
      .all<{ chat: string; userId: number }>(
        `SELECT chat, account AS userId, ${PERSON}, metadata, addedTimestamp
         FROM chatMembers JOIN accounts ON accounts.id = account
         WHERE chat IN (SELECT value FROM json_each(?)) ORDER BY addedTimestamp`,
        JSON.stringify(list)
      )
      // Every member may add their own contacts to the chat.
      .map(member => ({ ...member, permissionsAdd: true })),
    "chat"
  )

/**
 * Gives undefined both for an unknown chat and for one that the caller does not belong to, so
 * callers cannot tell these apart.
 */
const findChat = (db: Database, me: Account, uuid: string): Chat | undefined =>
  db.one("SELECT chats.* FROM chats JOIN chatMembers ON chat = uuid WHERE uuid = ? AND account = ?", uuid, me.id)

/** Returns a chat of the caller. Non-members get "not found", so they cannot tell that it exists. */
export const requireChat = (db: Database, me: Account, uuid: string): Chat =>
  findChat(db, me, uuid) ?? refuse("not_found")

/**
 * Checks membership before ownership: outsiders get "not_found", and only members learn through
 * "forbidden" that the chat exists.
 */
function ownChat({ me, db }: AccountCall, uuid: string): Chat {
  const chat = requireChat(db, me, uuid)
  return chat.ownerId === me.id ? chat : refuse("forbidden")
}

export const membersOf = (db: Database, chat: string): number[] =>
  db.all<{ account: number }>("SELECT account FROM chatMembers WHERE chat = ?", chat).map(({ account }) => account)

function removeMember({ db, emit }: AccountCall, uuid: string, userId: number): void {
  // No deleted row means that the user was not a member. The journal entry written below lets a
  // repeated removal pass without new events.
  if (db.run("DELETE FROM chatMembers WHERE chat = ? AND account = ?", uuid, userId) === 0) {
    return requireAlreadyDeleted(db, uuid, userId)
  }
  recordDeletion(db, uuid, userId)
  // The row is gone by now, so this reaches only the remaining members. The removed user is told
  // separately that the chat has disappeared.
  emit(membersOf(db, uuid), "chatConversationParticipantLeft", { uuid, userId })
  emit([userId], "chatConversationDeleted", { uuid })
}

/**
 * Returns a strictly increasing timestamp for a chat. Clients page by the timestamp of their oldest message, so a
 * duplicate at a page boundary would be skipped, and a message with the same timestamp as a read mark would count as
 * read.
 */
export function tick(db: Database, chat: string, now: number): number {
  // Raises and reads the clock in one statement, so no two calls can get the same value. With the
  // clock at 1000, a call at 1000 gives 1001 and a call at 5000 gives 5000. If the system time
  // then falls back to 4000, the next result is 5001.
  const ticked = db.one<{ clock: number }>(
    "UPDATE chats SET clock = max(clock + 1, ?) WHERE uuid = ? RETURNING clock",
    now,
    chat
  )
  // An unknown chat has no row to update, so the caller gets the plain time.
  return ticked?.clock ?? now
}
