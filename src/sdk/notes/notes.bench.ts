/*
 * Measures how the time to list and decrypt an account's notes grows when the account holds ten
 * times as many.
 */
import { afterAll, test } from "vitest"
import { compare, type Measurement, timed } from "../../../tests/measure"
import { signedIn } from "../../../tests/sdk/accounts"
import { platform } from "../../../tests/sdk/platform"
import { OrvexSDK } from ".."

afterAll(() => platform.close())

test("listing all notes", async () =>
  compare("Listing 10,000 notes, against 1,000", {
    limit: 20,
    measured: await listing(10_000),
    baseline: await listing(1000),
    rounds: 3
  }))

/** Fills an account with notes, which are then listed by an instance that has no keys cached. */
async function listing(count: number): Promise<Measurement> {
  const sdk = await signedIn()
  const one = async () => sdk.notes().edit({ uuid: await sdk.notes().create(), content: "One line", type: "text" })
  // Notes are made in batches of 100, so a count that is not a multiple of 100 is rounded up: 150
  // would make 200.
  for (let made = 0; made < count; made += 100) await Promise.all(Array.from({ length: 100 }, one))
  return timed(() => new OrvexSDK(sdk.config).notes().all())
}
