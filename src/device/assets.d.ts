/** Metro's number for a built-in page. */
declare module "*.page.html" {
  const source: number
  export default source
}

declare module "pdfjs-dist/legacy/build/pdf.worker.mjs" {
  export const WorkerMessageHandler: unknown
}
