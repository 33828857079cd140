export { SelectDriveItems as default } from "@/features/drive/picker/selectDriveItems"
