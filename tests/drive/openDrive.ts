import { type Flow, openApp } from "../flow"
import { elsewhere, register, signIn } from "../people"
import type { OrvexSDK } from "@/sdk"

export interface DriveFlow extends Flow {
  /** An SDK that is signed in as the same user, acting as a second device. */
  device: OrvexSDK
  /** Returns the item names in the visible list, from top to bottom. */
  names: () => Promise<string[]>
}

/** Opens the app as a new user and switches to the Drive tab. */
export async function openDrive(): Promise<DriveFlow> {
  const flow = await openApp()
  const user = await register(flow)
  const device = await elsewhere(flow, user)
  // Mark the keys as exported, so that the export reminder does not interrupt the test.
  await device.user().didExportMasterKeys()
  await signIn(flow, user)
  await flow.page.getByRole("tab", { name: "Drive" }).tap()
  const rows = flow.page.getByTestId(ROW).filter({ visible: true })
  return {
    ...flow,
    device,
    names: async () => {
      const ids = await rows.evaluateAll(elements => elements.map(element => element.getAttribute("data-testid") ?? ""))
      return ids.map(id => id.replace(ROW, ""))
    }
  }
}

const ROW = /^drive\.list\.listItem\.(?!rightView\.)/
