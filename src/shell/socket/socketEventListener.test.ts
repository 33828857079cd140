/*
 * Sends events to the socket listener and checks what they leave in the query cache and which
 * errors reach the user as notices. The worker is mocked and answers from `delays`, `listed` and
 * `counts`, so a test describes the platform by writing to these before it sends an event. The
 * cache, the account data, the notices and the signed-in user are set afresh before each test.
 * Those three variables are not, so a test has to set the entries that it relies on.
 */
import { QueryObserver } from "@tanstack/react-query"
import { beforeEach, expect, test, vi } from "vitest"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { eventBus } from "@/core/eventBus"
import { queryClient } from "@/core/query/queryClient"
import { authService } from "@/core/services/authService"
import { clearAccountData } from "@/core/storage/accountData"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { chatUnreadQueryRefetch } from "@/features/chats/queries/chatUnread"
import { notesQueryGet } from "@/features/notes/queries/notes"
import { socketEventListener } from "./socketEventListener"

/** For each text, how long the mocked worker takes to decrypt it, or the error that it throws. */
const delays: Record<string, number | Error> = {}
/** The list of chats on the platform. */
let listed: object[] | Promise<object[]> = []
/** The unread messages of each chat on the platform. */
const counts: Record<string, number> = {}
/**
 * Calls other than the three named ones are treated as decryption. The result is the text in
 * capitals, so "A" in the cache shows that "a" went through the worker, whereas "a" would be the
 * undecrypted text.
 */
const proxy = vi.spyOn(nodeWorker, "proxy").mockImplementation(async (name: string, params?: unknown) => {
  if (name === "fetchChats") return listed
  if (name === "chatUnread") return Object.values(counts).reduce((sum, count) => sum + count, 0)
  if (name === "chatUnreadCount") return counts[(params as { conversation: string }).conversation]
  const { message } = params as { message: string }
  const delay = delays[message] ?? 0
  if (delay instanceof Error) throw delay
  // Even a delay of 0 waits for a timer, so a decrypted text never arrives in the same tick as its
  // event.
  await new Promise(resolve => setTimeout(resolve, delay))
  return message.toUpperCase()
})
/**
 * The listener does not throw, so errors can only be observed through the notices on the event
 * bus.
 */
const notices: string[] = []
eventBus.subscribe("notice", ({ text }) => void notices.push(text))

const OWN = 1
const OTHER = 2
const chats = () => queryClient.getQueryData(["useChatsQuery"])
/**
 * Gives undefined, not an empty list, if nothing is cached for the conversation.
 */
const texts = (conversation: string) =>
  queryClient
    .getQueryData<{ message: string }[]>(["useChatMessagesQuery", { conversation }])
    ?.map(({ message }) => message)
/**
 * The total over the chats comes first, then the count of this conversation.
 */
const unread = (conversation: string) => [
  queryClient.getQueryData(["useChatUnreadQuery"]),
  queryClient.getQueryData(["useChatUnreadCountQuery", { conversation }])
]
/**
 * The uuid doubles as the text, so message "a" is expected as "A". The timestamp is the same for
 * all messages, which leaves their order to the order of arrival.
 */
const message = (uuid: string, conversation: string, senderId = OTHER) => ({
  type: "chatMessageNew",
  data: { uuid, conversation, message: uuid, senderId, sentTimestamp: 5, replyTo: { uuid: "", message: "" } }
})

beforeEach(() => {
  queryClient.clear()
  clearAccountData()
  notices.length = 0
  authService.setSDKConfig({ ...ANONYMOUS_SDK_CONFIG, userId: OWN })
  // This has to follow the clearing of the cache. Only "y" has a name, which shows whether an
  // update of the last message keeps the other fields of a chat.
  queryClient.setQueryData(["useChatsQuery"], [{ uuid: "x" }, { uuid: "y", name: "kept" }])
})

// The second "a" repeats a uuid and the sender of "b" is the signed-in user, so of these three
// events only the first raises the count of "x". Both texts are still stored, each once.
test("messages from others count as unread unless their chat is on screen", async () => {
  await socketEventListener(message("a", "x"))
  await socketEventListener(message("a", "x"))
  await socketEventListener(message("b", "x", OWN))
  expect([unread("x"), texts("x")]).toEqual([
    [1, 1],
    ["A", "B"]
  ])
  await socketEventListener(message("c", "x"), "x")
  await socketEventListener(message("d", "y"), "x")
  expect([unread("x"), unread("y")]).toEqual([
    [1, 1],
    [1, 1]
  ])
  // "C" replaces the earlier last message although both have timestamp 5, so an equal timestamp
  // does not hold back a later arrival.
  expect(chats()).toEqual([
    { uuid: "x", lastMessage: "C", lastMessageTimestamp: 5, lastMessageSender: OTHER, lastMessageUUID: "c" },
    {
      uuid: "y",
      name: "kept",
      lastMessage: "D",
      lastMessageTimestamp: 5,
      lastMessageSender: OTHER,
      lastMessageUUID: "d"
    }
  ])
})

