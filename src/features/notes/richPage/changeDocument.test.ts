/*
 * Checks that `changeDocument` produces the wanted document and keeps the cursor at its word. A
 * "|" in the first text sets the cursor, and another is typed into the result to show where the
 * cursor ended up.
 */
import { getSchema, type JSONContent } from "@tiptap/core"
import { EditorState, TextSelection } from "@tiptap/pm/state"
import { StarterKit } from "@tiptap/starter-kit"
import { expect, test } from "vitest"
import { changeDocument } from "./changeDocument"

const schema = getSchema([StarterKit])

// Tests write a document as one line per paragraph. "- " starts a list item, "# " a heading, and "|" is the cursor.
function documentOf(text: string) {
  // Each "- " line becomes a bullet list of its own, so two such lines are two lists with one item
  // each.
  const content = text.split("\n").map((line): JSONContent => {
    const words = line.replace(/^(- |# )/, "")
    const block = (type: string) => ({ type, content: words === "" ? [] : [{ type: "text", text: words }] })
    if (line.startsWith("- "))
      return { type: "bulletList", content: [{ type: "listItem", content: [block("paragraph")] }] }
    return block(line.startsWith("# ") ? "heading" : "paragraph")
  })
  return schema.nodeFromJSON({ type: "doc", content })
}

test.each([
  ["one tw|o", "zero\none two three", "zero\none tw|o three"],
  ["one tw|o", "# zero one two", "# zero one tw|o"],
  ["one\ntwo|\nthree", "three\nfour", "|three\nfour"],
  ["- one\n- my wor|d\nend", "- one\n- my word too\nthe end", "- one\n- my wor|d too\nthe end"],
  ["a b| c", "x b y", "x b| y"],
  ["|", "one", "|one"],
  ["my wor|", "my wor and yours", "my wor| and yours"]
])("in %j, the cursor stays at its word when the text becomes %j", (before, after, expected) => {
  const marked = documentOf(before)
  // Text starts at position 1 or later, so 0 means that no marker was found. In "one tw|o" the
  // marker is at 1 + 6 = 7.
  let cursor = 0
  marked.descendants((node, position) => {
    if (node.text?.includes("|")) cursor = position + node.text.indexOf("|")
  })
  const doc = documentOf(before.replace("|", ""))
  const state = EditorState.create({ doc, selection: TextSelection.create(doc, cursor || 1) })
  const change = changeDocument(state.tr, documentOf(after))
  // This comparison must come first, because `insertText` changes the same transaction.
  expect(change.doc.toJSON()).toEqual(documentOf(after).toJSON())
  expect(change.insertText("|").doc.toJSON()).toEqual(documentOf(expected).toJSON())
})
