import { router } from "expo-router"
import { translateMemoized } from "@/core/text/i18n"
import { useTransfersStore } from "@/core/worker/useTransfersStore"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { Button } from "@/ui/controls/button"

/** Turns while something is uploaded or downloaded, and leads to the list of that. */
export function TransfersIndicator({ keepsPlace = true }: { keepsPlace?: boolean }) {
  const busy = useTransfersStore(({ transfers, hiddenTransfers }) =>
    transfers.some(({ id, state }) => !(id in hiddenTransfers) && RUNNING.includes(state))
  )
  if (!busy && !keepsPlace) return null
  return (
    <Button
      testID="transfersIndicator"
      aria-label={translateMemoized("drive.header.rightView.dropdown.transfers")}
      variant="plain"
      size="icon"
      disabled={!busy}
      aria-hidden={!busy}
      onPress={() => router.push("/transfers")}
    >
      {busy ? <ActivityIndicator size="small" /> : null}
    </Button>
  )
}

const RUNNING: readonly string[] = ["queued", "started", "paused"]
