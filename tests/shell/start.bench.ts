import { afterAll, bench, describe } from "vitest"
import { type DriveFlow, openDrive } from "../drive/openDrive"
import { filledFolder } from "../sdk/filledFolder"

// A start into a small folder, in an account with nothing else cached and in one with 50,000 other items cached.

async function accountWith(largeFolders: number): Promise<() => Promise<void>> {
  const flow = await openDrive()
  afterAll(() => flow.close())
  const small = await filledFolder(flow.device, 100, nameOf)
  // A folder is named after its size, so each has one file more.
  for (let more = 0; more < largeFolders; more++)
    await cache(flow, await filledFolder(flow.device, 10_000 + more, nameOf))
  await cache(flow, small)
  // From now on the list can only come from the cache.
  await flow.control("POST", "faults", { path: "dir/content", times: 0, do: { drop: true } })
  return () => open(flow, small)
}

const starts = { "nothing else cached": await accountWith(0), "50,000 other items cached": await accountWith(5) }

describe("start into a small folder: at most 1.25 times the time", () => {
  const rounds = { time: 0, iterations: 7, warmupTime: 0, warmupIterations: 2 }
  for (const [name, start] of Object.entries(starts)) bench(name, start, rounds)
})

async function open({ page, address }: DriveFlow, folder: string): Promise<void> {
  await page.goto(`${address}/drive/${folder}`, { waitUntil: "commit" })
  // A locator would poll with growing pauses, which shows in the measured time.
  await page.waitForFunction(id => document.querySelector(`[data-testid="${id}"]`), `drive.list.listItem.${nameOf(0)}`)
}

async function cache(flow: DriveFlow, folder: string): Promise<void> {
  await open(flow, folder)
  // Lists are written a second after they arrive.
  await flow.page.waitForTimeout(3000)
}

function nameOf(index: number): string {
  return `Report ${index}.txt`
}
