import { router } from "expo-router"
import { translateMemoized } from "@/core/text/i18n"
import { isHiddenTransfer, useTransfersStore } from "@/core/worker/useTransfersStore"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { Button } from "@/ui/controls/button"
import { Icon } from "@/ui/icon"
import { useColorScheme } from "@/ui/useColorScheme"
import { useMissingUploads } from "../missingUploads"

/**
 * A spinner that shows while transfers are running, or a warning while the user has not seen which uploads are missing.
 * Pressing it opens the list of transfers.
 */
export function TransfersIndicator() {
  const { colors } = useColorScheme()
  const isWarning = useMissingUploads(({ missing }) => missing.some(upload => !upload.isSeen))
  const busy = useTransfersStore(
    ({ transfers, busyActions }) =>
      busyActions > 0 || transfers.some(transfer => !isHiddenTransfer(transfer) && RUNNING.includes(transfer.state))
  )
  if (!busy && !isWarning) return null
  return (
    <Button
      testID="transfersIndicator"
      aria-label={translateMemoized("drive.header.rightView.dropdown.transfers")}
      variant="plain"
      size="icon"
      onPress={() => router.push("/transfers")}
    >
      {busy ? <ActivityIndicator aria-hidden size="small" /> : <Icon name="exclamation" color={colors.destructive} />}
    </Button>
  )
}

const RUNNING: readonly string[] = ["queued", "started", "paused"]
