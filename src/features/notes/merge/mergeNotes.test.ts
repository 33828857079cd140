/*
 * Checks that merging two edited versions of a note keeps what each side added and drops what one
 * side removed, for plain text, checklists and rich markup. The tables of cases hold a base, two
 * edits of it and the exact result, and one helper passes them to the merge as notes of a single
 * type. Small builders expand a shorthand into list and table markup, for the input as well as for
 * the expected output. The remaining tests cover a changed note type, texts that both authors can
 * have read, seeded random edits and very long notes.
 */
import { expect, test } from "vitest"
import type { NoteText, NoteType } from "@/worker/records"
import { addMissingWords, mergeNotes } from "./mergeNotes"

/**
 * The first element completes the test's title. An undefined base stands for an unknown one, which
 * differs from "", a known base without text. Own and theirs cannot be swapped without changing
 * many results, because their additions come first where both added at the same place.
 */
type Case = [what: string, base: string | undefined, own: string, theirs: string, merged: string]

/**
 * Skips the title and never reads the expected text, so callers that check the result in another
 * way pass "" for both. No shared texts are passed on, and all versions have the same type, so the
 * type of the result is left out.
 */
const merge = (type: NoteType, [, base, own, theirs]: Case) =>
  mergeNotes(
    base === undefined ? undefined : { content: base, type },
    { content: own, type },
    { content: theirs, type }
  ).content

/**
 * Results are compared character by character, so double spaces and empty lines in them count. Two
 * lines added behind "one" come out as "one\ntheirs\nmine", with theirs first. If both replaced
 * the same word, as in "Meet at six" and "Meet at seven", the whole line stays twice, again with
 * theirs first. With an unknown base the merge starts from no blocks at all, so "one" and "four"
 * stay once because both versions have them, and nothing counts as removed.
 */
