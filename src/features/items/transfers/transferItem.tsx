/*
 * Draws a transfer as a two-line row, with a file or folder icon on the left and a view of its
 * state on the right. A press on a row that has not ended opens an action sheet, and the chosen
 * action goes to the worker under the transfer's id. The row keeps no state of its own, so what it
 * shows changes only with the item passed in.
 */
import type { ReactNode } from "react"
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { normalizeTransferProgress } from "@/core/utils/formatBytes"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { useTransfersStore } from "@/core/worker/useTransfersStore"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { ColoredFolderSVGIcon, FileNameToSVGIcon } from "@/ui/fileIcons/fileIcons"
import { Icon } from "@/ui/icon"
import type { RowInfo } from "@/ui/lists/list"
import { ListItem, SMALL_SUBTITLE, TWO_LINE_ROW } from "@/ui/lists/listItem"
import { showActionSheet } from "@/ui/menus/actionSheet"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import type { Transfer, TransferState } from "@/worker/records"

export interface TransferRow {
  /**
   * The key of the row in the list, which is not the transfer's own id. Actions use `transfer.id`.
   */
  id: string
  title: string
  subTitle: string
  /** Whether the subtitle is the reason of a failure. */
  hasFailed?: boolean
  transfer: Transfer
}

const ICON_SIZE = 42

/** One upload or download. While it runs, a press offers to pause or stop it. */
export function TransferItem({ info }: { info: RowInfo<TransferRow> }) {
  const { transfer, hasFailed } = info.item
  // A timestamp of 0 means that the transfer has not ended. Ended rows get no press handler, so
  // the sheet cannot open for them.
  const hasEnded = transfer.finishedTimestamp > 0
  return (
    <ListItem
      {...info}
      {...TWO_LINE_ROW}
      testID={`transfers.item.${transfer.name}`}
      titleEllipsizeMode="middle"
      subTitleClassName={hasFailed ? `${SMALL_SUBTITLE} text-destructive` : SMALL_SUBTITLE}
      onPress={hasEnded ? undefined : () => void control(transfer).catch(showError)}
      leftView={
        <View className="justify-center px-4">
          {transfer.itemType === "directory" ? (
            <ColoredFolderSVGIcon width={ICON_SIZE} height={ICON_SIZE} />
          ) : (
            <FileNameToSVGIcon name={transfer.name} width={ICON_SIZE} height={ICON_SIZE} />
          )}
        </View>
      }
      rightView={<View className="flex-row items-center gap-2 px-4">{useStateViews(transfer)[transfer.state]}</View>}
    />
  )
}

/**
 * Builds the views of all states, and the caller picks one by its key. The Record type makes a
 * state without a view a compile error. As a hook it must run on every render, whatever the state
 * is.
 */
function useStateViews({ size, bytes }: Transfer): Record<TransferState, ReactNode> {
  const { colors } = useColorScheme()
  return {
    queued: <ActivityIndicator size="small" />,
    started: (
      <>
        <Text variant="footnote" className="text-muted-foreground tabular-nums">
          {normalizeTransferProgress(size, bytes)}%
        </Text>
        <ActivityIndicator size="small" />
      </>
    ),
    paused: <Icon name="pause" color={colors.primary} />,
    finished: <Icon name="check-circle-outline" color={colors.primary} />,
    error: <Icon name="exclamation" color={colors.destructive} />,
    stopped: <Icon name="stop" color={colors.destructive} />
  }
}

const ACTION_ICONS = { resume: "play", pause: "pause", stop: "stop", cancel: "close" } as const

async function control({ id, name, state }: Transfer): Promise<void> {
  // The order matters: the sheet answers with an index into this array, and `cancelIndex` must
  // stay the position of "cancel".
  const options = [state === "paused" ? "resume" : "pause", "stop", "cancel"] as const
  const chosen = await showActionSheet({
    title: name,
    options: options.map(option => ({
      title: translateMemoized(`transfers.transfer.${option}`),
      icon: ACTION_ICONS[option],
      destructive: option === "cancel"
    })),
    cancelIndex: 2
  })
  // An index outside the array, such as -1, counts as cancel.
  const action = options[chosen] ?? "cancel"
  // The argument is as old as the press, so the store is asked again. A transfer that has left its
  // list gives undefined, and nothing is sent.
  const current = useTransfersStore.getState().transfers.find(transfer => transfer.id === id)
  // Do nothing if the transfer finished while the action sheet was open.
  if (action === "cancel" || !current || normalizeTransferProgress(current.size, current.bytes) === 100) return
  await nodeWorker.proxy("transferAction", { id, action })
}
