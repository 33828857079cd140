import { type Node, Slice } from "@tiptap/pm/model"
import { TextSelection, type Transaction } from "@tiptap/pm/state"
import { diff, splitWords } from "@/core/utils/diff"
import { align } from "../merge/align"
import { textLikeness } from "../merge/likeness"

type Step = (change: Transaction) => void

/**
 * Turns the document into `next` by changing only the words and blocks that differ, so that the cursor stays at its word
 * and the undo history goes on.
 */
export function changeDocument(change: Transaction, next: Node): Transaction {
  const { anchor, head } = change.selection
  const steps: Step[] = []
  addChildSteps(steps, change.doc, next, 0)
  // From the end to the start, so that the positions of the steps to come stay valid.
  for (const step of steps.reverse()) step(change)
  // By default the cursor would move behind a word that somebody else has added next to the one being typed.
  const [$anchor, $head] = [anchor, head].map(position => change.doc.resolve(change.mapping.map(position, -1)))
  return $anchor && $head ? change.setSelection(TextSelection.between($anchor, $head)) : change
}

/** `start` is the position of the first child. */
function addChildSteps(steps: Step[], before: Node, after: Node, start: number): void {
  const counterparts = align(before.children, after.children, keyOf, likeness)
  let [position, from, next] = [start, start, 0]
  const replaceUpTo = (index: number) => {
    const nodes = after.children.slice(next, index)
    const [begin, end] = [from, position]
    if (nodes.length > 0 || begin < end) steps.push(change => change.replaceWith(begin, end, nodes))
  }
  before.children.forEach((child, index) => {
    const counterpart = counterparts[index]!
    const other = after.children[counterpart]
    if (other) {
      replaceUpTo(counterpart)
      addNodeSteps(steps, child, other, position)
      next = counterpart + 1
      from = position + child.nodeSize
    }
    position += child.nodeSize
  })
  replaceUpTo(after.childCount)
}

function addNodeSteps(steps: Step[], before: Node, after: Node, position: number): void {
  if (before.eq(after)) return
  if (!before.sameMarkup(after)) {
    steps.push(change => change.setNodeMarkup(position, after.type, after.attrs, after.marks))
  }
  if (!before.isTextblock) return addChildSteps(steps, before, after, position + 1)
  const [words, newWords] = [wordsOf(before), wordsOf(after)]
  const start = position + 1
  for (const { from, to, newFrom, newTo } of diff(words.keys, newWords.keys)) {
    const [begin, end] = [start + words.positions[from]!, start + words.positions[to]!]
    const { content } = after.slice(newWords.positions[newFrom]!, newWords.positions[newTo])
    steps.push(change => change.replace(begin, end, new Slice(content, 0, 0)))
  }
}

/** Splits a block's text into words and returns what identifies each, and where it starts. */
function wordsOf(block: Node): { keys: string[]; positions: number[] } {
  const keys: string[] = []
  const positions = [0]
  for (const node of block.children) {
    const marks = JSON.stringify(node.marks)
    for (const word of node.text === undefined ? [keyOf(node)] : splitWords(node.text)) {
      keys.push(marks + word)
      positions.push(positions.at(-1)! + (node.isText ? word.length : node.nodeSize))
    }
  }
  return { keys, positions }
}

const keys = new WeakMap<Node, string>()

function keyOf(node: Node): string {
  const key = keys.get(node) ?? JSON.stringify(node)
  keys.set(node, key)
  return key
}

/** Even if little is left of a block, the cursor stays in the one that takes its place. */
const likeness = (before: Node, after: Node): number =>
  before.isLeaf || (before.type !== after.type && !(before.isTextblock && after.isTextblock))
    ? 0
    : 0.01 + textLikeness(before.textContent, after.textContent)
