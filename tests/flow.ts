import { mkdtemp, rm } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join, resolve } from "node:path"
import { type BrowserContext, chromium, type Page } from "playwright-core"
import { startLocalCloud } from "../localcloud/start"
import { controlsOf } from "./control"

export const APP_FOLDER = resolve(import.meta.dirname, "..", process.env.APP_FOLDER ?? "dist")

export interface Flow {
  /** The address of the page and its platform. */
  address: string
  context: BrowserContext
  page: Page
  /** The browser's profile folder. */
  profile: string
  /** Calls the local platform's /control endpoints. */
  control: ReturnType<typeof controlsOf>
  /** Stops the browser and the platform and deletes the profile. */
  close(): Promise<void>
}

export interface Options {
  path?: string
  colorScheme?: "light" | "dark"
  locale?: string
  /** Uses a wide window with a mouse instead of a phone screen. */
  desktop?: boolean
  /** The folder of a build to serve instead of the app. */
  appFolder?: string
  /** Lets scripts collect garbage with the global function `gc`. */
  exposeGC?: boolean
}

declare global {
  /** What the touches and clicks on a page have hit. The report of a failed test shows the latest ones. */
  var taps: string[] | undefined
}

/** The browsers that are open now. */
export const openContexts = new Set<BrowserContext>()

/** Opens the built app in a phone-sized browser, with its own platform and browser profile. */
export async function openApp(options: Options = {}): Promise<Flow> {
  const platform = await startLocalCloud({ appFolder: options.appFolder ?? APP_FOLDER })
  const browser = await openSecondBrowser(platform, options)
  return {
    ...browser,
    async close() {
      await browser.close()
      await platform.close()
    }
  }
}

/** Opens a browser for a second user or device on a running platform. Closing it leaves the platform running. */
export async function openSecondBrowser(platform: { address: string }, options: Options = {}): Promise<Flow> {
  const { path = "/", colorScheme = "light", locale = "en-US", desktop = false, exposeGC = false } = options
  const profile = await mkdtemp(join(tmpdir(), "orvex-flow-"))
  const context = await chromium.launchPersistentContext(profile, {
    executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium",
    args: exposeGC ? ["--js-flags=--expose-gc"] : [],
    viewport: desktop ? { width: 1440, height: 900 } : { width: 390, height: 844 },
    hasTouch: !desktop,
    isMobile: !desktop,
    // Keep the pixel count low, because rendering without a GPU is slow.
    deviceScaleFactor: 1,
    colorScheme,
    locale
  })
  context.setDefaultTimeout(90_000)
  openContexts.add(context)
  await context.addInitScript(recordTaps)
  const page = context.pages()[0] ?? (await context.newPage())
  await page.goto(platform.address + path)
  return {
    address: platform.address,
    context,
    page,
    profile,
    control: controlsOf(platform.address),
    async close() {
      openContexts.delete(context)
      await context.close()
      await rm(profile, { recursive: true, force: true })
    }
  }
}

function recordTaps() {
  const taps = (globalThis.taps = [] as string[])
  for (const type of ["touchstart", "touchcancel", "contextmenu", "click"]) {
    const record = ({ target, timeStamp }: Event) =>
      taps.push(
        `${Math.round(timeStamp)} ms: ${type} ${(target as Element).closest?.("[data-testid], [role]")?.outerHTML.slice(0, 100)}`
      )
    addEventListener(type, record, true)
  }
}
