/*
 * Checks how an inclusive byte range becomes a half-open window of chunk indices in a file of
 * three chunks, including ranges that reach outside the file.
 */
import { expect, test } from "vitest"
import { nodeHost } from "../../worker/host/node"
import { setHost } from "../host"

setHost(nodeHost({ address: "http://api.test" }))
/**
 * Imported dynamically, because static imports would be evaluated before `setHost` has run.
 */
const { UPLOAD_CHUNK_SIZE } = await import("../constants")
const { calculateChunkIndices } = await import("./chunks")

test.each([
  { range: "one byte into the second chunk", start: 0, end: UPLOAD_CHUNK_SIZE, window: [0, 2] },
  { range: "exactly the second chunk", start: UPLOAD_CHUNK_SIZE, end: 2 * UPLOAD_CHUNK_SIZE - 1, window: [1, 2] },
  { range: "beyond the last chunk", start: 9 * UPLOAD_CHUNK_SIZE, end: 10 * UPLOAD_CHUNK_SIZE, window: [3, 3] },
  { range: "from before the file", start: -1, end: 0, window: [0, 1] }
])('the chunk indices are correct for the range "$range"', ({ start, end, window }) => {
  expect(calculateChunkIndices({ start, end, chunks: 3 })).toEqual(window)
})
