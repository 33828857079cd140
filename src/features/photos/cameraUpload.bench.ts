import { randomBytes, randomUUID } from "node:crypto"
import { bench, describe } from "vitest"
import { FIRST_SHOT, phoneWith } from "../../../tests/photos/phoneInNode"
import { forEachConcurrently } from "../../../tests/sdk/filledFolder"
import { upload } from "@/features/drive/upload"
import { CameraUpload } from "./cameraUploadService"
import { changeCameraUploadOptions } from "./cameraUploadState"
import { findDeltas } from "./upload/deltas"
import { throughWorker } from "./upload/driveRoutes"

describe("comparing the albums with the drive: at most 20 times as long", () => {
  for (const count of [1000, 10_000]) {
    const files = Array.from({ length: count }, (_, index) => ({
      uuid: randomUUID(),
      name: `IMG_${index}.JPG`,
      size: 1,
      creation: FIRST_SHOT + index * 1000
    }))
    // Every tenth photo is not on the drive.
    const items = files.map(({ uuid: id, name, creation }, index) => ({
      asset: { id, filename: index % 10 ? name : `new ${name}`, creationTime: creation, modificationTime: creation },
      albumTitle: "Camera",
      creation,
      lastModified: creation
    }))
    bench(`${count} assets and files`, () => void findDeltas(items, files, () => false), { time: 2000 })
  }
})

describe("100 photos of 3 MiB: a pass takes at most 1.5 times as long", async () => {
  const content = randomBytes(3 * 1024 ** 2)
  const phone = await phoneWith(Array.from({ length: 100 }, (_, index) => ({ filename: `${index}.jpg`, content })))
  const newFolder = () => phone.sdk.cloud().createDirectory({ name: randomUUID(), parent: phone.folder })
  const few = { time: 0, iterations: 2, warmupTime: 0, warmupIterations: 0 }

  async function plainUploads(): Promise<void> {
    const parent = await newFolder()
    await forEachConcurrently(3, phone.assets, async ({ id, filename: name }) => {
      const { path: localPath } = await phone.fileOf(id)
      await upload.file.foreground({ id, parent, localPath, name, size: content.length, isShared: false })
    })
  }

  async function pass(): Promise<void> {
    changeCameraUploadOptions({ remote: { uuid: await newFolder(), path: "" } })
    const limits = { maxUploads: Infinity, maxSize: Infinity }
    await new CameraUpload({ type: "foreground", drive: throughWorker, mediaTypes: ["photo"], ...limits }).run()
  }

  bench("plain uploads, three at a time", plainUploads, few)
  bench("a pass", pass, few)
})
