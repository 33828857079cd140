/*
 * Checks the layout flags and the mention rule of a message list with tables of inputs and
 * expected results. The first two tables go through `flagsOf`, which looks up the first unread
 * UUID once per list and passes it to `placementOf` for each row. The last table calls
 * `mentionsUser` directly, with ADA as the reader.
 */
import { cases } from "../../../../tests/cases"
import { ADA, BOB, chatRecord, CLEO, messageRecord } from "../../../../tests/chats/records"
import type { ChatMessage } from "@/worker/records"
import { NO_REPLY } from "../chatRecords"
import { firstUnreadOf, mentionsUser, placementOf } from "./messagePlacement"

/**
 * The string has no offset, so it is read as local time. `day` must be a single digit because of
 * the fixed zero before it.
 */
const at = (time: string, day = 1): number => new Date(`2026-03-0${day}T${time}`).getTime()
const bob = (sentTimestamp: number, fields?: Partial<ChatMessage>) =>
  messageRecord({ uuid: `bob ${sentTimestamp}`, sentTimestamp, ...fields })
const own = (sentTimestamp: number) => messageRecord({ uuid: "own", sentTimestamp, senderId: ADA.userId })
/**
 * The `uuid` keeps a message from joining the one before it, and the `senderId` makes it an answer
 * to ADA.
 */
const replyTo = { ...NO_REPLY, uuid: "earlier", senderId: ADA.userId }

/** Lists the flags that are set for each message. */
function flagsOf([messages, lastFocus]: [ChatMessage[], number | null]): string[] {
  const firstUnread = firstUnreadOf(messages, { lastFocus, userId: ADA.userId })
  return messages.map((_, index) =>
    Object.entries(placementOf(messages, index, firstUnread))
      .flatMap(([flag, isSet]) => (isSet ? [flag] : []))
      .join(" ")
  )
}

// A gap of one minute still joins and one of five does not. A reply does not join backwards, yet
// the message before it still has `joinsNext`, because only the row's own `replyTo` is checked.
// The first row never has `startsDay`.
cases("close messages of one sender are grouped, and days are separated", flagsOf, [
  [
    [[bob(at("10:00")), bob(at("10:01")), bob(at("10:02"))], null],
    ["joinsNext", "joinsPrevious joinsNext", "joinsPrevious"]
  ],
  [
    [[bob(at("10:00")), own(at("10:00")), own(at("10:05"))], null],
    ["", "", ""]
  ],
  [
    [[bob(at("10:00")), bob(at("10:00"), { replyTo })], null],
    ["joinsNext", ""]
  ],
  [
    [[bob(at("23:59:30")), bob(at("00:00:10", 2))], null],
    ["", "startsDay"]
  ]
])

// The comparison is strict, so with a mark at 10:00 the message sent at 10:00 is read and the one
// at 11:00 gets the marker. A mark of 0 gives no marker, just like null.
cases("the unread marker stands on the first message from somebody else after the read mark", flagsOf, [
  [
    [[bob(at("10:00")), bob(at("11:00")), bob(at("12:00"))], at("10:00")],
    ["", "startsUnread", ""]
  ],
  [
    [[bob(at("11:00")), bob(at("12:00"))], at("10:00")],
    ["startsUnread", ""]
  ],
  [
    [[own(at("11:00")), bob(at("12:00"))], at("10:00")],
    ["", "startsUnread"]
  ],
  [[[bob(at("11:00"))], 0], [""]]
])

// One matching mention is enough. In the last row, ADA's address lacks the @ once and has an extra
// x once, and neither equals the whole address.
cases(
  "a message mentions the user by address, by @everyone or by replying to them",
  (fields: Partial<ChatMessage>) => mentionsUser(messageRecord(fields), chatRecord(), ADA.userId),
  [
    [{ message: `@${CLEO.email} and @${ADA.email}` }, true],
    [{ message: "Hi @everyone" }, true],
    [{ replyTo }, true],
    [{ message: `@${BOB.email} ${ADA.email} @x${ADA.email}` }, false]
  ]
)
