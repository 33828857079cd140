/*
 * Checks how contacts and requests are divided among the tabs, sorted and searched, with the clock
 * fixed so that the online limit can be tested to the millisecond.
 */
import { afterAll, vi } from "vitest"
import { cases } from "../../../../tests/cases"
import { contactRows, createRowSearch } from "./contactRows"
import type { ContactTab } from "./contactTabs"

const NOW = 1_700_000_000_000
vi.setSystemTime(NOW)
afterAll(() => void vi.useRealTimers())

const person = (nickName: string, email: string, lastActive = 0) => ({
  uuid: email,
  email,
  nickName,
  avatar: "",
  lastActive
})

/**
 * Exactly 300,000 ms ago is offline and 299,999 ms ago is online. The third time is in seconds and
 * must count as online too.
 */
const people = {
  contacts: [
    person("Guest 10", "ten@x", NOW - 300_000),
    person("guest 9", "nine@x", NOW - 299_999),
    person("", "ada@x", NOW / 1000)
  ],
  requests: { incoming: [person("In", "in@x")], outgoing: [person("Out", "out@x")] }
}

cases(
  "each tab lists its people in natural order",
  (tab: ContactTab) => contactRows(tab, people).map(row => row.title),
  [
    ["all", ["ada@x", "guest 9", "Guest 10"]],
    ["online", ["ada@x", "guest 9"]],
    ["offline", ["Guest 10"]],
    ["requests", ["In"]],
    ["pending", ["Out"]],
    ["blocked", []]
  ]
)

const search = createRowSearch(contactRows("all", people))

// " " finds only names containing a space, and "10ten" shows that name and address are not joined.
cases(
  "the search matches names and addresses as typed, ignoring case",
  (text: string) => search(text).map(row => row.id),
  [
    ["GUEST 1", ["ten@x"]],
    ["nine", ["nine@x"]],
    [" ", ["nine@x", "ten@x"]],
    ["10ten", []]
  ]
)
