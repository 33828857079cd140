/*
 * These tests open PDF, DOCX and text files in the app and look into the iframe that holds the
 * document. Most files come from the user's other device through store, and open then loads the
 * list anew and taps the row. One flow serves the whole run, so the count of chunk requests keeps
 * growing and is compared with a value read shortly before. The last test leaves the app signed in
 * as a different user, so a test that needs the first user must come before it.
 */
import { randomBytes } from "node:crypto"
import { readFile } from "node:fs/promises"
import { gcm } from "@noble/ciphers/aes.js"
import { afterAll, beforeAll, expect, test } from "vitest"
import { registerAndSignIn, signOut } from "../people"
import { restartWith } from "../restartWith"
import { type ItemsFlow, openItems } from "./openItems"
import { encodeStreamFile } from "@/core/worker/streamURL"

let flow: ItemsFlow
beforeAll(async () => (flow = await openItems()))
afterAll(() => flow.close())

const PHONE_WIDTH = 390

/** A PDF with two pages, the first one red and the second one blue. */
const PDF = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R 4 0 R]/Count 2/MediaBox[0 0 200 150]>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/Contents 5 0 R>>endobj
4 0 obj<</Type/Page/Parent 2 0 R/Contents 6 0 R>>endobj
5 0 obj<</Length 25>>stream
1 0 0 rg 0 0 200 150 re f
endstream endobj
6 0 obj<</Length 25>>stream
0 0 1 rg 0 0 200 150 re f
endstream endobj
trailer<</Root 1 0 R>>
%%EOF`

/** Two A4 pages with a table, a picture, an https link, a "javascript:" link, and embedded HTML with a script. */
const DOCX = await readFile(new URL("./report.docx", import.meta.url))

const frame = () => flow.page.frameLocator("iframe")

/**
 * Waits for the heading only, not for the content, so that it also works for files that cannot be
 * shown. Callers wait for the content or the error themselves.
 */
async function open(name: string): Promise<void> {
  await flow.showList()
  await flow.row(name).tap()
  await flow.page.getByRole("heading", { name }).waitFor()
}

const chunkRequests = () => flow.requestCount("file/download/chunk")

/**
 * Gives each canvas's width in CSS pixels and the colour of its pixel at (9, 9) as "r,g,b,a". The
 * PDF's first page, filled with "1 0 0 rg", gives "255,0,0,255". Before a canvas exists the result
 * is an empty list, so callers poll.
 */
const drawnPages = () =>
  frame()
    .locator("canvas")
    .evaluateAll((canvases: HTMLCanvasElement[]) =>
      canvases.map(canvas => [canvas.clientWidth, canvas.getContext("2d")?.getImageData(9, 9, 1, 1).data.join()])
    )

test("a DOCX fits the phone, runs nothing, loads nothing, and opens its https link outside", async () => {
  const { page, context, store } = flow
  await store("report.docx", DOCX)
  const requests: string[] = []
  page.on("request", request => requests.push(request.url()))
  await open("report.docx")

  await frame().getByRole("cell", { name: "Pears" }).waitFor()
  // An image has a natural width of 0 until it is decoded, hence the poll.
  await expect
    .poll(() =>
      frame()
        .locator("img")
        .evaluate((image: HTMLImageElement) => image.naturalWidth)
    )
    .toBe(8)
  const widths = await frame()
    .locator("section.docx")
    .evaluateAll(pages => pages.map(page => Math.round(page.getBoundingClientRect().width)))
  expect(widths).toEqual([PHONE_WIDTH, PHONE_WIDTH])
  expect(await frame().locator("[href^='javascript:'], main script, iframe").count()).toBe(0)

  // This is a click, because the browser passes a tap to the nearest link that leads somewhere.
  await frame().getByText("Script link").click()
  // The wait starts before the tap, because the event could otherwise pass unnoticed.
  const opened = context.waitForEvent("page")
  await frame().getByText("Web link").tap()
  await (await opened).close()
  expect(
    await frame()
      .locator("body")
      .evaluate(() => document.title)
  ).toBe("")
  expect(requests.filter(url => url.includes("spy.example"))).toEqual([])
})

test.each([
  ["damaged.txt", "Some text"],
  ["damaged.pdf", PDF],
  ["damaged.docx", DOCX]
])("%s shows an error and is requested only once", async (name, content) => {
  const { page, store, control } = flow
  const { uuid } = await store(name, content)
  // The first chunk is damaged after the upload, so the file is listed as usual and fails only
  // when its content is read.
  await control("POST", "chunks", { uuid, index: 0, flip: 20 })
  const before = await chunkRequests()
  await open(name)
  // The error must be final, because a query that is still retrying would show a spinner instead.
  await page.getByText("No preview available").waitFor()
  // One request is the failed read itself. A retry would make it before + 2.
  expect(await chunkRequests()).toBe(before + 1)
})

test.each([
  ["huge.txt", Buffer.alloc(10 * 1024 * 1024 + 1, "a"), "The content is too large."],
  ["not really.pdf", "Some text", "No preview available"],
  ["not really.docx", "Some text", "No preview available"]
])("%s says why it cannot be shown", async (name, content, reason) => {
  await flow.store(name, content)
  await open(name)
  await flow.page.getByText(reason).first().waitFor()
})

test("remote documents open, also from a stream address whose token has expired, and cannot be saved", async () => {
  const { page, address, store } = flow
  // The test chooses the key and restarts with it, so that it can seal route records which the app
  // is able to open.
  const key = randomBytes(32)
  await restartWith(flow, { routeRecordKey: key.toString("base64") })
  async function openRemote(screen: string, name: string, uri: string): Promise<void> {
    // GCM must not use a nonce twice with one key, so each record gets a new one, placed in front
    // of the ciphertext.
    const nonce = randomBytes(12)
    const sealed = gcm(key, nonce).encrypt(Buffer.from(JSON.stringify({ type: "remote", name, uri })))
    await page.goto(`${address}/${screen}?item=${Buffer.concat([nonce, sealed]).toString("base64url")}`)
  }

  await openRemote("docxPreview", "letter.docx", "https://pages.orvex.test/letter.docx")
  await frame().getByText("Hello").waitFor()
  await openRemote("pdfPreview", "missing.pdf", "https://pages.orvex.test/missing.pdf")
  await page.getByText("No preview available").waitFor()

  const file = encodeStreamFile(await store("linked.txt", "From a link"))
  await openRemote("textEditor", "linked.txt", `http://127.0.0.1:1/stream?auth=expired&file=${file}`)
  await frame().getByText("From a link").waitFor()
  // An unchanged text would also leave the button disabled, so the test first makes an edit and
  // sees it appear.
  await frame().getByRole("textbox").press("!")
  await frame().getByText("!").waitFor()
  expect(await page.getByTestId("texteditor.save_button").isDisabled()).toBe(true)
})

test("a PDF whose worker dies during an outage still arrives, and its address opens nothing for the next user", async () => {
  const { page, store, control } = flow
  await store("private.pdf", PDF)
  const atStart = await chunkRequests()
  await control("POST", "faults", { path: "file/download/chunk", times: 0, do: { drop: true } })
  await open("private.pdf")
  // A new request proves that the download is under way when the worker is ended.
  await expect.poll(chunkRequests, { timeout: 60_000 }).toBeGreaterThan(atStart)
  await flow.killWorker()
  await control("DELETE", "faults")
  await expect.poll(drawnPages, { timeout: 90_000 }).toEqual([
    [PHONE_WIDTH, "255,0,0,255"],
    [PHONE_WIDTH, "0,0,255,255"]
  ])

  const kept = page.url()
  await signOut(flow)
  await registerAndSignIn(flow)
  const before = await chunkRequests()
  await page.goto(kept)
  // The home screen must be there first, because the check for a missing name would also pass on a
  // page that is still loading.
  await page.getByTestId("home.avatar").waitFor()
  expect(await page.content()).not.toContain("private.pdf")
  expect(await chunkRequests()).toBe(before)
})
