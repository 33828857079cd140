/*
 * Runs whole camera upload passes against a simulated photo library and a drive, and checks what
 * has arrived, which photos were opened and what progress is shown. `phoneWith` prepares the
 * library, folder and settings; a test then changes one of them and runs another pass. The calls
 * of `phone.open` reveal whether a photo was read or was recognised without its content. Most
 * tests use an instance without cooldown, while the later groups use the foreground and background
 * instances of the app. The last group leaves the simulated library and runs a separately built
 * program as two phones.
 */
import { randomBytes, randomUUID } from "node:crypto"
import { readdir } from "node:fs/promises"
import { crc32 } from "node:zlib"
import sharp, { type Sharp } from "sharp"
import { afterEach, describe, expect, test, vi } from "vitest"
import { FIRST_SHOT, phoneWith, type TestPhoto } from "../../../tests/photos/phoneInNode"
import { buildPhone } from "../../../tests/photos/phones"
import { useTwoPhones } from "../../../tests/photos/twoPhones"
import { readStream, storedFile } from "../../../tests/sdk/accounts"
import { control } from "../../../tests/sdk/platform"
import { backgroundTasks } from "../../../tests/standIns/background"
import { BACKGROUND_TASK_IDENTIFIER } from "@/core/constants"
import { clearAccountData } from "@/core/storage/accountData"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { paths } from "@/core/storage/paths"
import { sqlite } from "@/core/storage/sqlite"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { controlPhotoQueue, usePhotoQueue } from "@/core/worker/usePhotoQueue"
import { files } from "@/device/files"
import { image } from "@/device/image"
import { media } from "@/device/media"
import { network } from "@/device/network"
import { driveService } from "@/features/drive/driveService"
import { driveItemsQueryGet } from "@/features/drive/queries/driveItems"
import { upload } from "@/features/drive/upload"
import { backgroundCameraUpload, CameraUpload, foregroundCameraUpload } from "./cameraUploadService"
import {
  CAMERA_UPLOAD_MMKV_KEY,
  changeCameraUploadOptions,
  getCameraUploadState,
  setCameraUploadState
} from "./cameraUploadState"
import { addToPhotos, photosListing } from "./queries/photos"
import { assetKey, replaceMatches } from "./upload/assetMemory"
import { throughWorker } from "./upload/driveRoutes"
import { findMissingAlbums } from "./upload/missingAlbums"
import { takePhotoAway } from "./upload/trashedPhotos"
import { useCameraUploadStore } from "./useCameraUploadStore"

// Import dynamically, because a static import would be sorted above the test helpers, which must load the SDK first.
await import("./backgroundTask")

/** A camera upload instance that runs foreground passes without the cooldown. */
const cameraUpload = new CameraUpload({
  type: "foreground",
  drive: throughWorker,
  mediaTypes: ["photo", "video"],
  maxUploads: Infinity,
  maxSize: Infinity
})

/** Set RUNS to try many seeds. */
const SEEDS = Array.from(
  { length: Number(process.env.RUNS ?? 1) },
  (_, run) => Number(process.env.SEED ?? randomBytes(4).readUInt32LE()) + run
)

/**
 * `phoneWith` fills in the rest by position in the whole list: the photo at index 3 gets the id
 * "asset 3", the content "picture 3" and a creation time of FIRST_SHOT + 3 × 60,000 ms. Many
 * expected names and contents below rely on this.
 */
const photos = (count: number): TestPhoto[] => Array.from({ length: count }, (_, i) => ({ filename: `${i}.jpg` }))
// Lists the temporary copies. `files.list` is avoided, because it fails if a copy is removed while it reads the sizes.
const temporaryCopies = () => readdir(paths.temporaryUploads())
/**
 * Stands for a read that hangs, which only a time limit can end.
 */
const never = () => new Promise<never>(() => {})

/**
 * Sums up the progress in the store. "synced" takes precedence over the count, and an empty string
 * means that the pass neither counted anything nor claims to be complete.
 */
function header(): string {
  const { synced, syncState } = useCameraUploadStore.getState()
  return synced ? "synced" : syncState.count > 0 ? `${syncState.done} of ${syncState.count}` : ""
}

async function requestsOf(work: () => Promise<void>): Promise<string[]> {
  const log = async () => (await control<{ requests: { path: string }[] }>("GET", "requests")).requests
  // The log keeps growing over the test, so its length before the work marks where the new
  // requests begin.
  const before = (await log()).length
  await work()
  return (await log()).slice(before).map(({ path }) => path)
}

/** Runs `during` when the upload with this number (from 1) is about to begin. */
function atUpload(number: number, during: () => unknown) {
  // Bind the real method before the spy replaces it, or else the mock would call itself.
  const send = upload.file.foreground.bind(upload.file)
  let uploads = 0
  return vi.spyOn(upload.file, "foreground").mockImplementation(async params => {
    // The upload waits until `during` is done, so a change made there is in force before this file
    // is sent. Uploads that began earlier go on in the meantime.
    if (++uploads === number) await during()
    return send(params)
  })
}

afterEach(async () => {
  // Restore the clock here too, because a test that fails halfway would otherwise pass its fake
  // timers on to the next one.
  vi.useRealTimers()
  // Holds for every test, including those whose pass was stopped, refused or cut off: a pass must
  // remove its copies however it ends.
  expect(await temporaryCopies()).toEqual([])
})

test("every photo is uploaded once to its album's folder with its timestamps, and the next pass uploads nothing", async () => {
  const phone = await phoneWith([
    ...photos(4),
    { filename: "trip.jpg", album: "Trip 5/2024" },
    { filename: "dots.jpg", album: ".." },
    { filename: "untitled.jpg", album: "" },
    { filename: "empty.jpg", content: "" }
  ])
  let peakCopies = 0
  phone.open.mockImplementation(async id => {
    // Add one for the photo that is being opened, since its own copy does not exist yet.
    peakCopies = Math.max(peakCopies, (await temporaryCopies()).length + 1)
    return phone.fileOf(id)
  })
  const first = await requestsOf(() => cameraUpload.run())
  // A slash in an album title becomes an underscore, and ".." becomes "__", so that a title cannot
  // lead to another folder. An album without a title saves straight into the chosen folder. The
  // empty photo is left out.
  expect(await phone.driveContents()).toEqual({
    ...Object.fromEntries([0, 1, 2, 3].map(i => [`/Camera/${i}.jpg`, `picture ${i}`])),
    "/Trip 5_2024/trip.jpg": "picture 4",
    "/__/dots.jpg": "picture 5",
    "/untitled.jpg": "picture 6"
  })
  expect(await phone.driveFiles()).toContainEqual(
    expect.objectContaining({ name: "0.jpg", creation: FIRST_SHOT, lastModified: FIRST_SHOT + 5000 })
  )
  // One request for each album folder, namely Camera, "Trip 5_2024" and "__", and not one for each
  // of the seven files.
  expect(first.filter(path => path === "dir/exists")).toHaveLength(3)
  expect(first).not.toContain("file/metadata")
  expect(peakCopies).toBeLessThanOrEqual(3)
  // The uploads are also added to the cached listing of the photos tab. There are seven of them,
  // because the empty photo is not uploaded, and yet the header says "synced".
  expect(driveItemsQueryGet(photosListing(phone.folder))).toHaveLength(7)
  expect(header()).toBe("synced")

  phone.open.mockClear()
  const second = await requestsOf(() => cameraUpload.run())
  // Apart from the lock and the folder requests, an idle pass needs a single download of the
  // folder's listing.
  expect(second.filter(path => !["user/lock", "dir"].includes(path))).toEqual(["dir/download"])
  // Only opening an empty photo shows whether it has been filled, because its time can stay the same.
  expect(phone.open.mock.calls).toEqual([["asset 7"]])
  // Only the content changes here. The asset keeps its times, so nothing in the library's listing
  // hints at the change.
  await files.write((await phone.fileOf("asset 7")).path, "filled")
  await cameraUpload.run()
  expect(await phone.driveContents()).toMatchObject({ "/Camera/empty.jpg": "filled" })
})

