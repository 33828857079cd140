/** The package's main file holds all of its twenty algorithms. */
declare module "hash-wasm/dist/sha512.umd.min.js" {
  export { createSHA512 } from "hash-wasm"
}
