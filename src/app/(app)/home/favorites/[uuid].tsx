export { Favorites as default } from "@/features/drive/driveScreens"
