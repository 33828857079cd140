/*
 * Tests the chat routes through two connected users, Ada and Bob, who share one platform across
 * all tests. Ada owns each chat and Bob joins it as her contact, so a test can compare what an
 * owner, a member and an outsider may do. The listeners collect socket events, and each call of
 * heard() hands over those that came since the one before, so the tests call it between steps to
 * separate their events. Many steps run twice, because a client may repeat a request and the
 * repeat must neither fail nor notify anyone again.
 */
import { randomUUID } from "node:crypto"
import { expect, test } from "vitest"
import { type User } from "../testClient"
import { befriend, listen, setUpTwoUsers } from "../testPeople"

interface Message {
  uuid: string
  message: string
  sentTimestamp: number
}

const { platform, ada, bob } = await setUpTwoUsers()
/**
 * Ada's contact entry for Bob. Members are added by the uuid of a contact, not by the id of an
 * account.
 */
const bobForAda = await befriend(ada, bob)

/**
 * Creates a chat that Ada owns and Bob has already joined. Tests that listen from before this call
 * also receive the events of both steps.
 */
async function newChat(): Promise<string> {
  const uuid = randomUUID()
  await ada.post("chat/conversations/create", { uuid, metadata: "ada's key", ownerMetadata: "key for the owner" })
  await addBob(uuid)
  return uuid
}
const addBob = (uuid: string) =>
  ada.post("chat/conversations/participants/add", { uuid, contactUUID: bobForAda, metadata: "bob's key" })
const say = async ({ post }: User, conversation: string, message: string, replyTo = ""): Promise<string> => {
  const uuid = randomUUID()
  await post("chat/send", { conversation, uuid, message, replyTo })
  return uuid
}
/**
 * Fetches the messages before a timestamp. The default lies an hour ahead, because a chat's
 * timestamps can run ahead of the real time: each is at least one higher than the last, even when
 * many messages arrive within a millisecond.
 */
const page = ({ post }: User, conversation: string, timestamp = Date.now() + 3_600_000) =>
  post<Message[]>("chat/messages", { conversation, timestamp })
const unread = async ({ post }: User, uuid: string) =>
  (await post<{ unread: number }>("chat/conversations/unread", { uuid })).unread
const allUnread = async ({ get }: User) => (await get<{ unread: number }>("chat/unread")).unread

// Ada listens on two sockets, which shows that a sender's own devices are notified too.
test("Messages sent in quick succession appear once in the pages, in the order in which all sockets received them", async () => {
  const chat = await newChat()
  const listeners = await Promise.all([ada, ada, bob].map(user => listen(platform.address, user)))
  // Two users with 75 messages each make 150, which is exactly three pages of 50. The fourth page
  // is empty and ends the loop.
  const texts = [ada, bob].flatMap(user => Array.from({ length: 75 }, (_, number) => ({ user, text: `${number}` })))
  const sent = await Promise.all(texts.map(({ user, text }) => say(user, chat, text)))

  const paged: Message[] = []
  for (let messages = await page(ada, chat); messages.length > 0;) {
    // If two messages shared a timestamp at a page boundary, one would be skipped and the last
    // page would come up short.
    expect(messages).toHaveLength(50)
    paged.push(...messages)
    // The oldest timestamp of this page is the limit for the next one, which leaves out the
    // message that carries it.
    messages = await page(ada, chat, Math.min(...messages.map(({ sentTimestamp }) => sentTimestamp)))
  }
  paged.sort((one, other) => one.sentTimestamp - other.sentTimestamp)
  // The requests run at the same time, so their order is not known in advance. Comparing sorted
  // uuids still reveals a lost or repeated message.
  expect(paged.map(({ uuid }) => uuid).sort()).toEqual([...sent].sort())
  for (const { heard } of listeners) {
    // Compares whole messages, so the socket and the pages must agree on every field as well as on
    // the order.
    expect(await heard()).toEqual(paged.map(message => ["chatMessageNew", message]))
  }
})

