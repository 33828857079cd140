/*
 * Tests the global search against a test platform, from adding names to finding them again. The
 * first tests share one account and check which texts find a name after a rename, in another
 * Unicode form or in Greek. The last one signs in separately, because it needs an empty drive to
 * check the progress reports and batch sizes of an index rebuild.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { signedIn, storedFile } from "../../../tests/sdk/accounts"
import { control, platform } from "../../../tests/sdk/platform"
import type { OrvexSDK } from "../orvexSDK"

let sdk: OrvexSDK
beforeAll(async () => {
  sdk = await signedIn()
})
afterAll(() => platform.close())

const namesFound = async (text: string) =>
  (await sdk.cloud().queryGlobalSearch(text)).map(({ metadataDecrypted }) => metadataDecrypted.name)

test("a file in any folder is found by part of its current name, but not by an earlier name", async () => {
  let parent = sdk.config.baseFolderUUID
  for (const name of ["Trips", "2024", "Canada", "Papers"]) {
    parent = await sdk.cloud().createDirectory({ name, parent })
  }
  const { uuid } = await storedFile(sdk, "Airport plan.pdf", "A plan", parent)
  // The leading space and the capitals must not matter. The path starts with "default", which
  // stands for the base folder.
  expect(await sdk.cloud().queryGlobalSearch(" PORT")).toMatchObject([
    { uuid, type: "file", metadataPathDecrypted: ["default", "Trips", "2024", "Canada", "Papers"] }
  ])
  // The queries have 15 and 16 characters and differ in the final "x". A long query matches the
  // index by its prefix only, so the comparison with the decrypted name has to rule out the
  // second.
  expect(await namesFound("airport plan.pd")).toEqual(["Airport plan.pdf"])
  expect(await namesFound("airport plan.pdx")).toEqual([])

  const { metadataDecrypted: metadata } = await sdk.cloud().getFile({ uuid })
  await sdk.cloud().renameFile({ uuid, metadata, name: "Harbour.pdf" })
  // The index still holds the hashes of "Airport plan.pdf", so this hit must be dropped after
  // decryption.
  expect(await namesFound("port")).toEqual([])
  expect(await namesFound("h")).toEqual(["Harbour.pdf"])
  // These are pieces of the old file name and of the folder "Canada". The platform must not have
  // them in readable form.
  for (const text of ["irport", "port pl", "anada"]) {
    expect(await control("GET", `find?text=${text}`)).toEqual({ found: [], dropped: false })
  }
})

test("a name is found regardless of its Unicode normalisation", async () => {
  await storedFile(sdk, "Cafe\u0301 menu.txt", "")
  // The stored name has an "e" followed by a combining accent, while the query has the single
  // character "É". Both must fold to the same text, yet the result keeps the stored form.
  expect(await namesFound("CAF\u00c9")).toEqual(["Cafe\u0301 menu.txt"])
})

test("a Greek name is found by a prefix that ends in a sigma", async () => {
  await storedFile(sdk, "ΟΔΟΣΤΡΩΜΑ", "")
  // Lower-casing gives a final sigma at the end of "ΟΔΟΣ" but a normal one inside the longer name.
  // Without folding the two together, the prefix would not match.
  for (const text of ["ΟΔΟΣ", "οδος", "οδοσ"]) expect(await namesFound(text)).toEqual(["ΟΔΟΣΤΡΩΜΑ"])
})

test("a rebuilt index covers the whole drive and stays within the platform's request size", async () => {
  const other = await signedIn()
  const cloud = other.cloud()
  const { baseFolderUUID: parent } = other.config
  const reports: string[] = []
  const rebuild = () =>
    cloud.rebuildGlobalSearchIndex({
      onProgress: ({ type, generated, added }) => reports.push(`${type} ${generated} ${added}`)
    })
  const batches = async () => {
    const { requests } = await control<{ requests: { body: { items: unknown[] } }[] }>(
      "GET",
      "requests?path=search/add"
    )
    return requests.map(({ body }) => body.items.length)
  }
  await rebuild()
  // The base folder has the path "/" and is skipped, so an empty drive generates no hashes and
  // sends no batch.
  expect(reports).toEqual(["gettingTree 0 0", "generatingHashes 0 0"])

  // These items have no search index entries, as after an interrupted upload.
  const names = Array.from({ length: 30 }, (_, index) => `${index} ${"abcdefghijklmnopqrstuvwxyz".repeat(2)}`)
  const encrypt = other.crypto().encrypt()
  for (const name of names) {
    const uuid = await other.utils.uuidv4()
    const metadataEncrypted = await encrypt.metadata({ metadata: JSON.stringify({ name }) })
    await other.api(3).dir().create({ uuid, parent, nameHashed: uuid, metadataEncrypted })
  }
  expect(await cloud.queryGlobalSearch("xyza")).toEqual([])
  const before = await batches()
  await rebuild()
  expect(await cloud.queryGlobalSearch("xyza")).toHaveLength(names.length)
  // The 30 long names yield more than 10,000 hashes but no more than 20,000, hence one full batch
  // and one with the rest.
  expect(await batches()).toEqual([...before, 10_000, expect.any(Number)])
  // The back-reference `\1` requires both counts to be equal, so no generated hash was left behind
  // in the last batch.
  expect(reports.at(-1)).toMatch(/^adding (\d+) \1$/)
})