const LINES: Case[] = [
  ["two first lines", "", "I bring twenty chairs", "Cake.", "Cake.\nI bring twenty chairs"],
  ["changes to neighbouring lines", "one\ntwo", "one!\ntwo", "one\ntwo?", "one!\ntwo?"],
  ["lines added at the end", "one", "one\nmine", "one\ntheirs", "one\ntheirs\nmine"],
  [
    "a line removed and another one changed",
    "one\ntwo\nthree",
    "two\nthree",
    "one\ntwo\nthree four",
    "two\nthree four"
  ],
  ["a changed line that the other removed", "one\ntwo words", "one\ntwo more words", "one", "one\ntwo more words"],
  [
    "words in one line",
    "We meet on Monday",
    "We all meet on Monday",
    "We meet on Monday at ten",
    "We all meet on Monday at ten"
  ],
  ["a word in progress", "I bring cha", "I bring chairs", "I bring cha and cake", "I bring chairs and cake"],
  ["words at the end of one line", "Menu:", "Menu: soup", "Menu: cake", "Menu: cake soup"],
  ["words that one typed in place of a word that both removed", "one two", "one ", "one three", "one  three"],
  ["words that both typed behind a space", "Menu: ", "Menu: soup", "Menu: cake", "Menu: cake soup"],
  ["the space behind a new word", "Menu: ", "Menu: soup ", "Menu:  cake", "Menu:  cake soup "],
  ["the space behind the cursor", "Menu: soup", "Menu: soup ", "Menu: soup cake", "Menu: soup  cake"],
  [
    "a new word that looks like one in progress, which both have completed",
    "Menu: so",
    "Menu: soup so",
    "Menu: soup cake",
    "Menu: soup cake so"
  ],
  [
    "a new word that looks like one in progress, which the other has removed",
    "Menu: so",
    "Menu: soup and so",
    "Menu: cake",
    "Menu: cake soup and so"
  ],
  [
    "words that one side has in an earlier state",
    "Menu:",
    "Menu: soup with bread an",
    "Menu: soup with bread and butter",
    "Menu: soup with bread and butter"
  ],
  [
    "words that the other has brought back in an earlier state, behind their own",
    "Menu:",
    "Menu: soup with bread and butter",
    "Menu: cake soup with bread an",
    "Menu: cake soup with bread and butter"
  ],
  [
    "words that the other has brought back in an earlier state, in front of their own",
    "Menu:",
    "Menu: soup with bread and butter",
    "Menu: soup with bre cake",
    "Menu: soup with bread and butter cake"
  ],
  [
    "words that one side continued after a space",
    "Menu:",
    "Menu: soup ",
    "Menu: soup and cake ",
    "Menu: soup and cake "
  ],
  [
    "words in a line that the other split",
    "one two three",
    "one two three four",
    "one\nmore two three",
    "one\nmore two three four"
  ],
  [
    "words in a line that the other split with two line breaks",
    "one two three",
    "one\n\ntwo three",
    "one two three four",
    "one\n\ntwo three four"
  ],
  ["words in a line that the other joined with the one above", "one\ntwo", "onetwo", "one\ntwo three", "onetwo three"],
  [
    "words at the end of a line that the other joined with the next one",
    "one\ntwo",
    "onetwo",
    "one more\ntwo",
    "one more two"
  ],
  ["a line between two that the other joined", "one\ntwo", "one two", "one\nmore\ntwo", "one\nmore\ntwo"],
  ["a word that both moved to a new line", "one two", "two\none", "more two\none", "more two\none"],
  [
    "words in a line of one word that the other moved and continued",
    "milk\nbread\nsalt",
    "milk please\nbread\nsalt",
    "bread\nsalt\nmilk for the cake",
    "bread\nsalt\nmilk for the cake please"
  ],
  [
    "words in a line that the other moved",
    "one\ntwo\nthree four",
    "three four\none\ntwo",
    "one\ntwo\nthree four five",
    "three four five\none\ntwo"
  ],
  ["a word that one side repeats", "milk\ntea", "milk\ntea\nmilk", "milk 2 l\ntea", "milk 2 l\ntea\nmilk"],
  [
    "the other copy of a word of which both removed one",
    "the cat and the dog",
    "cat and the dog barks",
    "Yes cat and the dog",
    "Yes cat and the dog barks"
  ],
  ["no removed line in which the other only removed a word", "one\ntwo three", "one", "one\ntwo", "one"],
  ["no removed word next to one that both have", "milk", "milk bread", "bread", "bread"],
  ["no removed line that the other split around an empty one", "one two\n", "", "one\n\ntwo", ""],
  ["no part of a removed line to which the other added nothing", "one two\n", "", "one more\ntwo", "one more"],
  ["no removed part of a line that the other moved away", "one two\nend", "end", "two\nend\none", "end"],
  [
    "no removed word in a part of a line that the other moved away",
    "one two three\nend",
    "one three\nend",
    "three\nend\none two",
    "three\nend\none"
  ],
  [
    "a moved line that starts like another one",
    "one\none two",
    "one two\none",
    "one two more\none",
    "one two more\none"
  ],
  [
    "the empty lines in front of a new one",
    "one two\n\nend",
    "one\n\ntwo\n\nnew\nend",
    "one two\n\nend more",
    "one\n\ntwo\n\nnew\nend more"
  ],
  ["one word replaced twice", "Meet at five", "Meet at six", "Meet at seven", "Meet at seven\nMeet at six"],
  ["a line continued by one side", "", "Cake and tea", "Cake", "Cake and tea"],
  ["a line continued by one side after a space", "", "Cake and tea", "Cake ", "Cake and tea"],
  ["different words with the same start", "", "c", "cake", "cake\nc"],
  [
    "a text that contains the own one already",
    "one\nold\ntwo",
    "one\nold\nmine\ntwo",
    "one\nmine\ntheirs\ntwo",
    "one\nmine\ntheirs\ntwo"
  ],
  ["the same line added twice", "one", "one\ntwo", "one\ntwo", "one\ntwo"],
  ["scripts without spaces", "我们见面", "我们明天见面", "我们见面吃饭", "我们明天见面吃饭"],
  [
    "white space",
    "\tif (a)\r\n\t\tb()",
    "\tif (a)\r\n\t\tb(1)",
    "\tif (a && c)\r\n\t\tb()",
    "\tif (a && c)\r\n\t\tb(1)"
  ],
  ["an unknown base", undefined, "one\ntwo\nfour", "one\nthree\nfour", "one\nthree\ntwo\nfour"]
]

