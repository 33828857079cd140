import { useEffect, useRef } from "react"
import { Text } from "react-native"
import { twMerge } from "tailwind-merge"
import type { MiddleEllipsisProps } from "./middleEllipsis"
import { splitName } from "./splitName"

/** Browsers only cut the end of a line, so the last letters stand in an element of their own that never shrinks. */
export function MiddleEllipsis({ text, ...props }: MiddleEllipsisProps) {
  const parts = splitName(text)
  return parts ? <SplitText {...props} {...parts} /> : <Text {...props}>{text}</Text>
}

function SplitText({ head, tail, ...props }: Omit<MiddleEllipsisProps, "text"> & { head: string; tail: string }) {
  const headRef = useRef<Text>(null)
  useEffect(() => {
    const element = headRef.current
    if (!(element instanceof HTMLElement)) return
    resizeObserver.observe(element)
    return () => resizeObserver.unobserve(element)
  }, [head])

  return (
    <Text {...props} className={twMerge(props.className, "flex-row")} style={[props.style, LINE]}>
      <Text ref={headRef} numberOfLines={1} className="shrink" style={HEAD}>
        {head}
      </Text>
      <Text className="shrink-0" style={TAIL}>
        {tail}
      </Text>
    </Text>
  )
}

const LINE: object = { display: "flex", writingDirection: "ltr" }
const TAIL: object = { whiteSpace: "pre" }
const HEAD: object = { ...TAIL, unicodeBidi: "plaintext" }

// An observer runs after layout, so measuring there does not force another one for each row of a list.
const resizeObserver = new ResizeObserver(entries => {
  const gaps = entries.map(({ target, contentRect }) => gapAfterEllipsis(target, contentRect.width))
  entries.forEach(({ target }, index) => {
    const tail = target.nextElementSibling
    if (tail instanceof HTMLElement) tail.style.translate = `${-(gaps[index] ?? 0)}px`
  })
})

let canvas: CanvasRenderingContext2D | null | undefined

/**
 * Returns the gap between the ellipsis and the tail. The browser drops whole letters, which leaves up to one letter's
 * width empty.
 */
function gapAfterEllipsis(head: Element, width: number): number {
  canvas ??= document.createElement("canvas").getContext("2d")
  const text = head.textContent ?? ""
  if (!canvas || head.scrollWidth <= head.clientWidth || /[\u0590-\u08ff]/.test(text)) return 0
  canvas.font = getComputedStyle(head).font
  const letters = Array.from(text)
  let [fitting, tooMany, used] = [0, letters.length, width]
  while (tooMany - fitting > 1) {
    const count = (fitting + tooMany) >> 1
    const measured = canvas.measureText(`${letters.slice(0, count).join("")}…`).width
    if (measured > width) tooMany = count
    else [fitting, used] = [count, measured]
  }
  return width - used
}