test("when all timestamps have shifted, only a photo with different content is uploaded, and each is compared once", async () => {
  // Two photos are named 1.jpg, at index 1 and index 3. The later one cannot have the plain name
  // and gets its creation time, FIRST_SHOT + 180,000, as a suffix.
  const phone = await phoneWith([...photos(3), { filename: "1.jpg" }])
  await cameraUpload.run()
  // One hour more on every photo makes the remembered keys useless, because they contain the
  // creation time. Only the content can then show what is already saved.
  for (const asset of phone.assets) asset.creationTime += 3_600_000
  // The new content has the same length as the old one, so the size does not give the change away.
  await files.write((await phone.fileOf("asset 0")).path, "PICTURE 0")
  await cameraUpload.run()
  expect(await phone.driveContents()).toEqual({
    "/Camera/0.jpg": "picture 0",
    [`/Camera/0_${FIRST_SHOT + 3_600_000}.jpg`]: "PICTURE 0",
    "/Camera/1.jpg": "picture 1",
    [`/Camera/1_${FIRST_SHOT + 180_000}.jpg`]: "picture 3",
    "/Camera/2.jpg": "picture 2"
  })

  // A remembered content match no longer counts once its file has been trashed.
  await phone.sdk.cloud().trashFile((await phone.driveFiles()).find(({ name }) => name === "2.jpg")!)
  phone.open.mockClear()
  await cameraUpload.run()
  // The other photos stay closed, which shows that their content matches from the pass before were
  // remembered under the new times.
  expect(phone.open.mock.calls).toEqual([["asset 2"]])
  expect(await phone.drivePaths()).toContain("/Camera/2.jpg")
})

test("a photo that was renamed in the drive is not uploaded again after a new sign-in, unlike another of its second", async () => {
  // Both photos have the same creation time and contents of nine bytes, so neither time nor size
  // can tell them apart once the name on the drive has changed.
  const phone = await phoneWith([
    { filename: "a.jpg" },
    { filename: "b.jpg", creationTime: FIRST_SHOT, content: "PICTURE 0" }
  ])
  // Keep the second photo off the phone until the first has been saved and renamed.
  const another = phone.assets.pop()!
  await cameraUpload.run()
  const [saved] = await phone.driveFiles()
  await phone.sdk.cloud().renameFile({ uuid: saved!.uuid, metadata: saved!, name: "Holiday.jpg" })
  // Emptying the memory of matches puts the phone in the state after a new sign-in.
  await replaceMatches([])
  phone.assets.push(another)
  await cameraUpload.run()
  expect(await phone.driveContents()).toEqual({ "/Camera/Holiday.jpg": "picture 0", "/Camera/b.jpg": "PICTURE 0" })
})

test.each([
  ["foreground", cameraUpload],
  ["background", backgroundCameraUpload]
])("a %s upload never replaces a photo that another phone saved under its name meanwhile", async (_, engine) => {
  const phone = await phoneWith([{ filename: "IMG.JPG" }], { background: true })
  // The other phone's file appears while this photo is being opened, which is after the pass has
  // compared the album with the drive. The comparison therefore cannot have seen it, and the name
  // clash must be noticed at the upload itself.
  phone.open.mockImplementationOnce(async id => {
    const album = await phone.sdk.cloud().createDirectory({ name: "Camera", parent: phone.folder })
    await storedFile(phone.sdk, "IMG.JPG", "other phone", album)
    return phone.fileOf(id)
  })
  await engine.run()
  expect(header()).toBe("synced")
  // The other phone's file keeps the plain name, and ours moves aside with its creation time in
  // the name.
  expect(await phone.driveContents()).toEqual({
    "/Camera/IMG.JPG": "other phone",
    [`/Camera/IMG_${FIRST_SHOT}.JPG`]: "picture 0"
  })
})

test("a photo with the name and second of another phone's is saved, while an album chosen later is not opened", async () => {
  const phone = await phoneWith([
    { filename: "old.jpg", album: "Later" },
    { filename: "clip.mp4" },
    { filename: "a.jpg" },
    { filename: "b.jpg" }
  ])
  // The photo at index 2, a.jpg, is skipped here because it is the only one that the other phone
  // has no file for.
  const [old, video, , his] = phone.assets
  // The other phone has already saved the common pictures, and one of its own.
  for (const { filename, content, creationTime: creation } of [old!, video!, { ...his!, content: "hers" }]) {
    const source = new Blob([content as string]).stream()
    await phone.sdk.cloud().uploadLocalFileStream({ source, parent: phone.folder, name: filename, creation })
  }
  // The photo b.jpg is taken only after the first pass, when its album has already been compared
  // with the drive.
  phone.assets.pop()
  const [later, camera] = getCameraUploadState().albums
  setCameraUploadState(state => ({ ...state, albums: [camera!] }))
  await cameraUpload.run()
  phone.assets.push(his!)
  await cameraUpload.run()
  // Now the second album and the videos are compared for the first time. For such a first
  // comparison a file of the same name and second is enough, so old.jpg and clip.mp4 are not
  // opened.
  setCameraUploadState(state => ({ ...state, albums: [camera!, later!], videos: true }))
  await cameraUpload.run()
  // a.jpg is opened because the drive lacks it. b.jpg is opened because its album was known before
  // it arrived, so the other phone's file of that name and second does not count as its backup.
  expect(phone.open.mock.calls).toEqual([["asset 2"], ["asset 3"]])
  expect(await phone.driveContents()).toEqual({
    "/Camera/a.jpg": "picture 2",
    [`/Camera/b_${his!.creationTime}.jpg`]: "picture 3",
    "/b.jpg": "hers",
    "/clip.mp4": "picture 1",
    "/old.jpg": "picture 0"
  })
})