// Vitest spreads a row over the parameters and puts its first element in place of %s. The rest
// parameter gathers the row again, so that it can be passed on as a whole and its last element
// compared.
test.each(LINES)("texts keep %s", (...row) => expect(merge("text", row)).toBe(row[4]))

/**
 * Turns "✓milk,bread" into two lists with one item each, the first with data-checked="true" and
 * the second with "false". The tick thus belongs to the list, not to the item. An empty text still
 * gives one blank row, because splitting "" returns one empty string. A comma cannot be part of a
 * row's text.
 */
const rows = (text: string) =>
  text
    .split(",")
    .map(row => `<ul data-checked="${row.startsWith("✓")}"><li>${row.replace("✓", "") || "<br>"}</li></ul>`)
    .join("")

/**
 * A tick is no new word. In the second case bread therefore goes, although the other side ticked
 * it after it had been removed here. In the first case the tick and the new words touch different
 * parts of the same row, so both stay.
 */
const ROWS: Case[] = [
  ["a tick and a change of the same row", "milk,bread", "✓milk,bread", "milk 2 l,bread", "✓milk 2 l,bread"],
  ["no removed row that the other ticked", "milk,bread", "milk", "milk,✓bread", "milk"],
  ["rows added at the same place", "milk", "milk,tea", "milk,salt", "milk,salt,tea"],
  ["two first rows", "", "tea", "salt", "salt,tea"]
]

test.each(ROWS)("checklists keep %s", (what, ...texts) => {
  // The expected text is expanded as well, so a case is written in shorthand throughout.
  const [base, own, theirs, merged] = texts.map(text => rows(text!)) as [string, string, string, string]
  expect(merge("checklist", [what, base, own, theirs, ""])).toBe(merged)
})

/**
 * Puts all texts into one list, unlike the checklist builder, which opens a list for each row. A
 * text can itself contain a list, which is how the cases below get nested ones.
 */
const item = (...texts: string[]) => `<ul>${texts.map(text => `<li><p>${text}</p></li>`).join("")}</ul>`
/**
 * Replacing a string changes only its first occurrence, so the outer list gets the tick and nested
 * ones stay as they are. One tick applies to all items of the list.
 */
const ticked = (tick: string, ...texts: string[]) => item(...texts).replace("<ul", `<ul data-checked="${tick}"`)
/**
 * Each argument is a row and "|" separates its cells, so "a||" gives three cells of which the last
 * two are blank.
 */
const table = (...rows: string[]) =>
  `<table><tbody>${rows
    .map(
      row =>
        `<tr>${row
          .split("|")
          .map(cell => `<td><p>${cell || "<br>"}</p></td>`)
          .join("")}</tr>`
    )
    .join("")}</tbody></table>`

/**
 * In the first case each line takes the tick from the side that changed it: a from own, c from
 * theirs. Neighbouring lists are joined only if their formats are equal, so the result has three
 * lists, and the new item shares the last one with c. In the case with cells of one row, the blank
 * cells look alike and only their position tells that "mine" belongs in the second and "theirs" in
 * the third.
 */
