export { EditPublicLink as default } from "@/features/items/editPublicLink/editPublicLink"
