import { randomUUID } from "node:crypto"
import { rm, writeFile } from "node:fs/promises"
import { join } from "node:path"
import { afterAll, bench, describe } from "vitest"
import { platform } from "../../tests/sdk/platform"
import { signedInWorker } from "../../tests/worker/startWorker"
import { OrvexSDK } from "@/sdk"

// Measures the overhead of going through the worker compared with calling the SDK directly.

const SIZE = 256 * 1024 * 1024
const ITEMS = 10_000

const worker = await signedInWorker()
const sdk = new OrvexSDK(worker.sdkConfig)
const parent = worker.sdkConfig.baseFolderUUID
afterAll(() => platform.close())

const source = join(worker.folder, "film.mp4")
await writeFile(source, Buffer.alloc(SIZE, "film"))
const file = await sdk.cloud().uploadLocalFile({ source, parent })
const copy = join(worker.folder, "copy.mp4")
const few = { time: 0, iterations: 7, warmupTime: 0, warmupIterations: 1 }

describe("256 MiB up", () => {
  const forget = ({ uuid }: { uuid: string }) => sdk.cloud().deleteFile({ uuid })
  bench("client", async () => forget(await sdk.cloud().uploadLocalFile({ source, parent, name: "a" })), few)
  bench(
    "worker",
    async () => {
      const about = { id: randomUUID(), name: "b", size: 0, isShared: false }
      await forget(await worker.ask("uploadFile", { ...about, parent, localPath: source }))
    },
    few
  )
})

describe("256 MiB down", () => {
  bench("client", async () => rm(await sdk.cloud().downloadFileToLocal({ ...file, to: copy })), few)
  bench(
    "worker",
    async () => {
      await worker.ask("downloadFile", { ...file, id: randomUUID(), destination: copy })
      await rm(copy)
    },
    few
  )
})

const folder = await sdk.cloud().createDirectory({ name: "Many", parent })
for (let made = 0; made < ITEMS; made += 100) {
  await Promise.all(
    Array.from({ length: 100 }, async (_, index) => {
      const [uuid, name] = [randomUUID(), `IMG_${made + index}.jpeg`]
      const record = {
        name,
        size: 0,
        mime: "image/jpeg",
        key: randomUUID().slice(0, 32),
        lastModified: 1_715_531_444_000
      }
      const metadata = await sdk
        .crypto()
        .encrypt()
        .metadata({ metadata: JSON.stringify(record) })
      const sealed = { name: metadata, size: metadata, mime: metadata, metadata, nameHashed: uuid }
      await sdk
        .api(3)
        .upload()
        .empty({ ...sealed, uuid, parent: folder, version: 2 })
    })
  )
}

describe("10,000 items listed", () => {
  bench("client", async () => void (await sdk.cloud().listDirectory({ uuid: folder })), few)
  bench(
    "worker",
    async () => void (await worker.ask("fetchCloudItems", { of: "drive", parent: folder, receiverId: 0 })),
    few
  )
})