// The events are handed over without waiting for each other, so they overlap. "first" takes 20 ms
// to decrypt and "second" none, so without a queue the older edit would finish last and win. The
// failure of "shut" gives one notice and does not stop the events behind it.
test("events of one conversation are applied in order, though some take long or fail", async () => {
  Object.assign(delays, { slow: 50, shut: new Error("This cannot be opened."), first: 20 })
  await Promise.all([
    socketEventListener(message("slow", "x"), "x"),
    socketEventListener(message("shut", "x"), "x"),
    socketEventListener(message("deleted", "x"), "x"),
    ...["first", "second"].map((text, editedTimestamp) =>
      socketEventListener({
        type: "chatMessageEdited",
        data: { conversation: "x", uuid: "slow", message: text, editedTimestamp }
      })
    ),
    socketEventListener({ type: "chatMessageDelete", data: { uuid: "deleted" } }, "x"),
    socketEventListener({ type: "chatMessageDelete", data: { uuid: "slow" } })
  ])
  expect([texts("x"), notices]).toEqual([["SECOND"], ["This cannot be opened."]])
})

// Only the quoted text fails here. The answer itself can be read, so it is stored and the failure
// stays silent.
test("a message is added although the one that it answers cannot be decrypted", async () => {
  delays.shut = new Error("This cannot be opened.")
  const { type, data } = message("a", "x")
  await socketEventListener({ type, data: { ...data, replyTo: { uuid: "r", message: "shut" } } })
  expect([texts("x"), notices]).toEqual([["A"], []])
})

// A failed connection stays silent, while another error is shown once for each event. The test
// sends a message and an edit, hence two notices.
test.each([
  { failure: new ConnectionError("The server could not be reached."), shownNotices: [] },
  { failure: new Error("Refused."), shownNotices: ["Refused.", "Refused."] }
])("texts that cannot be decrypted arrive with a refetch ($failure.message)", async ({ failure, shownNotices }) => {
  const queryFn = vi.fn(async () => [])
  // The query needs an observer, because invalidating a query refetches it only while it is in
  // use. Subscribing causes the first call of `queryFn`, the unreadable message the second and the
  // unreadable edit the third.
  const shown = new QueryObserver(queryClient, { queryKey: ["useChatMessagesQuery", { conversation: "x" }], queryFn })
  const unsubscribe = shown.subscribe(() => {})
  await vi.waitFor(() => expect(shown.getCurrentResult().data).toEqual([]))
  delays.shut = failure
  await socketEventListener(message("shut", "x"), "x")
  await vi.waitFor(() => expect(queryFn).toHaveBeenCalledTimes(2))
  const edit = { conversation: "x", uuid: "a", message: "shut", editedTimestamp: 6 }
  await socketEventListener({ type: "chatMessageEdited", data: edit }, "x")
  await vi.waitFor(() => expect(queryFn).toHaveBeenCalledTimes(3))
  expect(notices).toEqual(shownNotices)
  unsubscribe()
})

test("a deleted message also goes from the list of chats and from the unread counts, and an edited one changes there", async () => {
  await socketEventListener(message("a", "x"))
  await socketEventListener(message("b", "x"))
  Object.assign(counts, { x: 1, y: 2 })
  // The closed chat was not updated during an absence.
  listed = [{ uuid: "x", lastMessage: "Missed", lastMessageUUID: "m" }, { uuid: "y" }]
  // The worker now reports 1 for "x" and 2 for "y". The expected total of 3 can only come from
  // asking it again, since subtracting one from the cached total would not give 3.
  await socketEventListener({ type: "chatMessageDelete", data: { uuid: "b" } })
  expect([texts("x"), unread("x")]).toEqual([["A"], [3, 1]])
  expect(chats()).toEqual(listed)

  // With the chat open, the last message falls back to "A" from its loaded messages, although the
  // platform's list still says "Missed".
  await socketEventListener(message("c", "x"), "x")
  await socketEventListener({ type: "chatMessageDelete", data: { uuid: "c" } }, "x")
  expect(chats()).toMatchObject([{ lastMessage: "A", lastMessageUUID: "a" }, {}])

  const edit = { conversation: "x", uuid: "a", message: "edited", editedTimestamp: 6 }
  await socketEventListener({ type: "chatMessageEdited", data: edit })
  expect(chats()).toMatchObject([{ lastMessage: "EDITED" }, {}])
})

