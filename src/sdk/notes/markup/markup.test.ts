/*
 * Checks how notes convert between plain text, rich HTML and checklist markup, and which preview
 * each type gets. The cases call pure string functions, so they need neither an account nor the
 * platform, and can run in any order.
 */
import { expect, test } from "vitest"
import { createNotePreviewFromContentText } from "../preview"
import { parser } from "./checklist"
import { asChecklist, convertNoteContent } from "./convert"

const EMPTY_CHECKLIST = '<ul data-checked="false"><li><br></li></ul>'

// Each conversion reads the result of the one before, so a loss at any step shows up in the final
// comparison. The text holds what HTML would swallow: blank lines, double spaces, a trailing line
// break, and entities and tags typed as text.
test("text survives every change of type", () => {
  const text = 'if a < b && c > d\n\n  - "AT&amp;T", 5 €  \n<b>x</b> &nbsp; <!-- y -->\n'
  const types = ["checklist", "rich", "md", "rich", "checklist", "code", "text"] as const
  let [content, from]: [string, (typeof types)[number]] = [text, "text"]
  for (const to of types) {
    content = convertNoteContent({ content, from, to })
    from = to
  }
  expect(content).toBe(text)
})

// Line breaks between blocks are dropped, but `<p><br></p>` gives one empty line, while the `<br>`
// that ends `<p>b<br></p>` adds none. In "5<sup>th</sup>" the letters have no superscript forms,
// so the word stays as it is.
test.each([
  ["<p>a</p><p>b</p>", "a\nb"],
  ["<p>a</p>\n<div>\n  <p><br></p>\n</div>\n<p>b<br></p>", "a\n\nb"],
  ["<h1>T</h1>x <b>y</b><i>z</i><ul><li>one</li><li>two</li></ul>", "T\nx yz\none\ntwo"],
  ['<p>a<!--StartFragment--> <a title="t" href="x">l&ouml;&#233;&lt;</a></p>', "a löé<"],
  ["<p>caf&eacute;&nbsp;&#x1F600; &#9999999; &unknown;</p >", "café 😀 \uFFFD &unknown;"],
  [`<p title="a > b" lang='>'>text</p>`, "text"],
  ["<style>p > b { color: red }</style><script>if (a <b) run()</script><p>text</p>", "text"],
  ["<pre><span>a</span>\n<span>b</span>\n</pre>", "a\nb"],
  ["<p>10<sup>-6</sup> CO<sub><b>2</b></sub> the 5<sup>th</sup> 3</p>", "10⁻⁶ CO₂ the 5th 3"],
  ["a < b\nx<y", "a < b\nx<y"]
])("the rich note %j converts to the plain text %j", (content, text) => {
  expect(convertNoteContent({ content, from: "rich", to: "text" })).toBe(text)
})

test("rows keep their text and checked state in the checklist markup", () => {
  // The ids must equal the positions, because `stringify` does not write them and `parse` numbers
  // the rows from 0.
  const rows = [
    { id: "0", checked: true, content: "</li> & <br>" },
    { id: "1", checked: false, content: "" }
  ]
  expect(parser.parse(parser.stringify(rows))).toEqual(rows)
  // The state belongs to the `ul`, so it applies to both a and b, until the next `ul` sets it
  // again.
  expect(
    parser.parse('<ul data-checked="true"><li>a</li><li>b</li></ul><ul data-checked="false"><li>c</li></ul>')
  ).toEqual([
    { id: "0", checked: true, content: "a" },
    { id: "1", checked: true, content: "b" },
    { id: "2", checked: false, content: "c" }
  ])
})

test.each([
  ["", EMPTY_CHECKLIST],
  ["<p><br></p>", EMPTY_CHECKLIST],
  ["milk\nbread", '<ul data-checked="false"><li>milk</li></ul><ul data-checked="false"><li>bread</li></ul>']
])("a checklist stored as %j opens with its text", (content, markup) => {
  expect(asChecklist(content)).toBe(markup)
})

const long = "x".repeat(200)
// The emoji takes two UTF-16 units: after 126 letters it still fits into 128, but after 127 it is
// left out whole instead of being cut in half.
test.each([
  ["text", "first\nsecond", "first"],
  ["text", `<b>${long}`, long.slice(0, 125)],
  ["text", `${long.slice(0, 127)}😀`, long.slice(0, 127)],
  ["rich", `<p>${long.slice(0, 126)}😀😀</p>`, `${long.slice(0, 126)}😀`],
  ["code", "if (a < b)", "if (a < b)"],
  ["rich", "<h1>Tom &amp; Ann</h1><p>one</p><p><br></p><p>two</p>", "Tom & Ann one"],
  ["rich", `<p><b>${long}</b></p>`, long.slice(0, 128)],
  ["checklist", `${EMPTY_CHECKLIST}<ul data-checked="true"><li> ${long} &lt; 3 </li></ul>`, `${long} < 3`],
  ["checklist", EMPTY_CHECKLIST, ""]
] as const)("the preview of the %s note %j is %j", (type, content, preview) => {
  expect(createNotePreviewFromContentText({ content, type })).toBe(preview)
})

// The assertion only proves that a result came back. Slowness shows up as a timeout of the test.
test("a malicious note of the maximum size is parsed quickly", () => {
  for (const piece of ["<p", "<!--", "<a '", "<div>", "&", "<br>", "</"]) {
    const content = piece.repeat(786_000 / piece.length)
    // The conversion would take minutes if the input were rescanned from every bracket.
    expect(convertNoteContent({ content, from: "rich", to: "checklist" })).toContain("<li>")
  }
})
