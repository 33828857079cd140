/*
 * Checks which kind a file name gives and which two colours a folder gets, including the inputs
 * that fall back to a default.
 */
import { expect, test } from "vitest"
import { directoryColorToHex, shadeColor } from "./directoryColor"
import { fileKindOf } from "./fileKinds"

test("the last extension determines a file's icon, regardless of case", () => {
  // "Dockerfile" has no dot and so no extension, although "dockerfile" is a listed one. In
  // "x.tar.gz" only ".gz" counts, which is not listed.
  const kinds = {
    "notes.TXT": "text",
    "Photo.JPG": "image",
    "..notes.txt": "text",
    "old.7zip": "archive",
    "build.dockerfile": "code",
    "x.tar.gz": "other",
    ".bashrc": "other",
    Dockerfile: "other",
    "report.": "other",
    "song.wav": "other"
  }
  expect(Object.fromEntries(Object.keys(kinds).map(name => [name, fileKindOf(name)]))).toEqual(kinds)
})

test("a folder's colour is a known name or a full hex colour, and its tab is darker", () => {
  // The case of the default shows its path: unknown names are lower-cased with the rest, while an
  // invalid hex value returns the constant unchanged.
  const colors = {
    blue: ["#037aff", "#025ec4"],
    "#ABCDEF": ["#abcdef", "#849eb8"],
    Blue: ["#85bcff", "#6691c4"],
    constructor: ["#85bcff", "#6691c4"],
    "#abc": ["#85BCFF", "#6691c4"],
    "1#23456": ["#85BCFF", "#6691c4"]
  }
  for (const [color, pair] of Object.entries(colors)) {
    const front = directoryColorToHex(color)
    expect([front, shadeColor(front, 1.3)], color).toEqual(pair)
  }
})