test("muted chats do not count in the total", async () => {
  queryClient.setQueryData(["useChatsQuery"], [{ uuid: "x", muted: true }, { uuid: "y" }])
  await socketEventListener(message("a", "x"))
  await socketEventListener(message("b", "y"))
  expect([unread("x"), unread("y")]).toEqual([
    [1, 1],
    [1, 1]
  ])
  // The worker's own sum would be 6. The expected total of 2 leaves out the 4 of the muted chat,
  // and the cached count of "x" stays at 1 because this refetch does not touch it.
  Object.assign(counts, { x: 4, y: 2 })
  await chatUnreadQueryRefetch()
  expect(unread("x")).toEqual([2, 1])
})

test("messages that arrive before the list of chats all wait for one fetch of it", async () => {
  // This also removes the list of chats that was set before the test. Without it, nothing tells
  // yet whether "x" is muted.
  queryClient.clear()
  queryClient.setQueryData(["useChatUnreadQuery"], 0)
  Object.assign(counts, { x: 4, y: 2 })
  let answer!: (chats: object[]) => void
  // The list stays pending until `answer` is called, so the three messages below are handled while
  // it is still being fetched.
  listed = new Promise(resolve => (answer = resolve))
  const fetches = () => proxy.mock.calls.filter(([name]) => name === "fetchChats").length
  // The spy may already hold calls from earlier tests, so only the difference counts.
  const before = fetches()
  for (const uuid of ["a", "b", "c"]) await socketEventListener(message(uuid, "x"))
  answer([{ uuid: "x", muted: true }, { uuid: "y" }])
  await vi.waitFor(() => expect(unread("x")[0]).toBe(2))
  expect(fetches() - before).toBe(1)
})

test("note and participant events update the cached notes", async () => {
  const ada = { userId: 7, email: "a", permissionsWrite: false }
  const bob = { userId: 8, email: "b", permissionsWrite: false }
  // The note starts in the trash, so that archiving it has to change both flags.
  const note = { uuid: "n", archive: false, trash: true, participants: [ada, bob] }
  const notes = () => notesQueryGet()
  queryClient.setQueryData(["useNotesQuery"], [note, { uuid: "other" }])
  const after = async (type: string, data: object) => {
    await socketEventListener({ type, data: { note: "n", ...data } })
    return notes()?.[0]
  }
  expect(await after("noteArchived", {})).toEqual({ ...note, archive: true, trash: false })
  expect(await after("noteRestored", {})).toEqual({ ...note, trash: false })
  // Platforms send flags as true and false or as 1 and 0.
  for (const [permissionsWrite, value] of [
    [true, true],
    [false, 0],
    [true, 1]
  ]) {
    expect(await after("noteParticipantPermissions", { userId: 7, permissionsWrite: value })).toMatchObject({
      participants: [{ ...ada, permissionsWrite }, bob]
    })
  }
  const writer = { ...ada, permissionsWrite: true }
  // Adding a participant who is already there replaces the entry and moves it to the end, instead
  // of listing the person twice.
  expect(await after("noteParticipantNew", { ...ada, permissionsWrite: 1 })).toMatchObject({
    participants: [bob, writer]
  })
  expect(await after("noteParticipantNew", ada)).toMatchObject({ participants: [bob, ada] })
  expect(await after("noteParticipantRemoved", { userId: 8 })).toMatchObject({ participants: [ada] })
  // The deleted note was the first one, so the other note has moved into its place.
  expect(await after("noteDeleted", {})).toEqual({ uuid: "other" })
})

// An empty list in the cache would pass for a fetched one without notes or chats. The messages
// differ: the first one to arrive starts a list for its conversation.
test("a list that was never fetched does not turn into an empty one", async () => {
  queryClient.clear()
  await socketEventListener({ type: "noteArchived", data: { note: "n" } })
  await socketEventListener(message("a", "x"))
  expect([queryClient.getQueryData(["useNotesQuery"]), chats(), texts("x")]).toEqual([undefined, undefined, ["A"]])
})

test("malformed, unknown and misdirected events change nothing and show no notice", async () => {
  const before = chats()
  for (const data of [undefined, null, "x", [], {}, { uuid: 1, note: 1 }, { uuid: "unknown", conversation: "x" }]) {
    // "toString" is a property that plain objects inherit, so it would find a function if the
    // handlers were looked up in an object instead of a Map.
    for (const type of ["noteDeleted", "noteParticipantNew", "chatMessageNew", "chatConversationDeleted", "toString"]) {
      await socketEventListener({ type, data })
    }
  }
  expect([chats(), texts("x"), notices]).toEqual([before, undefined, []])
})
