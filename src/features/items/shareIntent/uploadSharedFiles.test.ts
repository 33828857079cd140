import { expect, test, vi } from "vitest"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { reinitSDK } from "@/core/sdk/sdk"
import { paths } from "@/core/storage/paths"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import type { UploadFileParams } from "@/worker/records"
import { uploadSharedFiles } from "./uploadSharedFiles"

test("a missing file is reported after the others have arrived, under names that lead into no other folder", async () => {
  reinitSDK({ ...ANONYMOUS_SDK_CONFIG, apiKey: "key" })
  const uploaded: Record<string, string> = {}
  vi.spyOn(nodeWorker, "proxy").mockImplementation(async (_name: string, ...[params]: unknown[]) => {
    const { name, localPath } = params as UploadFileParams
    uploaded[name] = await files.text(localPath)
    return { type: "file", uuid: name, name }
  })
  const path = `${files.cache}/received`
  await files.write(path, "content")

  const shared = [
    { path: `${files.cache}/missing`, fileName: "gone.txt" },
    { path, fileName: "../../auth.json" },
    { path, fileName: ".." }
  ]
  await expect(uploadSharedFiles(shared, "folder")).rejects.toThrow("Failed to copy file to temporary location.")
  expect(uploaded).toEqual({ ".._.._auth.json": "content", ".._": "content" })
  expect(await files.list(paths.temporaryUploads())).toEqual([])
})
