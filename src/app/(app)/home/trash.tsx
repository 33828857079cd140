export { Trash as default } from "@/features/drive/driveScreens"
