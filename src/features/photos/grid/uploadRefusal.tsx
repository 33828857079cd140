import { Text } from "@/ui/text"
import { useCameraUploadSetup } from "../useCameraUploadSetup"
import { useCameraUploadStore } from "../useCameraUploadStore"

/** Says why the count in the header has stopped. The header has no room for a sentence. */
export function UploadRefusal() {
  const refusal = useCameraUploadStore(state => state.refusal)
  const { isOn } = useCameraUploadSetup()
  if (!isOn || !refusal) return null
  return (
    <Text testID="photos.refusal" variant="subhead" numberOfLines={3} className="px-4 pb-2 text-left text-destructive">
      {refusal}
    </Text>
  )
}
