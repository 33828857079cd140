import { build } from "esbuild"
import { chromium, type Page } from "playwright-core"

/** Opens a page on the platform's origin that exposes the SDK as `inPage`. The caller must close its browser. */
export async function openPage(address: string): Promise<Page> {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" })
  const page = await browser.newPage()
  await page.goto(address)
  await page.addScriptTag({ content: await bundle("tests/sdk/page.ts") })
  return page
}

export async function bundle(entry: string): Promise<string> {
  const { outputFiles } = await build({
    absWorkingDir: new URL("../..", import.meta.url).pathname,
    entryPoints: [entry],
    bundle: true,
    write: false,
    format: "iife",
    alias: { "@": "./src" }
  })
  return outputFiles[0]?.text ?? ""
}
