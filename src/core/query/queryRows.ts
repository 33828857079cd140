import * as v from "valibot"
import { fromUtf8, utf8 } from "@/sdk/crypto/bytes"
import type { Bytes } from "@/sdk/crypto/primitives"
import { parse, stringify } from "../utils/bigIntJSON"
import { openBytes, sealBytes } from "./sealedText"

// A query's row is two encrypted lines of JSON: a small header, and the data, which is parsed on first use. The second line
// is empty for a long list, whose header names its pieces instead, and for a summary.

/** Increasing this discards the queries that earlier builds stored. */
const VERSION = 3

/** Every start reads these rows: the queries without parameters, and the summaries of the others. */
export const START_PREFIX = `orvexQueries_v${VERSION}:`
/** The queries with parameters. There is one for each folder, note and chat, so a start reads only those that it shows. */
export const LATER_PREFIX = `${START_PREFIX}later:`

const NEWLINE = 10

const HeaderSchema = v.object({
  queryKey: v.array(v.unknown()),
  updatedAt: v.number(),
  /** What the module's `onRestore` has selected. */
  selected: v.optional(v.unknown()),
  pieces: v.optional(v.array(v.string())),
  /** Marks a row that holds only `selected`. The query's data is in a row under `LATER_PREFIX`. */
  isSummary: v.optional(v.boolean())
})

export type Header = v.InferOutput<typeof HeaderSchema>

export const hasParams = (queryKey: readonly unknown[]): boolean => queryKey.length > 1

export const sealRow = (header: Header, json = ""): Promise<Bytes | string> =>
  sealBytes(utf8(`${stringify(header)}\n${json}`))

/** Throws if the row is unreadable. */
export async function openRow(sealed: Bytes | string): Promise<{ header: Header; body: Bytes }> {
  const bytes = await openBytes(sealed)
  if (!bytes) throw new Error("The stored query cannot be decrypted.")
  const headerEnd = bytes.indexOf(NEWLINE)
  const header = v.parse(HeaderSchema, parse(fromUtf8(bytes.subarray(0, headerEnd))))
  return { header, body: bytes.subarray(headerEnd + 1) }
}
