import { afterAll, expect, test } from "vitest"
import { openApp } from "../flow"
import { fillAccount } from "./fillAccount"
import { tour } from "./tour"
import { violations } from "./violations"

/** A folder that receives a screenshot of every screen in both colour schemes. */
const { SCREENSHOTS } = process.env

const flow = await openApp()
afterAll(() => flow.close())
const parts = tour(flow, await fillAccount(flow), inspect)

test.each(Object.entries(parts))("the %s screens have no serious accessibility fault", (_name, visit) => visit())

async function inspect(screen: string): Promise<void> {
  const { page } = flow
  for (const colorScheme of ["dark", "light"] as const) {
    await page.emulateMedia({ colorScheme })
    await page.locator(`html.${colorScheme}`).waitFor({ state: "attached" })
    // Only the colours differ between the schemes, so the other rules run once.
    const found = await violations(page, colorScheme === "dark" ? ["color-contrast"] : undefined)
    expect.soft(found, `${screen}, ${colorScheme}`).toEqual([])
    if (SCREENSHOTS) await page.screenshot({ path: `${SCREENSHOTS}/${colorScheme}/${screen}.png` })
  }
}
