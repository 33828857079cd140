/*
 * Merges ongoing transfers, missing uploads and finished transfers into one list of rows, and puts
 * buttons below it that act on many transfers at once. The rows are rebuilt when one of these
 * three sources changes, and the header text and the buttons are derived from the states of the
 * rows, together with the state of the photo queue. A bulk action does not use the rows: it goes
 * to the photo queue and then, for each matching transfer in the store, to the worker. Leaving the
 * screen marks the missing uploads as seen.
 */
import { useEffect, useMemo } from "react"
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { useNetInfoStore } from "@/core/query/netInfo"
import { t, translateMemoized } from "@/core/text/i18n"
import { fastLocaleCompare } from "@/core/utils/fastLocaleCompare"
import { bpsToReadable, formatBytes, normalizeTransferProgress } from "@/core/utils/formatBytes"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { controlPhotoQueue, usePhotoQueue } from "@/core/worker/usePhotoQueue"
import { isHiddenTransfer, useTransfersStore } from "@/core/worker/useTransfersStore"
import {
  markMissingUploadsSeen,
  type MissingUpload,
  reasonOf,
  useMissingUploads
} from "@/features/drive/missingUploads"
import { Container } from "@/ui/container"
import { Toolbar, ToolbarIcon } from "@/ui/controls/toolbar"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { List } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { useRowHeight } from "@/ui/lists/listItem"
import { RequireInternet } from "@/ui/requireInternet"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import type { Transfer, TransferState } from "@/worker/records"
import { TransferItem, type TransferRow } from "./transferItem"

/** The screen that lists running uploads and downloads, then the files that did not arrive, and then finished transfers. */
export function Transfers() {
  const { transfers, finishedTransfers, speed } = useTransfersStore()
  const missing = useMissingUploads(uploads => uploads.missing)
  const photoQueue = usePhotoQueue(({ state }) => state)
  const { colors } = useColorScheme()
  const rowHeight = useRowHeight()
  const rows = useMemo(() => {
    const isShown = (transfer: Transfer) => !isHiddenTransfer(transfer)
    // A failed upload can be in both lists. It is then shown once, as a missing upload with its
    // reason, and dropped from the finished ones.
    const missingIds = new Set(missing.map(({ id }) => id))
    const finished = finishedTransfers.filter(transfer => isShown(transfer) && !missingIds.has(transfer.id))
    // Ongoing transfers are sorted by progress, so 80% stands above 20%. The other two groups
    // start with the latest end, and missing uploads that ended at the same time are sorted by
    // name. `sort` works in place, so `missing` is copied first, while `filter` has already made
    // new arrays of the others.
    return [
      ...transfers
        .filter(isShown)
        .sort((a, b) => progressOf(b) - progressOf(a))
        .map(toRow),
      ...[...missing].sort((a, b) => b.endedAt - a.endedAt || fastLocaleCompare(a.name, b.name)).map(toMissingRow),
      ...finished.sort((a, b) => b.finishedTimestamp - a.finishedTimestamp).map(toRow)
    ]
  }, [transfers, missing, finishedTransfers])
  // The function is returned and not called, which makes it the effect's cleanup. With no
  // dependencies it runs when the screen unmounts, not after each change of the rows.
  useEffect(() => markSeenOnLeaving, [])

  // Hidden transfers have no row, so they affect neither the count in the header nor the buttons.
  const states = rows.map(({ transfer }) => transfer.state).filter(state => ONGOING.includes(state))
  // The photo queue counts as one more transfer, so that the buttons do not change between two photos.
  const anyStarted = states.includes("started") || photoQueue === "running"
  const anyPaused = states.includes("paused") || photoQueue === "paused"
  // `every` is true for an empty array. With no ongoing transfers and an idle photo queue, the
  // resume button is therefore shown, but disabled because `anyPaused` is false. With one paused
  // and one started transfer, the pause button is shown.
  const allPaused = states.every(state => state === "paused") && photoQueue !== "running"

  return (
    <RequireInternet>
      <LargeTitleHeader title={translateMemoized("transfers.header.title")} />
      <Container>
        <List
          data={rows}
          keyExtractor={row => row.id}
          getFixedItemSize={rowHeight}
          // The list needs no bottom padding, because the toolbar already pads for the safe area.
          contentContainerClassName="pb-0"
          renderItem={info => <TransferItem info={info} />}
          ListHeaderComponent={
            <View className="px-4 pb-2">
              <Text
                variant="footnote"
                className="text-muted-foreground tabular-nums"
                numberOfLines={1}
                ellipsizeMode="middle"
              >
                {states.length > 0
                  ? t("transfers.infoNoTime", { ongoingTransfers: states.length, speed: bpsToReadable(speed) })
                  : translateMemoized("transfers.noOngoingTransfers")}
              </Text>
            </View>
          }
          ListEmptyComponent={
            <ListEmpty
              queryStatus="success"
              texts={{ empty: translateMemoized("transfers.list.empty") }}
              icons={{ empty: { name: "wifi" } }}
            />
          }
        />
      </Container>
      <Toolbar
        leftView={
          <ToolbarIcon
            icon={{ name: "stop", color: colors.destructive }}
            aria-label={translateMemoized("transfers.transfer.stopAll")}
            disabled={!anyStarted}
            onPress={() => controlAll("stop")}
          />
        }
        rightView={
          allPaused ? (
            <ToolbarIcon
              className="-mr-2.5"
              icon={{ name: "play-circle-outline" }}
              aria-label={translateMemoized("transfers.transfer.resume")}
              disabled={!anyPaused}
              onPress={() => controlAll("resume")}
            />
          ) : (
            <ToolbarIcon
              className="-mr-2.5"
              icon={{ name: "pause", color: colors.destructive }}
              aria-label={translateMemoized("transfers.transfer.pause")}
              disabled={!anyStarted}
              onPress={() => controlAll("pause")}
            />
          )
        }
      />
    </RequireInternet>
  )
}

