export { Home as default } from "@/features/drive/home/home"
