/*
 * Checks `localName` by example: ordinary names pass unchanged, while separators, control
 * characters, direction marks and trailing dots or spaces each become an underscore.
 */
import { expect, test } from "vitest"
import { localName } from "./localName"

test.each([
  ["Köln – 50% #1.jpg", "Köln – 50% #1.jpg"],
  ["שלום.txt", "שלום.txt"],
  [".bashrc", ".bashrc"],
  ["..", "__"],
  ["", "_"],
  ["../../etc/passwd", ".._.._etc_passwd"],
  ["..\\system.ini", ".._system.ini"],
  ["Trip: 1? ", "Trip_ 1__"],
  ["a\0b\nc\u0085", "a_b_c_"],
  ["invoice\u202egpj.exe", "invoice_gpj.exe"]
])("%j becomes the local name %j", (name, expected) => expect(localName(name)).toBe(expected))
