import { create } from "zustand"

/** The default root font size of browsers, in pixels. */
const DEFAULT_FONT_SIZE = 16

const readScale = () => parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE

const useScale = create(readScale)

// Browsers have no event for a change of the text size, but an element that is measured in root units is resized.
const probe = document.body.appendChild(document.createElement("div"))
probe.style.cssText = "position: fixed; width: 1rem; visibility: hidden"
new ResizeObserver(() => useScale.setState(readScale(), true)).observe(probe)

export const useTextScale = (): number => useScale()
