export { DOCXPreview as default } from "@/features/items/docxPreview/docxPreview"
