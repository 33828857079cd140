/*
 * Runs small pieces of HTML through extraction and summary and compares the fields that a card
 * shows. The table covers how text is decoded, which of several sources wins and which picture
 * addresses are accepted. A second test moves the boundary between two slices of the scan through
 * a group of tags.
 */
import { expect, test } from "vitest"
import { extractMetadata, type PageMetadataSummary, summarize } from "./webpageMetadata"

const LINK = "https://example.test/news/today.html"

/**
 * A row names only the fields it is about, since toMatchObject ignores the others. An expected ""
 * does assert that the field is empty. The 2048 in the row with the very long title is the
 * parser's MAX_VALUE_LENGTH.
 */
const pages: [what: string, html: string, expected: Partial<PageMetadataSummary>][] = [
  ["an apostrophe", `<meta property="og:title" content="It's here &amp; now">`, { title: "It's here & now" }],
  ["attributes in any order and case", `<META CONTENT = 'Say "hi"' Name=Description />`, { description: 'Say "hi"' }],
  ["a title over lines", "<title>\n  One\n  &lt;two&gt; &#x1F600; </title>", { title: "One <two> 😀" }],
  ["a script in its title", "<title><script>a()</script></title>", { title: "<script>a()</script>" }],
  ["a second title", "<title>Page</title><svg><title>Icon</title></svg>", { title: "Page" }],
  ["a title that never ends", "<title>Page <p>and all the rest", { title: "" }],
  ["a very long title", `<title>${"x".repeat(100_000)}</title>`, { title: "x".repeat(2048) }],
  [
    "tags in comments and scripts",
    `<!-- <title>No</title> --><script>"<meta name='description' content='No'>"</script><title>Yes</title>`,
    { title: "Yes", description: "" }
  ],
  ["two titles", `<title>Plain</title><meta property="og:title" content="Social">`, { title: "Social" }],
  [
    "a title for one network too",
    `<meta name="twitter:title" content="Short"><title>Plain</title>`,
    { title: "Plain" }
  ],
  ["only a title for one network", `<meta name="twitter:title" content="Short">`, { title: "Short" }],
  [
    "a relative picture after a longer key",
    `<meta property="og:image:width" content="600"><meta property="og:image" content="../a b.png">`,
    { image: "https://example.test/a%20b.png" }
  ],
  [
    "a picture on the device",
    `<meta property="og:image" content="file:///secret.png"><meta name="twitter:image" content="//cdn.test/a.png">`,
    { image: "https://cdn.test/a.png" }
  ],
  [
    "pictures on hosts without a public name",
    `<meta property="og:image" content="https://192.168.0.1/a.png"><meta name="twitter:image" content="https://router/a">`,
    { image: "" }
  ],
  ["a picture that is no address", `<meta property="og:image" content="https://">`, { image: "" }]
]

test.each(pages)("reads a page with %s", async (_what, html, expected) => {
  expect(summarize(await extractMetadata(html, LINK))).toMatchObject(expected)
})

test("a value is read whole wherever the scan pauses within it", async () => {
  // The character references split each value into several tokenizer callbacks, and the boundary
  // also falls inside the references themselves.
  const tags = `<title>A &amp; B</title><meta name="description" content="C &lt; D">`
  for (let inFirstSlice = 0; inFirstSlice <= tags.length; inFirstSlice++) {
    // The padding relies on the parser's SLICE_LENGTH of 32 * 1024 and leaves exactly inFirstSlice
    // characters of the tags in the first slice. At 0 all tags are in the second slice, and at
    // tags.length they all fit in the first.
    const html = " ".repeat(32 * 1024 - inFirstSlice) + tags
    expect(await extractMetadata(html, LINK)).toMatchObject({ title: "A & B", description: "C < D" })
  }
})
