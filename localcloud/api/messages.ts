import { type Account } from "../accounts"
import { type Database } from "../database"
import { id, idOr, number, oneOf, text } from "../fields"
import { recordDeletion, requireAlreadyDeleted, wasDeleted } from "../journal"
import { refuse } from "../refusal"
import { type Area, post } from "../route"
import { membersOf, requireChat, tick } from "./chats"

interface Message {
  uuid: string
  conversation: string
  senderId: number
  message: string
  embedDisabled: number
}

export const messages: Area = {
  schema: `
    CREATE TABLE messages (
      uuid TEXT PRIMARY KEY,
      conversation TEXT NOT NULL REFERENCES chats ON DELETE CASCADE,
      senderId INTEGER NOT NULL REFERENCES accounts,
      message TEXT NOT NULL,
      replyTo TEXT NOT NULL,
      embedDisabled INTEGER NOT NULL DEFAULT 0,
      editedTimestamp INTEGER NOT NULL DEFAULT 0,
      sentTimestamp INTEGER NOT NULL
    );
    CREATE UNIQUE INDEX messagesOfChat ON messages (conversation, sentTimestamp);
  `,
  routes: [
    post(
      "chat/messages",
      { conversation: id, timestamp: number },
      ({ me, db, settings }, { conversation, timestamp }) => {
        requireChat(db, me, conversation)
        return readMessages(
          db,
          "messages.conversation = ? AND messages.sentTimestamp < ? ORDER BY messages.sentTimestamp DESC LIMIT ?",
          conversation,
          timestamp,
          settings.pageSize
        )
      }
    ),

    post(
      "chat/send",
      { conversation: id, uuid: id, message: text, replyTo: idOr("") },
      ({ me, db, now, emit }, { conversation, uuid, message, replyTo }) => {
        requireChat(db, me, conversation)
        const known = db.one<Message>("SELECT * FROM messages WHERE uuid = ?", uuid)
        if (known) return known.senderId === me.id ? undefined : refuse("forbidden")
        // A retry after a lost response must not bring back a message that has been deleted since.
        if (wasDeleted(db, uuid, me.id)) return
        if (replyTo !== "" && !isValidReplyTarget(db, conversation, replyTo)) refuse("not_found")
        db.insert("messages", {
          uuid,
          conversation,
          senderId: me.id,
          message,
          replyTo,
          sentTimestamp: tick(db, conversation, now)
        })
        const [sent] = readMessages(db, "messages.uuid = ?", uuid)
        emit(membersOf(db, conversation), "chatMessageNew", sent)
      }
    ),

    post(
      "chat/edit",
      { conversation: id, uuid: id, message: text },
      ({ me, db, now, emit }, { conversation, uuid, message }) => {
        const known = ownMessage(db, me, uuid) ?? refuse("not_found")
        if (known.conversation !== conversation) refuse("not_found")
        if (known.message === message) return
        db.run("UPDATE messages SET message = ?, editedTimestamp = ? WHERE uuid = ?", message, now, uuid)
        emit(membersOf(db, conversation), "chatMessageEdited", { conversation, uuid, message, editedTimestamp: now })
      }
    ),
    post("chat/delete", { uuid: id }, ({ me, db, emit }, { uuid }) => {
      const message = ownMessage(db, me, uuid)
      if (!message) return requireAlreadyDeleted(db, uuid, me.id)
      const { conversation } = message
      db.run("DELETE FROM messages WHERE uuid = ?", uuid)
      recordDeletion(db, uuid, me.id)
      emit(membersOf(db, conversation), "chatMessageDelete", { conversation, uuid })
    }),
    post("chat/message/embed/disable", { uuid: id }, ({ me, db, emit }, { uuid }) => {
      const { conversation, embedDisabled } = ownMessage(db, me, uuid) ?? refuse("not_found")
      if (embedDisabled) return
      db.run("UPDATE messages SET embedDisabled = 1 WHERE uuid = ?", uuid)
      emit(membersOf(db, conversation), "chatMessageEmbedDisabled", { conversation, uuid })
    }),

    post("chat/typing", { conversation: id, type: oneOf("up", "down") }, ({ me, db, emit }, { conversation, type }) => {
      requireChat(db, me, conversation)
      emit(
        membersOf(db, conversation).filter(member => member !== me.id),
        "chatTyping",
        { conversation, senderId: me.id, senderEmail: me.email, senderNickName: me.nickName, type }
      )
    })
  ]
}

/** Returns the caller's message, or undefined if it is in none of their chats. Refuses another member's message. */
function ownMessage(db: Database, me: Account, uuid: string): Message | undefined {
  const message = db.one<Message>(
    `SELECT messages.* FROM messages JOIN chatMembers ON chat = conversation WHERE uuid = ? AND account = ?`,
    uuid,
    me.id
  )
  return message && message.senderId !== me.id ? refuse("forbidden") : message
}

/**
 * Reads messages in the API's format. A reply quotes the current text of its original, or nothing if that was deleted.
 */
const readMessages = (db: Database, condition: string, ...values: (string | number)[]): unknown[] =>
  db
    .all<{ replyTo: string; embedDisabled: number; edited: number }>(
      `SELECT messages.conversation, messages.uuid, messages.senderId, sender.email AS senderEmail,
         sender.avatarURL AS senderAvatar, sender.nickName AS senderNickName, messages.message,
         json_object(
           'uuid', ifnull(answered.uuid, ''),
           'senderId', ifnull(answered.senderId, 0),
           'senderEmail', ifnull(author.email, ''),
           'senderAvatar', ifnull(author.avatarURL, ''),
           'senderNickName', ifnull(author.nickName, ''),
           'message', ifnull(answered.message, '')
         ) AS replyTo,
         messages.embedDisabled, messages.editedTimestamp > 0 AS edited, messages.editedTimestamp,
         messages.sentTimestamp
       FROM messages JOIN accounts AS sender ON sender.id = messages.senderId
       LEFT JOIN messages AS answered ON answered.uuid = messages.replyTo
       LEFT JOIN accounts AS author ON author.id = answered.senderId
       WHERE ${condition}`,
      ...values
    )
    .map(message => ({
      ...message,
      replyTo: JSON.parse(message.replyTo) as unknown,
      embedDisabled: message.embedDisabled === 1,
      edited: message.edited === 1
    }))

/** A reply must refer to a message in the same chat, or to one that has been deleted. */
const isValidReplyTarget = (db: Database, conversation: string, uuid: string): boolean =>
  db.one(
    `SELECT 1 FROM messages WHERE uuid = @uuid AND conversation = @conversation
     UNION ALL SELECT 1 FROM gone WHERE uuid = @uuid`,
    { uuid, conversation }
  ) !== undefined