test.each([
  ["", false],
  [", even if that one has been trashed,", true]
])(
  "after an update, a picture once taken for another phone's%s is saved, and so is a new one",
  async (_, isTrashed) => {
    const phone = await phoneWith([
      { filename: "saved.jpg" },
      { filename: "mistaken.jpg", creationTime: FIRST_SHOT + 1 },
      { filename: "new.jpg" }
    ])
    const [, mistaken, taken] = phone.assets
    const saveHers = ({ filename: name }: TestPhoto, creation: number) => {
      const source = new Blob(["hers"]).stream()
      return phone.sdk.cloud().uploadLocalFileStream({ source, parent: phone.folder, name, creation })
    }
    // Only saved.jpg remains for the first pass. The other two return after the stored state has
    // been rewritten.
    phone.assets.splice(1)
    await cameraUpload.run()
    // The earlier version matched by name and second, and did not store which albums it had compared.
    const file = await saveHers(mistaken!, FIRST_SHOT + 2)
    const photo = { ...file, isShared: false, selected: false }
    // Trashing through `takePhotoAway` normally keeps a photo from returning. Here the trashed
    // file was never his, so his picture must go up all the same.
    if (isTrashed) await takePhotoAway(photo, () => phone.sdk.cloud().trashFile(file), [])
    // Writes the mistaken match as a stored record: her file's uuid joined to the key of his
    // photo.
    const match = `cameraUploadAsset:${file.uuid}:${assetKey(mistaken!.id, mistaken!.creationTime)}`
    await sqlite.kvAsync.set([{ key: match, value: "" }], await sqlite.kvAsync.keys("cameraUploadSection:"))
    await saveHers(taken!, taken!.creationTime)
    phone.assets.push(mistaken!, taken!)
    phone.open.mockClear()
    await cameraUpload.run()
    // Both are opened, the mistaken one despite its record and the new one despite the file with
    // its name and creation time.
    expect(phone.open.mock.calls).toEqual([["asset 1"], ["asset 2"]])
    const contents = Object.values(await phone.driveContents()).sort()
    // Her file for new.jpg is there in both cases. The one for mistaken.jpg is missing if it was
    // trashed, so "hers" appears once or twice.
    expect(contents).toEqual([...(isTrashed ? [] : ["hers"]), "hers", "picture 0", "picture 1", "picture 2"])
  }
)

test("an unreadable photo does not block the others, stays in the count, and is skipped after three passes", async () => {
  const phone = await phoneWith(photos(5))
  // The library still lists the photo, but its file is gone, so every attempt to read it fails.
  await files.remove((await phone.fileOf("asset 0")).path)
  for (let pass = 0; pass < 4; pass++) {
    await cameraUpload.run()
    expect(header()).toBe("4 of 5")
  }
  // Four passes but three attempts: the last pass leaves the photo alone and still shows "4 of 5",
  // so giving up does not make the count look complete.
  expect(phone.open.mock.calls.filter(([id]) => id === "asset 0")).toHaveLength(3)
})

test("an unreadable album does not block the others and, unlike an emptied one, is not reported as synced", async () => {
  const phone = await phoneWith([{ filename: "a.jpg", album: "Locked" }, { filename: "b.jpg" }])
  const { library } = phone
  vi.spyOn(media, "assets").mockImplementation(async album => {
    if (album === "Locked") throw new Error("Cannot read the album.")
    // For any other album only b.jpg is listed, since the first photo belongs to the locked one.
    return { assets: phone.assets.slice(1) }
  })
  await cameraUpload.run()
  // b.jpg is saved, but the header stays empty, because the number of photos in the locked album
  // is unknown.
  expect([await phone.drivePaths(), header()]).toEqual([["/Camera/b.jpg"], ""])
  // The album disappears from the library, and its only photo was never seen. Nothing is left that
  // could be missing, so the next pass may say "synced".
  library.albums = library.albums.filter(({ id }) => id !== "Locked")
  await cameraUpload.run()
  expect(header()).toBe("synced")
})

test.each(["everything", "nothing"] as const)(
  "of a deleted album nothing is uploaded, even if the system lists %s for it",
  async unknownAlbum => {
    const phone = await phoneWith([{ filename: "trip.jpg", album: "Trip" }, { filename: "private.jpg" }])
    const { library } = phone
    // Sets how the library answers for an album id that it does not know. With "everything" the
    // answer includes private.jpg, which the user has not chosen.
    library.unknownAlbum = unknownAlbum
    setCameraUploadState(state => ({ ...state, albums: [{ id: "Trip", title: "Trip" }] }))
    // Take the present mock implementation before the next spy replaces it, so that the listing
    // still comes from the simulated library.
    const listAssets = vi.mocked(media).assets.getMockImplementation()!
    // The album is deleted while it is being listed, and is still missing in the next pass.
    vi.spyOn(media, "assets").mockImplementation(async (...request) => {
      // The album is removed before the listing is answered, so a check made only before the
      // request would come too late.
      library.albums = library.albums.filter(({ id }) => id !== "Trip")
      return listAssets(...request)
    })
    for (let pass = 0; pass < 2; pass++) await cameraUpload.run()
    expect([await phone.drivePaths(), header()]).toEqual([[], "synced"])
  }
)

test("an album that reappears under another id is missing until it is back or switched off", async () => {
  const phone = await phoneWith(photos(1))
  const { library } = phone
  const passes = async () => {
    // The second pass must not have forgotten what the first has seen.
    for (let pass = 0; pass < 2; pass++) await cameraUpload.run()
    return header()
  }
  await cameraUpload.run()
  const [camera] = library.albums
  // The chosen album is gone and an unknown one of the same size has appeared, as after a renaming
  // on a system that derives the id from the name.
  library.albums = [{ id: "2020", title: "2020", assetCount: 1 }]
  // The header is empty and not "synced", because new photos may now be landing in an album that
  // nobody has chosen.
  expect([await passes(), findMissingAlbums(library.albums).missing]).toEqual(["", [{ id: "Camera", title: "Camera" }]])
  library.albums = [camera!]
  expect(await passes()).toBe("synced")
  // Uses a fresh id, because "2020" has already been seen in an earlier pass.
  library.albums = [{ id: "2021", title: "2021", assetCount: 1 }]
  expect(await passes()).toBe("")
  // Replacing the chosen albums switches Camera off, so it is no longer waited for.
  setCameraUploadState(state => ({ ...state, albums: [{ id: "2021", title: "2021" }] }))
  expect(await passes()).toBe("synced")
})