/**
 * Files can fail while the phone lies aside with this screen open, so only leaving it shows that the user has seen them.
 * An outage closes the screen by itself.
 */
function markSeenOnLeaving(): void {
  // The store is read at the moment of leaving, because a value captured when the screen opened
  // could be outdated.
  if (useNetInfoStore.getState().hasInternet) markMissingUploadsSeen()
}

/**
 * Missing uploads have the state "error", so they are not counted as ongoing.
 */
const ONGOING: readonly TransferState[] = ["queued", "started", "paused"]

const progressOf = ({ size, bytes }: Transfer): number => normalizeTransferProgress(size, bytes)

/**
 * The state is part of the id, so a transfer gets a new key when it goes from "queued" to
 * "started", but keeps its key while only its bytes grow.
 */
const toRow = (transfer: Transfer): TransferRow => ({
  id: [transfer.id, transfer.state, transfer.type, transfer.name].join(":"),
  title: transfer.name,
  subTitle: formatBytes(transfer.size),
  transfer
})

/**
 * Gives a missing upload the shape of a failed transfer, so that the same row component can draw
 * it. The prefix keeps its key apart from those of `toRow`. The end time also serves as
 * `finishedTimestamp`, which turns off the press.
 */
const toMissingRow = (upload: MissingUpload): TransferRow => ({
  id: `missing:${upload.id}`,
  title: upload.name,
  subTitle: reasonOf(upload),
  hasFailed: true,
  transfer: {
    ...upload,
    type: "uploadFile",
    itemType: "file",
    bytes: 0,
    state: "error",
    finishedTimestamp: upload.endedAt
  }
})

/** The transfer states that each bulk action applies to. Hidden transfers that the app started itself are included. */
const APPLIES_TO = {
  pause: ["queued", "started"],
  resume: ["queued", "paused"],
  stop: ["queued", "started"]
} satisfies Record<string, TransferState[]>

function controlAll(action: keyof typeof APPLIES_TO): void {
  controlPhotoQueue(action)
  // The wider type lets `includes` accept any transfer state, not just those listed for this
  // action.
  const states: readonly TransferState[] = APPLIES_TO[action]
  // A transfer at 98% still gets the action, and one at 99% does not.
  const reached = useTransfersStore
    .getState()
    // Skip transfers that are almost done, because they would finish before the action arrives.
    .transfers.filter(transfer => states.includes(transfer.state) && progressOf(transfer) < 99)
  // The requests go out together, without waiting for each other. If several fail, only the first
  // failure is shown, and the others are still carried out. With no matching transfers nothing is
  // sent.
  Promise.all(reached.map(({ id }) => nodeWorker.proxy("transferAction", { id, action }))).catch(showError)
}
