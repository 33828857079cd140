import { afterAll, expect, test } from "vitest"
import { startLocalCloud } from "../../../localcloud/start"
import { nodeHost } from "../../worker/host/node"
import { setHost } from "../host"

const platform = await startLocalCloud()
setHost({ ...nodeHost({ address: platform.address }), environment: "browser" })
const { OrvexSDK } = await import("../orvexSDK")

afterAll(() => platform.close())

test("files and folders picked in a browser are uploaded as picked, and local paths are rejected", async () => {
  const sdk = new OrvexSDK()
  const credentials = { email: "ada@example.test", password: "correct horse" }
  await sdk.register(credentials)
  await sdk.login(credentials)
  const cloud = sdk.cloud()
  const parent = sdk.config.baseFolderUUID
  const file = (name: string) => new File([name], name, { lastModified: 1715531444000 })

  const item = await cloud.uploadWebFile({ file: file("a.txt"), parent })
  expect(item).toMatchObject({ name: "a.txt", size: 5, lastModified: 1715531444000 })
  const made: string[] = []
  await cloud.uploadDirectoryFromWeb({
    files: [
      { file: file("b.txt"), path: "Photos/2024/b.txt" },
      { file: file("c.txt"), path: "Photos/c.txt" },
      { file: file("d.txt"), path: "" }
    ],
    parent,
    onDirectoryCreated: ({ name }) => made.push(name)
  })
  expect(made).toEqual(["Photos", "2024"])
  const paths = ["/", "/Photos", "/Photos/2024", "/Photos/2024/b.txt", "/Photos/c.txt", "/a.txt", "/d.txt"]
  expect(Object.keys(await cloud.getDirectoryTree({ uuid: parent })).sort()).toEqual(paths)

  await expect(cloud.uploadLocalFile({ source: "/a.txt", parent })).rejects.toThrow(
    "cloud.uploadFileFromLocal is not implemented for browser"
  )
})
