/*
 * Fills a folder with many files without uploading any content, since each file is only a record
 * with sealed metadata. The requests go through a small pool, which the benchmarks also use for
 * sending and fetching bare chunks.
 */
import { randomBytes, randomUUID } from "node:crypto"
import type { OrvexSDK } from "@/sdk"

/** Creates a folder of empty files with realistic metadata and returns its UUID. */
export async function filledFolder(
  sdk: OrvexSDK,
  count: number,
  nameOf = (index: number) => `IMG_20240512_${index}.jpeg`,
  metadataOf: (index: number) => { size?: number; creation?: number } = () => ({})
): Promise<string> {
  const parent = await sdk.cloud().createDirectory({ name: String(count), parent: sdk.config.baseFolderUUID })
  const encrypt = sdk.crypto().encrypt()
  await forEachConcurrently(32, Array(count).keys(), async index => {
    const uuid = randomUUID()
    const key = randomBytes(16).toString("hex")
    // `metadataOf` is spread last, so a size it returns replaces the 0.
    const metadata = {
      name: nameOf(index),
      size: 0,
      mime: "image/jpeg",
      key,
      lastModified: Date.now(),
      hash: randomBytes(64).toString("hex"),
      ...metadataOf(index)
    }
    // `nameHashed` is the file's own UUID, so it stays unique even if `nameOf` repeats a name.
    await sdk
      .api(3)
      .upload()
      .empty({
        uuid,
        name: "sealed",
        nameHashed: uuid,
        size: "sealed",
        mime: "sealed",
        parent,
        metadata: await encrypt.metadata({ metadata: JSON.stringify(metadata) }),
        version: 2
      })
  })
  return parent
}

/** Runs `work` on every item, with at most `concurrency` calls running concurrently. */
export async function forEachConcurrently<Item>(
  concurrency: number,
  items: Iterable<Item>,
  work: (item: Item) => Promise<unknown>
): Promise<void> {
  // All runners take from this one iterator, and `next` is synchronous, so no item is handled
  // twice. If `work` fails, the returned promise rejects, but the other runners continue.
  const left = items[Symbol.iterator]()
  const next = async () => {
    for (let item = left.next(); !item.done; item = left.next()) await work(item.value)
  }
  await Promise.all(Array.from({ length: concurrency }, next))
}
