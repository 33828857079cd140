import type { SplashPicture } from "./splash"

/** Part of the page. The app's own splash screen lies over it in the same place. */
export const splash: SplashPicture = {
  hold() {},
  hide: () => document.getElementById("root")?.style.setProperty("background-image", "none")
}
