/*
 * Checks that chat messages reach the page over its socket, also after a reconnection, and that
 * signing out closes it. Bob writes from a second client, and the page is observed through the
 * unread badge and the platform's list of sockets. The badge counts build on each other, so the
 * steps of the first test cannot be reordered.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { type Flow, openApp } from "../flow"
import { elsewhere, registerAndSignIn, signOut } from "../people"
import type { OrvexSDK } from "@/sdk"

let flow: Flow
/** The signed-in user, on a second device. */
let ada: OrvexSDK
let bob: OrvexSDK
let conversation: string

beforeAll(async () => {
  flow = await openApp()
  const credentials = await registerAndSignIn(flow)
  ada = await elsewhere(flow, credentials)
  bob = await elsewhere(flow)
  await ada.contacts().sendRequest({ email: bob.config.email })
  for (const request of await bob.contacts().incomingRequests()) await bob.contacts().acceptRequest(request)
  conversation = await bob.chats().create({ contacts: await bob.contacts().all() })
})
afterAll(() => flow.close())

const write = (from: OrvexSDK) => from.chats().sendMessage({ conversation, message: "Hello", replyTo: "" })
/**
 * Lists the email address for each open connection. The exact comparisons below expect the page's
 * connection alone, so the two SDK clients must not open any.
 */
const sockets = () => flow.control<string[]>("GET", "sockets")
/** Waits for the unread badge. The timeout is shorter than the refetch interval, so polling cannot satisfy it. */
const badge = (count: number) =>
  flow.page.getByRole("tab", { name: "Chats" }).getByText(String(count)).waitFor({ timeout: 8000 })

test("Messages from others are counted as unread at once, also after a network outage", async () => {
  const { context, page } = flow
  await page.getByRole("tab", { name: "Drive" }).tap()
  await write(bob)
  await badge(1)
  // The user's own message from another device must not count: the badge goes from 1 to 2, not to
  // 3.
  await write(ada)
  await write(bob)
  await badge(2)

  await context.setOffline(true)
  // The platform must have noticed the loss first, or the next check could be met by the old
  // connection.
  await expect.poll(sockets).toEqual([])
  await context.setOffline(false)
  await expect.poll(sockets).toEqual([ada.config.email])
  await write(bob)
  await badge(3)
})

test("Signing out closes the socket connection", async () => {
  const { address, page } = flow
  await page.goto(`${address}/settings`)
  // Proves that a connection exists after the page load, without which the empty list at the end
  // would mean nothing.
  await expect.poll(sockets).toEqual([ada.config.email])
  await signOut(flow)
  await expect.poll(sockets).toEqual([])
})
