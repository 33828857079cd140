import { createServer } from "node:net"
import { install } from "./install.mjs"
import { stop } from "./run.mjs"

// npm start: serves the app and the local platform at one address. Data is stored in .data/.
const port = Number(process.env.PORT ?? 8080)

if (!Number.isInteger(port) || port < 1 || port > 65535) stop("The setting PORT must be a number from 1 to 65535.")
// Do not fall back to another port: browser storage is per origin, so the user would appear to be signed out.
if (!(await isFree(port))) stop(`Port ${port} is taken. Free it, or choose another one: PORT=${port + 1} npm start`)

await install()
// The build and the platform are imported late, because they need the packages that were just installed.
const { APP_FOLDER, buildApp } = await import("./build.mjs")
const { checkData, startPlatform } = await import("./localcloud.mjs")
const data = process.env.DATA ?? ".data"
// The build takes minutes, so refuse an unusable folder before it.
await checkData(data)
await buildApp()
await startPlatform({ port, data, app: APP_FOLDER })

function isFree(candidate) {
  return new Promise(done => {
    const probe = createServer()
    probe.once("error", () => done(false))
    probe.listen(candidate, "127.0.0.1", () => probe.close(() => done(true)))
  })
}
