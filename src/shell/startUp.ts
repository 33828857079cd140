import "@/core/text/i18n"
import { splash } from "@/device/splash"

/** The duration of the splash screen's fade-out, for both the app's and the system's. */
export const SPLASH_FADE = 400

// Silence the console, because its output can end up in system logs that others can read.
Object.assign(
  console,
  Object.fromEntries(["log", "error", "warn", "info", "debug", "trace", "table", "dir"].map(name => [name, () => {}]))
)

splash.hold(SPLASH_FADE)
