import { translateMemoized } from "@/core/text/i18n"
import { Text } from "@/ui/text"
import { useMissingAlbums } from "../upload/missingAlbums"
import { useCameraUploadSetup } from "../useCameraUploadSetup"
import { useCameraUploadStore } from "../useCameraUploadStore"

/** Says why the count in the header has stopped, or which albums are not saved. The header has no room for a sentence. */
export function UploadRefusal() {
  const refusal = useCameraUploadStore(state => state.refusal)
  const missing = useMissingAlbums()
  const { isOn } = useCameraUploadSetup()
  const albums = missing.map(({ title }) => `${title}: ${translateMemoized("photos.settings.albums.item.missing")}`)
  const lines = refusal ? [refusal, ...albums] : albums
  if (!isOn || lines.length === 0) return null
  return (
    <Text testID="photos.refusal" variant="subhead" numberOfLines={3} className="mb-2 px-4 text-left text-destructive">
      {lines.join("\n")}
    </Text>
  )
}