test("an album is missing too if the device was asked while only half of its photos had moved to the new one", async () => {
  const phone = await phoneWith([{ filename: "0.jpg" }, { filename: "1.jpg" }])
  const { library, assets } = phone
  // Sets the album sizes that the device reports, independently of the assets, and runs one pass.
  const passWith = async (sizes: Record<string, number>) => {
    library.albums = Object.entries(sizes).map(([id, assetCount]) => ({ id, title: id, assetCount }))
    await cameraUpload.run()
    return header()
  }
  expect(await passWith({ Camera: 2 })).toBe("synced")
  // One of Camera's two photos has moved to "2020", which also holds a new one. The sizes 1 and 2
  // are what a pass sees in the middle of a renaming.
  assets[1]!.album = "2020"
  assets.push({ ...assets[1]!, id: "new", filename: "new.jpg" })
  expect(await passWith({ Camera: 1, 2020: 2 })).toBe("")
  // A part that the user has moved on purpose is no renaming.
  expect(await passWith({ Camera: 1, 2020: 2 })).toBe("synced")
  // Camera has now vanished altogether, which makes it a missing album after all.
  expect(await passWith({ 2020: 3 })).toBe("")
  // new.jpg never goes up, because its album is not among the chosen ones.
  expect(await phone.drivePaths()).toEqual(["/Camera/0.jpg", "/Camera/1.jpg"])
})

test("with access to selected photos only, nothing is uploaded or reported as synced", async () => {
  const phone = await phoneWith(photos(1))
  phone.library.isLimited = true
  await cameraUpload.run()
  expect([await phone.drivePaths(), header()]).toEqual([[], ""])
})

test("an edited copy with the name and time of its original is saved in whichever order the albums are chosen", async () => {
  const copy = { filename: "IMG.jpg", creationTime: FIRST_SHOT }
  const phone = await phoneWith([
    { ...copy, album: "Edited" },
    { ...copy, album: "Camera" }
  ])
  const [edited, camera] = getCameraUploadState().albums
  // Start with Camera alone, so that its photo gets the plain name. Afterwards the edited copy is
  // listed first and must not be taken for the file that is already there.
  setCameraUploadState(state => ({ ...state, albums: [camera!] }))
  await cameraUpload.run()
  setCameraUploadState(state => ({ ...state, albums: [edited!, camera!] }))
  await cameraUpload.run()
  const saved = { "/Camera/IMG.jpg": "picture 1", [`/Edited/IMG_${FIRST_SHOT}.jpg`]: "picture 0" }
  expect(await phone.driveContents()).toEqual(saved)
  // The drive's files are recognised after a new installation too, which has no memory of them.
  await replaceMatches([])
  for (let pass = 0; pass < 2; pass++) await cameraUpload.run()
  // The two uploads account for two of the four opens. That leaves two for the passes without
  // memory, so each photo is read once to recognise its file and not again.
  expect([await phone.driveContents(), phone.open.mock.calls.length]).toEqual([saved, 4])
})

test("a file whose upload was cut off at the end is not taken for another photo of the same name and time", async () => {
  const phone = await phoneWith(Array.from({ length: 2 }, () => ({ filename: "IMG.jpg", creationTime: FIRST_SHOT })))
  // Take the copy off the phone for now. It has the same name and time as the photo that stays,
  // but other content.
  const [copy] = phone.assets.splice(1)
  const send = upload.file.foreground.bind(upload.file)
  vi.spyOn(upload.file, "foreground").mockImplementationOnce(async params => {
    // The file arrives completely before the error is thrown. The drive therefore has it, while
    // the pass has to treat the upload as failed.
    await send(params)
    throw new ConnectionError("No answer.")
  })
  // A lost connection is passed on to the caller, unlike a photo that cannot be read.
  await expect(cameraUpload.run()).rejects.toThrow("No answer.")
  // The user keeps only the edited copy.
  phone.assets.splice(0, 1, copy!)
  await cameraUpload.run()
  // Without a comparison of the contents, the copy would be taken for the file of the interrupted
  // upload and never be saved.
  expect(Object.values(await phone.driveContents())).toEqual(["picture 0", "picture 1"])
})

test("a photo that is trashed in the photos tab stays away, unlike one that disappears in another way", async () => {
  const phone = await phoneWith(photos(3))
  const trash = async (name: string, of: "photos" | "drive") => {
    const item = driveItemsQueryGet(photosListing(phone.folder))?.find(item => item.name === name)
    // `of` tells the service from which list the item is trashed. Only "photos" means that the
    // user wants the photo gone from the backup.
    const queryParams = { ...photosListing(phone.folder), of }
    await driveService.trashItem({ item: item!, queryParams, disableAlertPrompt: true })
    return item!
  }
  await cameraUpload.run()
  const photo = await trash("0.jpg", "photos")
  await trash("1.jpg", "drive")
  await cameraUpload.run()
  // 0.jpg stays away and no longer counts as missing, so the header can say "synced". 1.jpg has
  // been uploaded again.
  expect([await phone.drivePaths(), header()]).toEqual([["/Camera/1.jpg", "/Camera/2.jpg"], "synced"])

  // Once it has been restored, the photo is protected again.
  await phone.sdk.cloud().restoreFile(photo)
  // This pass sees the restored file and has to forget the user's earlier decision. The next
  // trashing bypasses the photos tab, so the photo must come back.
  await cameraUpload.run()
  await phone.sdk.cloud().trashFile(photo)
  await cameraUpload.run()
  expect(await phone.drivePaths()).toEqual(["/Camera/0.jpg", "/Camera/1.jpg", "/Camera/2.jpg"])
})

test("a photo that the photos tab has moved out of the folder stays away, and one moved within it is protected", async () => {
  const phone = await phoneWith(photos(2))
  await cameraUpload.run()
  const queryParams = photosListing(phone.folder)
  // Sorted by name, 0.jpg is the one that leaves the folder and 1.jpg the one that stays within
  // it.
  const [out, within] = driveItemsQueryGet(queryParams)!.sort((a, b) => a.name.localeCompare(b.name))
  const cloud = phone.sdk.cloud()
  // Best lies directly under the root of the drive and so outside the camera upload folder, while
  // Inside lies within it.
  const best = await cloud.createDirectory({ name: "Best", parent: phone.sdk.config.baseFolderUUID })
  const inside = await cloud.createDirectory({ name: "Inside", parent: phone.folder })
  await driveService.moveItem({ item: out!, queryParams, parent: best })
  await driveService.moveItem({ item: within!, queryParams, parent: inside })
  await cameraUpload.run()
  expect([await phone.drivePaths(), header()]).toEqual([["/Inside/1.jpg"], "synced"])

  // Trashed directly in the cloud, not in the photos tab. The earlier move within the folder must
  // not count as a wish to lose the photo, so it goes up to its album again.
  await cloud.trashFile(within!)
  await cameraUpload.run()
  expect(await phone.drivePaths()).toEqual(["/Camera/1.jpg"])
})

