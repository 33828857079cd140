import { Redirect } from "expo-router"
import { translateMemoized } from "@/core/text/i18n"
import { openLinkOf, useItemPublicLinkStatusQuery } from "@/features/drive/queries/itemPublicLinkStatus"
import { Container } from "@/ui/container"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { ListEmpty } from "@/ui/lists/listEmpty"
import type { DriveItem } from "@/worker/records"
import { useDriveItemParam } from "../useItemParam"
import { EditPublicLinkForm } from "./editPublicLinkForm"

/** Creates, configures, shares and removes the public link of one file or folder. */
export function EditPublicLink() {
  const item = useDriveItemParam()
  if (!item) return <Redirect href="/(app)/home" />
  return (
    <>
      <LargeTitleHeader title={translateMemoized("editPublicLink.title")} />
      <EditPublicLinkContent item={item} />
    </>
  )
}

function EditPublicLinkContent({ item }: { item: DriveItem }) {
  const { data: status, isError, isFetchedAfterMount } = useItemPublicLinkStatusQuery({ item })
  // Wait for a fresh status. With an outdated one, the user could switch on a link that already exists, which would
  // replace it and break its URL.
  if (!status || !isFetchedAfterMount) {
    return (
      <Container className="bg-background">
        <ListEmpty queryStatus={isError ? "error" : "pending"} icons={{ error: { name: "wifi-alert" } }} />
      </Container>
    )
  }
  // The key resets unsaved settings when the link is replaced, but keeps them across a refetch.
  return <EditPublicLinkForm key={openLinkOf(status)?.uuid} status={status} />
}
