/*
 * Tests the contact actions with a mocked worker proxy, but with the real query cache, event bus
 * and loader count. Notices sent over the bus are gathered in `notices`. The cache, the mock and
 * the notices are reset before each test, which then starts with two contacts and nobody blocked.
 */
import { beforeEach, expect, test, vi } from "vitest"
import { eventBus } from "@/core/eventBus"
import type { Notice } from "@/core/prompts/alerts"
import { useLoader } from "@/core/prompts/fullScreenLoadingModal"
import { queryClient } from "@/core/query/queryClient"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { ContactRecord } from "@/worker/records"
import { contactsService } from "./contactsService"
import { contactsQueryGet, contactsQueryUpdate } from "./queries/contacts"

const person = (name: string): ContactRecord => ({
  uuid: name,
  email: `${name}@example.test`,
  nickName: name,
  avatar: ""
})

const proxy = vi.spyOn(nodeWorker, "proxy")
const notices: Notice[] = []
eventBus.subscribe("notice", notice => void notices.push(notice))

beforeEach(() => {
  queryClient.clear()
  proxy.mockReset()
  notices.length = 0
  contactsQueryUpdate({ params: { type: "all" }, updater: [person("ada"), person("bob")] })
  contactsQueryUpdate({ params: { type: "blocked" }, updater: [] })
})

test("blocking succeeds even if the list of blocked users cannot be fetched", async () => {
  // Only the refetch fails. The `blockContact` call itself resolves.
  proxy.mockImplementation(async name => {
    if (name === "fetchContacts") throw new Error("Come back later.")
  })
  await contactsService.blockContact({ email: "bob@example.test", disableAlertPrompt: true })
  // Bob is dropped after the refetch, so this holds only if the failed refetch does not reject.
  expect(contactsQueryGet({ type: "all" })).toEqual([person("ada")])
  expect(notices).toEqual([{ kind: "banner", text: "Come back later." }])
  expect(useLoader.getState().count).toBe(0)
})

test("a picker responds only to its own caller, and only once", async () => {
  const requests: string[] = []
  const subscription = eventBus.subscribe("selectContacts", ({ type, data }) => {
    if (type === "request") requests.push(data.id)
  })
  const answer = (id: string, ...contacts: ContactRecord[]) =>
    eventBus.emit("selectContacts", { type: "response", data: { id, cancelled: false, contacts } })

  const first = contactsService.selectContacts({ max: 1 })
  const second = contactsService.selectContacts({ max: 1 })
  // Nobody asked with this ID, so it must settle neither promise. The real answers then come in
  // reverse order, which shows that they are matched by ID and not by arrival.
  answer("none", person("nobody"))
  answer(requests[1]!, person("bob"))
  answer(requests[0]!, person("ada"))
  // A second answer to the same request must not replace Ada.
  answer(requests[0]!, person("late"))
  subscription.remove()
  expect(await Promise.all([first, second])).toEqual([
    { id: requests[0], cancelled: false, contacts: [person("ada")] },
    { id: requests[1], cancelled: false, contacts: [person("bob")] }
  ])
})