test.each([
  ["one copy here and the other elsewhere, is saved again", 1, ["/Camera/0.jpg"]],
  ["both copies here, stays away", 2, []]
])("a photo that was there twice, after trashing %s", async (_, trashedHere, expected) => {
  const phone = await phoneWith(photos(1))
  await cameraUpload.run()
  // A second file with the same content under another name, so the one photo on the phone has two
  // files on the drive.
  await storedFile(phone.sdk, "copy.jpg", "picture 0", phone.folder)
  const files = (await phone.driveFiles()).sort((a, b) => a.name.localeCompare(b.name))
  for (const file of files) addToPhotos(phone.folder, { ...file, isShared: false, selected: false })
  const queryParams = photosListing(phone.folder)
  const items = driveItemsQueryGet(queryParams)!
  // Trash the items at the same time, so that the records of the two removals must not overwrite
  // each other.
  await Promise.all(
    items.slice(0, trashedHere).map(item => driveService.trashItem({ item, queryParams, disableAlertPrompt: true }))
  )
  await cameraUpload.run()
  // With one copy trashed in the tab, the other one disappears here without the tab's knowledge.
  // With both trashed there, nothing is left for this loop.
  for (const file of files.slice(trashedHere)) await phone.sdk.cloud().trashFile(file)
  await cameraUpload.run()
  expect([await phone.drivePaths(), header()]).toEqual([expected, "synced"])
})

test.each([
  ["a lost connection", new ConnectionError("No answer."), 1e12, true, null],
  ["a full disk", new Error("Could not write."), 0, true, "Not enough local disk space available."],
  ["a disk too full for one photo", new Error("ENOSPC"), 1e12, false, "Not enough local disk space available."],
  ["a stop by the user", new Error("Aborted"), 1e12, false, null],
  [
    "a refusal by the platform",
    Object.assign(new Error("Come back later."), { name: "APIError" }),
    1e12,
    false,
    "Come back later."
  ]
])("%s is not counted against the photos", async (_, error, freeSpace, endsPass, reason) => {
  const phone = await phoneWith(photos(8))
  // The free space helps to tell the causes apart: "Could not write." counts as a full disk only
  // because no space is left.
  const space = vi.spyOn(files, "freeSpace").mockResolvedValue(freeSpace)
  const send = vi.spyOn(upload.file, "foreground").mockRejectedValue(error)
  // Only a lost connection is reported, because the pass must then be repeated.
  for (let pass = 0; pass < 3; pass++)
    await cameraUpload.run().catch(reason => expect(reason).toBeInstanceOf(ConnectionError))
  // asset 7 is the last of the eight photos. If it was opened, the pass went on through all of
  // them; if not, the error ended the pass early.
  expect(phone.open.mock.calls.some(([id]) => id === "asset 7")).toBe(!endsPass)
  expect([header(), useCameraUploadStore.getState().refusal]).toEqual(["0 of 8", reason])
  for (const spy of [space, send]) spy.mockRestore()
  // Each photo may have failed in all three passes, which is enough to have an unreadable one
  // skipped. That all eight now go up shows that these failures were not counted.
  await cameraUpload.run()
  expect(await phone.drivePaths()).toHaveLength(8)
})

test.each([
  [
    "the phone moves to mobile data",
    () =>
      vi.spyOn(network, "state").mockResolvedValue({ isConnected: true, isInternetReachable: true, type: "cellular" })
  ],
  ["an option changes", () => changeCameraUploadOptions({ compress: true })]
])("when %s, running uploads finish and no new one starts", async (_, change) => {
  const phone = await phoneWith(photos(12))
  const send = atUpload(4, change)
  await cameraUpload.run()
  const begun = send.mock.calls.length
  // Three uploads have begun before the change, and at most three run at a time, so no more than
  // six can have begun when it takes effect.
  expect(begun).toBeLessThanOrEqual(6)
  // Every upload that has begun also arrives, so the change does not cut off the running ones.
  expect(await phone.drivePaths()).toHaveLength(begun)
  expect(header()).toBe(`${begun} of 12`)
})

test("refusals in a row end a pass with their reason, and the next passes begin with the other photos", async () => {
  // The 24 large photos of 1,000 bytes are refused, and only small.jpg, the last in the list, is
  // below the limit set in the mock.
  const large = photos(24).map(photo => ({ ...photo, content: "x".repeat(1000) }))
  const phone = await phoneWith([...large, { filename: "small.jpg" }])
  const refusal = () => useCameraUploadStore.getState().refusal
  const send = upload.file.foreground.bind(upload.file)
  const full = Object.assign(new Error("Storage is full."), { name: "APIError" })
  const limit = vi
    .spyOn(upload.file, "foreground")
    .mockImplementation(params => (params.size < 1000 ? send(params) : Promise.reject(full)))
  await cameraUpload.run()
  // The pass gives up after at most half of the photos, instead of copying all 25 for the same
  // refusal.
  expect(phone.open.mock.calls.length).toBeLessThanOrEqual(12)
  expect([header(), refusal()]).toEqual(["0 of 25", "Storage is full."])
  for (let pass = 0; pass < 2; pass++) await cameraUpload.run()
  // If each pass began with the first photos again, it would end at the same refusals and never
  // reach small.jpg.
  expect(await phone.drivePaths()).toEqual(["/Camera/small.jpg"])

  limit.mockRestore()
  await cameraUpload.run()
  // A complete pass also clears the reason that an earlier one has left behind.
  expect([header(), refusal()]).toEqual(["synced", null])
})

test("a folder that is trashed during a pass ends it", async () => {
  const phone = await phoneWith(photos(12))
  // The folder vanishes while the first file is about to be sent, when the pass has already made
  // its plan for all twelve.
  const send = atUpload(1, () => phone.sdk.cloud().trashDirectory({ uuid: phone.folder }))
  await cameraUpload.run()
  expect(send.mock.calls.length).toBeLessThan(12)
  expect(header()).not.toBe("synced")
})

test("a sign-out ends the pass and leaves no progress for the next user", async () => {
  await phoneWith(photos(12))
  const send = atUpload(1, clearAccountData)
  await cameraUpload.run()
  // At most three uploads can be under way at the sign-out, and none may follow them.
  expect(send.mock.calls.length).toBeLessThanOrEqual(3)
  // The comparison covers the whole store, so progress written late by the ending pass would be
  // noticed.
  expect(useCameraUploadStore.getState()).toEqual(useCameraUploadStore.getInitialState())
})

