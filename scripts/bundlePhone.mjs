import { existsSync, rmSync } from "node:fs"
import { join } from "node:path"
import { ROOT, run, stop } from "./run.mjs"

// node scripts/bundlePhone.mjs android|ios [options of "expo export:embed"]: bundles the app as Gradle and Xcode do, which
// checks that all imports resolve and that the licences come with the bundle.
const [platform = "android", ...options] = process.argv.slice(2)
const folder = join(ROOT, ".cache", platform)
const settings = {
  platform,
  dev: false,
  minify: false,
  "bundle-output": join(folder, "bundle/main.jsbundle"),
  "assets-dest": join(folder, "assets")
}
const args = Object.entries(settings).flatMap(([name, value]) => [`--${name}`, `${value}`])
const env = { CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1" }

rmSync(folder, { recursive: true, force: true })
if ((await run("npx", ["expo", "export:embed", ...args, ...options], { env })) !== 0) process.exit(1)
const licences = { android: "bundle/licences.txt", ios: "assets/licences.txt" }
if (!existsSync(join(folder, licences[platform]))) stop("The licences are missing.")
