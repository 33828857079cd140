/*
 * Checks both limits of grouping: 119 seconds apart passes, 121 seconds fails, and 40 seconds
 * across a change of hour fails as well.
 */
import { cases } from "../../../tests/cases"
import { isTimestampSameMinute } from "./isTimestampSameMinute"

cases(
  "messages stand together for two minutes of one hour",
  ([a, b]: string[]) => {
    // A date and time without an offset is read as local time, the zone in which `getHours` also
    // works.
    const at = (time: string) => new Date(`2024-05-01T${time}`).getTime()
    return isTimestampSameMinute(at(a!), at(b!))
  },
  [
    [["10:00:05", "10:02:04"], true],
    [["10:00:05", "10:02:06"], false],
    [["10:59:30", "11:00:10"], false]
  ]
)
