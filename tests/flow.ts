import { mkdtemp, rm } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join, resolve } from "node:path"
import { chromium, type BrowserContext, type Page } from "playwright-core"
import { startLocalCloud } from "../localcloud/start"

const APP_FOLDER = resolve(import.meta.dirname, "..", process.env.APP_FOLDER ?? "dist")

export interface Flow {
  /** The address of the page and its platform. */
  address: string
  context: BrowserContext
  page: Page
  /** Ends the browser and the platform; the profile is deleted. */
  close(): Promise<void>
}

/** The built app in a phone-sized browser, with a platform and a profile of its own. */
export async function openApp({
  path = "/",
  colorScheme = "light" as "light" | "dark",
  locale = "en-US"
} = {}): Promise<Flow> {
  const platform = await startLocalCloud({ appFolder: APP_FOLDER })
  const profile = await mkdtemp(join(tmpdir(), "orvex-flow-"))
  const context = await chromium.launchPersistentContext(profile, {
    executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium",
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    deviceScaleFactor: 2,
    colorScheme,
    locale
  })
  const page = context.pages()[0] ?? (await context.newPage())
  await page.goto(platform.address + path)
  return {
    address: platform.address,
    context,
    page,
    async close() {
      await context.close()
      await platform.close()
      await rm(profile, { recursive: true, force: true })
    }
  }
}
