/*
 * Checks each route in the table against a running platform: it must turn down bad keys, and it
 * must name a missing or wrong field without storing anything. Requests are derived from the
 * route's own field declarations: validInput picks sample values, and send puts them where the
 * route reads them. One platform and its two users serve the whole run, so a route added to the
 * table is tested without further code here.
 */
import { afterAll, beforeAll, describe, expect, test } from "vitest"
import { ROUTES } from "./api/routes"
import { type Fields } from "./fields"
import { type Route } from "./route"
import { testPlatform, type User } from "./testClient"

const KINDS = ["accounts", "items", "copies", "links", "events", "locks", "mails"]
const SIGN_OUT_MESSAGE = /api.*key|key.*api|aborted/i

let platform: Awaited<ReturnType<typeof testPlatform>>
let ada: User
let revokedKey: string

beforeAll(async () => {
  platform = await testPlatform()
  revokedKey = (await platform.user("bob")).key
  await platform.control("POST", "keys/revoke", { email: "bob@orvex.test" })
  ada = await platform.user("ada")
})
afterAll(() => platform.close())

describe.each([...ROUTES.values()])("$method $path", route => {
  test.runIf(!route.open)("is refused without an API key and with a revoked one", async () => {
    // The input is valid, so that only the key can be the reason for a refusal.
    const input = validInput(route)
    expect(await send(route, "", input)).toEqual({ code: "invalid_api_key", message: "Invalid API key." })
    expect(await send(route, revokedKey, input)).toEqual({ code: "invalid_api_key", message: "Invalid API key." })
    expect(await send(route, "quillwort", input)).toEqual({ code: "api_key_not_found", message: "API key not found." })
  })

  const fields = Object.entries(route.fields)
  test.runIf(fields.length > 0)("names each field that is missing or wrong, and stores nothing", async () => {
    const before = await records()
    for (const [name, field] of fields) {
      const { [name]: _, ...without } = validInput(route)
      // Query values arrive as text, so an object can't be sent there. A field that accepts the
      // wrong value gets no request with it.
      const wrong = route.chunk || route.method === "GET" ? "wrong" : {}
      const inputs = [
        ...(field.accepts(undefined) ? [] : [without]),
        ...(field.accepts(wrong) ? [] : [{ ...without, [name]: wrong }])
      ]
      for (const input of inputs) {
        const refusal = await send(route, ada.key, input)
        expect(refusal?.code).toBe("invalid_request")
        expect(refusal?.message).toContain(`"${name}" must be`)
        expect(refusal?.message).not.toMatch(SIGN_OUT_MESSAGE)
      }
    }
    expect(await records()).toEqual(before)
  })
})

/**
 * The first match wins. The null in the last row makes validInput fall back to the first quoted
 * keyword: an expected text of "up" or "down" gives up.
 */
const SAMPLES: [RegExp, unknown][] = [
  [/^a UUID/, "0d9f3f6e-93a5-4b0c-8a51-7f2b6a0c7d11"],
  [/^a text/, "a text"],
  [/number/, 1],
  [/^1/, 1],
  [/^true/, true],
  [/^a list/, []],
  [/^"/, null]
]

/** Returns a valid value for each field of a route. */
function validInput({ fields }: { fields: Fields }): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(fields).map(([name, { expected }]) => {
      const [, sample] = SAMPLES.find(([kind]) => kind.test(expected)) ?? []
      // For a field that takes keywords, use the first one.
      return [name, sample ?? /^"(.+?)"/.exec(expected)?.[1]]
    })
  )
}

async function send({ method, path, chunk }: Route, key: string, input: Record<string, unknown>) {
  const inQuery = chunk || method === "GET"
  const query = new URLSearchParams(
    Object.fromEntries(Object.entries(input).map(([name, value]) => [name, String(value)]))
  )
  const response = await fetch(`${platform.address}/v3/${path}${inQuery ? `?${query.toString()}` : ""}`, {
    method,
    headers: { Authorization: `Bearer ${key}` },
    body: method === "GET" ? undefined : chunk ? "bytes" : JSON.stringify(input)
  })
  // A successful answer has no error, so send returns undefined and the check of the refusal's
  // code fails.
  const answer = (await response.json()) as { error?: { code: string; message: string } }
  return answer.error
}

async function records(): Promise<unknown[]> {
  const kinds = await Promise.all(KINDS.map(kind => platform.control<Record<string, unknown>[]>("GET", `data/${kind}`)))
  // Requests with ada's key can update her last-active time, which would make the two snapshots
  // differ.
  return kinds.flat().map(({ lastActive: _, ...record }) => record)
}
