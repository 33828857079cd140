/*
 * Starts the platform from command-line options, or with --check only opens and closes its store,
 * and turns a startup error into one line on stderr and exit code 1.
 */
import { parseArgs } from "node:util"
import { startLocalCloud } from "./start"
import { openStore } from "./store"

process.setSourceMapsEnabled(true)

const { port, data, app, check } = parseArgs({
  options: {
    port: { type: "string", default: "8080" },
    data: { type: "string" },
    app: { type: "string" },
    // Only reports whether the data folder can be used.
    check: { type: "boolean", default: false }
  }
}).values

try {
  if (check) {
    openStore(data).db.close()
    process.exit()
  }
  const print = (line: string) => void process.stdout.write(`${line}\n`)
  const control = process.env.CONTROL === "1"
  const { address, close } = await startLocalCloud({
    port: Number(port),
    dataFolder: data,
    appFolder: app,
    control,
    print
  })
  print(`Orvex runs at ${address}`)
  // The handler is removed after its first signal, so repeating that signal ends the process even
  // if close hangs.
  for (const signal of ["SIGINT", "SIGTERM"]) process.once(signal, () => void close().finally(() => process.exit()))
} catch (error) {
  process.stderr.write(`${error instanceof Error ? error.message : String(error)}\n`)
  process.exit(1)
}
