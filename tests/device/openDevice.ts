import { execFileSync } from "node:child_process"
import { mkdir, mkdtemp, readFile, rm, writeFile } from "node:fs/promises"
import { createServer } from "node:http"
import { tmpdir } from "node:os"
import { extname, join, resolve } from "node:path"
import { build, type Plugin } from "esbuild"
import { chromium, type BrowserContext, type Page } from "playwright-core"

const ROOT = resolve(import.meta.dirname, "../..")
const TYPES: Record<string, string> = { ".js": "text/javascript", ".html": "text/html", ".mp4": "video/mp4" }

export interface DeviceFlow {
  address: string
  context: BrowserContext
  /** The browser's files. */
  profile: string
  /** A new tab with the running app. */
  open(): Promise<Page>
  close(): Promise<void>
}

/**
 * The app's own start and Service Worker around a page without screens that offers the device layer as `device`.
 */
export async function openDevice(): Promise<DeviceFlow> {
  const folder = await mkdtemp(join(tmpdir(), "orvex-device-"))
  await buildPage(join(folder, "app"))
  const server = createServer((request, response) => {
    const path = new URL(request.url ?? "/", "http://localhost").pathname
    readFile(join(folder, "app", path === "/" ? "index.html" : path)).then(
      bytes => response.writeHead(200, { "content-type": TYPES[extname(path)] ?? "text/html" }).end(bytes),
      () => response.writeHead(404).end()
    )
  })
  await new Promise<void>(listening => server.listen(0, "127.0.0.1", listening))
  const { port } = server.address() as { port: number }
  const address = `http://127.0.0.1:${port}`
  const profile = join(folder, "profile")
  const context = await chromium.launchPersistentContext(profile, {
    executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium",
    viewport: { width: 390, height: 844 }
  })
  return {
    address,
    context,
    profile,
    async open() {
      const page = await context.newPage()
      await page.goto(address)
      await page.waitForFunction(() => "device" in globalThis)
      return page
    },
    async close() {
      await context.close()
      server.closeAllConnections()
      server.close()
      await rm(folder, { recursive: true, force: true })
    }
  }
}

async function buildPage(folder: string): Promise<void> {
  await mkdir(folder)
  await build({
    absWorkingDir: ROOT,
    entryPoints: { "app/page": "index.web.ts", "worker/main": "tests/device/worker.ts" },
    outdir: folder,
    bundle: true,
    format: "esm",
    resolveExtensions: [".web.tsx", ".web.ts", ".tsx", ".ts", ".mjs", ".web.js", ".js", ".json"],
    alias: { "expo-router/entry": "./tests/device/page.ts", "react-native": "react-native-web", "@": "./src" },
    define: { __DEV__: "false", "process.env": "{}" },
    plugins: [workerAddress],
    logLevel: "error"
  })
  const page = await readFile(join(ROOT, "public/index.html"), "utf8")
  const script = '<script type="module" src="/app/page.js"></script></body>'
  await writeFile(join(folder, "index.html"), page.replace("</body>", script))
  execFileSync(process.execPath, ["scripts/buildSw.mjs", folder], { cwd: ROOT })
}

/** The app's bundler knows which file is meant, this one leaves the address as it stands. */
const workerAddress: Plugin = {
  name: "worker-address",
  setup: builder =>
    builder.onLoad({ filter: /workerHost\.web\.ts$/ }, async ({ path }) => ({
      contents: (await readFile(path, "utf8")).replace('"../worker/main"', '"/worker/main.js"'),
      loader: "ts"
    }))
}
