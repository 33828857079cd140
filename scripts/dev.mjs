import { spawn } from "node:child_process"
import { drawEmojis } from "./emojiPictures.mjs"
import { install } from "./install.mjs"
import { ROOT, run } from "./run.mjs"

// npm run dev: starts Expo's development server with live reload, and the local platform on PORT.
const port = Number(process.env.PORT ?? 8080)

await install()
await drawEmojis()
const { startPlatform } = await import("./localcloud.mjs")
await run(process.execPath, ["scripts/buildSw.mjs"])
await startPlatform({ port, data: process.env.DATA ?? ".data" })
const env = { ...process.env, EXPO_PUBLIC_PLATFORM: `http://127.0.0.1:${port}`, EXPO_NO_TELEMETRY: "1" }
const expo = spawn("npx", ["expo", "start", "--web", "--localhost"], { cwd: ROOT, env, stdio: "inherit" })
expo.on("exit", code => process.exit(code ?? 0))
