/*
 * Twenty-four files are uploaded, renamed and moved at the same time while a parallel loop makes
 * requests slow or fail, and the result must still match what was sent. The folders exist before
 * the faults begin, and two of them each are shared or linked while files arrive. Faults are
 * cleared before the final comparison, which runs without retries.
 */
import { randomBytes } from "node:crypto"
import { afterAll, expect, test } from "vitest"
import { sha512, signedIn, storedFile } from "../../../tests/sdk/accounts"
import { findInconsistencies } from "../../../tests/sdk/checker"
import { control, platform } from "../../../tests/sdk/platform"
import { seededNumbers } from "../../../tests/sdk/seededNumbers"
import { ConnectionError } from "../api/connectionError"

afterAll(() => platform.close())

const FILES = 24
/**
 * SEED repeats the choices of a run, whose number is in the test's title. The bytes of the files
 * come from `randomBytes` and differ each time.
 */
const seed = Number(process.env.SEED ?? randomBytes(4).readUInt32LE())

/**
 * Has no limit of its own, so the test's timeout ends a loop that never succeeds. Errors other
 * than a lost connection are rethrown at once.
 */
async function retryUntilDone<Result>(work: () => Promise<Result>): Promise<Result> {
  for (;;) {
    try {
      return await work()
    } catch (error) {
      if (!(error instanceof ConnectionError)) throw error
    }
  }
}

/** Injects faults into that many requests, one after the other. */
async function injectFaults(requests: number, below: (limit: number) => number): Promise<void> {
  for (let left = requests; left > 0; left--) {
    const effects = [{ delay: below(200) }, { cut: true }, { lose: true }, { drop: true }]
    await control("POST", "faults", { path: "*", times: 1, do: effects[below(effects.length)] })
    await new Promise(resolve => setTimeout(resolve, below(60)))
  }
}

test(
  `over an unreliable network every file reaches everyone once and intact (SEED=${seed})`,
  { timeout: 600_000 },
  async () => {
    const below = seededNumbers(seed)
    const [ada, ben] = [await signedIn(), await signedIn()]
    const cloud = ada.cloud()
    const folders = await Promise.all(
      ["Private", "Shared", "Linked", "Both"].map(async name => {
        const uuid = await cloud.createDirectory({ name, parent: ada.config.baseFolderUUID })
        return { name, uuid }
      })
    )
    // Must not start earlier, because `createDirectory` above is called without `retryUntilDone`.
    const line = injectFaults(150, below)
    const opened = folders.map(async ({ name, uuid }) => {
      const directories = [{ uuid, metadata: { name } }]
      if (["Shared", "Both"].includes(name)) {
        await retryUntilDone(() => cloud.shareItemsToUser({ files: [], directories, email: ben.config.email }))
      }
      if (["Linked", "Both"].includes(name))
        await retryUntilDone(() => cloud.enablePublicLink({ type: "directory", uuid }))
    })
    const files = Array.from({ length: FILES }, async (_, index) => {
      // Sizes are 0, 1 or 2 MiB, or one byte more. All draws for the files happen before the first
      // await, so their order does not depend on timing.
      const content = randomBytes(below(3) * 1024 * 1024 + below(2))
      const [from, to] = [folders[below(folders.length)], folders[below(folders.length)]]
      const file = await retryUntilDone(() => storedFile(ada, `${index}.old`, content, from?.uuid))
      const { metadataDecrypted: metadata } = await retryUntilDone(() => cloud.getFile(file))
      const name = `${index}.new`
      await retryUntilDone(() => cloud.renameFile({ uuid: file.uuid, metadata, name }))
      // `metadata` was read before the renaming, so the new name has to be put in, or the move
      // would bring back the old one.
      await retryUntilDone(() =>
        cloud.moveFile({ uuid: file.uuid, metadata: { ...metadata, name }, to: to?.uuid ?? "" })
      )
      return [`/${to?.name}/${name}`, sha512(content)]
    })
    const expected = await Promise.all(files)
    await Promise.all([line, ...opened])
    await fetch(`${platform.address}/control/faults`, { method: "DELETE" })

    const tree = await cloud.getDirectoryTree({ uuid: ada.config.baseFolderUUID })
    const stored = Object.entries(tree).flatMap(([path, item]) => (item.type === "file" ? [[path, item.hash]] : []))
    // Without a comparator, `sort` compares each pair as the string "path,hash", which suffices to
    // align both lists.
    expect(stored.sort()).toEqual(expected.sort())
    expect(await findInconsistencies(ada, ben)).toEqual([])
  }
)
