export { TextEditor as default } from "@/features/items/textEditor/textEditor"