test("A message is sent once, and can be edited, replied to and deleted for all members", async () => {
  const chat = await newChat()
  const { heard } = await listen(platform.address, bob)
  const uuid = randomUUID()
  for (const _ of ["sent", "repeated"]) {
    await ada.post("chat/send", { conversation: chat, uuid, message: "helo", replyTo: "" })
  }
  // What replyTo holds when a message answers nothing, or when the message that it answered has
  // been deleted.
  const nobody = { uuid: "", senderId: 0, senderEmail: "", senderAvatar: "", senderNickName: "", message: "" }
  const sender = { senderId: ada.id, senderEmail: ada.email, senderAvatar: "", senderNickName: "" }
  const first = {
    ...{ conversation: chat, uuid, message: "helo", ...sender, replyTo: nobody },
    ...{ embedDisabled: false, edited: false, editedTimestamp: 0, sentTimestamp: expect.any(Number) as number }
  }
  expect(await heard()).toEqual([["chatMessageNew", first]])

  const answer = await say(bob, chat, "hello who?", uuid)
  // Discards the event of Bob's answer, so that the next check sees only the edits.
  await heard()
  for (const _ of ["done", "repeated"]) {
    await ada.post("chat/edit", { conversation: chat, uuid, message: "hello" })
    await ada.post("chat/message/embed/disable", { uuid })
  }
  const editedTimestamp = expect.any(Number) as number
  expect(await heard()).toEqual([
    ["chatMessageEdited", { conversation: chat, uuid, message: "hello", editedTimestamp }],
    ["chatMessageEmbedDisabled", { conversation: chat, uuid }]
  ])
  const edited = { ...first, message: "hello", embedDisabled: true, edited: true, editedTimestamp }
  // Pages start with the newest message. The quote inside the answer shows the edited text, so it
  // follows the original message instead of keeping a copy from the time of the reply.
  expect(await page(bob, chat)).toMatchObject([{ replyTo: { uuid, ...sender, message: "hello" } }, edited])

  for (const _ of ["deleted", "repeated"]) await ada.post("chat/delete", { uuid })
  expect(await heard()).toEqual([["chatMessageDelete", { conversation: chat, uuid }]])
  expect(await page(bob, chat)).toMatchObject([{ uuid: answer, replyTo: nobody }])
  expect(await ada.get("chat/conversations")).toContainEqual(
    expect.objectContaining({
      uuid: chat,
      lastMessage: "hello who?",
      lastMessageSender: bob.id,
      lastMessageUUID: answer
    })
  )
})

// Bob is a member but not the owner, so he gets "forbidden". Carol is no member and gets
// "not_found" on every path, which does not tell her whether the chat exists.
test("Members cannot change what others own, and non-members cannot find the chat", async () => {
  const chat = await newChat()
  const uuid = await say(ada, chat, "hello")
  // Bob belongs to this second chat as well, since newChat adds him. The refusal of his reply
  // below thus comes from quoting across chats, not from a lack of access.
  const elsewhere = await say(ada, await newChat(), "a secret of another chat")
  const carol = await platform.user("carol")
  const others = {
    "chat/edit": { conversation: chat, uuid, message: "changed" },
    "chat/delete": { uuid },
    "chat/message/embed/disable": { uuid },
    "chat/conversations/name/edit": { uuid: chat, name: "name" },
    "chat/conversations/participants/remove": { uuid: chat, userId: ada.id },
    "chat/conversations/delete": { uuid: chat }
  }
  const members = {
    "chat/messages": { conversation: chat, timestamp: Date.now() },
    "chat/send": { conversation: chat, uuid: randomUUID(), message: "hello", replyTo: "" },
    "chat/typing": { conversation: chat, type: "down" },
    "chat/conversations/read": { uuid: chat },
    "chat/mute": { uuid: chat, mute: true }
  }
  for (const [path, body] of Object.entries(others)) {
    await expect(bob.post(path, body), path).rejects.toMatchObject({ code: "forbidden" })
  }
  for (const [path, body] of Object.entries({ ...others, ...members })) {
    await expect(carol.post(path, body), path).rejects.toMatchObject({ code: "not_found" })
  }
  await expect(say(bob, chat, "show me that", elsewhere)).rejects.toMatchObject({ code: "not_found" })
  await expect(ada.post("chat/conversations/leave", { uuid: chat })).rejects.toMatchObject({ code: "forbidden" })
})