const BLOCKS: Case[] = [
  [
    "ticks that are stored with the list",
    ticked("false", "a", "b", "c"),
    ticked("true", "a") + ticked("false", "b", "c"),
    ticked("false", "a", "b two") + ticked("true", "c", "new"),
    ticked("true", "a") + ticked("false", "b two") + ticked("true", "c", "new")
  ],
  [
    "a format and words in one paragraph",
    "<p>one two</p>",
    "<p><strong>one two</strong></p>",
    "<p>one two three</p>",
    "<p><strong>one two</strong> three</p>"
  ],
  [
    "words in a paragraph that the other split",
    "<h1>one <em>two three</em></h1>",
    "<h1>one <em>two three</em> four</h1>",
    "<h1>one</h1><p><em>two</em></p><p><em>three</em></p>",
    "<h1>one</h1><p><em>two</em></p><p><em>three</em> four</p>"
  ],
  ["a heading and words in one line", "<p>one</p>", "<h1>one</h1>", "<p>one two</p>", "<h1>one two</h1>"],
  [
    "items of one list",
    item("a", "b"),
    item("a", "b", "mine"),
    item("first", "a", "b"),
    item("first", "a", "b", "mine")
  ],
  [
    "words in an item that the other split",
    item("one two three", "four"),
    item("one", "two three", "four"),
    item("one two three more", "four"),
    item("one", "two three more", "four")
  ],
  [
    "words in an item that the other indented",
    item("a", "one two"),
    `<ul><li><p>a</p>${item("one two")}</li></ul>`,
    item("a", "one two three"),
    `<ul><li><p>a</p>${item("one two three")}</li></ul>`
  ],
  [
    "no removed paragraph that the other made bold",
    "<p>a</p><p>b</p>",
    "<p>a</p>",
    "<p>a</p><p><strong>b</strong></p>",
    "<p>a</p>"
  ],
  ["two first items", item("<br>"), item("mine"), item("theirs"), item("theirs", "mine")],
  [
    "items of a nested list",
    "<ul><li><p>a</p></li></ul>",
    `<ul><li><p>a</p>${item("b")}</li></ul>`,
    item("a", "c"),
    `<ul><li><p>a</p>${item("b")}</li><li><p>c</p></li></ul>`
  ],
  [
    "cells of one row",
    table("a||", "||"),
    table("a|mine|", "||"),
    table("a||theirs", "||"),
    table("a|mine|theirs", "||")
  ],
  ["rows of a table", table("a|b"), table("a|b", "c|d"), table("e|f", "a|b"), table("e|f", "a|b", "c|d")],
  [
    "the markup of other clients",
    "<ul><li>a</li></ul>text <b>b</b>",
    `${item("a", "mine")}<p>text <strong>b</strong></p>`,
    "<ul><li>a</li></ul>text <b>b</b><br>c",
    `${item("a", "mine")}<p>text <strong>b</strong><br>c</p>`
  ],
  [
    "blanks, brackets and pictures",
    "<p>a</p>",
    '<p>a &lt;b&gt;&nbsp; <img src="x"></p>',
    "<p>c a</p>",
    '<p>c a &lt;b&gt;&nbsp; <img src="x"></p>'
  ],
  [
    "a word of which a part is bold",
    "<p>bold x</p>",
    "<p>bold x y</p>",
    "<p><strong>bo</strong>ld x</p>",
    "<p><strong>bo</strong>ld x y</p>"
  ],
  [
    "a tick in a task list",
    '<ul data-type="taskList"><li data-checked="false"><label><input type="checkbox"></label><div><p>a</p></div></li></ul>',
    '<ul data-type="taskList"><li data-checked="true"><label><input type="checkbox" checked="checked"></label><div><p>a</p></div></li></ul>',
    '<ul data-type="taskList"><li data-checked="false"><label><input type="checkbox"></label><div><p>a b</p></div></li></ul>',
    '<ul data-type="taskList"><li data-checked="true"><label><input type="checkbox" checked="checked"></label><div><p>a b</p></div></li></ul>'
  ]
]

test.each(BLOCKS)("rich notes keep %s", (...row) => expect(merge("rich", row)).toBe(row[4]))

