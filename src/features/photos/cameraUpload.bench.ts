/*
 * Measures the cost of camera upload against a baseline in the same run: finding the photos that
 * need uploading, and a whole pass. The comparisons run on invented file lists in memory, while
 * the pass uploads real bytes through the test phone's SDK.
 */
import { randomBytes, randomUUID } from "node:crypto"
import { test } from "vitest"
import { compare, type Measurement, timed } from "../../../tests/measure"
import { FIRST_SHOT, phoneWith } from "../../../tests/photos/phoneInNode"
import { forEachConcurrently } from "../../../tests/sdk/filledFolder"
import { upload } from "@/features/drive/upload"
import { CameraUpload } from "./cameraUploadService"
import { changeCameraUploadOptions } from "./cameraUploadState"
import { assetKey, AssetMemory } from "./upload/assetMemory"
import { findDeltas } from "./upload/deltas"
import { throughWorker } from "./upload/driveRoutes"

// The input is ten times the baseline's. Linear work takes about ten times as long, whereas
// comparing every photo with every file would take about a hundred times.
test("comparing the albums with the drive", () =>
  compare("Comparing 10,000 photos with the drive, against 1,000", {
    limit: 20,
    measured: findingDeltas(10_000),
    baseline: findingDeltas(1000),
    rounds: 15
  }))

test("comparing one new photo", () =>
  compare("Comparing a new photo among 40,000 saved ones, against none", {
    limit: 2,
    measured: findingNewPhotos(1),
    baseline: findingNewPhotos(0),
    rounds: 15
  }))

test("a pass", async () => {
  const content = randomBytes(3 * 1024 ** 2)
  const phone = await phoneWith(Array.from({ length: 100 }, (_, index) => ({ filename: `${index}.jpg`, content })))
  const newFolder = () => phone.sdk.cloud().createDirectory({ name: randomUUID(), parent: phone.folder })

  async function plainUploads(): Promise<void> {
    // Each run gets a folder of its own, so that no round meets the files of an earlier one.
    const parent = await newFolder()
    await forEachConcurrently(3, phone.assets, async ({ id, filename: name }) => {
      const { path: localPath } = await phone.fileOf(id)
      await upload.file.foreground({ id, parent, localPath, name, size: content.length, isShared: false })
    })
  }

  async function pass(): Promise<void> {
    // A new, empty remote folder makes all 100 photos count as missing again.
    changeCameraUploadOptions({ remote: { uuid: await newFolder(), path: "" } })
    const limits = { maxUploads: Infinity, maxSize: Infinity }
    await new CameraUpload({ type: "foreground", drive: throughWorker, mediaTypes: ["photo"], ...limits }).run()
  }

  await compare("Camera upload of 100 photos, against plain uploads", {
    limit: 1.5,
    measured: timed(pass),
    baseline: timed(plainUploads),
    rounds: 2,
    warmUps: 0
  })
})

/** Compares new photos together with 40,000 that are remembered as saved. */
function findingNewPhotos(count: number): Measurement {
  const files = filesOnDrive(40_000)
  const saved = files.map(toItem)
  // The key joins the uuid of a file to the key of its photo. Both arrays have the same order, so
  // the index pairs them.
  const memory = new AssetMemory(saved.map(({ key }, index) => `cameraUploadAsset:${files[index]?.uuid}:${key}`))
  // The added photo repeats the name and time of the first saved one, IMG_0.JPG, but has a fresh
  // id.
  const items = [...saved, ...filesOnDrive(count).map(toItem)]
  return timed(() => findDeltas(items, { files, memory }), 5)
}

function findingDeltas(count: number): Measurement {
  // The lists are built outside the timed function, so only `findDeltas` is measured.
  const files = filesOnDrive(count)
  // Every tenth photo is not on the drive.
  const items = files.map((file, index) => toItem(index % 10 ? file : { ...file, name: `new ${file.name}` }))
  return timed(() => findDeltas(items, { files, memory: new AssetMemory() }), 5)
}

const filesOnDrive = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    uuid: randomUUID(),
    name: `IMG_${index}.JPG`,
    size: 1,
    creation: FIRST_SHOT + index * 1000,
    lastModified: FIRST_SHOT
  }))

const toItem = ({ uuid: id, name: filename, creation }: ReturnType<typeof filesOnDrive>[number]) => ({
  asset: { id, filename, creationTime: creation, modificationTime: creation },
  albumTitle: "Camera",
  key: assetKey(id, creation),
  section: "Camera",
  creation,
  lastModified: creation
})
