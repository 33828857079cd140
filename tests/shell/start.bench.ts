import { afterAll, test } from "vitest"
import { type DriveFlow, openDrive } from "../drive/openDrive"
import { compare, timed } from "../measure"
import { filledFolder } from "../sdk/filledFolder"

// A start into a small folder, in an account with nothing else cached and in one with 50,000 other items cached.

async function accountWith(largeFolders: number): Promise<() => Promise<void>> {
  const flow = await openDrive()
  afterAll(() => flow.close())
  const small = await filledFolder(flow.device, 100, nameOf)
  // Each folder gets one more file than the previous one, because a folder is named after its size.
  for (let more = 0; more < largeFolders; more++)
    await cache(flow, await filledFolder(flow.device, 10_000 + more, nameOf))
  await cache(flow, small)
  // From now on the list can only come from the cache.
  await flow.control("POST", "faults", { path: "dir/content", times: 0, do: { drop: true } })
  return () => open(flow, small)
}

const [empty, large] = [await accountWith(0), await accountWith(5)]

test("a start into a small folder", () =>
  compare("Starting with 50,000 other items cached, against none", {
    limit: 1.25,
    measured: timed(large),
    baseline: timed(empty),
    rounds: 7,
    warmUps: 2
  }))

async function open({ page, address }: DriveFlow, folder: string): Promise<void> {
  await page.goto(`${address}/drive/${folder}`, { waitUntil: "commit" })
  // A locator would poll with growing pauses, which shows in the measured time.
  await page.waitForFunction(id => document.querySelector(`[data-testid="${id}"]`), `drive.list.listItem.${nameOf(0)}`)
}

async function cache(flow: DriveFlow, folder: string): Promise<void> {
  await open(flow, folder)
  // Wait for the lists to be persisted, which happens a second after they arrive.
  await flow.page.waitForTimeout(3000)
}

function nameOf(index: number): string {
  return `Report ${index}.txt`
}
