/*
 * Browser counterpart of `pageText`, which fetches the asset's URI instead of reading a downloaded
 * file.
 */
import { Asset } from "expo-asset"
import type { pageText as Phone } from "./pageText"

export const pageText: typeof Phone = async source => {
  const response = await fetch(Asset.fromModule(source).uri)
  return (await response.text()).replaceAll("__NONCE__", crypto.randomUUID())
}
