import { defineConfig } from "vitest/config"

/** Tests of what `node scripts/phone.mjs prepare` makes: the native projects and the worker in the phone's runtime. */
export default defineConfig({
  resolve: { alias: { "@": new URL("./src", import.meta.url).pathname } },
  test: {
    include: ["tests/phones/*.test.ts"],
    // The package list in phone/ has the desktop build of the worker's runtime for this system only.
    exclude: process.platform === "linux" && process.arch === "x64" ? [] : ["tests/phones/worker.test.ts"],
    // The timeouts are generous, because tests take several times longer on a busy machine.
    testTimeout: 120_000,
    expect: { poll: { timeout: 30_000 } }
  }
})
