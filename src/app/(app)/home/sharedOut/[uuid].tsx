export { SharedOut as default } from "@/features/drive/driveScreens"