test("Each member has its own read mark, mute and last focus", async () => {
  const chat = await newChat()
  // Chats of earlier tests still count towards Bob's total, so the test compares with this
  // starting value.
  const before = await allUnread(bob)
  await say(ada, chat, "one")
  await say(ada, chat, "two")
  // Ada has 0 unread because a user's own messages do not count.
  expect([await unread(ada, chat), await unread(bob, chat)]).toEqual([0, 2])
  expect(await allUnread(bob)).toBe(before + 2)

  // A message must count as unread even if it is sent in the same millisecond as the read mark.
  for (let times = 0; times < 10; times++) {
    await bob.post("chat/conversations/read", { uuid: chat })
    await say(ada, chat, "more")
    expect(await unread(bob, chat)).toBe(1)
  }

  await bob.post("chat/mute", { uuid: chat, mute: true })
  const muted = async ({ get }: User) =>
    (await get<{ uuid: string; muted: boolean }[]>("chat/conversations")).find(({ uuid }) => uuid === chat)?.muted
  expect([await muted(ada), await muted(bob)]).toEqual([false, true])

  // The second list replaces the first instead of being merged with it. The first names a chat
  // that does not exist, which the server accepts.
  for (const conversations of [[{ uuid: randomUUID(), lastFocus: 1 }], [{ uuid: chat, lastFocus: 2 }]]) {
    await bob.post("chat/lastFocus", { conversations })
    expect(await bob.get("chat/lastFocus")).toEqual(conversations)
  }
  expect(await ada.get("chat/lastFocus")).toEqual([])
})

test("Adding or removing a member notifies each affected user once", async () => {
  const [atAda, atBob] = [await listen(platform.address, ada), await listen(platform.address, bob)]
  const chat = await newChat()
  // Bob is already a member through newChat, so this repeat must not add any event to the lists
  // below.
  await addBob(chat)
  const who = { userId: bob.id, email: bob.email, avatar: "", nickName: "", metadata: "bob's key" }
  const member = { ...who, permissionsAdd: true, addedTimestamp: expect.any(Number) as number }
  expect(await atAda.heard()).toEqual([
    ["chatConversationsNew", { uuid: chat }],
    ["chatConversationParticipantNew", { conversation: chat, ...member }]
  ])
  expect(await atBob.heard()).toEqual([["chatConversationsNew", { uuid: chat }]])

  // Only Bob should hear this. Ada's next check expects nothing but the new name, so an echo to
  // the person typing would fail it.
  await ada.post("chat/typing", { conversation: chat, type: "down" })
  for (const _ of ["renamed", "repeated"]) {
    await ada.post("chat/conversations/name/edit", { uuid: chat, name: "name" })
  }
  expect(await atAda.heard()).toEqual([["chatConversationNameEdited", { uuid: chat, name: "name" }]])
  const typing = { conversation: chat, senderId: ada.id, senderEmail: ada.email, senderNickName: "", type: "down" }
  expect(await atBob.heard()).toEqual([
    ["chatTyping", typing],
    ["chatConversationNameEdited", { uuid: chat, name: "name" }]
  ])

  const leave = () => bob.post("chat/conversations/leave", { uuid: chat })
  const remove = () => ada.post("chat/conversations/participants/remove", { uuid: chat, userId: bob.id })
  // Leaving and being removed must look the same to both sides: Ada hears that a member left, and
  // Bob hears that the chat is gone.
  for (const go of [leave, remove]) {
    for (const _ of ["gone", "repeated"]) await go()
    expect(await atAda.heard()).toEqual([["chatConversationParticipantLeft", { uuid: chat, userId: bob.id }]])
    expect(await atBob.heard()).toEqual([["chatConversationDeleted", { uuid: chat }]])
    await addBob(chat)
    // Discards the events of adding Bob again. He is back in the chat after each round, so the
    // final deletion has to reach him too.
    await Promise.all([atAda.heard(), atBob.heard()])
  }
  for (const _ of ["deleted", "repeated"]) await ada.post("chat/conversations/delete", { uuid: chat })
  for (const { heard } of [atAda, atBob]) expect(await heard()).toEqual([["chatConversationDeleted", { uuid: chat }]])
})
