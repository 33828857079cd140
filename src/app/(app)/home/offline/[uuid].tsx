export { Offline as default } from "@/features/drive/driveScreens"
