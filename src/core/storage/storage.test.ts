/*
 * Checks the offline file index, the key-value table and the thumbnail folder through the shared
 * `sqlite`, `files` and `paths` modules. The index tests write rows and files separately, because
 * `verify` compares the two.
 */
import { expect, test } from "vitest"
import { driveFile } from "../../../tests/driveFile"
import { files } from "@/device/files"
import type { DriveItem } from "@/worker/records"
import { cache } from "./cache"
import { paths } from "./paths"
import { sqlite } from "./sqlite"

const file = (uuid: string, name = "a.txt"): DriveItem => driveFile(name, { uuid })

test("the offline index keeps one row per file and drops files that no longer exist on disk", async () => {
  const { offlineFiles } = sqlite
  await offlineFiles.add(file("one"))
  // The same uuid again: the unique index makes `INSERT OR REPLACE` drop the first row, so only
  // the new name remains.
  await offlineFiles.add(file("one", "new name.txt"))
  await offlineFiles.add(file("two"))
  await files.write(`${paths.offlineFiles()}/one.tar.gz`, "x")
  // Deletes "two", which has no file. "one" stays, because `verify` compares only the part of a
  // file name before its first dot.
  await offlineFiles.verify()
  expect(await offlineFiles.list()).toEqual([file("one", "new name.txt")])
  await files.remove(`${paths.offlineFiles()}/one.tar.gz`)
  await offlineFiles.verify()
  expect(await offlineFiles.get("one")).toBeNull()
})

test("the offline index is encrypted, and an undecryptable row does not affect the others", async () => {
  const { offlineFiles, db } = sqlite
  for (const uuid of ["kept", "damaged"]) {
    await offlineFiles.add(file(uuid, "Divorce papers.txt"))
    await files.write(`${paths.offlineFiles()}/${uuid}.txt`, "x")
  }
  expect(JSON.stringify(await db.all("SELECT * FROM offline_files"))).not.toContain("Divorce")
  // This value did not come from `seal`. `list` has to skip it, and `verify` has to delete the row
  // although damaged.txt exists.
  await db.run("UPDATE offline_files SET item = '{}' WHERE uuid = 'damaged'")
  expect(await offlineFiles.list()).toEqual([file("kept", "Divorce papers.txt")])
  await offlineFiles.verify()
  expect([await offlineFiles.contains("kept"), await offlineFiles.contains("damaged")]).toEqual([true, false])
})

test("stored values are found by key prefix, without treating any character as a wildcard", async () => {
  // In a LIKE pattern, the underscore would match any character, and "a_b:" would also find
  // "aXb:3".
  await sqlite.kvAsync.set([
    { key: "a_b:1", value: "1" },
    { key: "a_b:2", value: "2" },
    { key: "aXb:3", value: "3" }
  ])
  await sqlite.kvAsync.remove(["a_b:2"])
  expect(await sqlite.kvAsync.entries("a_b:")).toEqual([{ key: "a_b:1", value: "1" }])
  await sqlite.clearAsync()
  expect(await sqlite.kvAsync.entries("")).toEqual([])
})

test("a cleared folder is empty, and is recreated on next use", async () => {
  cache.availableThumbnails.set("one", "somewhere")
  await files.write(`${paths.thumbnails()}/one.png`, "x")
  await paths.clearThumbnails()
  expect(cache.availableThumbnails.size).toBe(0)
  // The path is spelled out here and checked first, because calling `paths.thumbnails()` creates
  // the folder again.
  expect(await files.exists(`${files.documents}/orvexv3_thumbnails_v3`)).toBe(false)
  expect(await files.exists(paths.thumbnails())).toBe(true)
  expect(await files.list(paths.thumbnails())).toEqual([])
})
