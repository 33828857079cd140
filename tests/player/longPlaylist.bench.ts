/*
 * Compares how much work the page does per frame while a track is dragged in a playlist of 50
 * tracks and in one of 2,000. Both playlists are stored before the test runs, and the short one is
 * measured first as the baseline.
 */
import { randomUUID } from "node:crypto"
import { afterAll, test } from "vitest"
import { busyTimeMeter } from "../busyTime"
import { reportRatio } from "../measure"
import { wav } from "./audioFiles"
import { dragTrack, openPlayer } from "./openPlayer"

const flow = await openPlayer()
const { page } = flow
afterAll(() => flow.close())

const [track] = await flow.storeTracks({ "any.wav": wav() })
for (const count of [50, 2000]) {
  // The entries all point to one uploaded file, and a fresh uuid keeps them apart as tracks.
  const tracks = Array.from({ length: count }, (_, index) => ({ ...track!, uuid: randomUUID(), name: `${index}.wav` }))
  await flow.storePlaylist(`${count} tracks`, tracks)
}

test("dragging a track", async () => {
  const few = await dragFrames("50 tracks")
  reportRatio("A frame while dragging one of 2,000 tracks, against 50", await dragFrames("2000 tracks"), few, 1.5)
})

/** Returns the page's work per frame in milliseconds, while the finger passes one row with each frame. */
async function dragFrames(playlist: string): Promise<number[]> {
  await flow.openPlaylists(playlist)
  const busyTime = await busyTimeMeter(page)
  const frames: number[] = []
  await dragTrack(page, "3.wav", 200, async touch => {
    for (let frame = 0; frame < 60; frame++) {
      // The finger swings between 200 and 500 in steps of 60: frames 0, 1, 5 and 6 give 200, 260,
      // 500 and 440.
      const y = 200 + 60 * Math.abs(5 - ((frame + 5) % 10))
      const move = async () => {
        await touch.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints: [{ x: 200, y }] })
        await page.evaluate(() => new Promise(requestAnimationFrame))
      }
      frames.push(await busyTime(move))
    }
  })
  return frames
}
