import { expect, test } from "vitest"
import { possibleNames } from "./assetNames"
import { findDeltas } from "./deltas"

const T1 = 1_700_000_000_123
const T2 = T1 + 60_000

type Named = [name: string, creation?: number]

/** Returns "id: name" for each asset that is still to be saved. Assets are called "a", "b" and so on. */
function plan(local: Named[], remote: Named[]): string[] {
  const items = local.map(([filename, time = 0], index) => {
    const asset = { id: "abcd".charAt(index), filename, creationTime: time, modificationTime: time }
    return { asset, albumTitle: "", creation: time, lastModified: time }
  })
  const files = remote.map(([name, creation], index) => ({ uuid: String(index), name, creation, size: 1 }))
  return findDeltas(items, files, () => false).map(({ item, name }) => `${item.asset.id}: ${name}`)
}

test("the three possible file names of an asset keep their format", () => {
  // The xxHash32 of "abc" is a published test vector.
  expect(possibleNames({ id: "abc", filename: "/IMG.1.JPG", creationTime: T1 })).toEqual([
    "IMG.1.JPG",
    "IMG.1_1700000000123.JPG",
    "IMG.1_32d153ff.JPG"
  ])
  expect(possibleNames({ id: "abc", filename: ".hidden", creationTime: 0 })[1]).toBe(".hidden_0")
})

// prettier-ignore
test.each<[string, Named[], Named[], string[]]>([
  ["the same name in another case and the same second is saved", [["A.JPG", T1]], [["a.jpg", T1 + 800]], []],
  ["a name in another Unicode form is the same name", [["e\u0301.jpg", T1]], [["\u00e9.jpg", T1]], []],
  ["an unknown time on either side counts as the same", [["a.jpg", 0], ["b.jpg", T1]], [["a.jpg", T1], ["b.jpg"]], []],
  ["another time means that the name is taken", [["a.jpg", T2]], [["a.jpg", T1]], [`a: a_${T2}.jpg`]],
  ["any of several files of one name may match", [["a.jpg", T2]], [["a.jpg", T1], ["a.jpg", T2]], []],
  ["a photo is found under its second name once the first is free", [["a.jpg", T2]], [[`a_${T2}.jpg`, T2]], []],
  ["a time within the same second finds a file whose name has the time", [["a.jpg", T2 - 100]], [[`a_${T2}.jpg`, T2]], []],
  ["a number that is not the file's time belongs to the name", [["a.jpg", T2]], [["a_2.jpg", T2]], ["a: a.jpg"]],
  ["an older namesake does not displace a saved photo", [["a.jpg", T1], ["a.jpg", T2]], [["a.jpg", T2]], [`a: a_${T1}.jpg`]],
  ["one file stands for one asset only", [["a.jpg", T1], ["a.jpg", T2]], [["a.jpg"]], [`b: a_${T2}.jpg`]],
  ["deltas come oldest first", [["a.jpg", T2], ["b.jpg", T1]], [], ["b: b.jpg", "a: a.jpg"]],
  [
    "a third namesake gets the hashed name",
    [["x.jpg", T1], ["X.JPG", T1], ["x.jpg", T1]], [],
    ["a: x.jpg", `b: X_${T1}.JPG`, `c: ${possibleNames({ id: "c", filename: "x.jpg", creationTime: T1 })[2]}`]
  ],
  [
    "an asset without a free name still counts as missing",
    [["x.jpg", T1]], possibleNames({ id: "a", filename: "x.jpg", creationTime: T1 }).map(name => [name, T2]),
    ["a: null"]
  ]
])("%s", (_, local, remote, expected) => expect(plan(local, remote)).toEqual(expected))
