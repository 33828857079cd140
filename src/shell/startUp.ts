import "@/core/text/i18n"
import { network } from "@/device/network"
import { splash } from "@/device/splash"
import { settings } from "@/settings"

/** How long the splash picture fades into the app, here and on phones. */
export const SPLASH_FADE = 400

// Whatever is printed can end up in a system log, which others read.
Object.assign(
  console,
  Object.fromEntries(["log", "error", "warn", "info", "debug", "trace", "table", "dir"].map(name => [name, () => {}]))
)

network.configure({
  url: `${settings.api}/`,
  method: "HEAD",
  timeout: 45_000,
  againWhenReachable: 60_000,
  againWhenNot: 30_000
})

splash.hold(SPLASH_FADE)
