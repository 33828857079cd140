/*
 * Checks in a running page that the content policy stops injected markup, and that the built-in
 * HTML pages still work under it. The first test tries several ways in and collects the outcomes
 * into one object. The second loads each page into a sandboxed frame of the app and waits for its
 * first message.
 */
import { readdir, readFile } from "node:fs/promises"
import { join } from "node:path"
import { afterAll, beforeAll, expect, test } from "vitest"
import { type Flow, openApp } from "../flow"

const PAGES = join(import.meta.dirname, "../../assets/pages")

let flow: Flow
beforeAll(async () => {
  flow = await openApp()
  await flow.page.getByTestId("login_button").waitFor()
})
afterAll(() => flow.close())

test("Injected markup can neither run a script nor redirect the page's URLs", async () => {
  const outcome = await flow.page.evaluate(async () => {
    const loads = (src: string) =>
      new Promise(resolve => {
        // A blocked script fires an error event, so the promise settles in both cases.
        const ends = { onload: () => resolve(true), onerror: () => resolve(false) }
        document.head.append(Object.assign(document.createElement("script"), { src, ...ends }))
      })
    // Only the first base element with an address counts, hence the insertion at the very start of
    // the head.
    document.head.insertAdjacentHTML("afterbegin", '<base href="https://pages.orvex.test/">')
    document.head.append(Object.assign(document.createElement("script"), { text: "document.title = 'ran'" }))
    // eslint-disable-next-line @typescript-eslint/no-implied-eval
    setTimeout("document.title = 'ran'")
    const foreign = "https://pages.orvex.test/program.js"
    // The second address belongs to the page's own origin and merely names the foreign script, so
    // a rule that allowed the whole origin would let it through.
    const loaded = [await loads(foreign), await loads(`/proxy?url=${foreign}`)]
    return { loaded, ran: document.title === "ran", base: document.baseURI === location.href }
  })
  expect(outcome).toEqual({ loaded: [false, false], ran: false, base: true })
})

test("Every built-in page starts under the policy that it inherits", async () => {
  // The page with the programming languages is only a part of the text page.
  const pages = (await readdir(PAGES)).filter(path => path !== "languages.page.html")
  // With an empty folder the loop below would check nothing and still pass.
  expect(pages).not.toEqual([])
  for (const path of pages) {
    const first = await flow.page.evaluate(
      html => {
        const frame = document.createElement("iframe")
        // Scripts may run, but the frame gets an opaque origin. A srcdoc document inherits the
        // policy of the page that embeds it.
        frame.sandbox.add("allow-scripts")
        frame.srcdoc = html
        document.body.append(frame)
        // Listeners of earlier rounds remain, so each compares the source with its own frame. A
        // page that sends nothing leaves the promise pending until the test times out.
        return new Promise(resolve =>
          addEventListener("message", ({ source, data }) => source === frame.contentWindow && resolve(data))
        )
      },
      await readFile(join(PAGES, path), "utf8")
    )
    expect(first, path).toBe("ready")
  }
})
