import { cases } from "../../../tests/cases"
import { endDirections } from "./direction"

const [RLO, LRI, PDF, PDI] = ["\u202e", "\u2066", "\u202c", "\u2069"]

cases("a text ends the directions that it sets, the inner ones first", endDirections, [
  ["plain, עברית", "plain, עברית"],
  [`${RLO}a`, `${RLO}a${PDF}`],
  [`${RLO}${LRI}a`, `${RLO}${LRI}a${PDI}${PDF}`],
  [`${LRI}${RLO}a`, `${LRI}${RLO}a${PDI}${PDF}`]
])
