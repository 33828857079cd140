/*
 * Builds clients directly from partial configurations, without a login, and checks worker
 * rotation, the test for a complete configuration and the clean-up of temporary files.
 */
import { mkdir, mkdtemp, readdir, rm, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { afterAll, expect, test } from "vitest"
import { platform } from "../../tests/sdk/platform"
import { OrvexSDK } from "./orvexSDK"

afterAll(() => platform.close())

test("registered workers are used in rotation", () => {
  const sdk = new OrvexSDK()
  const [a, b, c] = [sdk.getBaseWorker(), sdk.getBaseWorker(), sdk.getBaseWorker()]
  sdk.setSDKWorkers([a, b, c])
  const taken = Array.from({ length: 5 }, () => sdk.getWorker())
  expect(taken.map(worker => [a, b, c].indexOf(worker))).toEqual([0, 1, 2, 0, 1])
  sdk.setSDKWorkers([c, a])
  // Replacing the list keeps the rotation index. After five calls it stands at 2, past the end of
  // the new two-entry list, so it wraps to 0 and yields `c`.
  expect(sdk.getWorker()).toBe(c)
})

// Each row spoils one field; the placeholder configuration fills in the rest.
test.each([{ baseFolderUUID: "" }, { masterKeys: [] }, { userId: 0 }, { publicKey: "" }])(
  "a configuration with %j is not signed in",
  config => {
    const sdk = new OrvexSDK(config)
    expect(sdk.isLoggedIn()).toBe(false)
    expect(() => sdk.user()).toThrow("Not authenticated, please call login() first")
    expect(() => sdk.api(2)).toThrow("API version 2 does not exist")
    // This restores the placeholder configuration, which counts as complete, so `user()` stops
    // throwing.
    sdk.logout()
    expect(sdk.user()).toBeDefined()
  }
)

test("clearing the temporary folder deletes nothing outside it", async () => {
  const folder = await mkdtemp(join(tmpdir(), "orvex-sdk-"))
  const sdk = new OrvexSDK({ tmpPath: folder })
  await mkdir(join(folder, "orvex-sdk", "old"), { recursive: true })
  await writeFile(join(folder, "kept"), "")
  await sdk.clearTemporaryDirectory()
  expect(await readdir(folder)).toEqual(["kept", "orvex-sdk"])
  expect(await readdir(join(folder, "orvex-sdk"))).toEqual([])
  await rm(folder, { recursive: true })
})
