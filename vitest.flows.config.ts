import { defineConfig } from "vitest/config"
import { BaseSequencer, type TestSpecification } from "vitest/node"

/** Large files start first by default. The tour's file is small but runs the longest, so it would end up running alone. */
class TourFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const rank = ({ moduleId }: TestSpecification) => (moduleId.includes("/tests/tour/") ? 0 : 1)
    return (await super.sort(files)).sort((a, b) => rank(a) - rank(b))
  }
}

/** Runs the flows in real browsers in parallel. Each flow has its own platform and browser profile. */
export default defineConfig({
  resolve: { alias: { "@": new URL("./src", import.meta.url).pathname } },
  test: {
    include: ["tests/**/*.flow.ts"],
    setupFiles: ["tests/describeFailure.ts"],
    // The timeouts are generous, because flows take several times longer in parallel and on a busy machine.
    testTimeout: 240_000,
    hookTimeout: 240_000,
    expect: { poll: { timeout: 45_000 } },
    sequence: { sequencer: TourFirst },
    maxWorkers: 4
  }
})
