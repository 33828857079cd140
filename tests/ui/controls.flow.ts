/*
 * Reads the browser's accessibility tree over a DevTools session to check what a keyboard or
 * screen reader can reach in the showcase. The page and the session are opened once and shared, so
 * each test navigates to its own address first. `controls` turns the tree into spoken texts and
 * sizes, which one group of tests checks on whole pages and the other under open overlays.
 */
import type { CDPSession } from "playwright-core"
import { afterAll, beforeAll, expect, test } from "vitest"
import type { Flow } from "../flow"
import { openShowcase } from "./openShowcase"

interface Control {
  /** The role and name that a screen reader announces. */
  said: string
  width: number
  height: number
}

let flow: Flow
let browser: CDPSession
beforeAll(async () => {
  flow = await openShowcase({ path: "/controls" })
  browser = await flow.context.newCDPSession(flow.page)
})
afterAll(() => flow.close())

/** Returns every element that a keyboard or screen reader can focus. */
async function controls(): Promise<Control[]> {
  const { nodes } = await browser.send("Accessibility.getFullAXTree")
  const found = nodes.filter(
    ({ ignored, role, properties = [] }) =>
      !ignored &&
      role?.value !== "RootWebArea" &&
      properties.some(({ name, value }) => name === "focusable" && value.value === true)
  )
  return Promise.all(
    found.map(async ({ role, name, backendDOMNodeId }) => {
      const { model } = await browser.send("DOM.getBoxModel", { backendNodeId: backendDOMNodeId })
      return { said: `${role?.value} ${name?.value ?? ""}`, width: model.width, height: model.height }
    })
  )
}

const PAGES = ["controls", "forms", "menus", "settings?state=rows", "list?state=hundred", "header?state=inline"]

for (const path of PAGES) {
  test(`every control of ${path} has a role, a name and a large enough touch target`, async () => {
    const { page, address } = flow
    await page.goto(`${address}/${path}`)
    // A page that is still empty has no faulty controls and would pass, so wait until more than
    // three have rendered.
    await expect.poll(async () => (await controls()).length).toBeGreaterThan(3)
    // `button Close` matches, while `button ` lacks a name and `generic Close` lacks a useful
    // role.
    const faulty = (await controls()).filter(
      ({ said, width, height }) => !/^(?!generic)\w+ ./.test(said) || width < 44 || height < 44
    )
    expect(faulty).toEqual([])
  })
}

/**
 * The lists are compared whole and in order, so Loader must leave nothing focusable at all.
 */
const OVERLAYS = {
  Question: ["alertdialog Log out", "button Cancel", "button OK"],
  Sheet: ["dialog Sheet", "button Close"],
  Loader: []
}

for (const [name, within] of Object.entries(OVERLAYS)) {
  test(`nothing can be reached under an open ${name.toLowerCase()}`, async () => {
    const { page, address } = flow
    await page.goto(`${address}/overlays`)
    await page.getByRole("button", { name, exact: true }).tap()
    await expect.poll(async () => (await controls()).map(({ said }) => said)).toEqual(within)
  })
}
