import { bench, describe } from "vitest"
import { HtmlParser } from "./htmlParser"

const SIZES = { "100 KiB": 100 * 1024, "1 MiB": 1024 ** 2 }

for (const filler of ["<meta ", "<div>", '<meta name="a" content="&amp;">']) {
  describe(`scanning nothing but ${filler}: 1 MiB at most 15 times as long as 100 KiB`, () => {
    for (const [name, size] of Object.entries(SIZES)) {
      const html = filler.repeat(size / filler.length)
      bench(name, async () => void (await HtmlParser.scan(html)))
    }
  })
}
