export { Photos as default } from "@/features/photos/grid/photos"
