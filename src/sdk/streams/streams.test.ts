/*
 * Checks the Base64 conversions and the append function on real files, mostly through the SDK's
 * `utils.streams`. Each test gets a temporary folder of its own, so a listing of that folder also
 * shows whether a failure left something behind.
 */
import { mkdir, mkdtemp, readdir, readFile, rm, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { afterAll, beforeEach, expect, test } from "vitest"
import { platform } from "../../../tests/sdk/platform"
import { OrvexSDK } from "../orvexSDK"
import { Base64EncodeStream } from "./base64"

const { streams } = new OrvexSDK().utils
let folder: string
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), "orvex-sdk-"))
  // Vitest runs a function returned from `beforeEach` as the cleanup after the test.
  return () => rm(folder, { recursive: true })
})
afterAll(() => platform.close())

// The encoder works on groups of 3 bytes. 3072 divides evenly, 3071 leaves 2 bytes and 3073 leaves
// 1 for the final flush, and 0 checks that an empty file is still created.
test.each([0, 1, 3071, 3072, 3073, 100_000])("%i bytes survive encoding to Base64 and decoding", async length => {
  const [plain, text, back] = ["plain", "text", "back"].map(name => join(folder, name)) as [string, string, string]
  const bytes = Buffer.from(Array.from({ length }, (_, i) => (i * 7) % 256))
  await writeFile(plain, bytes)
  expect(await streams.encodeBase64({ inputFile: `file://${plain}`, outputFile: text })).toBe(text)
  expect(await readFile(text, "utf8")).toBe(bytes.toString("base64"))
  await streams.decodeBase64({ inputFile: text, outputFile: back })
  expect(bytes.equals(await readFile(back))).toBe(true)
})

test("chunks of any length are encoded as one continuous Base64 text", async () => {
  const encoder = new Base64EncodeStream()
  // "a" is held back until "bc" completes a group, "defg" yields "def" and keeps "g", and "gh" is
  // encoded with padding at the end.
  for (const piece of ["a", "bc", "", "defg", "h"]) encoder.write(Buffer.from(piece))
  encoder.end()
  expect(Buffer.concat(await encoder.toArray()).toString()).toBe(Buffer.from("abcdefgh").toString("base64"))
})

test("a failed append leaves the base file intact", async () => {
  const [input, base] = [join(folder, "input"), join(folder, "base")]
  await writeFile(input, "0123456789")
  await writeFile(base, "abcde")
  // The result is the size of the input, 10, and not the new total of 15.
  expect(await streams.append({ inputFile: input, baseFile: base })).toBe(10)
  await expect(streams.append({ inputFile: join(folder, "none"), baseFile: base })).rejects.toThrow("Input file")
  await expect(streams.append({ inputFile: base, baseFile: join(folder, "none") })).rejects.toThrow("Output file")
  await expect(streams.append({ inputFile: base, baseFile: base })).rejects.toThrow("itself")
  expect(await readFile(base, "utf8")).toBe("abcde0123456789")
})

test("a conversion never destroys its input, and a failed one leaves no output", async () => {
  const inputFile = join(folder, "folder", "input")
  await mkdir(join(folder, "folder"))
  await writeFile(inputFile, "no Base64!")
  // The input itself, its parent and its grandparent are all refused. An output path that is a
  // folder is removed before the conversion, which would take the input with it.
  for (const outputFile of [inputFile, join(folder, "folder"), folder]) {
    await expect(streams.encodeBase64({ inputFile, outputFile })).rejects.toThrow("The output would replace the input")
  }
  const outputFile = join(folder, "output")
  await expect(streams.decodeBase64({ inputFile, outputFile })).rejects.toThrow("not valid Base64")
  expect(await readFile(inputFile, "utf8")).toBe("no Base64!")
  // Neither the output nor an unfinished file remains next to the input's folder.
  expect(await readdir(folder)).toEqual(["folder"])
})
