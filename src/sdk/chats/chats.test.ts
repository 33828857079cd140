/*
 * Runs chats between real accounts on a local platform, and checks what each side can read, what
 * the platform stores and what happens when keys or responses are damaged. Most tests act through
 * one account and then look through another, or through a new instance of the same account, so
 * that a result cannot come from the sender's memory alone. Control requests corrupt stored
 * records, inject faults and count or search what reached the platform. Unreadable text is
 * expected as a placeholder that ends in the uuid concerned, not as an error.
 */
import { afterAll, expect, test, vi } from "vitest"
import { countRequests } from "../../../tests/control"
import { signedIn } from "../../../tests/sdk/accounts"
import { friends } from "../../../tests/sdk/people"
import { control, platform } from "../../../tests/sdk/platform"
import { CannotOpenError, OrvexSDK } from ".."
import { APIClient } from "../api/apiClient"

afterAll(() => platform.close())

/**
 * Takes over the login through the config but none of the state that the given instance has built
 * up in its own fields.
 */
const fresh = (sdk: OrvexSDK) => new OrvexSDK(sdk.config)

const requestsTo = (path: string) => countRequests(control, path)

test("two users exchange messages that the platform cannot read", async () => {
  const { ada, bob, contact } = await friends()
  const conversation = await ada.chats().create({ contacts: [contact] })
  await ada.chats().editConversationName({ conversation, name: "Summer in Porto" })
  const question = await ada.chats().sendMessage({ conversation, message: "When do we leave?", replyTo: "" })
  expect(await bob.chats().unread()).toBe(1)
  // The typo is deliberate. The edit below corrects it, and the new text must then show up both in
  // the message list and as the conversation's last message.
  const answer = await bob.chats().sendMessage({ conversation, message: "On Frday", replyTo: question })
  await bob.chats().editMessage({ conversation, uuid: answer, message: "On Friday" })

  expect(await ada.chats().get({ conversation })).toMatchObject({ name: "Summer in Porto", lastMessage: "On Friday" })
  // The newest message comes first. A message that replies to nothing still has a `replyTo`, whose
  // placeholder ends without a uuid because there is none.
  expect(await ada.chats().messages({ conversation })).toMatchObject([
    { message: "On Friday", edited: true, replyTo: { message: "When do we leave?" } },
    { message: "When do we leave?", replyTo: { uuid: "", message: "CANNOT_DECRYPT_REPLY_MESSAGE_" } }
  ])
  // One word from the name and one from each message, searched for as plain text in what the
  // platform holds.
  for (const text of ["Porto", "leave", "Friday"]) {
    expect(await control("GET", `find?text=${text}`)).toMatchObject({ found: [] })
  }

  const [newest] = await ada.chats().messages({ conversation })
  // The timestamp is an exclusive bound: the message sent at that very time is left out, so paging
  // does not repeat it.
  const older = await bob.chats().messages({ conversation, timestamp: newest?.sentTimestamp })
  expect(older.map(({ uuid }) => uuid)).toEqual([question])

  await ada.chats().removeParticipant({ conversation, userId: bob.config.userId })
  expect(await bob.chats().conversations()).toEqual([])
})

test("a new instance decrypts 300 conversations with one request, and a corrupt one does not hide the others", async () => {
  const { ada, bob, contact } = await friends()
  const chats = ada.chats()
  const names = Array.from({ length: 300 }, (_, index) => `Chat ${index}`)
  // `Promise.all` keeps the order of the names, so the uuid at index 0 belongs to "Chat 0" even
  // though the conversations are created in parallel.
  const uuids = await Promise.all(
    names.map(async name => {
      const conversation = await chats.create()
      await chats.editConversationName({ conversation, name })
      return conversation
    })
  )
  const [badName = "", badOwnerCopy = "", badForBob = ""] = uuids
  await control("POST", "data/chats", { uuid: badName, set: { name: "t1.AAAA" } })
  // Only the owner's copy of the key is damaged here. "Chat 1" is still expected under its real
  // name below, so the key must be found in another copy.
  await control("POST", "data/chats", { uuid: badOwnerCopy, set: { ownerMetadata: "t1.AAAA" } })

  // Counted before and after, so that only the requests of the new instance matter.
  const before = await requestsTo("chat/conversations")
  const listed = await fresh(ada).chats().conversations()
  expect((await requestsTo("chat/conversations")) - before).toBe(1)
  expect(listed.map(({ name }) => name).sort()).toEqual([`CANNOT_DECRYPT_NAME_${badName}`, ...names.slice(1)].sort())

  // With an unreadable key, Bob still sees the conversation but must not encrypt anything with a different key.
  await ada
    .api(3)
    .chat()
    .conversationsParticipants()
    .add({ uuid: badForBob, contactUUID: contact.uuid, metadata: "b1.AAAA" })
  // Ada's own key is intact, so she can still send. Bob gets the message with its uuid, but only a
  // placeholder for its text.
  const uuid = await chats.sendMessage({ conversation: badForBob, message: "Hello", replyTo: "" })
  const unreadable = `CANNOT_DECRYPT_MESSAGE_${uuid}`
  expect(await bob.chats().conversations()).toMatchObject([
    { name: `CANNOT_DECRYPT_NAME_${badForBob}`, lastMessage: unreadable }
  ])
  expect(await bob.chats().messages({ conversation: badForBob })).toMatchObject([{ uuid, message: unreadable }])
  await expect(bob.chats().sendMessage({ conversation: badForBob, message: "Hi", replyTo: "" })).rejects.toThrow(
    CannotOpenError
  )
})