test("compression keeps the original of animations and of what cannot be decoded or does not shrink", async () => {
  // Builds the start of a WebP file as text. The two pictures made with it differ only in the
  // flags byte, which decides whether the picture counts as animated.
  const webp = (flags: number) => `RIFF....WEBPVP8X....${String.fromCharCode(flags)}`
  const originals = {
    "large.JPG": "a large picture",
    "still.webp": webp(0),
    "tiny.png": "a",
    "a.heic": "broken picture",
    "a.gif": "an animation",
    "moving.webp": webp(0x12)
  }
  const library = Object.entries(originals).map(([filename, content]) => ({ filename, content, album: "" }))
  const phone = await phoneWith(library, { compress: true })
  const resize = image.resize.bind(image)
  vi.spyOn(image, "resize").mockImplementation(async (path, options) => {
    // Go through the existing implementation first, so that a picture it refuses still fails. Only
    // a successful result is replaced by the four bytes "jpeg", which are fewer than those of
    // large.JPG but more than the single byte of tiny.png.
    const result = await resize(path, options)
    await files.write(result, "jpeg")
    return result
  })
  // A compressed picture keeps its file name, including the extension, even though its content is
  // now a JPEG.
  const expected = Object.entries({ ...originals, "large.JPG": "jpeg", "still.webp": "jpeg" })
  // The second pass has other times, so it must recognise the compressed files by their content.
  for (let pass = 0; pass < 2; pass++) {
    await cameraUpload.run()
    expect(await phone.driveContents()).toEqual(Object.fromEntries(expected.map(([name, text]) => [`/${name}`, text])))
    for (const asset of phone.assets) asset.creationTime += 3_600_000
  }
})

/** Makes the scaler draw pictures as devices do. */
function scalePictures(quality = 80) {
  vi.spyOn(image, "resize").mockImplementation(async (path, { width, format }) => {
    const target = `${files.cache}/${randomUUID()}`
    // `rotate` without an angle turns the pixels as the Exif orientation says, and sharp leaves
    // metadata out of its output by default. The date and camera must therefore be put back by the
    // code under test.
    const drawn = sharp(await files.read(path))
      .rotate()
      .resize(width)
    // `flatten` removes the alpha channel, which a JPEG cannot hold.
    await files.write(target, await (format === "png" ? drawn.png() : drawn.flatten().jpeg({ quality })).toBuffer())
    return target
  })
}

/** Returns the content of the only photo on the drive. */
async function savedPhoto({ driveFiles, sdk }: Awaited<ReturnType<typeof phoneWith>>): Promise<Buffer> {
  const [file, ...others] = await driveFiles()
  // Also proves that no second version of the photo has been uploaded, so callers need no check of
  // their own.
  expect(others).toEqual([])
  return readStream(sdk.cloud().downloadFileToReadableStream(file!))
}

/** Noise, which a JPEG stores in less space. The alpha value applies to the upper left corner only. */
function noise(alpha: number): Sharp {
  // Every fourth byte is an alpha value and starts as 255, which is opaque. The other three are
  // random colours.
  const pixels = randomBytes(300 * 200 * 4).map((value, index) => (index % 4 < 3 ? value : 255))
  // Covers 10 × 10 pixels. The alpha byte of row 1, column 2 is at (1 × 300 + 2) × 4 + 3 = 1211.
  // So small an area is missed by a check that looks at a few pixels only.
  for (let row = 0; row < 10; row++)
    for (let column = 0; column < 10; column++) pixels[(row * 300 + column) * 4 + 3] = alpha
  return sharp(pixels, { raw: { width: 300, height: 200, channels: 4 } })
}

/** HEIC files have the structure of AVIF ones, which are easier to make. */
const formats: Record<string, (picture: Sharp) => Sharp> = {
  "a.jpg": picture => picture.jpeg({ quality: 100 }),
  "a.heic": picture => picture.avif({ lossless: true }),
  "a.png": picture => picture.png(),
  "a.webp": picture => picture.webp({ lossless: true })
}

test.each(Object.entries(formats))(
  "a compressed %s keeps its date and camera and is upright",
  async (filename, encode) => {
    const picture = sharp(randomBytes(80 * 60 * 3), { raw: { width: 80, height: 60, channels: 3 } })
    const content = await encode(picture)
      .withMetadata({ orientation: 6 })
      .withExifMerge({ IFD0: { Model: "Pocket 7" }, IFD2: { DateTimeOriginal: "2020:01:02 03:04:05" } })
      .toBuffer()
    // The expected picture, made in the same way as by the mocked scaler but without the Exif
    // data.
    const resized = sharp(content).rotate().jpeg({ quality: 80 }).toBuffer()
    const phone = await phoneWith([{ filename, content, album: "" }], { compress: true })
    scalePictures()
    await cameraUpload.run()
    const saved = await savedPhoto(phone)
    const { format, orientation, width, height, exif } = await sharp(saved).metadata()
    // Orientation 6 means a quarter turn, so 80 × 60 becomes 60 × 80. The orientation must then be
    // 1, or else a viewer would turn the upright pixels once more.
    expect({ format, orientation, width, height }).toEqual({ format: "jpeg", orientation: 1, width: 60, height: 80 })
    for (const text of ["Pocket 7", "2020:01:02 03:04:05"]) expect(exif?.includes(text)).toBe(true)
    // Compare the decoded pixels, because the saved file has additional metadata and so cannot
    // equal the expected bytes.
    expect(await sharp(saved).raw().toBuffer()).toEqual(
      await sharp(await resized)
        .raw()
        .toBuffer()
    )

    // A picture that was compressed without this information is recognised too.
    await phone.sdk.cloud().trashFile((await phone.driveFiles())[0]!)
    // Put the same picture without its metadata in place of the trashed file. The pass must accept
    // it and not upload a second one.
    await storedFile(phone.sdk, filename, await resized, phone.folder)
    await cameraUpload.run()
    expect([await savedPhoto(phone), header()]).toEqual([await resized, "synced"])
  }
)

test("a picture whose date and camera cannot be kept goes up uncompressed", async () => {
  const content = await sharp({ create: { width: 99, height: 99, channels: 3, background: "red" } })
    .jpeg({ quality: 100 })
    .withExif({ IFD0: { Model: "Pocket 7" } })
    .toBuffer()
  // Damage the Exif block's byte order.
  content[content.indexOf("Exif") + 6] = 0
  const phone = await phoneWith([{ filename: "a.jpg", content, album: "" }], { compress: true })
  scalePictures(10)
  await cameraUpload.run()
  // The original goes up with its damaged block, although the scaled version at quality 10 would
  // have been smaller.
  expect(await phone.driveContents()).toEqual({ "/a.jpg": content.toString() })
})

test.each(["a.png", "a.webp", "a.heic"])("%s is compressed unless it has transparent pixels", async filename => {
  // 0 makes the corner transparent and 255 leaves the whole picture opaque. A JPEG would lose the
  // transparency, so only the opaque picture may be compressed.
  for (const alpha of [0, 255]) {
    const content = await formats[filename]!(noise(alpha)).toBuffer()
    const phone = await phoneWith([{ filename, content, album: "" }], { compress: true })
    scalePictures()
    await cameraUpload.run()
    const saved = await savedPhoto(phone)
    expect(saved.equals(content) ? "original" : (await sharp(saved).metadata()).format).toBe(
      alpha ? "jpeg" : "original"
    )
  }
})

