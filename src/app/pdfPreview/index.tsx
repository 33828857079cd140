export { PDFPreview as default } from "@/features/items/pdfPreview/pdfPreview"
