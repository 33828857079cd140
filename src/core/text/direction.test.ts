/*
 * Checks how invisible direction characters and line breaks in a text are closed, removed or
 * replaced.
 */
import { cases } from "../../../tests/cases"
import { endDirections, singleLine, withoutReordering } from "./direction"

const [RLO, LRI, PDF, PDI] = ["\u202e", "\u2066", "\u202c", "\u2069"]

// Both nested cases expect PDI before PDF. A PDI also ends an override opened inside its isolate,
// so this order suits either nesting.
cases("a text ends the directions that it sets, the inner ones first", endDirections, [
  ["plain, עברית", "plain, עברית"],
  [`${RLO}a`, `${RLO}a${PDF}`],
  [`${RLO}${LRI}a`, `${RLO}${LRI}a${PDI}${PDF}`],
  [`${LRI}${RLO}a`, `${LRI}${RLO}a${PDI}${PDF}`]
])

cases("a name reads in the order of its letters", withoutReordering, [
  [`holiday ${RLO}gpj.exe`, "holiday gpj.exe"],
  ["\u2067jpg\u200f.exe", "jpg.exe"],
  ["\u2068דוח\u2069.pdf", "\u2068דוח\u2069.pdf"],
  ["\u200fדוח.pdf", "\u200fדוח.pdf"]
])

cases("a name stays on one line", singleLine, [
  ["Ada Lovelace", "Ada Lovelace"],
  ["photo.jpg \r\n\u2028 .exe\n", "photo.jpg .exe"]
])
