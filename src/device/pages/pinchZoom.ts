/**
 * Lets two fingers, or the wheel with the control key, zoom a scrolling element of a built-in page. The factor is set as
 * the CSS variable `--zoom`, by which the content must scale itself.
 */
export function enablePinchZoom(scroller: HTMLElement, maxZoom: number, onZoom?: () => void): void {
  let zoom = 1
  let fingerDistance = 0

  /** Zooms while keeping the content at `x`, `y` in place. */
  function zoomTo(requested: number, x: number, y: number): void {
    const next = Math.min(maxZoom, Math.max(1, requested))
    const { scrollLeft, scrollTop } = scroller
    scroller.style.setProperty("--zoom", String(next))
    scroller.scrollTo(((scrollLeft + x) * next) / zoom - x, ((scrollTop + y) * next) / zoom - y)
    zoom = next
    onZoom?.()
  }

  scroller.addEventListener(
    "wheel",
    event => {
      if (!event.ctrlKey) return
      event.preventDefault()
      zoomTo(zoom * Math.exp(-event.deltaY / 200), event.clientX, event.clientY)
    },
    { passive: false }
  )
  scroller.addEventListener(
    "touchmove",
    event => {
      const [a, b] = event.touches
      if (!a || !b) return
      event.preventDefault()
      const distance = Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY)
      if (fingerDistance > 0) {
        zoomTo((zoom * distance) / fingerDistance, (a.clientX + b.clientX) / 2, (a.clientY + b.clientY) / 2)
      }
      fingerDistance = distance
    },
    { passive: false }
  )
  scroller.addEventListener("touchend", () => (fingerDistance = 0))
}