test("a note whose type was changed elsewhere keeps the words that were typed meanwhile, and the other way round", () => {
  const base = { content: "milk", type: "text" } as const
  const typed = { content: "milk\ntea", type: "text" } as const
  const converted = { content: "<p>milk</p><p>bread</p>", type: "rich" } as const
  // Only one side differs from the base in type, and its type wins whichever side it is. The other
  // texts are converted to it before they are merged, so "tea" becomes a paragraph. Swapping the
  // sides changes only the order of the two added lines.
  const merged = mergeNotes(base, typed, converted)
  expect(merged).toEqual({ content: "<p>milk</p><p>bread</p><p>tea</p>", type: "rich" })
  expect(mergeNotes(base, converted, typed).content).toBe("<p>milk</p><p>tea</p><p>bread</p>")
})

// Both cases merge the same three notes and differ only in the text that both authors can have
// read. If that is "one", nobody can have continued the other's "2 kg of", so both lines stay. If
// it contains "2 kg of" as a line, the longer line replaces it.
test.each([
  ["a half-typed line stays beside a different one that begins in the same way", "one", "one\n2 kg of pears\n2 kg of"],
  ["a half-typed line that both can have read is replaced by its continuation", "one\n2 kg of", "one\n2 kg of pears"]
])("%s", (_what, read, merged) => {
  const [base, half, whole, shared] = ["one", "one\n2 kg of", "one\n2 kg of pears", read].map(content => {
    return { content, type: "text" as const }
  })
  expect(mergeNotes(base, half!, whole!, [shared!]).content).toBe(merged)
})

test("adding what a replaced version had removes nothing that it lacked", () => {
  const [base, version, current] = ["one two\nold", "one two mine\nnew", "one two\nold\ntheirs"].map(content => {
    return { content, type: "text" as const }
  })
  // The version no longer has "old", and an ordinary merge would remove it for that reason. Here
  // it has to stay, while "mine" and "new" are still added.
  expect(addMissingWords(base!, version!, current!).content).toBe("one two mine\nold\ntheirs\nnew")
})

test("adding what a version had to a table leaves the table's other rows", () => {
  const full = table("a|b", "c|d")
  const [base, version, current] = [full, `${table("a|b")}<p>new</p>`, `<p>theirs</p>${full}`].map(content => {
    return { content, type: "rich" as const }
  })
  // The version lacks the row with c and d, yet the table must come out whole, with the paragraphs
  // of both sides around it.
  expect(addMissingWords(base!, version!, current!).content).toBe(`<p>theirs</p>${full}<p>new</p>`)
})

test("random edits of two people lose none of their words, in any format", () => {
  for (let seed = 1; seed <= 300; seed++) {
    const random = randomFrom(seed)
    // Counts on through the base and both sides, so no word occurs twice within a seed and a lost
    // one cannot be hidden by a copy.
    let count = 0
    const edit = (lines: string[][], author: string): string[][] => {
      // Copies every line, because both sides are derived from the same base and the edits below
      // change the arrays in place.
      const edited = lines.map(line => [...line])
      for (let step = 0; step < 6; step++) {
        const word = `${author}${count++}`
        const at = Math.floor(random() * (edited.length + 1))
        const line = edited[at]
        const action = random()
        // The index can lie one past the last line, and then a line is always added. Otherwise 30
        // % of the steps insert a line, 10 % remove one and the rest put a word into it, which
        // replaces another one if the number is above 0.9.
        if (!line || action < 0.3) edited.splice(at, 0, [word])
        else if (action < 0.4) edited.splice(at, 1)
        else line.splice(Math.floor(random() * (line.length + 1)), action > 0.9 ? 1 : 0, word)
      }
      return edited
    }
    const type = (["text", "rich", "checklist"] as const)[seed % 3]!
    const write = (lines: string[][]): NoteText => ({ type, content: WRITERS[type](lines.map(line => line.join(" "))) })
    const base = edit(edit([], "base"), "base")
    const [own, theirs] = [edit(base, "own"), edit(base, "their")]
    const merged = mergeNotes(write(base), write(own), write(theirs))
    const words: string[] = merged.content.match(/\w+\d+/g) ?? []
    // Taken from the finished edits, so a word that its own author removed again is not expected.
    // Words of the base are left out, because either side may remove them.
    const added = [...own, ...theirs].flat().filter(word => !word.startsWith("base"))
    // The seed is in both arrays so that a failure shows which one to repeat. Two added words that
    // were glued together also fail, because the pattern reads them as one.
    expect([seed, added.filter(word => !words.includes(word))]).toEqual([seed, []])
  }
})

