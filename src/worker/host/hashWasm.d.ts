/** Only this file is imported, because the package's main file bundles all of its algorithms. */
declare module "hash-wasm/dist/sha512.umd.min.js" {
  export { createSHA512 } from "hash-wasm"
}
