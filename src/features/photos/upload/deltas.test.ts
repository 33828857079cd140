/*
 * Checks how assets are compared with remote files, which names they get and which files are left
 * to a content check. Small builders turn name and time pairs into assets and files, and plan
 * renders the resulting deltas as short texts. The later tests also store matches or compared
 * albums first, because findDeltas decides differently once the memory knows an asset, a file or
 * an album. They load the memory again for each comparison, so the order of storing and comparing
 * matters.
 */
import { beforeEach, expect, test } from "vitest"
import { assetKey, loadAssetMemory, rememberMatches, replaceMatches } from "./assetMemory"
import { possibleNames } from "./assetNames"
import { type CameraUploadDelta, findDeltas, findDoubtfulMatches, type RemoteFile } from "./deltas"
import type { CameraUploadItem } from "./localItems"

/**
 * The 123 milliseconds matter: a time that is a whole second agrees with any time in that second,
 * so a round number here would hide the millisecond rules.
 */
const T1 = 1_700_000_000_123
const T2 = T1 + 60_000
/** The time of a system that only knows the second. */
const toSecond = (time: number) => time - (time % 1000)

/**
 * Without a time, the asset or file gets 0, which the comparison treats as unknown.
 */
type Named = [name: string, creation?: number]

/**
 * Every asset belongs to the section "Camera", which the tests of compared albums refer to by that
 * id.
 */
const asset = (id: string, [filename, time = 0]: Named): CameraUploadItem => ({
  asset: { id, filename, creationTime: time, modificationTime: time },
  albumTitle: "",
  key: assetKey(id, time),
  section: "Camera",
  creation: time,
  lastModified: time
})
/**
 * The uuid is the position in the list, so "unless it is 1" means the second remote file. There is
 * no hash, so findDeltas cannot find these files by time alone, only by name or through the
 * memory.
 */
const file = ([name, creation = 0]: Named, index: number): RemoteFile => {
  return { uuid: String(index), name, creation, lastModified: creation, size: 1 }
}

/** For example "a: a.jpg, unless it is 0" for asset "a" that is uploaded unless file 0 has the same content. */
const describe = ({ item, name, similarFiles }: CameraUploadDelta): string =>
  [`${item.asset.id}: ${name}`, ...similarFiles.map(({ uuid }) => `unless it is ${uuid}`)].join(", ")

/** Returns what is left to do for each asset. Assets are called "a", "b" and so on. */
async function plan(local: Named[], remote: Named[]): Promise<string[]> {
  // The ids come from four letters, so a plan can hold at most four distinct assets. An empty
  // result means that each asset was either remembered or matched by name and time, since matches
  // are not returned here.
  const items = local.map((named, index) => asset("abcd".charAt(index), named))
  return findDeltas(items, { files: remote.map(file), memory: await loadAssetMemory() }).deltas.map(describe)
}

// Ids such as "a" and "0" recur in these tests. A match left over from an earlier test would make
// findDeltas skip an asset that should be compared.
beforeEach(() => replaceMatches([]))

test("the three possible file names of an asset keep their format", () => {
  // The xxHash32 of "abc" is a published test vector.
  expect(possibleNames({ id: "abc", filename: "/IMG.1.JPG", creationTime: T1 })).toEqual([
    "IMG.1.JPG",
    "IMG.1_1700000000123.JPG",
    "IMG.1_32d153ff.JPG"
  ])
  // The leading dot does not start an extension, so the time goes to the end instead of in front
  // of ".hidden".
  expect(possibleNames({ id: "abc", filename: ".hidden", creationTime: 0 })[1]).toBe(".hidden_0")
})

