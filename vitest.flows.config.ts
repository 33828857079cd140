import { defineConfig } from "vitest/config"

/** Flows in a real browser, side by side: each has its own platform and its own browser profile. */
export default defineConfig({
  resolve: { alias: { "@": new URL("./src", import.meta.url).pathname } },
  test: {
    include: ["tests/**/*.flow.ts"],
    testTimeout: 120_000,
    hookTimeout: 60_000,
    // Side by side, the apps start slowly.
    expect: { poll: { timeout: 15_000 } },
    maxWorkers: 4
  }
})
