import { readFileSync, statSync } from "node:fs"
import { join } from "node:path"
import { afterAll, test } from "vitest"
import { type DriveFlow, openDrive } from "../drive/openDrive"
import { compare, type Measurement, report, timed } from "../measure"
import { filledFolder, forEachConcurrently } from "../sdk/filledFolder"

// A start into a small folder, in an account with nothing else cached and in one with much else cached.

const APP_FOLDER = process.env.APP_FOLDER ?? "dist"

// The SDK of this process talks to one platform at a time, so the account that is filled later comes last.
const empty = await newAccount()
await cacheFolder(empty.flow, empty.smallFolder)
const large = await newAccount()

test("the first script", () => {
  const scripts = readFileSync(join(APP_FOLDER, "index.html"), "utf8").matchAll(/<script src="([^"]+)"/g)
  const bytes = [...scripts].reduce((sum, [, path = ""]) => sum + statSync(join(APP_FOLDER, path)).size, 0)
  report("MB of script before the first picture", bytes / 1e6, 4)
})

test("a start with large folders cached", async () => {
  const { flow } = large
  // Each folder gets one more file than the previous one, because a folder is named after its size.
  for (let more = 0; more < 5; more++) await cacheFolder(flow, await filledFolder(flow.device, 10_000 + more, nameOf))
  await compareStarts("Starting with 50,000 other items cached, against none")
})

test("a start with notes and chats cached too", async () => {
  const { flow } = large
  await forEachConcurrently(32, Array(2000).keys(), index => flow.device.notes().create({ title: `Note ${index}` }))
  await forEachConcurrently(8, Array(200).keys(), () => flow.device.chats().create())
  await cache(flow, "notes", "notes.list.content")
  await cache(flow, "chats", "chats.item")
  await compareStarts("Starting with 50,000 items, 2,000 notes and 200 chats cached, against none")
})

interface Account {
  flow: DriveFlow
  smallFolder: string
}

async function newAccount(): Promise<Account> {
  const flow = await openDrive()
  afterAll(() => flow.close())
  await flow.page.goto("about:blank")
  return { flow, smallFolder: await filledFolder(flow.device, 100, nameOf) }
}

async function compareStarts(what: string): Promise<void> {
  await cacheFolder(large.flow, large.smallFolder)
  // From now on the list can only come from the cache.
  const fault = { path: "dir/content", times: 0, do: { drop: true } }
  for (const { flow } of [empty, large]) await flow.control("POST", "faults", fault)
  await compare(what, { limit: 1.25, measured: starting(large), baseline: starting(empty), rounds: 7, warmUps: 2 })
  for (const { flow } of [empty, large]) await flow.control("DELETE", "faults")
}

function starting({ flow, smallFolder }: Account): Measurement {
  return async () => {
    const time = await timed(() => open(flow, `drive/${smallFolder}`, firstRow()))()
    // A page that stayed open would work on during the other account's measurement.
    await flow.page.goto("about:blank")
    return time
  }
}

async function open({ page, address }: DriveFlow, path: string, testID: string): Promise<void> {
  await page.goto(`${address}/${path}`, { waitUntil: "commit" })
  // A locator would poll with growing pauses, which shows in the measured time.
  await page.waitForFunction(id => document.querySelector(`[data-testid="${id}"]`), testID)
}

async function cache(flow: DriveFlow, path: string, testID: string): Promise<void> {
  await open(flow, path, testID)
  // Wait for the lists to be persisted, which happens a second after they arrive.
  await flow.page.waitForTimeout(3000)
  await flow.page.goto("about:blank")
}

function cacheFolder(flow: DriveFlow, folder: string): Promise<void> {
  return cache(flow, `drive/${folder}`, firstRow())
}

function firstRow(): string {
  return `drive.list.listItem.${nameOf(0)}`
}

function nameOf(index: number): string {
  return `Report ${index}.txt`
}
