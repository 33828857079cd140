export { Index as default } from "@/features/items/rootIndex"
