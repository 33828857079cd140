/*
 * Shows the files received from another app and sends them to a drive folder that the user picks.
 * The rows come from `received`, an external store, so a change there redraws them, while the
 * reasons of failed uploads are local state keyed by the file object itself. After an upload the
 * store is cut down to the failed files or reset, and the returned map turns the subtitles of the
 * remaining rows into error texts.
 */
import { useMemo, useState, useSyncExternalStore } from "react"
import { showError } from "@/core/prompts/alerts"
import { errorText } from "@/core/prompts/errorText"
import { translateMemoized } from "@/core/text/i18n"
import { formatBytes } from "@/core/utils/formatBytes"
import { received, type ReceivedFile } from "@/device/received"
import { driveService } from "@/features/drive/driveService"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { List } from "@/ui/lists/list"
import { Text } from "@/ui/text"
import { SharedFileItem, type SharedFileRow } from "./sharedFileItem"
import { uploadSharedFiles } from "./uploadSharedFiles"

/**
 * Defined outside the component to keep one identity, because React subscribes again whenever it
 * is given a different function.
 */
const subscribe = (changed: () => void) => received.subscribe(changed)

/** Lists the files that another app has shared. Resetting the share makes the shell close this screen. */
export function ShareIntent() {
  // React compares snapshots by identity, so `files()` has to return the same array until the
  // share changes.
  const shared = useSyncExternalStore(subscribe, () => received.files())
  const [failed, setFailed] = useState<ReadonlyMap<ReceivedFile, unknown>>(new Map())
  const rows = useMemo(
    () =>
      shared.map((item): SharedFileRow => {
        // Asking `has` first keeps `errorText` away from files that have not failed.
        const failure = failed.has(item) ? errorText(failed.get(item)) : undefined
        return { id: item.path, title: item.fileName, subTitle: failure ?? formatBytes(item.size ?? 0), failure, item }
      }),
    [shared, failed]
  )

  return (
    <>
      <LargeTitleHeader
        title={translateMemoized("shareIntent.header.title")}
        materialPreset="inline"
        materialTitleClassName="mr-0 text-lg font-semibold"
        backVisible={false}
        leftView={() => (
          <Button variant="plain" size="small" className="-mx-4 -my-1" onPress={() => received.reset()}>
            <Text>{translateMemoized("shareIntent.header.cancel")}</Text>
          </Button>
        )}
        rightView={() =>
          rows.length > 0 ? (
            <Button
              variant="plain"
              size="small"
              className="-mx-4 -my-1"
              onPress={() => void upload().then(setFailed, showError)}
            >
              <Text>{translateMemoized("shareIntent.header.upload")}</Text>
            </Button>
          ) : null
        }
      />
      <Container className="bg-background">
        <List data={rows} keyExtractor={row => row.id} renderItem={info => <SharedFileItem info={info} />} />
      </Container>
    </>
  )
}

/** Uploads the files to a folder that the user chooses. Those that fail stay on screen, and are returned with the reasons. */
async function upload(): Promise<ReadonlyMap<ReceivedFile, unknown>> {
  const answer = await driveService.selectDriveItems({ type: "directory", max: 1 })
  // A cancelled picker and an answer without items both leave `parent` undefined, and nothing is
  // uploaded.
  const parent = answer.cancelled ? undefined : answer.items[0]?.uuid
  if (!parent) return new Map()

  // Hold on to this very array, because the check after the upload compares identities, not
  // contents.
  const shared = received.files()
  const failed = await uploadSharedFiles(shared, parent)
  // Change only the share that was uploaded, so that one which arrived in the meantime stays on screen.
  if (received.files() !== shared) return new Map()
  // With three files of which one failed, the share shrinks to that one, and pressing upload again
  // retries just it.
  if (failed.size > 0) received.keep([...failed.keys()])
  else received.reset()
  return failed
}
