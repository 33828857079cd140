import { afterAll, bench, describe } from "vitest"
import { signedIn } from "../../../tests/sdk/accounts"
import { platform } from "../../../tests/sdk/platform"
import { OrvexSDK } from ".."

async function accountWith(count: number): Promise<OrvexSDK> {
  const sdk = await signedIn()
  const one = async () => sdk.notes().edit({ uuid: await sdk.notes().create(), content: "One line", type: "text" })
  for (let made = 0; made < count; made += 100) await Promise.all(Array.from({ length: 100 }, one))
  return sdk
}

const accounts = new Map([
  [1000, await accountWith(1000)],
  [10_000, await accountWith(10_000)]
])
afterAll(() => platform.close())

// Ten times the notes may take twenty times as long.
describe("all notes listed by a fresh instance", () => {
  for (const [count, { config }] of accounts) {
    bench(`${count} notes`, async () => void (await new OrvexSDK(config).notes().all()), { time: 0, iterations: 5 })
  }
})
