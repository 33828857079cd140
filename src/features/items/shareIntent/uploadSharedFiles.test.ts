/*
 * Runs the upload of shared files against real temporary files and a mocked worker, which records
 * the name and content of each upload.
 */
import { expect, test, vi } from "vitest"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { reinitSDK } from "@/core/sdk/sdk"
import { paths } from "@/core/storage/paths"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import type { UploadFileParams } from "@/worker/records"
import { uploadSharedFiles } from "./uploadSharedFiles"

test("a missing file is returned after the others are uploaded, and names cannot escape the target folder", async () => {
  reinitSDK({ ...ANONYMOUS_SDK_CONFIG, apiKey: "key" })
  const uploaded: Record<string, string> = {}
  // Read the copy during the call, because it is deleted once the upload ends.
  vi.spyOn(nodeWorker, "proxy").mockImplementation(async (_name: string, ...[params]: unknown[]) => {
    const { name, localPath } = params as UploadFileParams
    uploaded[name] = await files.text(localPath)
    return { type: "file", uuid: name, name }
  })
  // Separators become underscores, so "../../databases/x" turns into ".._.._databases_x", and the
  // second "IMG_0001.JPG" gets the suffix "-2".
  const names = ["gone.txt", "../../databases/x", "..", "IMG_0001.JPG", "IMG_0001.JPG", "notes.txt"]
  const shared = names.map((fileName, index) => ({ path: `${files.cache}/received/${index}`, fileName }))
  // Index 0 is not written, which makes copying "gone.txt" fail.
  for (const [index, { path }] of shared.entries()) if (index > 0) await files.write(path, `content ${index}`)

  const failed = await uploadSharedFiles(shared, "folder")
  expect([...failed.keys()]).toEqual([shared[0]])
  expect(String(failed.get(shared[0]!))).toContain("Failed to copy file to temporary location.")
  expect(uploaded).toEqual({
    ".._.._databases_x": "content 1",
    ".._": "content 2",
    "IMG_0001.JPG": "content 3",
    "IMG_0001-2.JPG": "content 4",
    "notes.txt": "content 5"
  })
  // No temporary copy may outlive the upload.
  expect(await files.list(paths.temporaryUploads())).toEqual([])
})
