import { done } from "./storeKey.web"

const DATABASE = "orvexapp_library_v1"
const STORE = "folders"
const KEY = "granted"
const READ_ONLY = { mode: "read" } as const

/** The folder of the computer that the user lets the app read. Its handle is kept in IndexedDB across restarts. */
export const grantedFolder = {
  isSupported: (): boolean => globalThis.showDirectoryPicker !== undefined,

  /** Returns the folder if it can be read now, without asking the user. */
  async get(): Promise<FileSystemDirectoryHandle | null> {
    const folder = await storedFolder()
    return folder && (await isReadable(folder)) ? folder : null
  },

  /** Must be called in response to a press. Returns whether a folder can be read afterwards. */
  async request(): Promise<boolean> {
    const known = await storedFolder()
    // After a restart, browsers may ask again for access to a remembered folder. If the user declines, the folder is
    // forgotten so that another one can be chosen.
    if (known && (await known.queryPermission(READ_ONLY)) === "prompt") {
      if ((await known.requestPermission(READ_ONLY)) === "granted") return isReadable(known)
      await runStoreRequest("readwrite", store => store.delete(KEY))
      return false
    }
    try {
      const picked = await globalThis.showDirectoryPicker?.({ ...READ_ONLY, startIn: "pictures" })
      await runStoreRequest("readwrite", store => store.put(picked, KEY))
      return true
    } catch (error) {
      if (error instanceof DOMException && error.name === "AbortError") return false
      throw error
    }
  }
}

const storedFolder = () => runStoreRequest<FileSystemDirectoryHandle | undefined>("readonly", store => store.get(KEY))

async function isReadable(folder: FileSystemDirectoryHandle): Promise<boolean> {
  if ((await folder.queryPermission(READ_ONLY)) !== "granted") return false
  try {
    // Read one entry to check that the folder still exists, because the permission outlives a deleted or unplugged
    // folder.
    await folder.values().next()
    return true
  } catch {
    return false
  }
}

async function runStoreRequest<Result>(
  mode: IDBTransactionMode,
  send: (store: IDBObjectStore) => IDBRequest
): Promise<Result> {
  const opening = indexedDB.open(DATABASE, 1)
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE)
  const database = await done<IDBDatabase>(opening)
  try {
    return await done<Result>(send(database.transaction(STORE, mode).objectStore(STORE)))
  } finally {
    database.close()
  }
}

// The folder picker APIs are declared here, because only Chromium has them and TypeScript does not know them yet.
declare global {
  var showDirectoryPicker:
    ((options: { mode: "read"; startIn: "pictures" }) => Promise<FileSystemDirectoryHandle>) | undefined

  interface FileSystemDirectoryHandle {
    queryPermission(options: { mode: "read" }): Promise<PermissionState>
    requestPermission(options: { mode: "read" }): Promise<PermissionState>
  }
}