// prettier-ignore
test.each<[string, Named[], Named[], string[]]>([
  ["the same name in another case and the same time is saved", [["A.JPG", T1]], [["a.jpg", T1]], []],
  ["the second is enough if one side knows no more", [["a.jpg", T1], ["b.jpg", toSecond(T1)]], [["a.jpg", toSecond(T1)], ["b.jpg", T1]], []],
  ["another millisecond leaves it to the content", [["a.jpg", T1]], [["a.jpg", T1 + 1]], [`a: a_${T1}.jpg, unless it is 0`]],
  ["a name in another Unicode form is the same name", [["e\u0301.jpg", T1]], [["\u00e9.jpg", T1]], []],
  ["an unknown time on one side leaves it to the content", [["a.jpg", 0], ["b.jpg", T1]], [["a.jpg", T1], ["b.jpg"]], ["a: a_0.jpg, unless it is 0", `b: b_${T1}.jpg, unless it is 1`]],
  ["another time means that the name is taken", [["a.jpg", T2]], [["a.jpg", T1]], [`a: a_${T2}.jpg, unless it is 0`]],
  ["any of several files of one name may match", [["a.jpg", T2]], [["a.jpg", T1], ["a.jpg", T2]], []],
  ["a photo is found under its second name once the first is free", [["a.jpg", T2]], [[`a_${T2}.jpg`, T2]], []],
  ["a time within the same second finds a file whose name has the time", [["a.jpg", toSecond(T2)]], [[`a_${T2}.jpg`, T2]], []],
  ["a number that is not the file's time belongs to the name", [["a.jpg", T2]], [["a_2000000000.jpg", T2]], ["a: a.jpg"]],
  ["an older namesake does not displace a saved photo", [["a.jpg", T1], ["a.jpg", T2]], [["a.jpg", T2]], [`a: a_${T1}.jpg, unless it is 0`]],
  ["two assets of one name and second leave it to the content", [["a.jpg", T1], ["a.jpg", T1]], [["a.jpg", T1]], [`a: a_${T1}.jpg, unless it is 0`, `b: ${possibleNames(asset("b", ["a.jpg", T1]).asset)[2]}, unless it is 0`]],
  ["two files of one name and second leave it to the content", [["a.jpg", T1]], [["a.jpg", T1], [`a_${T1}.jpg`, T1]], [`a: ${possibleNames(asset("a", ["a.jpg", T1]).asset)[2]}, unless it is 0, unless it is 1`]],
  ["a third name that was made from another id leaves it to the content", [["a.jpg", T1]], [["a_32d153ff.jpg", T1]], ["a: a.jpg, unless it is 0"]],
  ["deltas come oldest first", [["a.jpg", T2], ["b.jpg", T1]], [], ["b: b.jpg", "a: a.jpg"]],
  [
    "a third namesake gets the hashed name",
    [["x.jpg", T1], ["X.JPG", T1], ["x.jpg", T1]], [],
    ["a: x.jpg", `b: X_${T1}.JPG`, `c: ${possibleNames(asset("c", ["x.jpg", T1]).asset)[2]}`]
  ],
  [
    "an asset without a free name still counts as missing",
    [["x.jpg", T1]], possibleNames(asset("a", ["x.jpg", T1]).asset).map(name => [name, T2]),
    ["a: null, unless it is 0, unless it is 1, unless it is 2"]
  ]
])("%s", async (_, local, remote, expected) => expect(await plan(local, remote)).toEqual(expected))

test("a file that was made from one asset is another one only by its content, and a renamed file is still found", async () => {
  // The next plan finds file 0 by its remembered uuid, so its new name is never compared.
  await rememberMatches([{ item: asset("a", ["a.jpg", T1]), file: { uuid: "0" } }])
  expect(await plan([["a.jpg", T1]], [["holiday.jpg", T1]])).toEqual([])
  // The original has been deleted, and its edited copy has the same name and time.
  const copy = asset("copy", ["a.jpg", T1])
  // Name and time agree, but the memory already knows file 0 from asset "a". That rules out a
  // match, and one such file is far too few to look like a restored phone.
  const { deltas } = findDeltas([copy], { files: [file(["a.jpg", T1], 0)], memory: await loadAssetMemory() })
  expect(deltas.map(describe)).toEqual([`copy: a_${T1}.jpg, unless it is 0`])
})

