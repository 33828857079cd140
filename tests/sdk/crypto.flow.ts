/*
 * Checks that the SDK's cryptography agrees between Node and a browser. One page on the local
 * platform's origin is opened before the tests and shared by them, and page code reaches the SDK
 * through `inPage`. The known-answer vectors run in the page and in a worker, and then two logins
 * of one account, one on each side, open each other's samples.
 */
import type { Page } from "playwright-core"
import { afterAll, beforeAll, expect, test } from "vitest"
import { identity, open, OPENED, seal } from "./exchange"
import { bundle, openPage } from "./openPage"
import { newAccount, platform } from "./platform"
import { OrvexSDK } from "@/sdk"

let page: Page
beforeAll(async () => void (page = await openPage(platform.address)))
afterAll(async () => {
  await page.context().browser()?.close()
  await platform.close()
})

test("the test vectors pass in a page, with Web Crypto and with the pure JavaScript implementation", async () => {
  expect(await page.evaluate(() => inPage.knownAnswerFailures())).toEqual([])
})

test("the test vectors pass in a Web Worker", async () => {
  const script = await bundle("src/sdk/crypto/knownAnswers.worker.ts")
  const wrong = await page.evaluate(
    script =>
      new Promise((resolve, reject) => {
        // The bundle exists only as a string in memory, so the worker starts from a blob URL
        // instead of a served file.
        const worker = new Worker(URL.createObjectURL(new Blob([script])))
        worker.onmessage = ({ data }) => resolve(data)
        worker.onerror = ({ message }) => reject(new Error(message))
      }),
    script
  )
  expect(wrong).toEqual([])
})

test.each([2, 3] as const)("Node and the browser each decrypt what the other encrypted (version %i)", async version => {
  const credentials = await newAccount(version)
  const sdk = new OrvexSDK()
  await sdk.login(credentials)

  // Arguments and results are serialized on their way, so an SDK object cannot cross. Each side
  // logs in itself, and only credentials and sealed samples travel.
  const there = await page.evaluate(
    async ({ credentials, sealed }) => {
      const sdk = new inPage.OrvexSDK()
      await sdk.login(credentials)
      return {
        identity: await inPage.identity(sdk),
        opened: await inPage.open(sdk, sealed),
        sealed: await inPage.seal(sdk)
      }
    },
    { credentials, sealed: await seal(sdk) }
  )
  expect(there.identity).toEqual(await identity(sdk))
  expect(there.opened).toEqual(OPENED)
  expect(await open(sdk, there.sealed)).toEqual(OPENED)
})
