const { mkdirSync, readdirSync, writeFileSync } = require("node:fs")
const { basename, join } = require("node:path")
const { buildSync } = require("esbuild")
const { addToNotices } = require("./packageNotices.cjs")

const ROOT = join(__dirname, "..")
const FOLDER = join(ROOT, "assets/pages")

/**
 * The Content Security Policy of built-in pages. They show untrusted content, so they may only run their own script and
 * have no network access. __NONCE__ is replaced with a random value each time a page opens.
 */
const POLICY = [
  "default-src 'none'",
  "script-src 'nonce-__NONCE__'",
  "style-src 'unsafe-inline'",
  "img-src data: blob:",
  "font-src data:"
].join("; ")

/** The text page shares its packages with the languages, which are loaded into it when they are needed. */
const SHARED_PACKAGES = [
  "@codemirror/language",
  "@codemirror/state",
  "@codemirror/view",
  "@lezer/common",
  "@lezer/highlight"
]

/** Bundles each src/…/name.page.ts into one HTML file for the Page component. Metro calls this whenever it starts. */
function buildPages() {
  const sources = readdirSync(join(ROOT, "src"), { recursive: true }).filter(path => /\.page\.tsx?$/.test(path))
  mkdirSync(FOLDER, { recursive: true })
  for (const source of sources) {
    const { outputFiles, metafile } = buildSync({
      absWorkingDir: ROOT,
      entryPoints: [join("src", source)],
      outdir: FOLDER,
      write: false,
      metafile: true,
      bundle: true,
      minify: true,
      format: "iife",
      jsx: "automatic",
      external: source.endsWith("languages.page.ts") ? SHARED_PACKAGES : [],
      define: { "process.env.NODE_ENV": '"production"' },
      loader: { ".woff2": "dataurl", ".woff": "dataurl", ".ttf": "dataurl", ".svg": "dataurl" },
      logLevel: "error"
    })
    for (const path of Object.keys(metafile.inputs)) addToNotices(join(ROOT, path))
    const text = ending => outputFiles.find(({ path }) => path.endsWith(ending))?.text ?? ""
    const name = basename(source).replace(/\.tsx?$/, ".html")
    writeFileSync(join(FOLDER, name), page(text(".css"), text(".js")))
  }
}

const page = (style, script) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<style>${style}</style>
</head>
<body>
<script nonce="__NONCE__">${script.replace(/<\/script/g, "<\\/script")}</script>
</body>
</html>
`

module.exports = { buildPages }