const XMP = '<x:xmpmeta tiff:Orientation="6" photoshop:DateCreated="2020-01-02T03:04:05"/>'

test.each([
  ["a date in an XMP block is kept", "iTXt", `XML:com.adobe.xmp\0\0\0\0\0${XMP}`, "jpeg"],
  ["a date in another text chunk prevents the compression", "tEXt", "Creation Time\0Thu, 2 Jan 2020", "png"],
  ["compressed XMP prevents the compression", "iTXt", "XML:com.adobe.xmp\0\x01\0\0\0?", "png"],
  ["other texts are dropped", "tEXt", "Software\0Pocket", "jpeg"]
])("compressing a PNG: %s", async (_, type, text, expected) => {
  const png = await noise(255).png().toBuffer()
  // A PNG chunk consists of a length, a type, the data and a checksum. The length and checksum
  // take four bytes each and are filled in below.
  const chunk = Buffer.concat([Buffer.alloc(4), Buffer.from(type + text), Buffer.alloc(4)])
  // The length covers the data without the type. Counting characters works because the test texts
  // contain only characters of one byte.
  chunk.writeUInt32BE(text.length)
  // The checksum covers the type and the data but not the length, hence the slice without the
  // first and last four bytes.
  chunk.writeUInt32BE(crc32(chunk.subarray(4, -4)), chunk.length - 4)
  // The header ends at byte 33.
  const content = Buffer.concat([png.subarray(0, 33), chunk, png.subarray(33)])
  const phone = await phoneWith([{ filename: "a.png", content, album: "" }], { compress: true })
  scalePictures()
  await cameraUpload.run()
  const { format, xmp } = await sharp(await savedPhoto(phone)).metadata()
  // The XMP block survives with its orientation set from 6 to 1, to agree with the pixels. In the
  // other cases no XMP is expected.
  expect([format, xmp?.toString()]).toEqual([expected, text.includes(XMP) ? XMP.replace("6", "1") : undefined])
})

test.each([
  ["the scaler's output have changed", () => scalePictures(70)],
  ["the option have changed", () => changeCameraUploadOptions({ compress: false })]
])("a compressed photo is recognised after its id and %s", async (_, change) => {
  const content = await noise(255).jpeg({ quality: 100 }).toBuffer()
  const phone = await phoneWith([{ filename: "a.jpg", content, album: "" }], { compress: true })
  scalePictures()
  await cameraUpload.run()
  const saved = await savedPhoto(phone)
  // Always return the file of the first photo, because its new id no longer leads to one.
  phone.open.mockImplementation(() => phone.fileOf("asset 0"))
  // The remembered key contains the id, so the photo now looks unknown and must be recognised by
  // its content.
  phone.assets[0]!.id = "new"
  change()
  await cameraUpload.run()
  // The drive still holds the same single file, although compressing again would now give other
  // bytes or none at all.
  expect([await savedPhoto(phone), header()]).toEqual([saved, "synced"])
})

test.each([
  ["taken.jpg", [cameraUpload]],
  // The background pass lists no videos.
  ["taken.mp4", [backgroundCameraUpload, cameraUpload]]
])(
  "after the system has given all photos new ids, only %s is opened and saved beside another phone's of its second",
  async (filename, passes) => {
    // 30 photos and one video make 31 files. The other phone's file and the new photo bring the
    // total to the expected 33.
    const phone = await phoneWith([...photos(30), { filename: "clip.mp4" }], { videos: true, background: true })
    await cameraUpload.run()
    for (const asset of phone.assets) asset.id = `new ${asset.id}`
    const taken = { ...phone.assets[0]!, id: "taken", filename, creationTime: FIRST_SHOT + 86_400_000 }
    const hers = { parent: phone.folder, name: filename, creation: taken.creationTime }
    await phone.sdk.cloud().uploadLocalFileStream({ source: new Blob(["hers"]).stream(), ...hers })
    phone.assets.push(taken)
    // `mockClear` forgets the calls of the first pass. The new implementation is needed because
    // the changed ids no longer lead to files.
    phone.open.mockClear().mockImplementation(() => phone.fileOf("asset 0"))
    for (const pass of passes) await pass.run()
    // All the others are recognised by what the library lists, without reading them. Only the new
    // one is read, because the drive has a file of its name and second that is not its own.
    expect([phone.open.mock.calls, (await phone.drivePaths()).length]).toEqual([[["taken"]], 33])
  }
)

test("with the option on, only photos taken since the activation are uploaded", async () => {
  // The activation falls exactly on the creation time of 1.jpg, so this also checks that the limit
  // itself is included.
  const phone = await phoneWith(photos(2), { onlyDeltasAfterEnabled: true, enabledTimestamp: FIRST_SHOT + 60_000 })
  await cameraUpload.run()
  expect(await phone.drivePaths()).toEqual(["/Camera/1.jpg"])
})

test("a picture without a creation time is dated by its last change and not taken for an earlier namesake", async () => {
  const download = (content: string, minute: number): TestPhoto => {
    // The creation time is 0 throughout, so only the modification time can date the pictures:
    // "old" at minute 0 lies before the activation at minute 1, and the others after it.
    const modificationTime = FIRST_SHOT + minute * 60_000
    return { id: content, filename: "image.jpg", album: "Download", content, creationTime: 0, modificationTime }
  }
  const phone = await phoneWith([download("old", 0), download("first", 2), download("second", 3)], {
    onlyDeltasAfterEnabled: true,
    enabledTimestamp: FIRST_SHOT + 60_000
  })
  // Hold the second download back, so that the first pass sees only "old" and "first".
  const second = phone.assets.splice(2)
  await cameraUpload.run()
  // The user deletes the first picture and then downloads another one of the same name.
  phone.assets.splice(1, 1, ...second)
  await cameraUpload.run()
  // The suffix is the creation time as the library gives it, which is 0, and not the modification
  // time that dates the picture.
  expect(await phone.driveContents()).toEqual({ "/Download/image.jpg": "first", "/Download/image_0.jpg": "second" })
})

test("settings that are damaged or incomplete count as off", async () => {
  await phoneWith(photos(1))
  const settings = getCameraUploadState()
  // Valid JSON that is still no complete setting: null, missing fields, albums of the wrong type
  // and a remote folder without a path.
  const records = [null, { enabled: true }, { ...settings, albums: 7 }, { ...settings, remote: { uuid: "none" } }]
  for (const text of ["{", ...records.map(record => JSON.stringify(record))]) {
    // Write the text directly to the storage, because the functions for the state take a state
    // object and could not store broken JSON.
    mmkvInstance.set(CAMERA_UPLOAD_MMKV_KEY, text)
    expect(await requestsOf(() => cameraUpload.run())).toEqual([])
  }
})

