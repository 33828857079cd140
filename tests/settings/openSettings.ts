import type { Locator } from "playwright-core"
import { type DriveFlow, openDrive } from "../drive/openDrive"

export type SettingsFlow = DriveFlow & ReturnType<typeof settingsHelpers>

/** Opens the app of a new user, with helpers for the settings screens and their prompts. */
export async function openSettings(): Promise<SettingsFlow> {
  const flow = await openDrive()
  return { ...flow, ...settingsHelpers(flow) }
}

function settingsHelpers({ page, control, device }: DriveFlow) {
  const text = (text: string | RegExp): Locator =>
    page.getByText(text, { exact: true }).filter({ visible: true }).last()
  const idle = () => page.getByTestId("fullScreenLoadingModal").waitFor({ state: "detached" })
  const back = () => page.getByRole("button", { name: "Back" }).filter({ visible: true }).last().tap()
  return {
    text,
    idle,
    back,
    errorNotice: page.locator("[role=alert][aria-live=assertive]"),
    toggle: (name: string): Locator => page.getByRole("switch", { name }),

    /** Goes from anywhere to the settings index without a reload, and then presses the given rows. */
    async open(...rows: string[]): Promise<void> {
      await this.leave()
      await page.getByRole("tab", { name: "Home" }).tap()
      await page.getByTestId("home.avatar").tap()
      for (const row of rows) await (row === "Account" ? page.getByTestId("settings.account") : text(row)).tap()
    },

    /** Goes back to the tabs. */
    async leave(): Promise<void> {
      for (let url = page.url(); url.includes("/settings"); url = page.url()) {
        await page.goBack()
        await page.waitForURL(next => next.href !== url)
      }
    },

    /** Waits for the prompt with this title and answers it. */
    async answer(
      this: void,
      title: string,
      { type, press = "OK" }: { type?: string; press?: "OK" | "Cancel" } = {}
    ): Promise<void> {
      const dialog = page.getByRole("alertdialog", { name: title, exact: true })
      if (type !== undefined) await dialog.locator("input").fill(type)
      // The next prompt can have the same title, so this one is marked in order to wait until it has faded out.
      await dialog.evaluate(element => element.setAttribute("data-answered", ""))
      await dialog.getByRole("button", { name: press }).tap()
      await page.locator("[data-answered]").waitFor({ state: "detached" })
    },

    refuse: (path: string, message: string, times = 1): Promise<unknown> =>
      control("POST", "faults", { path, times, do: { refuse: { code: "refused", message } } }),

    /** The bodies of all requests that the platform received for a path. */
    sent: async (path: string): Promise<unknown[]> =>
      (await control<{ requests: { body: unknown }[] }>("GET", `requests?path=${path}`)).requests.map(
        ({ body }) => body
      ),

    /** Uploads a file to the drive's root from another device. */
    upload: (name: string, content: BlobPart) =>
      device
        .cloud()
        .uploadLocalFileStream({ source: new Blob([content]).stream(), parent: device.config.baseFolderUUID, name })
  }
}
