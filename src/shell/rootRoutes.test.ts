import { existsSync, readdirSync } from "node:fs"
import { expect, test } from "vitest"
import { MODALS, SCREENS } from "./rootRoutes"

const ROUTES = new URL("../app/", import.meta.url)

// The stack would show a route that is missing there to everybody.
test("Every route but the first one and the sign-in is for signed-in users only", () => {
  const open = ["index", "(auth)", "_layout", "+native-intent", "+not-found"]
  const routes = readdirSync(ROUTES).flatMap(routesOf)
  expect([...SCREENS, ...MODALS].sort()).toEqual(routes.filter(route => !open.includes(route)).sort())
})

/** A folder with a layout is one route of the root stack, the others' files are each one. */
function routesOf(path: string): string[] {
  if (/\.tsx?$/.test(path)) return [path.replace(/\.tsx?$/, "")]
  if (existsSync(new URL(`${path}/_layout.tsx`, ROUTES))) return [path]
  return readdirSync(new URL(path, ROUTES)).flatMap(name => routesOf(`${path}/${name}`))
}
