/*
 * Covers the rules behind the chat list that need no rendering: how a chat is named, which chats a
 * search finds and in what order, and which actions the menu offers. The tables give only the
 * fields that matter to a case, and `chatRecord` fills in the rest.
 */
import { cases } from "../../../../tests/cases"
import { ADA, BOB, chatRecord } from "../../../../tests/chats/records"
import type { ChatConversation } from "@/worker/records"
import { chatActionsFor } from "../chatMenuActions"
import { getChatName } from "../chatRecords"
import { matchingChats } from "./matchingChats"

// A given name is returned with its spaces. Without one, Ada's own entry is left out, and if
// nobody else remains the name is "Chat".
cases(
  "a chat without a name is named after the other participants",
  (fields: Partial<ChatConversation>) => getChatName(chatRecord(fields), ADA.userId),
  [
    [{ name: " Trip " }, " Trip "],
    [{}, "bob, cleo@example.test"],
    [{ participants: [ADA] }, "Chat"]
  ]
)

/**
 * "old" and "tie" share a timestamp, so their order in the result shows that the sort keeps the
 * input order for equal times.
 */
const chats = [
  chatRecord({ uuid: "old", name: " Summer Trip ", participants: [ADA], lastMessageTimestamp: 1 }),
  chatRecord({ uuid: "tie", participants: [ADA, BOB], lastMessageTimestamp: 1 }),
  chatRecord({ uuid: "new", lastMessage: "What a trip", participants: [ADA], lastMessageTimestamp: 2 })
]

// A term of spaces counts as no search. " TRIP" finds "old" by its name and "new" by its last
// message, whatever the case.
cases(
  "the search covers names, last messages and participants, and lists the newest chat first",
  (term: string) => matchingChats(chats, term).map(({ uuid }) => uuid),
  [
    [" ", ["new", "old", "tie"]],
    [" TRIP", ["new", "old"]],
    ["Bob", ["tie"]],
    ["nothing", []]
  ]
)

// The owner can rename and delete, others can only leave, and so can everybody if the chat has no
// owner id. A chat whose name or last message cannot be decrypted offers nothing but delete or
// leave.
cases(
  "the menu depends on ownership, unread messages and where it is opened",
  (fields: Partial<Parameters<typeof chatActionsFor>[0]>) =>
    chatActionsFor({ chat: chatRecord(), insideChat: false, userId: ADA.userId, unread: 2, ...fields }),
  [
    [{}, ["markAsRead", "participants", "muted", "rename", "delete"]],
    [{ userId: BOB.userId, unread: 0 }, ["participants", "muted", "leave"]],
    [{ insideChat: true }, ["muted", "rename", "delete"]],
    [{ insideChat: true, chat: chatRecord({ ownerId: undefined }) }, ["muted", "leave"]],
    [{ chat: chatRecord({ name: "CANNOT_DECRYPT_NAME_chat" }) }, ["delete"]],
    [{ chat: chatRecord({ lastMessage: "CANNOT_DECRYPT_MESSAGE_m", lastMessageUUID: "m" }), userId: 2 }, ["leave"]]
  ]
)
