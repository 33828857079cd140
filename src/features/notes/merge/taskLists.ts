import type { Block } from "./block"

// Some clients store the ticks of a task list on the list, with one list for each run of equally ticked items. While such
// lists are merged, they are one list whose items have their own ticks. Otherwise a tick would move its item to another list.

const JOINED = "<ul data-checked>"

export function joinTaskLists(blocks: Block[]): Block[] {
  const joined: Block[] = []
  for (const block of blocks) {
    const content = typeof block.content === "string" ? block.content : joinTaskLists(block.content)
    const [, tick] = /^<ul( data-checked="\w+")>$/.exec(block.format) ?? []
    const previous = joined.at(-1)
    if (!tick || typeof content === "string") joined.push({ ...block, content })
    else {
      const items = content.map(item => ({ ...item, format: item.format.replace("<li", `<li${tick}`) }))
      if (previous?.format === JOINED && typeof previous.content !== "string") previous.content.push(...items)
      else joined.push({ ...block, format: JOINED, content: items })
    }
  }
  return joined
}

export const splitTaskLists = (blocks: Block[]): Block[] =>
  blocks.flatMap(block => {
    if (typeof block.content === "string") return [block]
    const content = splitTaskLists(block.content)
    if (block.format !== JOINED) return [{ ...block, content }]

    const runs: { format: string; items: Block[] }[] = []
    for (const item of content) {
      const [tick = ""] = / data-checked="\w+"/.exec(item.format) ?? []
      const format = `<ul${tick}>`
      if (runs.at(-1)?.format !== format) runs.push({ format, items: [] })
      runs.at(-1)?.items.push({ ...item, format: item.format.replace(tick, "") })
    }
    return runs.map(({ format, items }) => ({ ...block, format, content: items }))
  })
