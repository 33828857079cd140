/*
 * Lets two devices of one account make random changes at the same time, then checks that the
 * owner's view agrees with that of a receiver and of a public link. Each seed gets fresh accounts
 * and a run of several steps. In a step both devices work in parallel, refused changes are
 * repeated one by one, and the check follows once nothing is running. The draws for delays, items
 * and changes all come from one seeded sequence.
 */
import { randomBytes } from "node:crypto"
import { afterAll, test } from "vitest"
import { metadataOf, signedIn, storedFile } from "../../../tests/sdk/accounts"
import { findInconsistencies } from "../../../tests/sdk/checker"
import { platform } from "../../../tests/sdk/platform"
import { seededNumbers } from "../../../tests/sdk/seededNumbers"
import { APIError } from "../api/apiError"
import { host } from "../host"
import { OrvexSDK } from "../orvexSDK"
import { sleep } from "../utils/sleep"
import type { Cloud } from "./cloud"
import type { CloudItem } from "./records"

afterAll(() => platform.close())

/**
 * Each step makes up to four changes, two per device, so a seed gives at most 48 besides the
 * repetitions.
 */
const STEPS = 12
/** `SEED` repeats a run, or several if it is a list such as "1,2,3". */
const seeds = (process.env.SEED ?? String(randomBytes(4).readUInt32LE())).split(",").map(Number)

test.concurrent.each(seeds)(
  "receivers and visitors see the owner's names, whatever two devices change at once (SEED=%i)",
  { timeout: 300_000 },
  async seed => {
    const below = seededNumbers(seed)
    // Returns undefined for an empty list, which callers must handle.
    const pick = <Value>(values: Value[]) => values[below(values.length)]
    const [{ config }, receiver] = await Promise.all([signedIn(), signedIn()])
    // Waits before the request and again after the response, up to 3 × 14 = 42 ms each time.
    // Requests of the two devices thus overlap in changing orders, and a device may learn late of
    // what it has done.
    const slowDevice = () =>
      new OrvexSDK(config, [], async request => {
        await sleep(below(4) * below(15))
        const response = await host().http(request)
        await sleep(below(4) * below(15))
        return response
      })
    const devices = [slowDevice(), slowDevice()]
    // Has no delays. It prepares the folders and later serves the check.
    const owner = new OrvexSDK(config)
    const cloud = owner.cloud()

    const folder = (name: string, parent: string) => cloud.createDirectory({ name, parent })
    const shared = await folder("Shared", config.baseFolderUUID)
    // The folder is shared and linked while still empty, so everything added later has to reach
    // the receiver and the link by itself.
    await cloud.shareItemsToUser({
      files: [],
      directories: [{ uuid: shared, metadata: { name: "Shared" } }],
      email: receiver.config.email
    })
    await cloud.enablePublicLink({ type: "directory", uuid: shared })
    // "Private" lies outside the share, so moves can carry items into it and out of it.
    const folders = [shared, await folder("Inner", shared), await folder("Private", config.baseFolderUUID)]
    for (const parent of folders) await storedFile(owner, "first", "", parent)
    const anyFolder = () => pick(folders) ?? shared
    // Both devices count with this variable, so no two changes choose the same new name.
    let names = 0

    // Each change gets its new name and folder in advance, because a repetition must be the same change.
    const changes: Record<string, (device: Cloud, item: CloudItem) => () => Promise<unknown>> = {
      upload(device) {
        const [name, parent] = [`file ${++names}`, anyFolder()]
        return () => storedFile(device.sdk, name, "", parent)
      },
      rename(device, item) {
        const name = `${item.type === "file" ? "file" : "folder"} ${++names}`
        return item.type === "file"
          ? () => device.renameFile({ uuid: item.uuid, metadata: metadataOf(item), name })
          : () => device.renameDirectory({ uuid: item.uuid, name })
      },
      move(device, item) {
        const { uuid } = item
        // Any of the three folders can come up, even the item's present parent or the item itself.
        const to = anyFolder()
        return item.type === "file"
          ? () => device.moveFile({ uuid, metadata: metadataOf(item), to })
          : () => device.moveDirectory({ uuid, metadata: { name: item.name }, to })
      },
      // The item is in the trash for a moment, during which the other device may try to change it.
      // A repetition starts again with the trashing.
      restore:
        (device, { type, uuid }) =>
        async () => {
          if (type === "file") await device.trashFile({ uuid }).then(() => device.restoreFile({ uuid }))
          else await device.trashDirectory({ uuid }).then(() => device.restoreDirectory({ uuid }))
        }
    }

    for (let step = 1; step <= STEPS; step++) {
      const log: string[] = []
      const refused: (() => Promise<unknown>)[] = []
      const changeSomething = async (device: Cloud) => {
        await sleep(below(100))
        // The first entry is the base folder itself, which must not be changed.
        const [, ...items] = Object.values(await device.getDirectoryTree({ uuid: config.baseFolderUUID }))
        // Often change the newest item, because the other device may still be busy with it.
        const newest = items.find(({ name }) => name.endsWith(` ${names}`))
        const item = (below(2) && newest) || pick(items)
        // Everything may lie in a folder that the other device has just trashed.
        if (!item) return
        const change = pick(Object.keys(changes)) ?? ""
        log.push(`${change} ${item.name}`)
        // Called once per change. `run` keeps the name and target chosen here, so it can be
        // repeated as it is.
        const run = changes[change]!(device, item)
        await run().catch(unlessRefused(() => refused.push(run)))
      }
      // One device makes its two changes in turn, while the other works alongside it.
      const work = devices.map(async device => {
        await changeSomething(device.cloud())
        await changeSomething(device.cloud())
      })
      await Promise.all(work)
      // Users repeat what failed. It may be impossible by now, because the other device has moved or trashed the item.
      for (const run of refused) await run().catch(unlessRefused(() => {}))

      // Checking after every step limits the search for a cause to the few changes in the log.
      const problems = await findInconsistencies(owner, receiver)
      if (problems.length > 0) throw new Error(`After step ${step} (${log.join(", ")}): ${problems.join(" ")}`)
    }
  }
)

/**
 * Only an answer from the API counts as a refusal. Any other error is thrown on and fails the
 * test.
 */
const unlessRefused = (onRefusal: () => unknown) => (error: unknown) => {
  if (!(error instanceof APIError)) throw error
  onRefusal()
}
