/*
 * Checks date formats by region, and the conversion of timestamps. The module caches the detected
 * format and `setLocaleFormat` replaces it, so each test imports a fresh copy.
 */
import { beforeEach, expect, test, vi } from "vitest"

beforeEach(() => vi.resetModules())

async function datesFor(...locales: string[]) {
  vi.doMock("@/device/locale", () => ({ preferredLocales: () => locales }))
  return import("./simpleDate")
}

/**
 * Built from local time, as the formatter reads local fields, so the time zone does not matter.
 * Month 4 is May.
 */
const afternoon = new Date(2024, 4, 1, 13, 45, 10)

const regions = {
  "en-US": "05/01/2024, 01:45:10 PM",
  "de-DE": "01.05.2024, 13:45:10",
  "ja-JP": "2024-05-01, 13:45:10",
  "en-GB": "01/05/2024, 13:45:10",
  "pt-BR": "01/05/2024, 13:45:10"
}

for (const [locale, expected] of Object.entries(regions)) {
  test(`the locale ${locale} formats a date as ${expected}`, async () => {
    const { simpleDate } = await datesFor(locale)
    const seconds = afternoon.getTime() / 1000
    expect([afternoon, afternoon.getTime(), seconds].map(simpleDate)).toEqual([expected, expected, expected])
  })
}

test("a device without a region uses the German format, and a 12-hour clock shows midnight and noon as 12", async () => {
  const { setLocaleFormat, simpleDateNoDate, simpleDateNoTime, toDate } = await datesFor()
  expect(simpleDateNoTime(afternoon)).toBe("01.05.2024")
  // Only the order and the clock change. The German dot stays as the separator.
  setLocaleFormat("YMD", { use24Hour: false })
  expect(simpleDateNoTime(afternoon)).toBe("2024.05.01")
  expect([0, 12, 13].map(hour => simpleDateNoDate(new Date(2024, 0, 1, hour, 5, 9)))).toEqual([
    "12:05:09 AM",
    "12:05:09 PM",
    "01:05:09 PM"
  ])
  // 4,102,444,799 is the last value read as seconds; one more is read as milliseconds.
  expect([0, -1, 4_102_444_799, 4_102_444_800].map(value => toDate(value).getTime())).toEqual([
    0, -1000, 4_102_444_799_000, 4_102_444_800
  ])
})
