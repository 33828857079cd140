/*
 * Checks directory, sharing and search results against the platform that the test helpers provide.
 * The first two tests share one signed-in instance and thus one drive, so each works in a folder
 * with a name of its own. The last test signs in separately, because it switches that instance
 * between two accounts.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { readStream, signedIn, storedFile } from "../../../tests/sdk/accounts"
import { control, newAccount, platform } from "../../../tests/sdk/platform"
import type { OrvexSDK } from "../orvexSDK"

let sdk: OrvexSDK
beforeAll(async () => {
  sdk = await signedIn()
})
afterAll(() => platform.close())

/**
 * The default parent is evaluated on each call, so `sdk` is read only after `beforeAll` has
 * assigned it.
 */
const newFolder = (name: string, parent = sdk.config.baseFolderUUID) => sdk.cloud().createDirectory({ name, parent })

test("a corrupt item is marked as such and does not hide the others", async () => {
  const parent = await newFolder("Damaged")
  const folder = await newFolder("Folder", parent)
  const file = await storedFile(sdk, "file.txt", "12345", parent)
  const sound = await storedFile(sdk, "sound.txt", "ok", parent)
  // Both items now hold metadata that does not decrypt, while `sound.txt` keeps its own.
  for (const { uuid } of [{ uuid: folder }, file])
    await control("POST", "data/items", { uuid, set: { metadata: "t1." } })

  const items = new Map((await sdk.cloud().listDirectory({ uuid: parent })).map(item => [item.uuid, item]))
  expect(items.get(sound.uuid)).toEqual({ ...sound, timestamp: expect.any(Number) as number })
  expect(items.get(folder)).toMatchObject({ name: `CANNOT_DECRYPT_NAME_${folder}`, parent, favorited: false })
  // With the metadata unreadable, the size falls back to the stored one: "12345" has 5 bytes.
  expect(items.get(file.uuid)).toMatchObject({
    name: `CANNOT_DECRYPT_NAME_${file.uuid}`,
    size: 5,
    mime: "application/octet-stream",
    key: ""
  })
  expect(await sdk.cloud().fileUUIDToPath(file)).toBe(`/Damaged/CANNOT_DECRYPT_NAME_${file.uuid}`)
  expect(await sdk.cloud().listDirectory({ uuid: parent, onlyDirectories: true })).toHaveLength(1)
})

test("what is shared with several people is listed once, with all of them", async () => {
  const [ben, cleo] = [await signedIn(), await signedIn()]
  const uuid = await newFolder("Shared")
  const file = await storedFile(sdk, "inside.txt", "hello", uuid)
  for (const { config } of [ben, cleo]) {
    await sdk
      .cloud()
      .shareItemsToUser({ files: [], directories: [{ uuid, metadata: { name: "Shared" } }], email: config.email })
  }
  const receivers = [ben, cleo].map(({ config }) => ({ id: config.userId, email: config.email }))
  // The platform returns one row for each receiver, so this fails unless both rows are merged into
  // one item.
  const listed = await sdk.cloud().listDirectorySharedOut({ uuid: "shared-out", receiverId: 0 })
  expect(listed).toMatchObject([{ uuid, name: "Shared", parent: "shared-out", sharerId: sdk.config.userId }])
  // `arrayContaining` ignores extra entries, so the length rules out a receiver added twice. The
  // order is left open, because rows arrive as their decryption finishes.
  expect(listed[0]?.receivers).toHaveLength(2)
  expect(listed[0]?.receivers).toEqual(expect.arrayContaining(receivers))

  expect(await ben.cloud().listDirectorySharedIn({ uuid: "shared-in" })).toMatchObject([
    { uuid, name: "Shared", parent: "shared-in", sharerEmail: sdk.config.email, receivers: [] }
  ])
  const [received] = await ben.cloud().listDirectorySharedIn({ uuid })
  expect(received).toMatchObject({ uuid: file.uuid, name: "inside.txt", key: file.key, parent: uuid })
  if (received?.type !== "file") throw new Error("The file is missing.")
  expect((await readStream(ben.cloud().downloadFileToReadableStream(received))).toString()).toBe("hello")
  // The shared folder's path cannot be resolved, because its ancestors are in another user's drive.
  await expect(ben.cloud().directoryUUIDToPath({ uuid })).rejects.toThrow()
})

test("after switching users, an instance lists, finds and creates only the new user's items", async () => {
  const [first, second] = [await newAccount(), await newAccount()]
  const instance = await signedIn()
  const own: Record<string, string> = {}
  // The second round returns to accounts that already have a "Port" folder, and creating it again
  // must give the uuid that `??=` kept from the first round.
  for (const credentials of [first, second, first, second]) {
    await instance.login(credentials)
    const uuid = await instance.cloud().createDirectory({ name: "Port", parent: instance.config.baseFolderUUID })
    own[credentials.email] ??= uuid
    expect(uuid).toBe(own[credentials.email])
    // An array pattern also fixes the length, so an item left over from the other account fails
    // the test.
    expect(await instance.cloud().listDirectory({ uuid: instance.config.baseFolderUUID })).toMatchObject([{ uuid }])
    expect(await instance.cloud().queryGlobalSearch("port")).toMatchObject([{ uuid }])
    expect(await instance.cloud().directoryUUIDToPath({ uuid })).toBe("/Port")
    expect(await instance.cloud().directoryUUIDToPath({ uuid: instance.config.baseFolderUUID })).toBe("/")
  }
  // Rules out that both accounts were given the same folder.
  expect(new Set(Object.values(own)).size).toBe(2)
})
