import * as v from "valibot"
import { files } from "@/device/files"
import { type PickedFile, pickers } from "@/device/pickers"
import { mmkvInstance } from "./mmkvInstance"
import { paths } from "./paths"

const KEY = "cameraTarget"
/** Two different shots differ within this many bytes, because they start with their date or their first frame. */
const COMPARED_BYTES = 65_536

const ShotTarget = v.object({ type: v.picklist(["folder", "chat"]), uuid: v.string() })
const OpenCamera = v.object({ ...ShotTarget.entries, earlierFiles: v.array(v.string()) })

/** Where the photos or the video from the camera go. */
export type ShotTarget = v.InferOutput<typeof ShotTarget>

/**
 * Call this before opening the camera. Android may end the app behind it, and what is taken then waits in a folder that
 * also has pictures which were picked for other places.
 */
export async function expectShots(target: ShotTarget): Promise<void> {
  const earlierFiles = (await pickers.cameraFiles()).map(({ name }) => name)
  mmkvInstance.set(KEY, JSON.stringify({ ...target, earlierFiles }))
}

export const forgetExpectedShots = (): void => mmkvInstance.delete(KEY)

/** Returns the files of a camera that the app has not heard from. Some may be empty, or still being written. */
export async function expectedShots(expected = readExpected()): Promise<Required<PickedFile>[]> {
  if (!expected) return []
  return (await pickers.cameraFiles()).filter(({ name }) => !expected.earlierFiles.includes(name))
}

/** Returns what was taken with such a camera, and where it should go. A second call returns nothing. */
export async function claimExpectedShots(): Promise<{ target: ShotTarget; shots: PickedFile[] } | null> {
  const expected = readExpected()
  if (!expected) return null
  forgetExpectedShots()
  const taken = await withoutCopies((await expectedShots(expected)).filter(({ size }) => size > 0))
  const shots = taken.map(({ name, size }) => ({ path: `${paths.temporaryUploads()}/${name}`, size }))
  // The image picker deletes its files if it ends after all.
  await Promise.all(taken.map(({ path }, index) => files.move(path, shots[index]!.path)))
  return { target: expected, shots }
}

function readExpected(): v.InferOutput<typeof OpenCamera> | null {
  const record = v.safeParse(v.pipe(v.string(), v.parseJson(), OpenCamera), mmkvInstance.getString(KEY))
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
