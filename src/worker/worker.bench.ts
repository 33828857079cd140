import { randomUUID } from "node:crypto"
import { rm, writeFile } from "node:fs/promises"
import { join } from "node:path"
import { afterAll, test } from "vitest"
import { compare, timed } from "../../tests/measure"
import { filledFolder } from "../../tests/sdk/filledFolder"
import { platform } from "../../tests/sdk/platform"
import { signedInWorker } from "../../tests/worker/startWorker"
import { OrvexSDK } from "@/sdk"

// Measures the overhead of going through the worker compared with calling the SDK directly.

const SIZE = 256 * 1024 * 1024

const worker = await signedInWorker()
const sdk = new OrvexSDK(worker.sdkConfig)
const parent = worker.sdkConfig.baseFolderUUID
afterAll(() => platform.close())

const source = join(worker.folder, "film.mp4")
await writeFile(source, Buffer.alloc(SIZE, "film"))
const file = await sdk.cloud().uploadLocalFile({ source, parent })
const copy = join(worker.folder, "copy.mp4")

test("uploading", async () => {
  const forget = ({ uuid }: { uuid: string }) => sdk.cloud().deleteFile({ uuid })
  const about = { name: "b", size: 0, isShared: false, parent, localPath: source }
  await compare("Uploading 256 MiB through the worker, against the SDK", {
    limit: 1.3,
    measured: timed(async () => forget(await worker.ask("uploadFile", { ...about, id: randomUUID() }))),
    baseline: timed(async () => forget(await sdk.cloud().uploadLocalFile({ source, parent, name: "a" }))),
    rounds: 3,
    warmUps: 0
  })
})

test("downloading", () =>
  compare("Downloading 256 MiB through the worker, against the SDK", {
    limit: 1.3,
    measured: timed(async () => {
      await worker.ask("downloadFile", { ...file, id: randomUUID(), destination: copy })
      await rm(copy)
    }),
    baseline: timed(async () => rm(await sdk.cloud().downloadFileToLocal({ ...file, to: copy }))),
    rounds: 3,
    warmUps: 0
  }))

test("listing", async () => {
  const folder = await filledFolder(sdk, 10_000)
  await compare("Listing 10,000 files through the worker, against the SDK", {
    limit: 1.5,
    measured: timed(() => worker.ask("fetchCloudItems", { of: "drive", parent: folder, receiverId: 0 })),
    baseline: timed(() => sdk.cloud().listDirectory({ uuid: folder }))
  })
})
