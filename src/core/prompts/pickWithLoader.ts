import type { OnPreparing } from "@/device/pickers"
import { fullScreenLoadingModal } from "./fullScreenLoadingModal"

/** Opens a system picker, and shows the loader for as long as it takes to hand over the chosen files. */
export async function pickWithLoader<Picked>(pick: (onPreparing: OnPreparing) => Promise<Picked>): Promise<Picked> {
  let isShown = false
  try {
    return await pick(() => {
      if (!isShown) fullScreenLoadingModal.show()
      isShown = true
    })
  } finally {
    if (isShown) fullScreenLoadingModal.hide()
  }
}