describe("foreground passes", () => {
  test.each([
    ["a changed setting or a pull", () => foregroundCameraUpload.schedule()],
    ["a return to the app", () => foregroundCameraUpload.resume()]
  ])("a start during the cooldown is dropped, while %s is made up for", async (_, request) => {
    const phone = await phoneWith(photos(1), { enabled: false })
    // Only the timeouts and the date are faked, so file access and requests go on as usual.
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"] })
    // Camera upload is switched off, so this run saves nothing and serves to begin the cooldown.
    await foregroundCameraUpload.run()
    changeCameraUploadOptions({ enabled: true })
    const proxy = vi.spyOn(nodeWorker, "proxy")
    // This start falls in the cooldown and is dropped. Only the request after it may lead to a
    // pass.
    await foregroundCameraUpload.run()
    request()
    vi.advanceTimersByTime(14_999)
    // 1 ms before the end of the 15 seconds, neither has the worker been called nor is a pass
    // running.
    expect([proxy.mock.calls, useCameraUploadStore.getState().running]).toEqual([[], false])
    vi.advanceTimersByTime(1)
    // Return to the real clock before polling, because `expect.poll` waits with timers itself.
    vi.useRealTimers()
    await expect.poll(header).toBe("synced")
    expect(await phone.drivePaths()).toEqual(["/Camera/0.jpg"])
  })

  test("a pass that loses the connection is repeated", async () => {
    await phoneWith(photos(8))
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"] })
    const send = vi.spyOn(upload.file, "foreground").mockRejectedValue(new ConnectionError("No answer."))
    await expect(foregroundCameraUpload.run()).rejects.toThrow("No answer.")
    expect(header()).toBe("0 of 8")
    send.mockRestore()
    // No new request is made here. The lost connection alone must have scheduled the repetition
    // for the end of the cooldown.
    vi.advanceTimersByTime(15_000)
    vi.useRealTimers()
    await expect.poll(header).toBe("synced")
  })

  test("a paused pass starts no upload, and a stopped one is followed only by what the user asks for", async () => {
    const phone = await phoneWith(photos(12))
    const send = atUpload(2, () => controlPhotoQueue("pause"))
    const pass = foregroundCameraUpload.run()
    await expect.poll(() => usePhotoQueue.getState().state).toBe("paused")
    // Wait until the uploads that had begun have arrived, so that the number is final before it is
    // compared.
    await expect.poll(async () => (await phone.drivePaths()).length).toBe(send.mock.calls.length)
    const begun = send.mock.calls.length
    // The pause comes with the second upload, and at most three more can have been on their way by
    // then.
    expect(begun).toBeLessThanOrEqual(4)

    send.mockRestore()
    // Set up before the queue is resumed, so that the next upload is certain to meet it.
    atUpload(1, () => {
      // The user had left the app and returned.
      foregroundCameraUpload.resume()
      controlPhotoQueue("stop")
    })
    controlPhotoQueue("resume")
    await pass
    const saved = (await phone.drivePaths()).length
    expect(saved).toBeGreaterThan(begun)
    // The stop lets the running uploads finish, which are at most three.
    expect(saved).toBeLessThanOrEqual(begun + 3)

    // The return to the app during the pass had asked for another one. The stop must cancel that
    // request too.
    expect(useCameraUploadStore.getState()).toMatchObject({ running: false, scheduled: false })
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"] })
    foregroundCameraUpload.resume()
    // A full minute is well past the cooldown, so a missing pass is due to the stop and not to the
    // waiting time.
    vi.advanceTimersByTime(60_000)
    foregroundCameraUpload.start()
    expect(useCameraUploadStore.getState()).toMatchObject({ running: false, scheduled: false })
    // A changed setting or a pull is a wish of the user and so lifts the stop.
    foregroundCameraUpload.schedule()
    vi.advanceTimersByTime(1000)
    vi.useRealTimers()
    await expect.poll(header).toBe("synced")
  })
})

describe("the background task", () => {
  const runTask = () => backgroundTasks.get(BACKGROUND_TASK_IDENTIFIER)!()

  test("uploads only the first photo that succeeds, without the worker", async () => {
    // One byte more than 16 MiB, which is too large for a background upload. The photo must be
    // passed over without ending the run.
    const tooLarge = { filename: "0.jpg", content: new Uint8Array(16 * 1024 ** 2 + 1) }
    const phone = await phoneWith([tooLarge, ...photos(5).slice(1)], { background: true })
    const proxy = vi.spyOn(nodeWorker, "proxy")
    // The fake clock also moves along with real time, so that waiting code does not hang, while
    // the test can still jump ahead.
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true })
    phone.open.mockImplementation(id => {
      if (id !== "asset 1") return phone.fileOf(id)
      // Jump to the time limit of the task while this photo is being read. The read never ends, so
      // only the abort can finish the run.
      vi.advanceTimersByTime(25_000)
      return never()
    })
    await runTask()
    expect(await phone.drivePaths()).toEqual([])

    // Clear the in-memory state between runs, because each background run may be a new process.
    clearAccountData()
    await runTask()
    clearAccountData()
    await runTask()
    // The second run must not begin with 1.jpg again, or else one photo that hangs would use up
    // every run. It saves 2.jpg, and the third run saves 3.jpg.
    expect(await phone.drivePaths()).toEqual(["/Camera/2.jpg", "/Camera/3.jpg"])
    expect((await phone.driveFiles()).map(({ creation }) => creation)).toContain(FIRST_SHOT + 120_000)
    expect(proxy).not.toHaveBeenCalled()
  })

  test("rests after a stop by the user, also in a new process, until the next pass in the foreground", async () => {
    const phone = await phoneWith(photos(12), { background: true })
    const send = atUpload(1, () => controlPhotoQueue("stop"))
    await foregroundCameraUpload.run()
    send.mockRestore()
    // Forget what is held in memory, as a new process would. The stop must therefore have been
    // stored.
    clearAccountData()
    const saved = await phone.drivePaths()
    await runTask()
    expect(await phone.drivePaths()).toEqual(saved)
    // The changed option ends this pass early, so there are photos left for the background. It is
    // no stop by the user, so the background may work again.
    atUpload(1, () => changeCameraUploadOptions({ cellular: true }))
    await foregroundCameraUpload.run()
    const savedLater = await phone.drivePaths()
    await runTask()
    expect(await phone.drivePaths()).toHaveLength(savedLater.length + 1)
  })

  test("does nothing unless it is switched on", async () => {
    await phoneWith(photos(1))
    expect(await requestsOf(runTask)).toEqual([])
  })
})

describe("two phones that save to one folder and are killed at random", async () => {
  // The program is built once, before the tests are declared, and shared by all seeds. This is why
  // the callback of `describe` is async.
  const program = await buildPhone()
  test.concurrent.each(SEEDS)("leave every photo there once (SEED=%i)", { timeout: 600_000 }, async seed => {
    // An empty list means that nothing was found wrong. The seed is part of the test's name, so a
    // failed run can be started again through SEED.
    expect(await useTwoPhones(program, seed)).toEqual([])
  })
})
