export { PhotosSettings as default } from "@/features/photos/settings/photosSettings"
