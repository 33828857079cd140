import { isBlank, isText, type Line } from "./lines"
import type { Trace } from "./trace"

/** Lines of all three texts that belong together, because one side has joined or split them or both have a version. */
export interface LineGroup {
  base: Line[]
  own: Line[]
  theirs: Line[]
}

interface Groups {
  /** The groups by the index of the former line in whose place they are. */
  inPlace: (LineGroup | undefined)[]
  /** What each side added in front of each former line and behind the last one. Groups in it were moved there. */
  added: [own: (Line | LineGroup)[], theirs: (Line | LineGroup)[]][]
}

/** Groups the lines of both sides by the former lines from which they have their words. */
export function groupLines(base: Line[], own: Trace, theirs: Trace): Groups {
  const rootOf = joinOrigins(base.length, [own, theirs])
  const members = new Map<number, number[]>()
  base.forEach((_, index) => {
    const root = rootOf(index)
    const known = members.get(root)
    if (known) known.push(index)
    else members.set(root, [index])
  })
  const sides = [own, theirs].map(side => ({ ...side, groups: assignLines(side, rootOf) }))
  const linesOf = sides.map(({ groups }) => {
    const lines = new Map<number, number[]>()
    groups.forEach((root, line) => {
      if (root === -1) return
      const known = lines.get(root)
      if (known) known.push(line)
      else lines.set(root, [line])
    })
    return lines
  })

  const inPlace: Groups["inPlace"] = base.map(() => undefined)
  const moved = new Map<number, { group: LineGroup; side: number; line: number }>()
  for (const [root, indexes] of members) {
    const found = linesOf.map(lines => lines.get(root) ?? [])
    const [own, theirs] = found.map((lines, side) => lines.map(line => sides[side]!.lines[line]!)) as [Line[], Line[]]
    const group: LineGroup = { base: indexes.map(index => base[index]!), own, theirs }
    const isInPlace = (side: number) => indexes.some(index => sides[side]!.versions[index] !== -1)
    const mover = [1, 0].find(side => found[side]!.length > 0 && !isInPlace(side))
    if (mover !== undefined) moved.set(root, { group, side: mover, line: found[mover]![0]! })
    else {
      const anchor = indexes.find(index => sides.every(({ versions }) => versions[index] !== -1))
      inPlace[anchor ?? indexes.find(index => sides.some(({ versions }) => versions[index] !== -1)) ?? root] = group
    }
  }

  const added = Array.from({ length: base.length + 1 }, (): Groups["added"][number] => [[], []])
  sides.forEach(({ lines, groups, origins, versions }, side) => {
    let place = 0
    lines.forEach((line, index) => {
      const root = groups[index]!
      const former = origins[index]!.find(each => versions[each] === index)
      if (former !== undefined) place = former + 1
      const target = added[place]![side]!
      if (root === -1) target.push(line)
      else {
        const group = moved.get(root)
        if (group?.side === side && group.line === index) target.push(group.group)
      }
    })
  })
  return { inPlace, added }
}

/** Joins former lines that are one line on either side. Returns a function that tells the first line of each group. */
function joinOrigins(length: number, sides: Trace[]): (index: number) => number {
  const parents = Array.from({ length }, (_, index) => index)
  const rootOf = (index: number): number => {
    while (parents[index] !== index) index = parents[index] = parents[parents[index]!]!
    return index
  }
  for (const { origins } of sides) {
    for (const [first, ...others] of origins) {
      for (const other of others) {
        const [a, b] = [rootOf(first!), rootOf(other)]
        parents[Math.max(a, b)] = Math.min(a, b)
      }
    }
  }
  return rootOf
}

/**
 * Returns the group of each line, or -1 for added ones. What was added between the parts of a line belongs to them. So does an
 * empty line between the parts of a split one, even if it looks like a former one.
 */
function assignLines({ lines, origins }: Trace, rootOf: (index: number) => number): number[] {
  const groups = origins.map(([first]) => (first === undefined ? -1 : rootOf(first)))
  let previous = -1
  groups.forEach((group, index) => {
    if (group === -1 || isBlank(lines[index]!)) return
    const isSplit = origins[previous]?.some(origin => origins[index]!.includes(origin))
    const belongs = (line: Line, offset: number) =>
      isText(line) && (isSplit || [-1, group].includes(groups[previous + 1 + offset]!))
    if (groups[previous] === group && lines.slice(previous + 1, index).every(belongs)) {
      groups.fill(group, previous + 1, index)
    }
    previous = index
  })
  return groups
}
