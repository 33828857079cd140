import type { Locator } from "playwright-core"
import { countRequests } from "../control"
import { type DriveFlow, openDrive } from "../drive/openDrive"
import type { CloudFile } from "@/sdk/cloud/records"

export interface ItemsFlow extends DriveFlow {
  /** Uploads a file from the user's other device, by default into the base folder. */
  store: (name: string, content: string | Uint8Array, parent?: string) => Promise<CloudFile>
  /** The files of a folder as the platform has them now. */
  storedFiles: (parent?: string) => Promise<CloudFile[]>
  read: (file: CloudFile) => Promise<Buffer>
  /** Loads the app anew in a list, by default the drive's base folder. */
  showList: (path?: string) => Promise<void>
  row: (name: string) => Locator
  /** Opens an item's menu and chooses the entries, one level after the other. */
  choose: (name: string, ...entries: string[]) => Promise<void>
  button: (name: string) => Locator
  /** How many requests the platform has received for a path so far. */
  requestCount: (path: string) => Promise<number>
  killWorker: () => Promise<void>
}

/** Opens the app as a new user, with helpers that the tests of the file screens share. */
export async function openItems(): Promise<ItemsFlow> {
  const flow = await openDrive()
  const { page, device, address } = flow
  const base = device.config.baseFolderUUID
  return {
    ...flow,
    store: (name, content, parent = base) =>
      device.cloud().uploadLocalFileStream({ source: new Blob([Buffer.from(content)]).stream(), name, parent }),
    storedFiles: async (uuid = base) =>
      (await device.cloud().listDirectory({ uuid })).filter(item => item.type === "file"),
    read: async file =>
      Buffer.from(await new Response(device.cloud().downloadFileToReadableStream(file)).arrayBuffer()),
    showList: async (path = `/drive/${base}`) => void (await page.goto(address + path)),
    row: name => page.getByTestId(`drive.list.listItem.${name}`).filter({ visible: true }),
    async choose(name, ...entries) {
      await page.getByTestId(`drive.list.listItem.rightView.dropdown.${name}`).filter({ visible: true }).tap()
      for (const entry of entries) await page.getByRole("menu").getByText(entry, { exact: true }).last().tap()
    },
    requestCount: path => countRequests(flow.control, path),
    async killWorker() {
      const worker = page.workers().find(worker => worker.url().includes("/main-"))
      if (!worker) throw new Error("The worker is not running.")
      await worker.evaluate(() => self.close())
    },
    button: name => page.getByRole("button", { name, exact: true }).filter({ visible: true }).last()
  }
}
