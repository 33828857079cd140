import { createHash } from "node:crypto"
import { readdirSync, readFileSync, writeFileSync } from "node:fs"
import { join } from "node:path"
import { ROOT } from "./run.mjs"

const PAGES = join(ROOT, "assets/pages")
/**
 * The loopback origins that the page may use. Stream URLs always name 127.0.0.1, and the local platform serves chunks
 * from localhost.
 */
const LOOPBACK = ["http://127.0.0.1:*", "http://localhost:*"]

/**
 * Writes the Content Security Policy into the exported page. The template has a looser one, because the development
 * server needs `eval`. Built-in pages are shown by `srcdoc` and inherit the policy, so it lists the hashes of their scripts.
 * @param {string} appFolder
 */
export function writePagePolicy(appFolder) {
  const policy = {
    "default-src": ["'none'"],
    "script-src": ["'self'", "'wasm-unsafe-eval'", ...builtInScripts()],
    "worker-src": ["'self'"],
    // Inline styles are allowed, because React Native for the web and the editors create style elements at run time.
    "style-src": ["'self'", "'unsafe-inline'"],
    "font-src": ["'self'", "data:"],
    "img-src": ["'self'", "https:", "blob:", "data:", ...LOOPBACK],
    "media-src": ["'self'", "https:", "blob:", "data:", ...LOOPBACK],
    "connect-src": ["'self'", "blob:", "data:", ...LOOPBACK, ...platformOrigins()],
    "frame-src": ["'none'"],
    "object-src": ["'none'"],
    "base-uri": ["'none'"],
    "form-action": ["'none'"]
  }
  const text = Object.entries(policy)
    .map(([name, sources]) => `${name} ${sources.join(" ")}`)
    .join("; ")
  const path = join(appFolder, "index.html")
  const page = readFileSync(path, "utf8")
  const written = page.replace(/(http-equiv="Content-Security-Policy"\s+content=")[^"]*/, `$1${text}`)
  if (written === page) throw new Error("The page has no Content-Security-Policy element to fill in.")
  writeFileSync(path, written)
}

function builtInScripts() {
  return readdirSync(PAGES)
    .filter(path => path.endsWith(".page.html"))
    .sort()
    .map(path => {
      const [, script] = /<script nonce="__NONCE__">([^]*)<\/script>/.exec(readFileSync(join(PAGES, path), "utf8"))
      return `'sha256-${createHash("sha256").update(script).digest("base64")}'`
    })
}

/**
 * Returns the platform origins named in the build's settings. Without those settings, the page's own server is the
 * platform.
 */
function platformOrigins() {
  const { EXPO_PUBLIC_PLATFORM: api, EXPO_PUBLIC_CHUNKS: chunks, EXPO_PUBLIC_SOCKET: socket } = process.env
  return [api, chunks, socket ?? api?.replace(/^http/, "ws")].filter(Boolean).map(address => new URL(address).origin)
}