test("once an album has been compared, only the content decides", async () => {
  const [before, after] = [asset("a", ["a.jpg", T1]), asset("b", ["b.jpg", T2])]
  // The matches found here are not stored, so each call depends only on the albums marked as
  // compared before it.
  const find = async () => {
    const files = [file(["a.jpg", T1], 0), file(["b.jpg", T2], 1)]
    return findDeltas([before, after], { files, memory: await loadAssetMemory() }).deltas.map(describe)
  }
  // Only the assets since the activation have been compared, so the others are still compared for the first time.
  await rememberMatches([], [{ id: "Camera", from: T2 }])
  // The start is inclusive: "b" was created exactly at T2 and is left to the content, while "a" is
  // older and still matches by name and time.
  expect(await find()).toEqual([`b: b_${T2}.jpg, unless it is 1`])
  await rememberMatches([], [{ id: "Camera", from: -Infinity }])
  // With no lower limit "a" counts as compared too, so its name is taken and it moves to its
  // second one.
  expect(await find()).toEqual([`a: a_${T1}.jpg, unless it is 0`, `b: b_${T2}.jpg, unless it is 1`])
})

test("a match that ignores the milliseconds is doubted until its own album has been compared", async () => {
  const files = [file(["a.jpg", T1 + 1], 0), file(["b.jpg", toSecond(T1)], 1), file(["c.jpg", T2], 2)]
  // All three assets have the time T1, so only the files' times differ.
  const items = files.map(({ name }, index) => asset(String(index), [name, T1]))
  await rememberMatches(items.map((item, index) => ({ item, file: files[index]! })))
  const find = async () => findDoubtfulMatches(items, files, await loadAssetMemory()).map(({ file }) => file.uuid)
  await rememberMatches([], [{ id: "Another album", from: -Infinity }])
  // File 0 is one millisecond off within the same second, and neither time is a whole second. File
  // 1 has a whole second and therefore agrees, and file 2 is a minute later, which ignoring
  // milliseconds cannot explain. Comparing another album settles nothing for "Camera".
  expect(await find()).toEqual(["0"])
  await rememberMatches([], [{ id: "Camera", from: -Infinity }])
  expect(await find()).toEqual([])
})

test("on a restored phone, whose assets have new ids, names and times are enough again", async () => {
  // The shared time is harmless because the names differ, which keeps each pair of asset and file
  // unique. Thirty is above the minimum of 20 assets for a restored phone.
  const names = Array.from({ length: 30 }, (_, index): Named => [`${index}.jpg`, T1])
  const files = names.map(file)
  await rememberMatches(names.map((named, index) => ({ item: asset(`old ${index}`, named), file: files[index]! })))
  const restored = names.map((named, index) => asset(`new ${index}`, named))
  const { deltas, matches, isMemoryForeign } = findDeltas(restored, { files, memory: await loadAssetMemory() })
  // All 30 files are known under old ids and no asset is recognised, so findDeltas runs again with
  // an empty memory and accepts the files that the former memory knows.
  expect([deltas, matches.length, isMemoryForeign]).toEqual([[], 30, true])
  // On a phone that still has some of its saved photos, assets like the others are new pictures, such as edited copies.
  const kept = names.slice(0, 5).map((named, index) => asset(`old ${index}`, named))
  // Five assets are recognised and 25 files are known from other assets. The limit is a tenth of
  // 25, which is 2.5, so the phone does not count as restored and the 25 assets are left to the
  // content.
  const edited = findDeltas([...kept, ...restored.slice(5)], { files, memory: await loadAssetMemory() })
  expect([edited.deltas.length, edited.matches, edited.isMemoryForeign]).toEqual([25, [], false])
})

test("a trashed photo counts as saved for the asset that it was made from only, and its name is free", async () => {
  const trashed = [file(["a.jpg", T1], 0)]
  const find = async (id: string) => {
    const { deltas, matches } = findDeltas([asset(id, ["a.jpg", T1])], {
      files: [],
      trashed,
      memory: await loadAssetMemory()
    })
    // Storing the match makes the later calls differ: "a" is then found by uuid, and the file is
    // no longer a candidate for "b".
    await rememberMatches(matches)
    return deltas.map(describe)
  }
  // The calls must run in this order. If "b" came first, the still unknown trashed file would
  // match it by name and time.
  expect([await find("a"), await find("a"), await find("b")]).toEqual([[], [], ["b: a.jpg"]])
})
