import { test } from "vitest"
import { compare, timed } from "../../../../../tests/measure"
import { HtmlParser } from "./htmlParser"

const SCANNED_BYTES = 5 * 1024 ** 2

test.each(["<meta ", "<div>", '<meta name="a" content="&amp;">'])("scanning a page of nothing but %s", async filler => {
  const scan = (size: number) => {
    const html = filler.repeat(size / filler.length)
    // Both sizes scan the same amount in all. A single short scan escapes most garbage collections and interruptions.
    return timed(() => HtmlParser.scan(html), Math.round(SCANNED_BYTES / size))
  }
  await compare(`Scanning 1 MiB of "${filler}", against 100 KiB`, {
    limit: 15,
    measured: scan(1024 ** 2),
    baseline: scan(100 * 1024)
  })
})
