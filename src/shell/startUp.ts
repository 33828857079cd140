import "@/core/text/i18n"
import { splash } from "@/device/splash"

/** The duration of the splash screen's fade-out, for both the app's and the system's. */
export const SPLASH_FADE = 400

// Silence the console in the builds that people use, because its output can end up in system logs that others can read.
if (!__DEV__) {
  const methods = ["log", "error", "warn", "info", "debug", "trace", "table", "dir"]
  Object.assign(console, Object.fromEntries(methods.map(name => [name, () => {}])))
}

splash.hold(SPLASH_FADE)
