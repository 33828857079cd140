/** Lets a mouse drag horizontal lists, which browsers only scroll by touch, trackpad or scroll bar. Browsers only. */
export function enableDragToScroll(): void {
  document.addEventListener("pointerdown", event => {
    if (event.pointerType !== "mouse" || event.button !== 0 || !(event.target instanceof HTMLElement)) return
    // Do not scroll when the drag starts on selectable text, so that the text can be selected.
    if (getComputedStyle(event.target).userSelect !== "none") return
    const list = horizontalListAround(event.target)
    if (list) followMouse(list, event.clientX)
  })
}

/** A mouse movement of fewer pixels than this counts as a click rather than a drag. */
const MIN_DRAG_DISTANCE = 8

function followMouse(list: HTMLElement, startX: number): void {
  const startOffset = list.scrollLeft
  const isPaged = getComputedStyle(list).scrollSnapType !== "none"
  const listeners = new AbortController()
  const options = { capture: true, signal: listeners.signal }
  let distance = 0

  const move = ({ clientX }: PointerEvent) => {
    if (distance === 0 && Math.abs(startX - clientX) < MIN_DRAG_DISTANCE) return
    distance = startX - clientX || distance
    list.style.scrollSnapType = "none"
    list.scrollLeft = startOffset + distance
  }
  const release = () => {
    removeEventListener("pointermove", move, options)
    // Remove the listeners only after this task, because the click that ends a drag still follows and must be
    // swallowed.
    setTimeout(() => listeners.abort())
    if (distance === 0) return
    list.style.scrollSnapType = ""
    if (!isPaged) return
    // Scroll a little over half a page in the direction of the drag, so that snapping settles on the next page.
    // `scroll` is used because react-native-web replaces the element's `scrollTo`.
    list.scroll({ left: startOffset + Math.sign(distance) * list.clientWidth * 0.6, behavior: "smooth" })
  }
  addEventListener("pointermove", move, options)
  addEventListener("pointerup", release, options)
  addEventListener("pointercancel", release, options)
  addEventListener("click", event => distance !== 0 && event.stopPropagation(), options)
}

function horizontalListAround(element: HTMLElement | null): HTMLElement | null {
  if (!element) return null
  const scrolls = element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX)
  return scrolls ? element : horizontalListAround(element.parentElement)
}
