/*
 * Checks translations under different device languages. The i18n module reads the locale while it
 * loads, so each test starts with an empty module registry, mocks the locale and only then imports
 * the module.
 */
import { beforeEach, expect, test, vi } from "vitest"

beforeEach(() => vi.resetModules())

async function textsFor(...locales: string[]) {
  // Unlike `vi.mock`, `doMock` is not hoisted, so it can use `locales`, but it only affects later
  // imports.
  vi.doMock("@/device/locale", () => ({ preferredLocales: () => locales }))
  return import("./i18n")
}

test("texts are available as soon as the module has loaded, and use the plural form for the count", async () => {
  const { t, translateMemoized } = await textsFor("en-GB")
  expect(translateMemoized("drive.list.item.menu.share")).toBe("Share")
  expect(t("drive.list.item.menu.share", { count: 1 })).toBe("Share Item")
  expect(t("drive.list.item.menu.share", { count: 0 })).toBe("Share 0 Items")
  expect(t("drive.list.item.menu.share", { count: 3 })).toBe("Share 3 Items")
})

test("names are inserted into texts without escaping", async () => {
  const { t } = await textsFor("en-GB")
  // These names contain HTML, i18next's nesting and placeholder syntax, its key separators and the
  // replacement patterns of `String.replace`.
  for (const name of ["<b>&amp;\"'", "$t(copiedToClipboard)", "{{email}}", "a.b:c", "$&$1"]) {
    expect(t("drive.itemShared", { name, email: "x" })).toBe(`${name} shared`)
  }
})

test("a Hebrew name does not change the direction of an English sentence", async () => {
  const { t } = await textsFor("en-GB")
  // The name is isolated first. The sentence then starts with U+2068, which is not Hebrew, so it
  // counts as mixed and gets U+200E in front.
  expect(t("drive.itemShared", { name: "דוח (1)" })).toBe("\u200e\u2068דוח (1)\u2069 shared")
})

test("a missing plural form falls back to the language's base text, not to English", async () => {
  const { resources } = await import("@/locales/resources")
  // Polish uses the form "few" for 3, which is left out here, so `share` is expected instead of
  // `share_other`.
  const share = { share: "Udostępnij", share_one: "Udostępnij element", share_other: "Udostępnij {{count}} elementu" }
  const pl = { translation: { drive: { list: { item: { menu: share } } } } }
  vi.doMock("@/locales/resources", () => ({ resources: { en: resources.en, pl }, LANGUAGES: ["en", "pl"] }))
  const { t } = await textsFor("pl-PL")
  expect([1, 3].map(count => t("drive.list.item.menu.share", { count }))).toEqual(["Udostępnij element", "Udostępnij"])
  expect(t("copiedToClipboard")).toBe("Copied to clipboard")
  vi.doUnmock("@/locales/resources")
})
