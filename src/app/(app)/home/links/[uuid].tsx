export { Links as default } from "@/features/drive/driveScreens"
