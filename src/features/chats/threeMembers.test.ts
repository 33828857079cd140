/*
 * Runs the three-member scenario once per seed and closes the shared test platform after the last
 * run. Seeds are consecutive: SEED=7 with RUNS=3 tries 7, 8 and 9.
 */
import { randomBytes } from "node:crypto"
import { afterAll, describe, test } from "vitest"
import { buildMember, writeAtOnce } from "../../../tests/chats/members"
import { platform } from "../../../tests/sdk/platform"

afterAll(() => platform.close())

/** Set RUNS to try many seeds. */
const SEEDS = Array.from(
  { length: Number(process.env.RUNS ?? 1) },
  (_, run) => Number(process.env.SEED ?? randomBytes(4).readUInt32LE()) + run
)

describe("three members who write at once over a bad line, with apps that are killed", async () => {
  // Built once, because all concurrent runs use it.
  const program = await buildMember()
  test.concurrent.each(SEEDS)("see the same messages, in the order of writing (SEED=%i)", { timeout: 600_000 }, seed =>
    writeAtOnce(program, seed)
  )
})
