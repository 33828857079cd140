import { Asset } from "expo-asset"
import { files } from "../files"
import { plainPath } from "../plainPath"
import { random } from "../random"

/** Loads the HTML of a built-in page, whose policy allows no script except its own. */
export async function pageText(source: number): Promise<string> {
  const { localUri } = await Asset.fromModule(source).downloadAsync()
  const text = await files.text(plainPath(localUri ?? ""))
  return text.replaceAll("__NONCE__", random.uuid())
}
