/*
 * Runs the chat actions against a real worker and a local test platform, and compares three views:
 * the cached messages, the outbox entries laid over them, and what the platform has stored. The
 * app's calls pass through a spy on `nodeWorker.proxy`, where a test can make them fail, while the
 * tests' own checks ask the worker directly and are unaffected by that. One account serves the
 * whole file, so each test gets a chat of its own, and caches, notices and failures are reset in
 * between.
 */
import { randomUUID } from "node:crypto"
import { QueryObserver } from "@tanstack/react-query"
import { router } from "expo-router"
import { afterAll, afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from "vitest"
import { answerPrompts } from "../../../tests/answerPrompts"
import { messageRecord } from "../../../tests/chats/records"
import { signedIn } from "../../../tests/sdk/accounts"
import { control, platform } from "../../../tests/sdk/platform"
import { signedInWorker } from "../../../tests/worker/startWorker"
import { eventBus } from "@/core/eventBus"
import { useLoader } from "@/core/prompts/fullScreenLoadingModal"
import { queryClient } from "@/core/query/queryClient"
import { reinitSDK } from "@/core/sdk/sdk"
import { authService } from "@/core/services/authService"
import { clearAccountData } from "@/core/storage/accountData"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { warnOfUnsavedData } from "@/core/storage/unsavedData"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { clipboard } from "@/device/clipboard"
import { files } from "@/device/files"
import { newDirectory } from "@/features/drive/newDirectory"
import type { OrvexSDK } from "@/sdk"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"
import type { ChatConversation } from "@/worker/records"
import { addCachedMessage, editCachedChat, removeCachedMessage } from "./cachedChats"
import { chatsService } from "./chatsService"
import { sendComposerMessage } from "./composer/sendComposerMessage"
import { startEdit } from "./composer/targets"
import { createTypingNotifier } from "./composer/typingNotifier"
import { getDraft, setComposerText, setDraft } from "./draft"
import { parseOrvexPublicLink } from "./links"
import { outbox, OUTBOX_KEY_PREFIX, withOutbox } from "./outbox"
import { chatMessagesQueryGet, chatMessagesQueryUpdate, fetchData as fetchMessages } from "./queries/chatMessages"
import { chatsQueryGet, chatsQueryRefetch, chatsQueryUpdate } from "./queries/chats"
import { chatsLastFocusQueryGet } from "./queries/chatsLastFocus"
import { chatUnreadQueryGet, chatUnreadQueryRefetch, chatUnreadQueryUpdate } from "./queries/chatUnread"
import {
  chatUnreadCountQueryGet,
  chatUnreadCountQueryUpdate,
  fetchData as fetchUnreadCount
} from "./queries/chatUnreadCount"
import { sendAllPending } from "./service/delivery"

// The real worker and the local platform answer. No socket is connected, so only the code under test changes the cache.

// Importing the app's modules has pointed the SDK at the default address, so point it at the test platform.
setHost(nodeHost({ address: platform.address }))
const worker = await signedInWorker()
// The app has to use the same account as the worker, otherwise the two would not agree on who sent
// a message or owns a chat.
authService.setSDKConfig(worker.sdkConfig)
reinitSDK(worker.sdkConfig)
/**
 * By default the spy passes each call on to the worker and just records it. Implementations set
 * with a `Once` method are used up first, in the order in which they were added.
 */
const proxy = vi.spyOn(nodeWorker, "proxy").mockImplementation(worker.ask)

let chat: ChatConversation
let conversation: string

beforeEach(async () => {
  queryClient.clear()
  clearAccountData()
  // Chats of earlier tests stay on the platform, so a new UUID keeps their messages and marks out
  // of this test.
  conversation = randomUUID()
  await worker.ask("createChat", { uuid: conversation, contacts: [] })
  chat = (await worker.ask("fetchChats")).find(({ uuid }) => uuid === conversation)!
  // The cached list holds just this chat, even if the account has more of them.
  chatsQueryUpdate({ updater: [chat] })
  proxy.mockClear()
  endFailures()
  notices.length = 0
})
// Removes a refusal that the test did not use up, so that it cannot hit a request of the next
// test.
afterEach(() => control("DELETE", "faults"))
afterAll(() => platform.close())

/**
 * Refuses one request to the path. The request after it succeeds again, so a test can retry
 * without any cleanup.
 */
const refuse = (path: string) =>
  control("POST", "faults", { path, times: 1, do: { refuse: { code: "forbidden", message: "Refused." } } })

/** Lets sending a message fail with `error`, either instead of the request or in place of its response. */
const failToSend = (error: Error, { text, arrives = false }: { text?: string; arrives?: boolean } = {}) =>
  proxy.mockImplementation(async (name, params) => {
    // Without a `text`, the sending of each message fails. Other calls still reach the worker.
    const fails = name === "sendChatMessage" && (text === undefined || (params as { message: string }).message === text)
    // With `arrives`, the platform stores the message before the error is thrown, as when a
    // connection breaks between request and response.
    const result = fails && !arrives ? undefined : await worker.ask(name, params)
    if (fails) throw error
    return result
  })
const endFailures = () => proxy.mockImplementation(worker.ask)
const outage = new ConnectionError("The server could not be reached.")

/**
 * The list is emptied in place before each test, because the subscription below keeps adding to
 * this same array.
 */
const notices: string[] = []
eventBus.subscribe("notice", ({ text }) => void notices.push(text))

const stored = () => worker.ask("fetchChatMessages", { conversation })
/**
 * The worker returns the newest message first. The texts are reversed, so that they read in the
 * order of sending.
 */
const storedTexts = async () => (await stored()).map(({ message }) => message).reverse()
/**
 * Replaces the cached messages with the platform's, so anything that is still shown in addition
 * comes from the outbox.
 */
const refetch = async () => chatMessagesQueryUpdate({ params: { conversation }, updater: await stored() })

/**
 * The messages as the user sees them: the outbox laid over the cache.
 */
const shown = () => withOutbox(chatMessagesQueryGet({ conversation }), outbox.entries(conversation))
/**
 * A message without an outbox entry counts as sent, so a delivered "one" gives "one: sent".
 */
const rows = () =>
  shown().map(({ uuid, message }) => `${message}: ${outbox.find(conversation, uuid)?.status ?? "sent"}`)

function send(text: string): Promise<void> {
  setComposerText(conversation, text)
  return sendComposerMessage(conversation, createTypingNotifier(conversation))
}

/**
 * Needs at least one shown message, which may also be one that exists only in the outbox.
 */
const startEditingLast = () => startEdit(conversation, shown().at(-1)!)

/**
 * Once an edit has been started, `send` rewrites that message instead of adding a new one.
 */
function editLast(text: string): Promise<void> {
  startEditingLast()
  return send(text)
}

const deleteLast = () => chatsService.deleteMessage({ chat, message: shown().at(-1)!, disableAlertPrompt: true })

describe("sending", () => {
  test("a draft that contains only spaces is not sent", async () => {
    await send("  ")
    expect([getDraft(conversation), rows()]).toEqual(["  ", []])
  })

  test("a refused edit stays over the refetched message until a later edit succeeds", async () => {
    await send("one")
    await refuse("chat/edit")
    await editLast("two")
    await refetch()
    expect([notices, rows(), await storedTexts()]).toEqual([["Refused."], ["two: failed"], ["one"]])
    // The platform has this UUID, but with the text "one". The entry must survive, because its own
    // text "two" has not arrived.
    outbox.removeArrived(conversation, await stored())
    expect(rows()).toEqual(["two: failed"])
    await editLast("three")
    expect([rows(), await storedTexts(), outbox.entries(conversation)]).toEqual([["three: sent"], ["three"], []])
  })

  test("a refused edit of an older message appears with that message's page", async () => {
    await send("one")
    await refuse("chat/edit")
    await editLast("two")
    // The page is read after the refusal, so it holds the old text "one". The expected "two" can
    // therefore come only from the outbox.
    const page = await stored()
    const newer = messageRecord({ conversation, uuid: "newer", message: "newer", sentTimestamp: Date.now() + 1000 })
    chatMessagesQueryUpdate({ params: { conversation }, updater: [newer] })
    // The failed edit stays hidden while its message is not loaded, since it would otherwise stand
    // without its place in the history.
    expect(rows()).toEqual(["newer: sent"])
    chatMessagesQueryUpdate({ params: { conversation }, updater: [...page, newer] })
    expect(rows()).toEqual(["two: failed", "newer: sent"])
  })

  test("a refused edit shows in a chat whose messages have all been deleted, but not before the chat is loaded", async () => {
    await send("one")
    await refuse("chat/edit")
    await editLast("two")
    chatMessagesQueryUpdate({ params: { conversation }, updater: [] })
    expect(rows()).toEqual(["two: failed"])
    // An empty list means a loaded chat without messages, while undefined means that nothing is
    // loaded yet. Only the first may show outbox entries.
    expect(withOutbox(undefined, outbox.entries(conversation))).toEqual([])
  })

  test("the new text of a message that another device has deleted stays visible when the next message arrives", async () => {
    await send("one")
    // The edit has to start before the deletion, as there would be no message left to pick
    // afterwards.
    startEditingLast()
    const { uuid } = shown()[0]!
    await worker.ask("deleteChatMessage", { uuid })
    removeCachedMessage(conversation, uuid)
    await send("two")
    const newer = messageRecord({ conversation, uuid: "newer", message: "newer", sentTimestamp: Date.now() + 1000 })
    chatMessagesQueryUpdate({ params: { conversation }, updater: messages => [...messages, newer] })
    expect(rows()).toEqual(["two: failed", "newer: sent"])
  })

  test("a message that arrived without a response is not doubled by a rewrite, even after a refused one", async () => {
    // The platform has "one", but the app saw an outage and keeps the message pending.
    failToSend(outage, { arrives: true })
    await send("one")
    endFailures()
    expect([rows(), await storedTexts()]).toEqual([["one: pending"], ["one"]])
    // The refusal is set for the edit request, and the notice below proves that the rewrite took
    // that path. Sending "two" as a new message would have left two messages on the platform.
    await refuse("chat/edit")
    await editLast("two")
    expect([notices, rows()]).toEqual([["Refused."], ["two: failed"]])
    await editLast("two")
    expect([rows(), await storedTexts()]).toEqual([["two: sent"], ["two"]])
  })

  test("a message that is edited while it is still pending ends up with the later text", async () => {
    // `editLast` starts as soon as `send` has returned its promise. The message must be among the
    // shown ones by then, or there would be nothing to edit.
    await Promise.all([send("one"), editLast("two")])
    expect([rows(), await storedTexts()]).toEqual([["two: sent"], ["two"]])
  })

  test("a text that is corrected in time is sent although the one before it is refused", async () => {
    // The promise is not awaited yet, so the correction overtakes the delivery. No notice may
    // appear for the long text, because the user has already replaced it.
    const tooLong = send("x".repeat(50_000))
    await editLast("short")
    await tooLong
    expect([notices, rows(), await storedTexts()]).toEqual([[], ["short: sent"], ["short"]])
  })

  test("messages from an outage are sent in their order later, and a refused one does not hold up the next", async () => {
    failToSend(outage)
    for (const text of ["one", "two", "three"]) await send(text)
    // Rewriting the first message during the outage must keep its place: "One" still comes before
    // "two" and "three".
    startEdit(conversation, shown()[0]!)
    await send("One")
    expect([notices, rows()]).toEqual([[], ["One: pending", "two: pending", "three: pending"]])
    // The chat gets a name so that the warning about unsent messages has something recognisable to
    // mention.
    editCachedChat(conversation, () => ({ name: "Breakfast" }))
    expect(await warnOfUnsavedData("Sign out?")).toContain("Breakfast")

    addCachedMessage(messageRecord({ conversation, uuid: "later", message: "later", sentTimestamp: Date.now() + 10 }))
    // This is a plain error and not a `ConnectionError`, so "two" becomes failed instead of
    // staying pending, and delivery goes on with "three".
    failToSend(new Error("Refused."), { text: "two" })
    await sendAllPending()
    expect([notices, rows()]).toEqual([["Refused."], ["later: sent", "One: sent", "two: failed", "three: sent"]])
    endFailures()
    // Nothing fails any more, yet "two" stays unsent: a second run picks up pending messages, but
    // not failed ones.
    await sendAllPending()
    expect(await storedTexts()).toEqual(["One", "three"])
  })

  test("a message that an earlier version could not send is not sent by itself", async () => {
    failToSend(outage)
    await send("one")
    endFailures()
    // Drops the status and writes the entry straight to storage. An entry without a status must
    // count as failed, so that the user decides whether it is still to be sent.
    const { status: _, ...entry } = outbox.entries(conversation)[0]!
    mmkvInstance.set(OUTBOX_KEY_PREFIX + conversation, JSON.stringify([entry]))
    await sendAllPending()
    expect([rows(), await storedTexts()]).toEqual([["one: failed"], []])
  })

  test("the read mark leaves before a message, and an edit marks nothing", async () => {
    // Reduces the recorded calls to read marks, sent messages and edits. The names keep their
    // order, which is what this test compares.
    const marksAndMessages = () =>
      proxy.mock.calls.map(([name]) => name).filter(name => /^(chatMark|sendChatM|edit)/.test(name))
    await send("one")
    await editLast("two")
    expect(marksAndMessages()).toEqual(["chatMarkAsRead", "sendChatMessage", "editChatMessage"])
  })

  test("a message over the size limit fails with its text and can be shortened", async () => {
    // 49,121 characters are the most that fit. One more is refused, but the row keeps its whole
    // text, so the user can shorten it.
    await send("x".repeat(49_121))
    await send("y".repeat(49_122))
    expect(notices).toEqual([expect.stringContaining("too large")])
    expect(shown().at(-1)?.message).toHaveLength(49_122)
    await editLast("y")
    expect((await storedTexts()).map(text => text.length)).toEqual([49_121, 1])
  })

  test("a refused read mark is reported but does not make the message look failed", async () => {
    await refuse("chat/conversations/read")
    await expect(send("one")).rejects.toThrow("Refused.")
    // The rejected read mark ends `send` while the message may still be on its way, so the result
    // is polled.
    await vi.waitFor(() => expect([rows(), outbox.entries(conversation)]).toEqual([["one: sent"], []]))
  })
})

describe("deleting a message", () => {
  test("only the confirmed message is deleted, and an API error or a cancelled prompt keeps it", async () => {
    await send("one")
    await send("two")
    // The prompt is declined here, so the first message stays. `deleteLast` skips the prompt,
    // which leaves the refusal as the only thing that can stop it.
    answerPrompts(false)
    await chatsService.deleteMessage({ chat, message: shown()[0]! })
    await refuse("chat/delete")
    await expect(deleteLast()).rejects.toThrow("Refused.")
    expect(rows()).toEqual(["one: sent", "two: sent"])
    await deleteLast()
    expect([rows(), await storedTexts()]).toEqual([["one: sent"], ["one"]])
  })

  test("a message that looks failed but has arrived is deleted on the platform too", async () => {
    failToSend(outage, { arrives: true })
    // The app holds the message as unsent although the platform has it. Removing just the outbox
    // entry would let it come back with the next fetch.
    await send("one")
    await deleteLast()
    expect([rows(), await storedTexts()]).toEqual([[], []])
  })

  test("a message that cannot be deleted during an outage is not sent after it", async () => {
    failToSend(outage)
    await send("one")
    // Rejects the next call whatever its name, which is the deletion. The failure set above covers
    // sending only.
    proxy.mockRejectedValueOnce(outage)
    await expect(deleteLast()).rejects.toThrow(outage)
    endFailures()
    await sendAllPending()
    // The message changes from pending to failed, so a later delivery run leaves it alone although
    // the user could not get rid of it.
    expect([rows(), await storedTexts()]).toEqual([["one: failed"], []])
  })

  test("deleting the message that is being edited ends the edit", async () => {
    await send("one")
    startEditingLast()
    await deleteLast()
    // If the edit were still active, this text would go to the deleted message and fail. It has to
    // arrive as a new one.
    await send("two")
    expect(await storedTexts()).toEqual(["two"])
  })
})

describe("read marks", () => {
  test("concurrent marks keep each other's entries and the later times of other devices", async () => {
    const other = { ...chat, uuid: randomUUID() }
    await worker.ask("createChat", { uuid: other.uuid, contacts: [] })
    const elsewhere = { uuid: randomUUID(), lastFocus: 5 }
    // The other chat already has the mark 900 from another device. Marking it with 100 must not
    // move it back, so the later time wins.
    await worker.ask("updateChatsLastFocus", { values: [elsewhere, { uuid: other.uuid, lastFocus: 900 }] })

    await Promise.all([chat, other].map(each => chatsService.markChatAsRead({ chat: each, lastFocusTimestamp: 100 })))
    const own = { uuid: conversation, lastFocus: 100 }
    // Sorted by time, because the order in which the marks are returned does not matter here.
    const marks = (await worker.ask("fetchChatsLastFocus")).sort((a, b) => a.lastFocus - b.lastFocus)
    expect(marks).toEqual([elsewhere, own, { uuid: other.uuid, lastFocus: 900 }])
    expect(chatsLastFocusQueryGet()).toContainEqual(own)
  })

  test.each([
    { clock: "behind", minutes: 10 },
    { clock: "ahead", minutes: -10 }
  ])("a mark ends at the newest message although the device's clock is $clock, and lowers the total", async each => {
    // The device's own clock is not changed. A message from ten minutes ahead stands for a clock
    // that is behind, and one from ten minutes ago for a clock that is ahead.
    const sentTimestamp = Date.now() + each.minutes * 60_000
    addCachedMessage(messageRecord({ conversation, uuid: randomUUID(), senderId: 0, sentTimestamp }))
    await send("one")
    expect(chatsLastFocusQueryGet()).toEqual([{ uuid: conversation, lastFocus: sentTimestamp }])
    // The total is 5 and this chat accounts for 3 of it, so marking the chat as read must leave 2.
    chatUnreadQueryUpdate({ updater: 5 })
    chatUnreadCountQueryUpdate({ params: { conversation }, updater: 3 })
    await chatsService.markChatAsRead({ chat })
    expect(chatsLastFocusQueryGet()).toEqual([{ uuid: conversation, lastFocus: sentTimestamp }])
    expect(chatUnreadQueryGet()).toBe(2)

    // The messages of a chat that has not been opened are not cached.
    editCachedChat(conversation, () => ({ lastMessageTimestamp: sentTimestamp + 1 }))
    // `chat` is still the record from before the change, so the later time can only come from the
    // cached list.
    await chatsService.markChatAsRead({ chat })
    expect(chatsLastFocusQueryGet()).toEqual([{ uuid: conversation, lastFocus: sentTimestamp + 1 }])
  })

  test("the badge of a chat in the list disappears after the chat was read on another device", async () => {
    // Stands in for a row of the chat list that is on screen. The key must match the one of the
    // unread count query, and the infinite `staleTime` keeps the observer from fetching by itself.
    const row = new QueryObserver(queryClient, {
      queryKey: ["useChatUnreadCountQuery", { conversation }],
      queryFn: () => fetchUnreadCount({ conversation }),
      staleTime: Infinity
    })
    // Both counts say 3, while the platform has no unread messages. The refetched total of 0 has
    // to bring the row's count down as well.
    chatUnreadQueryUpdate({ updater: 3 })
    chatUnreadCountQueryUpdate({ params: { conversation }, updater: 3 })
    onTestFinished(row.subscribe(() => {}))
    await chatUnreadQueryRefetch()
    await expect.poll(() => chatUnreadCountQueryGet({ conversation })).toBe(0)
  })
})

describe("creating a chat", () => {
  const contacts = [{ uuid: "contact", email: "bob@example.test", avatar: "", nickName: "" }]
  const push = vi.spyOn(router, "push")

  beforeEach(() => {
    push.mockClear()
    // This account has no contacts, so the chat is created without the given one.
    proxy.mockImplementationOnce((_name, params) =>
      worker.ask("createChat", { uuid: (params as { uuid: string }).uuid, contacts: [] })
    )
  })

  test("the chat opens although a socket event changes the cached list while it is being fetched", async () => {
    // The override from `beforeEach` answers the creation, so this one answers the next call, the
    // fetch of the list. The edit lands between the platform's answer and its arrival in the
    // cache.
    proxy.mockImplementationOnce(async () => {
      const chats = await worker.ask("fetchChats")
      editCachedChat(conversation, () => ({ muted: true }))
      return chats
    })
    await chatsService.createChat({ contacts })
    expect(push).toHaveBeenCalledOnce()
  })

  test("a chat that every contact refuses is deleted again, and one that somebody has joined is kept", async () => {
    const [blocking, joining] = [await signedIn(), await signedIn()]
    // Both people become contacts first. Each request is accepted before the next is sent, so the
    // incoming list holds one at a time.
    for (const person of [blocking, joining]) {
      await person.contacts().sendRequest({ email: worker.email })
      const [request] = await worker.ask("fetchIncomingContactRequests")
      await worker.ask("acceptContactRequest", request!)
    }
    await blocking.contacts().block({ email: worker.email })
    const people = await worker.ask("fetchContacts", { type: "all" })
    const chatsWith = async (...members: OrvexSDK[]) => {
      const contacts = people.filter(({ userId }) => members.some(({ config }) => config.userId === userId))
      // `mockReset` also drops the unused override from `beforeEach`, which would create the chat
      // without these contacts.
      proxy.mockReset().mockImplementation(worker.ask)
      // The call fails in both cases, since the blocking person refuses either way. Whether the
      // chat is kept shows in the number of chats.
      await expect(chatsService.createChat({ contacts })).rejects.toThrow()
      return (await worker.ask("fetchChats")).length
    }
    const before = (await worker.ask("fetchChats")).length
    expect(await chatsWith(blocking)).toBe(before)
    expect(await chatsWith(blocking, joining)).toBe(before + 1)
    expect(await joining.chats().conversations()).toHaveLength(1)
  })

  test("the chat does not open if the list is refused, and the action still succeeds", async () => {
    await refuse("chat/conversations")
    await chatsService.createChat({ contacts })
    // The cached list keeps its earlier content, and the new chat is not opened because it is not
    // in that list.
    expect([push.mock.calls, chatsQueryGet()]).toEqual([[], [chat]])
  })
})

describe("leaving and deleting a chat", () => {
  const exists = async () => (await worker.ask("fetchChats")).some(({ uuid }) => uuid === conversation)

  test("nothing happens when the owner tries to leave or the prompt is cancelled", async () => {
    // The worker created this chat, so its user is the owner, and an owner can delete a chat but
    // not leave it.
    await chatsService.leaveChat({ chat, disableAlertPrompt: true })
    answerPrompts(false)
    await chatsService.deleteChat({ chat })
    expect(proxy).not.toHaveBeenCalled()
  })

  test("the unsent texts of a chat that was lost elsewhere can be copied before they go, and no others go", async () => {
    authService.setIsAuthed(true)
    const prompts = answerPrompts(true)
    const copy = vi.spyOn(clipboard, "setText")
    const other = randomUUID()
    await worker.ask("createChat", { uuid: other, contacts: [] })
    await refuse("chat/send")
    await send("Refused")
    const [entry] = outbox.entries(conversation)
    // The same entry is stored for the second chat too. That chat still exists, so its entry and
    // draft must survive the cleanup.
    outbox.put({ ...entry!, message: { ...entry!.message, conversation: other } })
    for (const uuid of [conversation, other]) setDraft(uuid, "Unsent")

    // Deletes the chat without the app's knowledge. The app learns of the loss from the refetched
    // list, where the chat is missing.
    await worker.ask("deleteChat", { conversation })
    await chatsQueryRefetch()
    const texts = () => [conversation, other].map(uuid => [getDraft(uuid), outbox.entries(uuid).length])
    await vi.waitFor(() =>
      expect(texts()).toEqual([
        ["", 0],
        ["Unsent", 1]
      ])
    )
    // One prompt covers the whole chat. The unsent message comes first in the copied text, then
    // the draft, with an empty line between them.
    expect([prompts.length, copy.mock.calls]).toEqual([1, [["Refused\n\nUnsent"]]])
  })

  test("a chat that is created while the list is being fetched keeps its draft", async () => {
    authService.setIsAuthed(true)
    const prompts = answerPrompts()
    const created = randomUUID()
    proxy.mockImplementationOnce(async () => {
      const chats = await worker.ask("fetchChats")
      // The fetched list is already fixed and lacks this chat. Its absence must not be taken for a
      // loss, or the new draft would be deleted.
      setDraft(created, "Typed meanwhile")
      return chats
    })
    await chatsQueryRefetch()
    // Gives work that follows the refetch a turn to run, so that a wrong prompt or deletion would
    // show up below.
    await new Promise(resolve => setTimeout(resolve))
    expect([prompts, getDraft(created)]).toEqual([[], "Typed meanwhile"])
  })

  test("a refusal keeps the chat and its draft and goes back; a success leaves closing to the screen", async () => {
    vi.spyOn(router, "canGoBack").mockReturnValue(true)
    const back = vi.spyOn(router, "back")
    const remove = () => chatsService.deleteChat({ chat, insideChat: true, disableAlertPrompt: true })
    setDraft(conversation, "Unsent")
    await refuse("chat/conversations/delete")
    await expect(remove()).rejects.toThrow("Refused.")
    // The refusal has gone back once. The count is still 1 after the successful deletion, so that
    // one did not navigate.
    expect([chatsQueryGet(), getDraft(conversation), back.mock.calls.length]).toEqual([[chat], "Unsent", 1])
    await remove()
    expect([await exists(), chatsQueryGet(), getDraft(conversation), back.mock.calls.length]).toEqual([
      false,
      [],
      "",
      1
    ])
    // The screens below ask for these once more before the deleted chat disappears from them.
    expect([await fetchUnreadCount({ conversation }), await fetchMessages({ conversation })]).toEqual([0, []])
  })
})

describe("attachments", () => {
  async function newFolder() {
    const folder = { name: randomUUID(), parent: worker.sdkConfig.baseFolderUUID }
    return newDirectory({ ...folder, uuid: await worker.ask("createDirectory", folder) })
  }

  test("a cancelled picker shows no loader and creates no folder", async () => {
    const onLoaderChange = vi.fn()
    const unsubscribe = useLoader.subscribe(onLoaderChange)
    expect(await chatsService.uploadFilesForAttachment({})).toEqual([])
    unsubscribe()
    expect([proxy.mock.calls, onLoaderChange.mock.calls]).toEqual([[], []])
  })

  test("a file named like an earlier attachment leaves that one's link intact", async () => {
    const attach = async () => {
      const path = `${files.cache}/${randomUUID()}`
      await files.write(path, "text")
      const documentPickerAssets = [{ path, name: "list.txt", size: 4 }]
      return (await chatsService.uploadFilesForAttachment({ documentPickerAssets }))[0]!
    }
    // The uploads run one after the other, so the names are numbered in a fixed order.
    const attachments = [await attach(), await attach(), await attach()]
    // If a later upload had replaced an earlier one as a new version of the same file, this would
    // delete the earlier one and its link would stop working.
    await worker.ask("deleteAllVersionedFiles")
    const linked = attachments.map(({ link }) => worker.ask("filePublicLinkInfo", parseOrvexPublicLink(link)!))
    expect((await Promise.all(linked)).map(({ name }) => name)).toEqual(["list.txt", "list-2.txt", "list-3.txt"])
  })

  test("one file that cannot be uploaded and an outage before the links cost no other upload", async () => {
    const documentPickerAssets = ["a.txt", "b.txt"].map(name => ({
      path: `${files.cache}/${randomUUID()}`,
      name,
      size: 4
    }))
    // Only the first file is written, so the upload of "b.txt" fails because its file does not
    // exist.
    await files.write(documentPickerAssets[0]!.path, "text")
    proxy.mockImplementation(async (name, params) => {
      // The request is started before the error is thrown, so the platform may enable the link
      // although the app sees an outage. Later calls work again.
      const result = worker.ask(name, params)
      if (name !== "toggleItemPublicLink") return result
      endFailures()
      throw outage
    })
    const attached = await chatsService.uploadFilesForAttachment({ documentPickerAssets })
    // The name may have a number, because earlier tests can leave files of the same name in the
    // account.
    expect(attached.map(({ item }) => item.name)).toEqual([expect.stringMatching(/^a(-\d)?\.txt$/)])
    expect(notices).toEqual([expect.stringContaining("does not exist")])
  })

  test("a folder's link opens it, and an existing link is reused", async () => {
    const folder = await newFolder()
    const [first] = await chatsService.enablePublicLinksForAttachments([folder])
    // Parsing the link and asking for the folder with its UUID and key shows that the link itself
    // is enough to open it.
    const { type, uuid, key } = parseOrvexPublicLink(first?.link)!
    expect(type).toBe("directory")
    expect(await worker.ask("directoryPublicLinkInfo", { uuid, key })).toMatchObject({
      metadata: { name: folder.name }
    })
    expect(await chatsService.enablePublicLinksForAttachments([folder])).toEqual([first])
  })

  test("an item that ends up without a link fails the call", async () => {
    const folder = await newFolder()
    // The first call is really carried out, and the second one answers with undefined. The missing
    // link must surface as an error instead of being returned as an attachment.
    proxy.mockImplementationOnce(worker.ask).mockResolvedValueOnce(undefined)
    await expect(chatsService.enablePublicLinksForAttachments([folder])).rejects.toThrow("No public link")
  })
})

test("a chat that is opened has its newest message, although the device's clock is hours behind", async () => {
  // The platform's clock runs 10,800,000 ms ahead. A fetch that ended at the device's current time
  // would miss the message.
  await control("POST", "settings", { clockOffset: 3 * 60 * 60 * 1000 })
  // `afterEach` removes only faults, so the clock has to be put back separately, even if the test
  // fails.
  onTestFinished(() => control("POST", "settings", { clockOffset: 0 }))
  await worker.ask("sendChatMessage", { conversation, uuid: randomUUID(), message: "new", replyTo: "" })
  expect(await fetchMessages({ conversation })).toMatchObject([{ message: "new" }])
})
