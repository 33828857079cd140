import { afterEach } from "vitest"
import { openContexts } from "./flow"

/** Prints what the open pages show when a test fails, because a build server keeps nothing but the log. */
afterEach(async ({ task }) => {
  if (task.result?.state !== "fail") return
  for (const page of [...openContexts].flatMap(context => context.pages())) {
    const content = await page.locator("body").ariaSnapshot({ timeout: 5_000 }).catch(String)
    const taps = await page.evaluate(() => globalThis.taps?.slice(-9).join("\n")).catch(String)
    process.stderr.write(`\n${task.name}\n${page.url()}\n${content.slice(0, 4_000)}\nLatest taps:\n${taps}\n`)
  }
})
