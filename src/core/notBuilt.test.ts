/*
 * Keeps NOT_BUILT in step with the route files in both directions: each listed screen needs a
 * placeholder route, and each placeholder must belong to a listed screen.
 */
import { readdirSync, readFileSync } from "node:fs"
import { join, resolve } from "node:path"
import { expect, test } from "vitest"
import { NOT_BUILT } from "./notBuilt"

const SRC = resolve(import.meta.dirname, "..")

/** Routes that only say that they are still to come, as the app names them: "settings/account". */
const placeholders = readdirSync(join(SRC, "app"), { recursive: true, encoding: "utf8" })
  .filter(file => file.endsWith(".tsx") && readFileSync(join(SRC, "app", file), "utf8").includes("@/shell/notBuilt"))
  .map(file => file.replace(/\(app\)\/|(\/index)?\.tsx$/g, ""))

/**
 * The slash keeps similar names apart: "photos/albums" is part of "photos", but
 * "photosSettings/albums" is not.
 */
const isPartOf = (route: string, screen: string): boolean => route === screen || route.startsWith(`${screen}/`)

test("what is said to be missing is missing, and nothing else is", () => {
  expect(NOT_BUILT.filter(screen => !placeholders.some(route => isPartOf(route, screen)))).toEqual([])
  expect(placeholders.filter(route => !NOT_BUILT.some(screen => isPartOf(route, screen)))).toEqual([])
})
