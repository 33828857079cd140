/** Metro imports a built-in page as a numeric asset id. */
declare module "*.page.html" {
  const source: number
  export default source
}

declare module "pdfjs-dist/legacy/build/pdf.worker.mjs" {
  export const WorkerMessageHandler: unknown
}
