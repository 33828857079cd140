/*
 * Fetches a page's HTML and fills all nonce placeholders with one new UUID.
 */
import { Asset } from "expo-asset"

export async function pageText(source: number): Promise<string> {
  const response = await fetch(Asset.fromModule(source).uri)
  return (await response.text()).replaceAll("__NONCE__", crypto.randomUUID())
}
