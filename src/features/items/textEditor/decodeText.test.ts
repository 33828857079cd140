/*
 * Checks both branches of the decoder: UTF-16 in either byte order, and Windows-1252.
 */
import { expect, test } from "vitest"
import { decodeText } from "./decodeText"

const TEXT = "Grüße, 你好 😀\r\n"

test("UTF-16 is recognised by its byte order mark", () => {
  const bytes = Buffer.from(`\uFEFF${TEXT}`, "utf16le")
  expect(decodeText(bytes)).toBe(TEXT)
  // `swap16` changes the buffer in place, so little-endian has to be checked first.
  expect(decodeText(bytes.swap16())).toBe(TEXT)
})

test("any other text is read as Windows-1252, however long it is", () => {
  // Repeated 1000 times, these 14 bytes exceed one block of 8192.
  const bytes = Buffer.from([0x47, 0x72, 0xfc, 0xdf, 0x65, 0x20, 0x80, 0x35, 0x20, 0x96, 0x20, 0x93, 0x9c, 0x94])
  expect(decodeText(Buffer.concat(Array<Buffer>(1000).fill(bytes)))).toBe("Grüße €5 – “œ”".repeat(1000))
})
