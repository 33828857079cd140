/*
 * Checks the tail that `splitName` returns. An expected undefined stands for a null result, a name
 * that stays in one piece.
 */
import { cases } from "../../tests/cases"
import { splitName } from "./splitName"

cases("the end of a long name stays in sight and starts with a whole piece", name => splitName(name)?.tail, [
  ["short name.txt", undefined],
  ["Holiday in the mountains (director's cut) 2025.mov", "2025.mov"],
  ["A long name that ends in a bracket (2).pdf", ".pdf"],
  ["IMG_20260101_120000_burst.jpg", "burst.jpg"],
  ["דוח שנתי 2024.pdf", ".pdf"],
  ["תיקייה עם שם ארוך מאוד בלי סיומת", undefined]
])
