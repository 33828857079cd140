import * as v from "valibot"
import { files } from "@/device/files"
import { type PickedFile, pickers } from "@/device/pickers"
import { simpleDate } from "../text/simpleDate"
import { extensionOf, sanitizeFileName } from "../utils/fileNames"
import { mmkvInstance } from "./mmkvInstance"
import { paths } from "./paths"

const OPEN_CAMERA_KEY = "cameraTarget"
const SHOT_PREFIX = "shot:"
/** Two different shots differ within this many bytes, because they start with their date or their first frame. */
const COMPARED_BYTES = 65_536

const ShotTarget = v.object({ type: v.picklist(["folder", "chat"]), uuid: v.string() })
const OpenCamera = v.object({ ...ShotTarget.entries, earlierFiles: v.array(v.string()) })
const Shot = v.object({ target: ShotTarget, path: v.string(), name: v.string(), size: v.number() })

/** Where the photos or the video from the camera go. */
export type ShotTarget = v.InferOutput<typeof ShotTarget>
/** A photo or video from the camera, and often the only copy of it. */
export type Shot = v.InferOutput<typeof Shot>

/** The files of the shots that this process delivers. */
const inHand = new Set<string>()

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
 * Names shots and remembers them until their upload has ended, which deletes their files. If the app is killed before, the
 * next start delivers them.
 */
export function keepShots({ type, uuid }: ShotTarget, taken: PickedFile[]): Shot[] {
  return taken.map(({ path, size }) => {
    const name = sanitizeFileName(`Photo-${simpleDate(Date.now())}`) + extensionOf(path)
    const shot = { target: { type, uuid }, path, name, size }
    inHand.add(path)
    mmkvInstance.set(SHOT_PREFIX + path, JSON.stringify(shot))
    return shot
  })
}

/** Returns the files that `claimShots` may need. Some may be empty, or still being written. */
export async function undeliveredFiles(): Promise<string[]> {
  return [...(await expectedShots()), ...interruptedShots()].map(({ path }) => path)
}

/**
 * Returns what was taken but not delivered, because the app has ended behind the camera or during an upload. A second call
 * returns nothing.
 */
export async function claimShots(): Promise<Shot[]> {
  const expected = readOpenCamera()
  forgetExpectedShots()
  const interrupted = interruptedShots()
  for (const { path } of interrupted) inHand.add(path)
  const claimed: Shot[] = []
  for (const shot of interrupted) {
    if (await files.exists(shot.path)) claimed.push(shot)
    else mmkvInstance.delete(SHOT_PREFIX + shot.path)
  }
  if (!expected) return claimed
  const taken = await withoutCopies((await expectedShots(expected)).filter(({ size }) => size > 0))
  const moved = taken.map(({ name, size }) => ({ path: `${paths.temporaryUploads()}/${name}`, size }))
  // The image picker deletes its files if it ends after all.
  await Promise.all(taken.map(({ path }, index) => files.move(path, moved[index]!.path)))
  return [...claimed, ...keepShots(expected, moved)]
}

/** Returns the files of a camera that the app has not heard from. */
async function expectedShots(expected = readOpenCamera()): Promise<Required<PickedFile>[]> {
  if (!expected) return []
  return (await pickers.cameraFiles()).filter(({ name }) => !expected.earlierFiles.includes(name))
}

/** Returns the shots of earlier processes. Those whose files are gone were delivered. */
function interruptedShots(): Shot[] {
  return mmkvInstance
    .getAllKeys()
    .filter(key => key.startsWith(SHOT_PREFIX) && !inHand.has(key.slice(SHOT_PREFIX.length)))
    .flatMap(key => read(key, Shot) ?? [])
}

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
