import { defineConfig } from "vitest/config"
import unitTests from "./vitest.config"

/** Benchmarks are written as tests and run one at a time. They print their figures through tests/measure.ts. */
export default defineConfig({
  resolve: unitTests.resolve,
  test: {
    include: ["{localcloud,src,tests}/**/*.bench.ts"],
    reporters: ["minimal"],
    fileParallelism: false,
    testTimeout: 900_000,
    hookTimeout: 240_000,
    expect: { poll: { timeout: 45_000 } }
  }
})
