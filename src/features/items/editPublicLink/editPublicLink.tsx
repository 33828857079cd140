import { Redirect } from "expo-router"
import { translateMemoized } from "@/core/text/i18n"
import { useItemPublicLinkStatusQuery } from "@/features/drive/queries/itemPublicLinkStatus"
import { Container } from "@/ui/container"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { RequireInternet } from "@/ui/requireInternet"
import type { DriveItem } from "@/worker/records"
import { useDriveItemParam } from "../useItemParam"
import { EditPublicLinkForm } from "./editPublicLinkForm"

/** Creates, configures, shares and removes the public link of one file or folder. */
export function EditPublicLink() {
  const item = useDriveItemParam()
  if (!item) return <Redirect href="/(app)/home" />
  return (
    <RequireInternet>
      <LargeTitleHeader title={translateMemoized("editPublicLink.title")} />
      <EditPublicLinkContent item={item} />
    </RequireInternet>
  )
}

function EditPublicLinkContent({ item }: { item: DriveItem }) {
  const { data: status, isError, isFetchedAfterMount } = useItemPublicLinkStatusQuery({ item })
  // A cached status is not acted upon: switching on a link that exists by now would replace it and break its address.
  if (!status || !isFetchedAfterMount) {
    return (
      <Container className="bg-background">
        <ListEmpty queryStatus={isError ? "error" : "pending"} icons={{ error: { name: "wifi-alert" } }} />
      </Container>
    )
  }
  // Unsaved choices outlast a refetch, but not the link that they were made for.
  return <EditPublicLinkForm key={status.enabled ? status.uuid : ""} status={status} />
}
