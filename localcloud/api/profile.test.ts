/*
 * Runs the profile and records routes against a running test platform, together with the sign-in,
 * upload, folder and contact routes they affect. One platform serves all tests, so each test signs
 * up users under names of its own and reads only their data. Most checks compare what one route
 * stored with what another returns.
 */
import { randomUUID } from "node:crypto"
import { afterAll, beforeAll, expect, test } from "vitest"
import { testPlatform } from "../testClient"

let platform: Awaited<ReturnType<typeof testPlatform>>
// The void operator keeps the hook from returning the platform, since Vitest treats a function
// returned from beforeAll as a cleanup step.
beforeAll(async () => void (platform = await testPlatform()))
afterAll(() => platform.close())

/**
 * The part of an event that is typed here. The responses also carry info.
 */
interface Event {
  uuid: string
  type: string
  timestamp: number
}

test("A new email address works immediately, and the old one still returns the salt", async () => {
  const [ada, bob] = [await platform.user("ada"), await platform.user("bob")]
  const change = (email: string, password = "password of ada, sealed") =>
    ada.post("user/settings/email/change", { email, password, authVersion: 2 })
  // A wrong password and a taken address are both refused, and each leaves an emailChangeAttempt
  // in the log.
  await expect(change("new@orvex.test", "wrong")).rejects.toMatchObject({ code: "wrong_password" })
  await expect(change(bob.email)).rejects.toMatchObject({ code: "email_taken" })
  // The capital letter and the trailing space check normalization. The second round asks for the
  // address the account already has, which succeeds without another event.
  for (const _ of ["changed", "repeated"]) await change("New@orvex.test ")

  expect(await ada.get("user/account")).toMatchObject({ email: "new@orvex.test" })
  const infos = ["new@orvex.test", ada.email].map(email => platform.open("auth/info", { email }))
  expect(await Promise.all(infos)).toEqual([infos[0], infos[0]].map(() => ({ authVersion: 2, salt: "salt" })))
  // This route takes seconds. Asking for a minute in the future includes events logged just now.
  const { events } = await ada.post<{ events: Event[] }>("user/events", {
    filter: "all",
    timestamp: Date.now() / 1000 + 60
  })
  // Newest first: one change despite two successful requests, then the two refused attempts, then
  // the events from signing up.
  expect(events.map(({ type }) => type)).toEqual([
    "emailChanged",
    "emailChangeAttempt",
    "emailChangeAttempt",
    "login",
    "baseFolderCreated"
  ])
})

test("Cleared personal fields are absent", async () => {
  const { get, post } = await platform.user("cleo")
  const names = "city companyName country firstName lastName postalCode street streetNumber vatId".split(" ")
  const fields = Object.fromEntries(names.map(name => [name, "__NONE__"]))
  // The second request clears vatId, which shows that an update replaces the whole set instead of
  // merging into it.
  await post("user/personal/update", { ...fields, city: "Lund", vatId: "1" })
  await post("user/personal/update", { ...fields, city: "Lund" })
  expect(await get("user/account")).toMatchObject({ personal: { city: "Lund" } })
  // toMatchObject ignores extra keys, so the exact comparison is what proves that the cleared
  // fields are gone.
  expect((await get<{ personal: object }>("user/account")).personal).toEqual({ city: "Lund" })
})

test("Events are listed newest first, 100 at a time before a given time, optionally filtered by type", async () => {
  const { email, post } = await platform.user("dan")
  // One request more than fits on a page. The account has no two-factor login, so the code is not
  // checked.
  for (let times = 0; times < 101; times++) await post("user/delete", { twoFactorKey: "ZZZZZZ" })
  const ask = async (filter: string, timestamp = Date.now() / 1000 + 60) =>
    (await post<{ events: Event[] }>("user/events", { filter, timestamp })).events
  const events = await ask("all")
  expect(events.map(({ type }) => type)).toEqual(Array.from({ length: 100 }, () => "requestAccountDeletion"))
  // The login is older than the 101 requests and missing from the first page. Finding it shows
  // that the filter applies before the limit.
  expect(await ask("login")).toMatchObject([{ type: "login", info: {} }])
  expect(await ask("all", Date.now() / 1000 - 3600)).toEqual([])
  expect(await post("user/event", { uuid: events[0]?.uuid })).toEqual(events[0])

  const eve = await platform.user("eve")
  // Another user's event looks like one that does not exist.
  await expect(eve.post("user/event", { uuid: events[0]?.uuid })).rejects.toMatchObject({ code: "not_found" })
  const mails = await platform.control<{ email: string }[]>("GET", "data/mails")
  expect(mails.filter(mail => mail.email === email)).toHaveLength(101)
})

test("Old versions and then all files can be deleted, and the base folder remains", async () => {
  const { get, post, baseFolder } = await platform.user("hugo")
  const upload = async (nameHashed: string) => {
    const uuid = randomUUID()
    const sealed = { name: "name", size: "size", mime: "mime", metadata: "metadata" }
    await post("upload/empty", { uuid, nameHashed, parent: baseFolder, ...sealed, version: 2 })
    return uuid
  }
  // Two uploads with the same hashed name in the same folder make the first an old version of the
  // second.
  const [former, current] = [await upload("one name"), await upload("one name")]
  await post("user/delete/versions")
  expect(await post("file/versions", { uuid: current })).toMatchObject({ versions: [{ uuid: current }] })
  await expect(post("file", { uuid: former })).rejects.toMatchObject({ code: "file_not_found" })

  // Adds a trashed file next to the current one, so that the deletion has to cover both places.
  await post("file/trash", { uuid: await upload("another name") })
  await post("user/delete/all")
  for (const uuid of [baseFolder, "trash"]) {
    expect(await post("dir/content", { uuid })).toEqual({ folders: [], uploads: [] })
  }
  expect(await get("user/baseFolder")).toEqual({ uuid: baseFolder })
})

test("A user who chooses to appear offline is never shown as active", async () => {
  const [finn, gina] = [await platform.user("finn"), await platform.user("gina")]
  await finn.post("contacts/requests/send", { email: gina.email })
  const [request] = await gina.get<{ uuid: string }[]>("contacts/requests/in")
  await gina.post("contacts/requests/accept", { uuid: request?.uuid })
  const active = async () => (await finn.get<{ lastActive: number }[]>("contacts"))[0]?.lastActive
  // The time is in milliseconds, and gina was active within the last minute. Without this check,
  // the 0 below could also come from a contact who was never active.
  expect(await active()).toBeGreaterThan(Date.now() - 60_000)
  await gina.post("user/appearOffline", { appearOffline: true })
  expect(await active()).toBe(0)
})