test("conversations without messages come last, even if the platform leaves out their last message", async () => {
  const sdk = await signedIn()
  const [first, second, third] = [await sdk.chats().create(), await sdk.chats().create(), await sdk.chats().create()]
  // The messages are sent one after the other, which makes `third` the most recent and leaves
  // `first` empty.
  for (const conversation of [second, third])
    await sdk.chats().sendMessage({ conversation, message: "Hi", replyTo: "" })
  const listed = await sdk.api(3).chat().conversations()
  // Removes both fields altogether instead of leaving them empty, since a missing timestamp turns
  // a subtraction into NaN, which a sort treats as equal.
  const bare = listed.map(({ lastMessageTimestamp, lastMessageUUID, ...chat }) =>
    lastMessageUUID ? { ...chat, lastMessageTimestamp, lastMessageUUID } : chat
  )
  // The empty conversation sits between the other two, so neither this order nor its reverse
  // passes for the expected one.
  const order = [second, first, third].map(uuid => bare.find(chat => chat.uuid === uuid))
  // Replaces a single answer, which the next request of any client takes. Nothing else may send a
  // request before the call below.
  vi.spyOn(APIClient.prototype, "request").mockResolvedValueOnce(order)
  expect((await sdk.chats().conversationsRecents()).map(({ uuid }) => uuid)).toEqual([third, second, first])
})

test("a conversation that is created again after a failure keeps its key", async () => {
  const { ada, bob, contact } = await friends()
  // A fixed uuid lets the second `create` address the same conversation as the failed one.
  const uuid = "0f0e2a8c-53a1-4d7e-9d0c-3f6f4f0d7c11"
  const refuse = { code: "forbidden", message: "You are not allowed to do this." }
  await control("POST", "faults", { path: "chat/conversations/participants/add", times: 1, do: { refuse } })
  await expect(ada.chats().create({ uuid, contacts: [contact] })).rejects.toThrow(refuse.message)

  await ada.chats().create({ uuid, contacts: [contact] })
  await ada.chats().sendMessage({ conversation: uuid, message: "Hello", replyTo: "" })
  // A new instance of Ada's account and Bob each have to get the key from the platform. If the
  // second attempt had made a new key, one of them could be left with a copy that does not open
  // the message.
  for (const sdk of [fresh(ada), bob]) {
    expect(await sdk.chats().messages({ conversation: uuid })).toMatchObject([{ message: "Hello" }])
  }
})

test("a message that is too long after encryption is rejected", async () => {
  const sdk = await signedIn()
  const conversation = await sdk.chats().create()
  const send = (length: number) => sdk.chats().sendMessage({ conversation, message: "x".repeat(length), replyTo: "" })
  // The limit applies to the encrypted text, which is longer than the message. 49,121 of these
  // one-byte characters just fit, and one more exceeds it.
  await send(49_121)
  await expect(send(49_122)).rejects.toThrow("Maximum encrypted message size is 65536 characters.")
  // Only the first message is stored, so the rejected one left nothing behind.
  expect(await sdk.chats().messages({ conversation })).toHaveLength(1)
})

test("a message whose response was lost is stored once", async () => {
  const sdk = await signedIn()
  const conversation = await sdk.chats().create()
  // The email limits the fault to this account's requests.
  await control("POST", "faults", { path: "chat/send", email: sdk.config.email, times: 1, do: { lose: true } })
  const uuid = await sdk.chats().sendMessage({ conversation, message: "Once", replyTo: "" })
  // Comparing the whole list catches a duplicate as well as a repeat under a new uuid that the
  // caller was never told.
  expect((await sdk.chats().messages({ conversation })).map(message => message.uuid)).toEqual([uuid])
})
