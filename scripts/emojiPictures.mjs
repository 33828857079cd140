import { copyFileSync, existsSync, mkdirSync, readFileSync, renameSync } from "node:fs"
import { createRequire } from "node:module"
import { join } from "node:path"
import { ROOT } from "./run.mjs"

export const EMOJI_TABLE = join(ROOT, "src/features/chats/emojis/table.json")

/** The local platform serves this folder. A real content server needs a copy of it under /emojis/. */
const FOLDER = join(ROOT, ".cache/emojis")
const SIZE = 96

/** Renders the pictures of the emoji table that are still missing. */
export async function drawEmojis() {
  mkdirSync(FOLDER, { recursive: true })
  // The licence of the pictures has to accompany every copy.
  copyFileSync(join(ROOT, "NOTICES.txt"), join(FOLDER, "NOTICES.txt"))

  const missing = Object.entries(JSON.parse(readFileSync(EMOJI_TABLE, "utf8")))
    .map(([name, picture]) => ({ path: join(FOLDER, `${name.toLowerCase()}.webp`), picture }))
    .filter(({ path }) => !existsSync(path))
  if (missing.length === 0) return

  const { default: sharp } = await import("sharp")
  const set = createRequire(import.meta.url)("@iconify-json/fluent-emoji-flat/icons.json")
  await Promise.all(
    missing.map(async ({ path, picture }) => {
      const { body, width = set.width, height = set.height } = set.icons[picture]
      const size = `width="${SIZE}" height="${SIZE}" viewBox="0 0 ${width} ${height}"`
      const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${body}</svg>`
      // Write to a temporary file first, so that an interrupted build leaves no partial picture that the next one would
      // skip.
      const partial = `${path}.${process.pid}`
      await sharp(Buffer.from(svg)).webp({ lossless: true }).toFile(partial)
      renameSync(partial, path)
    })
  )
}
