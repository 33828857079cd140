import { useMemo, useSyncExternalStore } from "react"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { formatBytes } from "@/core/utils/formatBytes"
import { received } from "@/device/received"
import { driveService } from "@/features/drive/driveService"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { List } from "@/ui/lists/list"
import { Text } from "@/ui/text"
import { SharedFileItem, type SharedFileRow } from "./sharedFileItem"
import { uploadSharedFiles } from "./uploadSharedFiles"

const subscribe = (changed: () => void) => received.subscribe(changed)

/** Lists the files that another app has shared. Resetting the share makes the shell close this screen. */
export function ShareIntent() {
  const shared = useSyncExternalStore(subscribe, () => received.files())
  const rows = useMemo(
    () =>
      shared.map((item): SharedFileRow => ({
        id: item.path,
        title: item.fileName,
        subTitle: formatBytes(item.size ?? 0),
        item
      })),
    [shared]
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
            <Button variant="plain" size="small" className="-mx-4 -my-1" onPress={() => void upload()}>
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

async function upload(): Promise<void> {
  const answer = await driveService.selectDriveItems({ type: "directory", max: 1 })
  const parent = answer.cancelled ? undefined : answer.items[0]?.uuid
  if (!parent) return

  const shared = received.files()
  await uploadSharedFiles(shared, parent).catch(showError)
  // Reset only the share that was uploaded, so that one which arrived in the meantime stays on screen.
  if (received.files() === shared) received.reset()
}
