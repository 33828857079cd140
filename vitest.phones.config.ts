import { defineConfig } from "vitest/config"

/** Tests of what `node scripts/phone.mjs prepare` makes: the native projects and the worker in the phone's runtime. */
export default defineConfig({
  resolve: { alias: { "@": new URL("./src", import.meta.url).pathname } },
  test: {
    include: ["tests/phones/*.test.ts"],
    // The worker test runs only on Linux x64, the one system for which phone/ installs a desktop build of the worker's
    // runtime.
    exclude: process.platform === "linux" && process.arch === "x64" ? [] : ["tests/phones/worker.test.ts"],
    // The timeouts are generous, because tests take several times longer on a busy machine.
    testTimeout: 120_000,
    expect: { poll: { timeout: 30_000 } }
  }
})
