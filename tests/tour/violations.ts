import axe from "axe-core"
import type { Frame, Page } from "playwright-core"

/** These rules apply only to the top document, which is what a frame looks like when it is checked alone. */
const OFF_IN_FRAMES = { "document-title": { enabled: false }, "html-has-lang": { enabled: false } }

/** Returns the serious and critical accessibility faults of a page and its frames, by all rules or the given ones. */
export async function violations(page: Page, runOnly?: string[]): Promise<string[]> {
  // A check can meet a text that is fading or a frame that is being replaced. It is repeated only twice, because
  // waiting until it passes would overlook the faults of notices, which disappear by themselves.
  for (let retry = 0; retry < 2; retry++) {
    const found = await checkAllFrames(page, runOnly).catch(() => undefined)
    if (found?.length === 0) return found
  }
  return checkAllFrames(page, runOnly)
}

async function checkAllFrames(page: Page, runOnly?: string[]): Promise<string[]> {
  await page.waitForFunction(() =>
    document
      .getAnimations()
      .every(({ playState, effect }) => playState !== "running" || effect?.getTiming().iterations === Infinity)
  )
  // Each frame is checked alone, because the sandboxed ones cannot talk to the checker in the top document.
  const options: axe.RunOptions = { runOnly, iframes: false, resultTypes: ["violations"] }
  const results = page.frames().map(async frame => {
    if (frame === page.mainFrame()) return check(frame, options)
    await copyBackground(frame)
    return check(frame, { ...options, rules: OFF_IN_FRAMES })
  })
  return (await Promise.all(results)).flat()
}

/** Gives a transparent frame the colour that shows through it, which the checker would otherwise take to be white. */
async function copyBackground(frame: Frame): Promise<void> {
  const color = await (
    await frame.frameElement()
  ).evaluate(node => {
    for (let element = node.parentElement; element; element = element.parentElement) {
      const { backgroundColor } = getComputedStyle(element)
      if (backgroundColor !== "rgba(0, 0, 0, 0)") return backgroundColor
    }
    return ""
  })
  await frame.evaluate(color => void (document.documentElement.style.backgroundColor = color), color)
}

async function check(frame: Frame, options: axe.RunOptions): Promise<string[]> {
  // Evaluate the source, because the page's Content Security Policy would block a script tag.
  if (await frame.evaluate(() => !("axe" in window))) await frame.evaluate(axe.source)
  return frame.evaluate(async options => {
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(options)
    return violations.flatMap(({ id, nodes }) =>
      nodes
        .filter(({ impact }) => impact === "serious" || impact === "critical")
        .map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`)
    )
  }, options)
}
