import { defineConfig } from "vitest/config"

/** Flows in a real browser, side by side: each has its own platform and its own browser profile. */
export default defineConfig({
  resolve: { alias: { "@": new URL("./src", import.meta.url).pathname } },
  test: {
    include: ["tests/**/*.flow.ts"],
    // Side by side, and on a busy machine, everything takes a multiple of its time and still ends.
    testTimeout: 240_000,
    hookTimeout: 240_000,
    expect: { poll: { timeout: 45_000 } },
    maxWorkers: 4
  }
})
