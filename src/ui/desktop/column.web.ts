import { Dimensions } from "react-native"

// In a wide window with a mouse, global.css makes the root element a centred column of phone width. Our code and our
// libraries size themselves by `Dimensions`, so it has to report that column instead of the window.

const root = document.getElementById("root")

/** The distance of the app from the window's left edge. */
export const columnLeft = (): number => root?.getBoundingClientRect().left ?? 0

function reportColumn(): void {
  if (!root || columnLeft() <= 0) return
  // `Dimensions.set` throws in a browser, so modify the objects that `Dimensions` passes to all listeners instead.
  Dimensions.get("window").width = root.clientWidth
  Dimensions.get("screen").width = root.clientWidth
}

reportColumn()
// This listener is registered before any component mounts, so it runs first.
Dimensions.addEventListener("change", reportColumn)
