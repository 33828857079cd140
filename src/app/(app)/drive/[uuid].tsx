export { Drive as default } from "@/features/drive/driveScreens"
