import { router } from "expo-router"
import { translateMemoized } from "@/core/text/i18n"
import { isHiddenTransfer, useTransfersStore } from "@/core/worker/useTransfersStore"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { Button } from "@/ui/controls/button"

/** A spinner that shows while transfers are running. Pressing it opens the list of transfers. */
export function TransfersIndicator() {
  const busy = useTransfersStore(
    ({ transfers, busyActions }) =>
      busyActions > 0 || transfers.some(transfer => !isHiddenTransfer(transfer) && RUNNING.includes(transfer.state))
  )
  if (!busy) return null
  return (
    <Button
      testID="transfersIndicator"
      aria-label={translateMemoized("drive.header.rightView.dropdown.transfers")}
      variant="plain"
      size="icon"
      onPress={() => router.push("/transfers")}
    >
      <ActivityIndicator aria-hidden size="small" />
    </Button>
  )
}

const RUNNING: readonly string[] = ["queued", "started", "paused"]
