/*
 * Runs the same round-trip and corruption checks on the plain JSON and the encrypted form of a
 * route parameter, then checks secrecy and key loss for the encrypted one alone.
 */
import { expect, test } from "vitest"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import * as phone from "./routeRecord"
import * as browser from "./routeRecord.web"

/**
 * A bare percent sign makes `decodeURIComponent` throw unless it is escaped, and the Hebrew
 * letters need more than one byte in UTF-8.
 */
const record = { uuid: "5f0c", name: "100% שלום.txt", key: "secret", chunks: 3 }
/** Encodes and decodes a parameter as the router does. In a browser that happens twice. */
const throughURL = (text: string) => decodeURIComponent(encodeURIComponent(text))

for (const [platform, { packRecord, unpackRecord }] of Object.entries({ phone, browser })) {
  test(`a record passes through the router of a ${platform} unchanged`, () => {
    const parameter = decodeURIComponent(throughURL(packRecord(record)))
    expect(unpackRecord(parameter)).toEqual(record)
  })

  test(`a ${platform} rejects a corrupt parameter`, () => {
    const packed = packRecord(record)
    // "null" and "5" are valid JSON, so on a phone parsing alone does not rule them out.
    for (const damaged of [undefined, "", "null", "5", "{", packed.slice(0, -3), `x${packed}`]) {
      expect(unpackRecord(damaged)).toBeNull()
    }
  })
}

test("in a browser the URL reveals nothing, and cannot be decrypted after sign-out", () => {
  const packed = browser.packRecord(record)
  expect(Buffer.from(packed, "base64url").toString("latin1")).not.toContain("secret")
  // This removes the stored key, and unpacking never creates a new one.
  mmkvInstance.clearAll()
  expect(browser.unpackRecord(packed)).toBeNull()
})
