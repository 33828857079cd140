import { existsSync, readFileSync, writeFileSync } from "node:fs"
import { createRequire } from "node:module"
import { gemoji } from "gemoji"
import { EMOJI_TABLE } from "./emojiPictures.mjs"

// node scripts/emojiTable.mjs
// Adds emojis to the table that maps their names to their pictures. Existing entries never change, because sent messages
// contain their ids.

const SKIPPED_CATEGORIES = ["Symbols", "Flags"]
const CLOCK_FACE = /[\u{1f550}-\u{1f567}]/u
/** A sequence that starts with a man or a woman, or ends with a gender sign. The neutral form is enough. */
const GENDERED_FORM = /^[\u{1f468}\u{1f469}]\u200d|\u200d[\u2640\u2642]/u
/** An emoji id needs at least three characters and one letter, or parts of "10:30:15" would turn into pictures. */
const VALID_ID = /^(?!\d+$)[a-z0-9]{3,}$/

const picturesByCodePoints = createRequire(import.meta.url)("@iconify-json/fluent-emoji-flat/chars.json")

const table = existsSync(EMOJI_TABLE) ? JSON.parse(readFileSync(EMOJI_TABLE, "utf8")) : {}
const takenIds = new Set(Object.keys(table).map(name => name.toLowerCase()))
const takenPictures = new Set(Object.values(table))

for (const { emoji, names, category } of gemoji) {
  const picture = pictureOf(emoji)
  if (!picture || takenPictures.has(picture)) continue
  if (SKIPPED_CATEGORIES.includes(category) || CLOCK_FACE.test(emoji) || GENDERED_FORM.test(emoji)) continue
  const name = names.map(toName).find(each => VALID_ID.test(each.toLowerCase()) && !takenIds.has(each.toLowerCase()))
  if (!name) continue
  table[name] = picture
  takenIds.add(name.toLowerCase())
  takenPictures.add(picture)
}

writeFileSync(EMOJI_TABLE, `${JSON.stringify(table, null, 2)}\n`)
process.stdout.write(`The table has ${takenIds.size} emojis.\n`)

/**
 * Looks up an emoji's picture both with and without its variation selector, because the picture set uses both forms.
 */
function pictureOf(emoji) {
  const codePoints = [...emoji].map(character => character.codePointAt(0).toString(16))
  const withoutSelectors = codePoints.filter(codePoint => codePoint !== "fe0f")
  return [codePoints, withoutSelectors, [...withoutSelectors, "fe0f"]]
    .map(variant => picturesByCodePoints[variant.join("-")])
    .find(Boolean)
}

/** "heart_eyes" becomes "HeartEyes". */
function toName(shortName) {
  return shortName
    .split(/[^a-z0-9]+/)
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join("")
}
