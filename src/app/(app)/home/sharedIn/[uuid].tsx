export { SharedIn as default } from "@/features/drive/driveScreens"
