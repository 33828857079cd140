/*
 * Tests that uploads need a signed-in user and that a source file is deleted only after its upload
 * has succeeded. The order matters: the first test relies on the signed-out state, which the
 * second ends by setting up the SDK with an API key.
 */
import { expect, test, vi } from "vitest"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { getSDK, reinitSDK } from "@/core/sdk/sdk"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { upload } from "./upload"

/**
 * The local name a.txt differs from the name b.txt in the parameters, so a result shows which of
 * the two was used.
 */
const source = `${files.documents}/a.txt`
const params = {
  id: "1",
  parent: "p",
  localPath: source,
  name: "b.txt",
  size: 7,
  isShared: false,
  deleteAfterUpload: true
}

test("nothing is uploaded while signed out", async () => {
  const sent = vi.spyOn(nodeWorker, "proxy")
  await expect(upload.file.foreground(params)).rejects.toThrow("You must be authenticated to upload files.")
  expect(sent).not.toHaveBeenCalled()
})

test("without the worker, a source marked for deletion is kept until its upload has succeeded", async () => {
  reinitSDK({ ...ANONYMOUS_SDK_CONFIG, apiKey: "key" })
  await files.write(source, "content")
  const cloud = (await getSDK()).cloud()
  // The upload asks the SDK for its cloud again. Returning this same object makes it reach the spy
  // below.
  vi.spyOn(await getSDK(), "cloud").mockReturnValue(cloud)
  const send = vi.spyOn(cloud, "uploadLocalFileStream").mockRejectedValueOnce(new Error("Your storage is full."))
  // Without a name, the upload has to fall back to the last part of the path.
  const { name: _, ...nameless } = params
  await expect(upload.file.background(nameless)).rejects.toThrow("Your storage is full.")
  expect(await files.text(source)).toBe("content")

  // Reads the stream to its end and returns the text as the UUID, so the check for "content" below
  // proves that the file's bytes arrived.
  send.mockImplementation(async ({ source, name }) => {
    const content = await new Response(source as ReadableStream<Uint8Array<ArrayBuffer>>).text()
    return { type: "file", uuid: content, name } as Awaited<ReturnType<typeof cloud.uploadLocalFileStream>>
  })
  expect(await upload.file.background(nameless)).toMatchObject({ uuid: "content", name: "a.txt", isShared: false })
  expect(await files.exists(source)).toBe(false)
})
