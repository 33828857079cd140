import { join } from "node:path"
import { ROOT, run } from "./run.mjs"

// node scripts/bundlePhone.mjs android|ios [options of "expo export"]: bundles the app for one platform, which checks
// that all imports resolve.
const [platform = "android", ...options] = process.argv.slice(2)
const folder = join(ROOT, ".cache", platform)
const env = { CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1" }
process.exit(await run("npx", ["expo", "export", "-p", platform, "--output-dir", folder, ...options], { env }))
