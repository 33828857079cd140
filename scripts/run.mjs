import { spawn } from "node:child_process"
import { resolve } from "node:path"

export const ROOT = resolve(import.meta.dirname, "..")
export const PHONE = resolve(ROOT, "phone")

/** Runs a program in the project root and returns its exit code. With `quiet`, its output is shown only if it fails. */
export function run(command, args, { quiet = false, env = {} } = {}) {
  return new Promise(done => {
    const child = spawn(command, args, {
      cwd: ROOT,
      env: { ...process.env, ...env },
      stdio: ["ignore", quiet ? "pipe" : "inherit", quiet ? "pipe" : "inherit"]
    })
    const output = []
    child.stdout?.on("data", data => output.push(data))
    child.stderr?.on("data", data => output.push(data))
    child.on("error", error => {
      process.stderr.write(`${error.message}\n`)
      done(1)
    })
    child.on("close", code => {
      if (quiet && code !== 0) process.stderr.write(Buffer.concat(output))
      done(code ?? 1)
    })
  })
}

/** Prints an error message without a stack trace and exits. */
export function stop(sentence) {
  process.stderr.write(`${sentence}\n`)
  process.exit(1)
}
