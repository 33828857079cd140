import type { Page } from "playwright-core"
import { vi } from "vitest"

/** Searches the page and everything that the browser stores for it, and returns the secrets found in each place. */
export async function findTraces(page: Page, secrets: string[]): Promise<Record<string, string[]>> {
  const places = {
    page: await page.evaluate(readPage),
    // Reading fails if the app rewrites a file meanwhile, so the whole search is repeated until it succeeds.
    files: await vi.waitFor(() => page.evaluate(readFiles, ""), { timeout: 45_000 }),
    store: await page.evaluate(readStore),
    caches: await page.evaluate(readCacheAddresses)
  }
  const traces: Record<string, string[]> = {}
  for (const [place, content] of Object.entries(places)) {
    const found = secrets.filter(secret => content.includes(secret))
    if (found.length > 0) traces[place] = found
  }
  return traces
}

/**
 * Returns whether the database has rows. They are encrypted and cannot be searched, but show in its files as long runs
 * of Base64.
 */
export const hasDatabaseRows = async (page: Page): Promise<boolean> =>
  /[A-Za-z\d+/]{100}/.test(await page.evaluate(readFiles, "expo-sqlite"))

function readPage(): string {
  const track = navigator.mediaSession.metadata
  const state = JSON.stringify([history.state, localStorage, sessionStorage, track?.title, track?.artist])
  return [document.documentElement.outerHTML, location.href, document.cookie, state].join("\n")
}

/** Returns the names and contents of all files in the browser's private file system, or in one of its folders. */
async function readFiles(folderName: string): Promise<string> {
  const texts: string[] = []
  const walk = async (folder: FileSystemDirectoryHandle): Promise<void> => {
    for await (const [name, entry] of folder.entries()) {
      texts.push(name)
      if (entry.kind === "directory") await walk(entry as FileSystemDirectoryHandle)
      else texts.push(await (await (entry as FileSystemFileHandle).getFile()).text())
    }
  }
  const root = await navigator.storage.getDirectory()
  await walk(folderName === "" ? root : await root.getDirectoryHandle(folderName))
  return texts.join("\n")
}

/** Decrypts the key-value store with the key that lies beside it, as the next user of this browser could. */
async function readStore(): Promise<string> {
  type Bytes = Uint8Array<ArrayBuffer>
  const result = <T>(request: IDBRequest) =>
    new Promise<T>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result as T)
      request.onerror = () => reject(request.error)
    })
  const decrypt = (key: CryptoKey, iv: Bytes, data: BufferSource) =>
    crypto.subtle.decrypt({ name: "AES-GCM", iv }, key, data)

  const database = await result<IDBDatabase>(indexedDB.open("orvexapp_mmkv_v1"))
  const table = (name: string) => database.transaction(name).objectStore(name)
  const wrapper = await result<CryptoKey>(table("keys").get("wrapper"))
  const wrapped = await result<{ iv: Bytes; key: ArrayBuffer }>(table("keys").get("wrapped"))
  const rows = await result<Bytes[]>(table("buckets").getAll())
  database.close()

  const rawKey = await decrypt(wrapper, wrapped.iv, wrapped.key)
  const key = await crypto.subtle.importKey("raw", rawKey, "AES-GCM", false, ["decrypt"])
  const buckets = await Promise.all(rows.map(row => decrypt(key, row.subarray(0, 12), row.subarray(12))))
  return buckets.map(bucket => new TextDecoder().decode(bucket)).join("\n")
}

async function readCacheAddresses(): Promise<string> {
  const addresses: string[] = []
  for (const name of await caches.keys()) {
    for (const request of await (await caches.open(name)).keys()) addresses.push(decodeURIComponent(request.url))
  }
  return addresses.join("\n")
}
