import type { SplashPicture } from "./splash"

/** In the browser the splash image is the page's background. The app's own splash screen covers it exactly. */
export const splash: SplashPicture = {
  hold() {},
  hide: () => document.getElementById("root")?.style.setProperty("background-image", "none")
}
