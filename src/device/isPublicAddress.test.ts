/*
 * Checks which addresses `isPublicAddress` accepts and refuses.
 */
import { expect, test } from "vitest"
import { isPublicAddress } from "./isPublicAddress"

test.each(["https://example.org/a.png", "https://cdn.example.org:8443/", "https://xn--bcher-kva.example/"])(
  "%s is public",
  address => expect(isPublicAddress(address)).toBe(true)
)

test.each([
  "http://example.org/",
  "https://localhost/",
  "https://router/",
  "https://printer.local./",
  "https://192.168.0.1/",
  "https://127.1/",
  "https://0x7f000001/",
  "https://2130706433/",
  "https://0177.0.0.1/",
  "https://１２７.0.0.1/",
  "https://[::1]/",
  "https://[::ffff:127.0.0.1]/",
  "https://example.org@10.0.0.1/",
  "file:///secret.png",
  ""
])("%s is not public", address => expect(isPublicAddress(address)).toBe(false))
