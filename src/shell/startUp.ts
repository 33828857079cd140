import "@/core/text/i18n"
import { splash } from "@/device/splash"

/** How long the splash picture fades into the app, here and on phones. */
export const SPLASH_FADE = 400

// Whatever is printed can end up in a system log, which others read.
Object.assign(
  console,
  Object.fromEntries(["log", "error", "warn", "info", "debug", "trace", "table", "dir"].map(name => [name, () => {}]))
)

splash.hold(SPLASH_FADE)
