import { existsSync, readdirSync } from "node:fs"
import { expect, test } from "vitest"
import { MODALS, SCREENS } from "./rootRoutes"

const ROUTES = new URL("../app/", import.meta.url)

// A route that is missing from these lists would be accessible without signing in.
test("Every route except the index and the sign-in screens requires a signed-in user", () => {
  const open = ["index", "(auth)", "_layout", "+native-intent", "+not-found"]
  const routes = readdirSync(ROUTES).flatMap(routesOf)
  expect([...SCREENS, ...MODALS].sort()).toEqual(routes.filter(route => !open.includes(route)).sort())
})

/** Lists the root stack's routes under a path. A folder with a layout is one route; otherwise each file is one. */
function routesOf(path: string): string[] {
  if (/\.tsx?$/.test(path)) return [path.replace(/\.tsx?$/, "")]
  if (existsSync(new URL(`${path}/_layout.tsx`, ROUTES))) return [path]
  return readdirSync(new URL(path, ROUTES)).flatMap(name => routesOf(`${path}/${name}`))
}
