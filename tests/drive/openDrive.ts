import { type Flow, openApp } from "../flow"
import { elsewhere, register, signIn } from "../people"
import type { OrvexSDK } from "@/sdk"

export interface DriveFlow extends Flow {
  /** The same user on another device. */
  device: OrvexSDK
  /** The names in the list that is shown, from top to bottom. */
  names: () => Promise<string[]>
}

/** The app of a new user, in the drive's tab. */
export async function openDrive(): Promise<DriveFlow> {
  const flow = await openApp()
  const user = await register(flow)
  const device = await elsewhere(flow, user)
  // The app would ask for it in the middle of something.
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
