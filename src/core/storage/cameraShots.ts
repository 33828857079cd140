import * as v from "valibot"
import { files } from "@/device/files"
import { type PickedFile, pickers } from "@/device/pickers"
import { random } from "@/device/random"
import { freeName } from "@/sdk/utils/freeName"
import { simpleDate } from "../text/simpleDate"
import { extensionOf, sanitizeFileName } from "../utils/fileNames"
import { isAborted } from "../utils/isAborted"
import { isConnectionError } from "../worker/connectionError"
import { clearOnSignOut } from "./accountData"
import { mmkvInstance } from "./mmkvInstance"
import { paths } from "./paths"

const OPEN_CAMERA_KEY = "cameraTarget"
const SHOT_PREFIX = "shot:"
/** Two different shots differ within this many bytes, because they start with their date or their first frame. */
const COMPARED_BYTES = 65_536

const ShotTarget = v.object({ type: v.picklist(["folder", "chat"]), uuid: v.string() })
const OpenCamera = v.object({ ...ShotTarget.entries, earlierFiles: v.array(v.string()) })
const StoredShot = v.object({
  target: ShotTarget,
  name: v.string(),
  size: v.number(),
  /** The id of the user who must sign in again before the shot can be uploaded. */
  awaitedUser: v.optional(v.number())
})

/** Where the photos or the video from the camera go. */
export type ShotTarget = v.InferOutput<typeof ShotTarget>
/** A photo or video from the camera, and often the only copy of it. */
export type Shot = v.InferOutput<typeof StoredShot> & { path: string }

/** The files of the shots that this process delivers, or that it does not try to deliver again. */
const inHand = new Set<string>()
clearOnSignOut(() => inHand.clear())

/**
 * Call this before opening the camera. Android may end the app behind it, and what is taken then waits in a folder that
 * also has pictures which were picked for other places.
 */
export async function expectShots(target: ShotTarget): Promise<void> {
  const earlierFiles = (await pickers.cameraFiles()).map(({ name }) => name)
  mmkvInstance.set(OPEN_CAMERA_KEY, JSON.stringify({ ...target, earlierFiles }))
}

export const forgetExpectedShots = (): void => mmkvInstance.delete(OPEN_CAMERA_KEY)

/**
 * Names shots and moves them to a folder that outlasts the app. They stay there until `removeUploaded` has been told that
 * their upload has succeeded, or that the user has stopped it.
 */
export const keepShots = (target: ShotTarget, taken: PickedFile[]): Promise<Shot[]> =>
  Promise.all(taken.map(file => keepShot(target, file)))

async function keepShot({ type, uuid }: ShotTarget, { path: taken, size }: PickedFile): Promise<Shot> {
  const extension = extensionOf(taken)
  const name = freeName(sanitizeFileName(`Photo-${simpleDate(Date.now())}`) + extension, new Set(keptShotNames()))
  const path = `${paths.cameraShots()}/${random.uuid()}${extension}`
  const shot = { target: { type, uuid }, name, size, path }
  inHand.add(path)
  store(shot)
  try {
    await files.move(taken, path)
    return shot
  } catch {
    // A browser copies the file and may lack the space for that. The shot is then uploaded like any picked file.
    await removeUploaded(path)
    return { ...shot, path: taken }
  }
}

/**
 * Deletes a picked file whose upload has ended, with an error or without. A shot that has neither arrived nor been stopped
 * is kept for another attempt. Returns whether that is so.
 */
export async function removeUploaded(path: string, error?: unknown): Promise<boolean> {
  const key = keyOf(path)
  const shot = error === undefined ? null : read(key, StoredShot)
  // The sign-out stops the uploads of shots that wait for their user.
  if (shot && (!isAborted(error) || shot.awaitedUser !== undefined)) {
    // After a refusal, only the next start tries again. The platform may refuse a long video only once it was sent.
    if (isConnectionError(error)) inHand.delete(path)
    return true
  }
  await files.remove(path)
  mmkvInstance.delete(key)
  return false
}

/** Returns the names of all shots that have not arrived yet. */
export const keptShotNames = (): string[] => storedShots().map(({ name }) => name)

/** Returns the files among the temporary ones that `claimShots` may need. Some may be empty, or still being written. */
export const undeliveredFiles = async (): Promise<string[]> => (await expectedShots()).map(({ path }) => path)

/**
 * Returns what was taken but not delivered, because the app has ended behind the camera or during an upload, or because
 * the upload failed. A second call returns nothing.
 */
