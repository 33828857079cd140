export { Recents as default } from "@/features/drive/driveScreens"