/**
 * These constants stand below the test that uses them, which works because its callback runs only
 * after the whole module was evaluated. Values that are passed to test.each are read at once and
 * must be declared above it.
 */
const WRITERS = {
  text: (lines: string[]) => lines.join("\n"),
  rich: (lines: string[]) => lines.map(line => `<p>${line || "<br>"}</p>`).join(""),
  checklist: (lines: string[]) => rows(lines.join(","))
}

/**
 * Returns the same sequence for the same seed, which the closure carries on from call to call. The
 * last step makes the value unsigned and divides it by 2 to the power of 32, so the result is at
 * least 0 and always below 1. The index calculations above rely on that.
 */
const randomFrom = (seed: number) => () => {
  seed = (seed + 0x6d2b79f5) | 0
  let value = Math.imul(seed ^ (seed >>> 15), 1 | seed)
  value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value
  return ((value ^ (value >>> 14)) >>> 0) / 4294967296
}

test.each([
  ["one paragraph of 140,000 words", 1, 140_000],
  ["99 long paragraphs", 99, 1400]
])("the longest rich notes can be merged: %s", (_what, paragraphs, words) => {
  const write = (author: string): string =>
    Array.from({ length: paragraphs }, (_, paragraph) => {
      const text = Array.from({ length: words }, (_, word) => `w${(word * word + paragraph) % 3001}`)
      // Each side replaces one word per paragraph, own near the start and theirs near the end. The
      // number of words stays the same, so the merged note must have exactly as many as the base.
      if (author) text.splice(author === "own" ? 5 : words - 5, 1, `${author}${paragraph}`)
      return `<p>${text.join(" ")}</p>`
    }).join("")
  const merged = merge("rich", ["", write(""), write("own"), write("their"), ""])
  expect(merged.match(/\b(own|their)\d+/g)).toHaveLength(2 * paragraphs)
  expect(merged.match(/\w+(?=[ <])/g)?.length).toBe(paragraphs * words)
})

test("two long texts are merged quickly, even if somebody fills one with the same few words", () => {
  // Repeats x0, x1 and x2, so almost every word or line has tens of thousands of equal candidates
  // in the other text.
  const long = (word: string, separator: string) =>
    Array.from({ length: 100_000 }, (_, i) => word + (i % 3)).join(separator)
  for (const separator of [" ", "\n"]) {
    const [base, own, theirs] = ["a", "b", "c"].map(
      word => `${word}${separator}${long("x", separator)}${separator}${word}`
    )
    // Each input has 300,003 characters: 200,000 for the words, 99,999 separators between them,
    // and a letter with a separator at either end. A result that lost part of the middle would be
    // too short.
    expect(merge("text", ["", base, own!, theirs!, ""]).length).toBeGreaterThan(300_000)
  }
})

test("a long text that somebody has replaced is merged quickly, even if each of its lines was changed elsewhere", () => {
  const write = (writeLine: (line: number) => string) =>
    Array.from({ length: 8000 }, (_, line) => writeLine(line)).join("\n")
  const own = write(line => `Soup for n${line} people`)
  const merged = merge("text", [
    "",
    write(line => `${line} milk bread salt`),
    own,
    write(line => `${line} milk bread`),
    ""
  ])
  // The other side only removed "salt" from each line, so nothing of the former lines may come
  // back beside the replacement. Comparing first and expecting true keeps a failure from printing
  // 8000 lines.
  expect(merged === own).toBe(true)
})
