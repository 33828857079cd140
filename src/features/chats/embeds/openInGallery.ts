/*
 * Opens the gallery with a single remote item, whose URL also selects it.
 */
import { useGalleryStore } from "@/features/drive/useGalleryStore"

export const openInGallery = (previewType: "image" | "video", uri: string): void =>
  useGalleryStore.getState().open({
    items: [{ itemType: "remoteItem", previewType, data: { uri } }],
    initialUUIDOrURI: uri
  })
