/*
 * Runs the simulated hosts and the proxy over real HTTP against one platform that all the tests
 * share. Pages are reached in two ways: through /proxy, which takes a whole URL, and under /hosts,
 * where host and path follow the prefix.
 */
import { createHash } from "node:crypto"
import { type AddressInfo, createServer } from "node:net"
import { afterAll, beforeAll, expect, test } from "vitest"
import { testPlatform } from "./testClient"

let platform: Awaited<ReturnType<typeof testPlatform>>
beforeAll(async () => void (platform = await testPlatform()))
afterAll(() => platform.close())

/**
 * With manual redirects, a redirect that the proxy merely passed on would show up as a 3xx status
 * instead of being followed here.
 */
const read = (url: string, init?: RequestInit) =>
  fetch(`${platform.address}/proxy?url=${encodeURIComponent(url)}`, { redirect: "manual", ...init })

test("Each uploaded avatar gets a new https address and downloads unchanged", async () => {
  const { get, post } = await platform.user("ada")
  // The type is detected from the first byte alone, so four bytes are enough: ff gives jpg and 89
  // gives png.
  const images = [Buffer.from("ffd8ff00", "hex"), Buffer.from("89504e47", "hex")]
  const addresses = new Set<string>()
  for (const image of images) {
    const avatar = image.toString("base64")
    // The hash covers the base64 text, not the decoded bytes.
    await post("user/avatar", { avatar, hash: createHash("sha512").update(avatar).digest("hex") })
    const { avatarURL } = await get<{ avatarURL: string }>("user/account")
    const answer = await fetch(avatarURL.replace("https://", `${platform.address}/hosts/`))
    expect(Buffer.from(await answer.arrayBuffer())).toEqual(image)
    expect(answer.headers.get("Content-Type")).toMatch(/^image/)
    addresses.add(avatarURL)
  }
  expect(addresses.size).toBe(2)
  await expect(post("user/avatar", { avatar: "AAAA", hash: "another" })).rejects.toThrow('"hash" must be')
})

test("The simulated video site returns metadata for its videos", async () => {
  // Clients do not URL-encode the video's address, so neither does this test.
  const describe = (id: string) =>
    fetch(`${platform.address}/hosts/video.orvex.test/oembed?url=https://video.orvex.test/watch?v=${id}&format=json`)
  expect(await (await describe("RiverWalk01")).json()).toEqual({
    title: "The river from above",
    author_name: "Walks",
    thumbnail_url: "https://video.orvex.test/thumbnail.jpg"
  })
  // This id also has eleven characters and so passes the pattern for ids; the 404 comes from the
  // lookup in the video table.
  expect((await describe("RiverWalk02")).status).toBe(404)
})

test("The proxy returns pages and media with their own status and type, and follows redirects", async () => {
  const statuses = { "article.html": 200, moved: 200, "clip.webm": 200, missing: 404, circle: 502, inside: 403 }
  for (const [path, status] of Object.entries(statuses)) {
    expect((await read(`https://pages.orvex.test/${path}`)).status, path).toBe(status)
  }
  const moved = await read("https://pages.orvex.test/moved")
  expect(moved.headers.get("Content-Type")).toBe("text/html; charset=utf-8")
  expect(moved.headers.get("Content-Security-Policy")).toBe("sandbox")
  expect(await moved.text()).toContain("<title>A walk along the river</title>")
  const followed = await fetch(`${platform.address}/hosts/pages.orvex.test/moved`)
  expect(followed.url).toBe(`${platform.address}/hosts/pages.orvex.test/article.html`)
  const media = await read("https://pages.orvex.test/clip.webm", { method: "HEAD" })
  expect([media.headers.get("Content-Type"), await media.text()]).toEqual(["video/webm", ""])
  // Both ends of a Range header are inclusive, so 4-7 is parsed to start 4 and end 8, which gives
  // 4 bytes.
  const part = await fetch(`${platform.address}/hosts/pages.orvex.test/clip.webm`, { headers: { Range: "bytes=4-7" } })
  expect([part.status, (await part.arrayBuffer()).byteLength]).toEqual([206, 4])
})

test("The proxy refuses other addresses, and local ones whatever the settings allow", async () => {
  let visits = 0
  // Counts raw connections, so even an attempt that fails before the TLS handshake is noticed.
  const inside = createServer(socket => void (visits++, socket.destroy()))
  await new Promise<void>(done => inside.listen(0, done))
  const { port } = inside.address() as AddressInfo
  // Allows both local names, so that their refusal below cannot come from their absence in this
  // list.
  await platform.control("POST", "settings", { outsideHosts: ["127.0.0.1", "localhost"] })
  const addresses = [
    "https://unnamed.example/",
    "http://pages.orvex.test/article.html",
    `https://127.0.0.1:${port}/`,
    `https://localhost:${port}/`,
    "file:///etc/hosts",
    "no address"
  ]
  for (const address of addresses) {
    const answer = await read(address)
    expect(answer.ok, address).toBe(false)
    expect(await answer.json()).toHaveProperty("error")
  }
  inside.close()
  // The error answers alone would not prove this, because the server drops each connection and a
  // request to it would fail too.
  expect(visits).toBe(0)
})
