import type { Page } from "playwright-core"

/** Returns the paths of all files in the app's origin private file system. */
export const storedFilePaths = (page: Page): Promise<string[]> =>
  page.evaluate(async () => {
    const found: string[] = []
    const walk = async (folder: FileSystemDirectoryHandle, path: string): Promise<void> => {
      for await (const [name, entry] of folder.entries()) {
        if (entry.kind === "file") found.push(`${path}/${name}`)
        else await walk(entry as FileSystemDirectoryHandle, `${path}/${name}`)
      }
    }
    await walk(await navigator.storage.getDirectory(), "")
    return found
  })
