export { SelectDriveItemsLayout as default } from "@/features/drive/picker/selectDriveItemsLayout"
