export { FileVersionHistory as default } from "@/features/items/fileVersionHistory/fileVersionHistory"