export async function claimShots(): Promise<Shot[]> {
  const expected = readOpenCamera()
  forgetExpectedShots()
  const kept = await claimKeptShots()
  if (!expected) return kept
  const taken = await withoutCopies((await expectedShots(expected)).filter(({ size }) => size > 0))
  // The image picker deletes its own files if it ends after all.
  return [...kept, ...(await keepShots(expected, taken))]
}

/** Like `claimShots`, but leaves out those of a camera that may still be open. */
export async function claimKeptShots(): Promise<Shot[]> {
  const waiting = storedShots().filter(({ path }) => !inHand.has(path))
  for (const { path } of waiting) inHand.add(path)
  const claimed: Shot[] = []
  for (const shot of waiting) {
    // A browser leaves an empty file if it is closed while it copies the shot.
    if (await files.size(shot.path)) claimed.push(shot)
    else await removeUploaded(shot.path)
  }
  return claimed
}

/**
 * Call this before signing out a user who is expected to sign in again. The shots are then left out of everything until
 * `returnShots`.
 */
export const keepShotsFor = (userId: number): void => changeAwaitedUser(undefined, userId)

/** Call this when a user has signed in, so that what was kept for them is delivered. */
export const returnShots = (userId: number): void => changeAwaitedUser(userId, undefined)

function changeAwaitedUser(former: number | undefined, awaitedUser: number | undefined): void {
  for (const shot of allShots()) if (shot.awaitedUser === former) store({ ...shot, awaitedUser })
}

/** Deletes the shots of the user who signs out, but not those that wait for their user. */
export async function clearShots(): Promise<void> {
  const kept = awaitingShots().map(({ path }) => path)
  if (kept.length === 0) return paths.clearCameraShots()
  for (const { name } of await files.list(paths.cameraShots())) {
    const path = `${paths.cameraShots()}/${name}`
    if (!kept.includes(path)) await files.remove(path)
  }
}

/** Deletes all entries of the key-value store, except those of shots that wait for their user. */
export function clearAllButShots(): void {
  const kept = awaitingShots()
  mmkvInstance.clearAll()
  for (const shot of kept) store(shot)
}

/** Returns the files of a camera that the app has not heard from. */
async function expectedShots(expected = readOpenCamera()): Promise<Required<PickedFile>[]> {
  if (!expected) return []
  return (await pickers.cameraFiles()).filter(({ name }) => !expected.earlierFiles.includes(name))
}

/** Returns the current user's shots that have not arrived yet. */
const storedShots = (): Shot[] => allShots().filter(({ awaitedUser }) => awaitedUser === undefined)

const awaitingShots = (): Shot[] => allShots().filter(({ awaitedUser }) => awaitedUser !== undefined)

function allShots(): Shot[] {
  return mmkvInstance
    .getAllKeys()
    .filter(key => key.startsWith(SHOT_PREFIX))
    .flatMap(key => {
      const stored = read(key, StoredShot)
      return stored ? [{ ...stored, path: `${paths.cameraShots()}/${key.slice(SHOT_PREFIX.length)}` }] : []
    })
}

const store = ({ path, ...shot }: Shot): void => mmkvInstance.set(keyOf(path), JSON.stringify(shot))

/** Returns the key of a shot's record. It has only the file's name, because an update of the app can move its folders. */
const keyOf = (path: string): string => SHOT_PREFIX + path.slice(path.lastIndexOf("/") + 1)

const readOpenCamera = () => read(OPEN_CAMERA_KEY, OpenCamera)

function read<Output>(key: string, schema: v.GenericSchema<unknown, Output>): Output | null {
  const record = v.safeParse(v.pipe(v.string(), v.parseJson(), schema), mmkvInstance.getString(key))
  return record.success ? record.output : null
}

/** Drops the copies, complete or not, that the image picker was making of a shot when it was interrupted. */
async function withoutCopies(found: Required<PickedFile>[]): Promise<Required<PickedFile>[]> {
  const distinct: { file: Required<PickedFile>; start: Uint8Array }[] = []
  for (const file of [...found].sort((one, other) => other.size - one.size)) {
    const start = await files.read(file.path, 0, Math.min(file.size, COMPARED_BYTES))
    const isCopy = distinct.some(larger => start.every((byte, index) => byte === larger.start[index]))
    if (!isCopy) distinct.push({ file, start })
  }
  return distinct.map(({ file }) => file)
}
