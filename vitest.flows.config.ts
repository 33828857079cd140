import { defineConfig } from "vitest/config"

/** Runs the flows in real browsers in parallel. Each flow has its own platform and browser profile. */
export default defineConfig({
  resolve: { alias: { "@": new URL("./src", import.meta.url).pathname } },
  test: {
    include: ["tests/**/*.flow.ts"],
    // The timeouts are generous, because flows take several times longer in parallel and on a busy machine.
    testTimeout: 240_000,
    hookTimeout: 240_000,
    expect: { poll: { timeout: 45_000 } },
    maxWorkers: 4
  }
})
