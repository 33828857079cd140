import { defineConfig } from "vitest/config"

export default defineConfig({
  resolve: { alias: { "@": new URL("./src", import.meta.url).pathname } },
  test: {
    include: ["src/**/*.test.ts", "localcloud/**/*.test.ts", "scripts/**/*.test.ts"],
    benchmark: { include: ["src/**/*.bench.ts", "localcloud/**/*.bench.ts"] },
    testTimeout: 20_000
  }
})
