import { execFileSync } from "node:child_process"
import { mkdtemp, readFile, rm, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join, resolve } from "node:path"
import { build, type Plugin } from "esbuild"
import type { Page } from "playwright-core"
import { type Flow, openApp } from "../flow"

const ROOT = resolve(import.meta.dirname, "../..")

export interface DeviceFlow extends Flow {
  /** Opens the test page in a new tab. */
  open(): Promise<Page>
}

/**
 * Serves a test page that uses the app's real entry point and Service Worker. Instead of rendering screens, it exposes
 * the device layer as the global `device`.
 */
export async function openDevice(
  page = "tests/device/page.ts",
  worker = "tests/device/worker.ts"
): Promise<DeviceFlow> {
  const folder = await mkdtemp(join(tmpdir(), "orvex-device-"))
  await buildPage(folder, page, worker)
  const flow = await openApp({ appFolder: folder, exposeGC: true })
  await flow.page.close()
  return {
    ...flow,
    async open() {
      const page = await flow.context.newPage()
      await page.goto(flow.address)
      await page.waitForFunction(() => "device" in globalThis)
      return page
    },
    async close() {
      await flow.close()
      await rm(folder, { recursive: true, force: true })
    }
  }
}

async function buildPage(folder: string, page: string, worker: string): Promise<void> {
  await build({
    absWorkingDir: ROOT,
    entryPoints: { "app/page": "index.web.ts", "worker/main": worker },
    outdir: folder,
    bundle: true,
    format: "iife",
    resolveExtensions: [".web.tsx", ".web.ts", ".tsx", ".ts", ".mjs", ".web.js", ".js", ".json"],
    alias: { "expo-router/entry": `./${page}`, "react-native": "react-native-web", "@": "./src" },
    define: { __DEV__: "false", "process.env": "{}", "import.meta.url": "location.href" },
    loader: { ".html": "file" },
    publicPath: "/",
    plugins: [workerAddress, withoutFeatures],
    logLevel: "error"
  })
  const html = await readFile(join(ROOT, "public/index.html"), "utf8")
  const script = '<script type="module" src="/app/page.js"></script></body>'
  await writeFile(join(folder, "index.html"), html.replace("</body>", script))
  execFileSync(process.execPath, ["scripts/buildSw.mjs", folder], { cwd: ROOT })
}

/** Rewrites the worker's URL to its bundle. Metro resolves that URL by itself, but esbuild does not. */
const workerAddress: Plugin = {
  name: "worker-address",
  setup: builder =>
    builder.onLoad({ filter: /workerHost\.web\.ts$/ }, async ({ path }) => ({
      contents: (await readFile(path, "utf8")).replace('"../../worker/main"', '"/worker/main.js"'),
      loader: "ts"
    }))
}

/** The entry point also starts the worker, the query cache, the player and the background upload. Tests of the device layer run without them. */
const withoutFeatures: Plugin = {
  name: "without-features",
  setup(builder) {
    builder.onResolve({ filter: /^\.\/src\/(features|shell)\// }, ({ path }) => ({ path, namespace: "empty" }))
    builder.onLoad({ filter: /./, namespace: "empty" }, () => ({ contents: "" }))
  }
}
