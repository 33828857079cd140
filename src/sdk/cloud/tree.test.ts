/*
 * Tests folder listings and folder downloads against a test platform, with real files in temporary
 * folders. All tests share one signed-in account, but each works in a cloud folder of its own.
 * Damaged chunks, refused requests and unreadable metadata are set up through `control`, and the
 * tests then compare what arrived on disk with what was reported missing. Several downloads go to
 * the same place in turn, so the order of the steps within a test matters.
 */
import { mkdir, readdir, readFile, writeFile } from "node:fs/promises"
import { join } from "node:path"
import { afterAll, beforeAll, expect, test } from "vitest"
import { signedIn, storedFile, temporaryFolder } from "../../../tests/sdk/accounts"
import { control, platform } from "../../../tests/sdk/platform"
import type { Http } from "../host"
import { host } from "../host"
import { OrvexSDK } from "../orvexSDK"

let sdk: OrvexSDK
beforeAll(async () => {
  sdk = await signedIn()
})
afterAll(() => platform.close())

/**
 * The default parent is read at each call, when `beforeAll` has already set `sdk`.
 */
const newFolder = (name: string, parent = sdk.config.baseFolderUUID) => sdk.cloud().createDirectory({ name, parent })

/** Creates an item the way a client that does not validate names could. */
async function foreignFolder(name: string, parent: string): Promise<string> {
  const uuid = await sdk.utils.uuidv4()
  const metadataEncrypted = await sdk
    .crypto()
    .encrypt()
    .metadata({ metadata: JSON.stringify({ name }) })
  // The uuid takes the place of the name's hash, so the hashes of two such folders never match,
  // whatever their names.
  await sdk.api(3).dir().create({ uuid, parent, nameHashed: uuid, metadataEncrypted })
  return uuid
}

/**
 * Lists folders as well as files. Sorting by character code puts capitals before small letters.
 */
const filesIn = async (path: string) => (await readdir(path, { recursive: true })).sort()

test("names from other clients cannot escape the folder, and items with the same path are not lost", async () => {
  const top = await newFolder("top")
  const outside = await foreignFolder("x/../../y", top)
  await storedFile(sdk, "inside.txt", "inside", outside)
  // A folder named ".." is no valid path step, so it is left out of the tree, and its file goes
  // with it.
  await storedFile(sdk, "lost.txt", "", await foreignFolder("..", top))
  await storedFile(sdk, "a.txt", "deep", await newFolder("notes", top))
  // The file has the same path as the folder "notes". The tree keeps only the file under "/notes",
  // while "/notes/a.txt" stays.
  await storedFile(sdk, "notes", "beside its folder", top)

  const tree = await sdk.cloud().getDirectoryTree({ uuid: top })
  expect(Object.keys(tree).sort()).toEqual(["/", "/notes", "/notes/a.txt", "/x_.._.._y", "/x_.._.._y/inside.txt"])
  // Only the path is sanitised. The item keeps its name as stored.
  expect(tree["/x_.._.._y"]).toMatchObject({ uuid: outside, name: "x/../../y", type: "directory", favorited: false })
  expect(await sdk.cloud().directoryUUIDToPath({ uuid: outside })).toBe("/top/x_.._.._y")

  // A case-insensitive disk would merge these folders, and one file would replace the other.
  await storedFile(sdk, "A.TXT", "in capitals", await foreignFolder("NOTES", top))
  const copy = await sdk.cloud().downloadDirectoryToLocal({ uuid: top, to: await temporaryFolder() })
  const copied = await filesIn(copy)
  // Paths with a capital A are left out here, and the one expected is checked separately below.
  // The file "notes" becomes "notes-2" because the folder keeps the name.
  expect(copied.filter(path => !/A/.test(path))).toEqual([
    "NOTES",
    "notes",
    "notes-2",
    "notes/a.txt",
    "x_.._.._y",
    "x_.._.._y/inside.txt"
  ])
  expect(copied).toContain("NOTES/A-2.TXT")
  expect(await readFile(join(copy, "notes-2"), "utf8")).toBe("beside its folder")
})

test("a folder with names that are too long for the disk is downloaded with shorter ones", async () => {
  const top = await newFolder("holidays")
  // The name has 100 characters of three bytes each in UTF-8, so 300 bytes. The 80 characters that
  // remain take 240.
  const inner = await newFolder("照片".repeat(50), top)
  // The two names differ only in their 101st character, which is cut off. Both files then want the
  // same short name, and one of them gets "-2".
  for (const end of ["海", "山"]) await storedFile(sdk, `${"照片".repeat(50)}${end}.jpeg`, end, inner)
  const copy = await sdk.cloud().downloadDirectoryToLocal({ uuid: top, to: await temporaryFolder() })
  const [folder, ...files] = await filesIn(copy)
  expect(folder).toBe("照片".repeat(40))
  // "-2.jpeg" comes first because a hyphen sorts before a dot.
  expect(files).toEqual(["-2", ""].map(number => `${folder}/${"照片".repeat(39)}${number}.jpeg`))
  const contents = await Promise.all(files.map(file => readFile(join(copy, file), "utf8")))
  // Either file may have received the number, so the contents are compared in sorted order.
  expect(contents.sort()).toEqual(["山", "海"].sort())
})

test("a folder listed before its parent gets the right path, and a listing without its root is rejected", async () => {
  const top = await newFolder("deep")
  await storedFile(sdk, "file", "", await newFolder("b", await newFolder("a", top)))
  // Lists the folder through a second SDK with the same account, whose HTTP function rewrites the
  // folders in the listing and passes every other response through.
  const changed = (change: (folders: { parent: string }[]) => unknown) => {
    const http: Http = async request => {
      const response = await host().http(request)
      if (!request.url.endsWith("/dir/download")) return response
      const answer = JSON.parse(Buffer.from(response.body).toString()) as { data: { folders: { parent: string }[] } }
      answer.data.folders = change(answer.data.folders) as { parent: string }[]
      return { ...response, body: new Uint8Array(Buffer.from(JSON.stringify(answer))) }
    }
    return new OrvexSDK(sdk.config, [], http).cloud().getDirectoryTree({ uuid: top })
  }
  // Reversed, "b" comes before "a" and "a" before the top folder.
  const tree = await changed(folders => folders.reverse())
  expect(Object.keys(tree).sort()).toEqual(["/", "/a", "/a/b", "/a/b/file"])
  // The top folder is the one whose parent is "base". Without it no path can be built.
  await expect(changed(folders => folders.filter(({ parent }) => parent !== "base"))).rejects.toThrow(
    "Could not build directory tree."
  )
})

test("a folder arrives without the files that are damaged or have just been deleted, unless all are", async () => {
  const uuid = await newFolder("holiday")
  const files = await Promise.all(["a", "b", "c"].map(name => storedFile(sdk, name, name, uuid)))
  const to = join(await temporaryFolder(), "holiday")
  const download = async () => {
    const missing: string[] = []
    await sdk.cloud().downloadDirectoryToLocal({ uuid, to, onMissing: path => missing.push(path) })
    return { missing, arrived: await filesIn(to) }
  }
  // The same flip a second time restores the chunk, so calls alternate between damaging and
  // repairing "b".
  const damage = () => control("POST", "chunks", { uuid: files[1]?.uuid, index: 0, flip: 20 })
  const refuse = { code: "file_not_found", message: "File not found." }
  // Refuses the given number of chunk requests, whichever files they are for.
  const fault = (times: number) => control("POST", "faults", { path: "file/download/chunk", times, do: { refuse } })

  await damage()
  expect(await download()).toEqual({ missing: ["/b"], arrived: ["a", "c"] })
  await damage()
  await fault(1)
  // All three files are intact again, but one request is refused. Which file that hits depends on
  // the order of the requests, so only the sum of both lists is certain.
  const { missing, arrived } = await download()
  expect([...arrived, ...missing.map(path => path.slice(1))].sort()).toEqual(["a", "b", "c"])
  expect(arrived).toHaveLength(2)

  // Now every file is refused. The download fails, and the copy from the previous download stays.
  await fault(3)
  await expect(download()).rejects.toThrow(refuse.message)
  expect(await filesIn(to)).toEqual(arrived)
})

test("a file with unreadable metadata is missing in a downloaded folder, like a damaged one", async () => {
  const uuid = await newFolder("letters")
  const [readable, unreadable] = [await storedFile(sdk, "a", "a", uuid), await storedFile(sdk, "b", "b", uuid)]
  const spoil = (file: { uuid: string }) =>
    control("POST", "data", { kind: "items", uuid: file.uuid, set: { metadata: "unreadable" } })
  const to = join(await temporaryFolder(), "letters")
  const missing: [string, number][] = []
  const download = () =>
    sdk.cloud().downloadDirectoryToLocal({ uuid, to, onMissing: (...params) => missing.push(params) })

  await spoil(unreadable)
  await download()
  // The name cannot be read, so the reported path is built from the uuid.
  expect(missing).toEqual([[`/CANNOT_DECRYPT_NAME_${unreadable.uuid}`, 2]])
  expect(await filesIn(to)).toEqual(["a"])

  await spoil(readable)
  await expect(download()).rejects.toThrow("could not be decrypted")
})

test("a folder download replaces the existing copy completely or not at all", async () => {
  const uuid = await newFolder("album")
  const files = await Promise.all(
    Array.from({ length: 30 }, (_, index) => storedFile(sdk, `${index}.jpg`, `picture ${index}`, uuid))
  )
  const place = await temporaryFolder()
  const to = join(place, "album")
  await mkdir(to)
  await writeFile(join(to, "former.jpg"), "former")
  // Looks at the parent folder, so that an unfinished copy left beside the album would be noticed
  // too.
  const kept = async () => expect(await filesIn(place)).toEqual(["album", "album/former.jpg"])
  const damage = (flip: number) => control("POST", "chunks", { uuid: files[17]?.uuid, index: 0, flip })

  await damage(20)
  // Without `onMissing`, one damaged file out of 30 fails the whole download.
  await expect(sdk.cloud().downloadDirectoryToLocal({ uuid, to })).rejects.toThrow("The data could not be decrypted.")
  await kept()
  // Repairs the chunk, so that only the abort can end the next download.
  await damage(20)

  const stop = new AbortController()
  await expect(
    sdk.cloud().downloadDirectoryToLocal({ uuid, to, abortSignal: stop.signal, onProgress: () => stop.abort() })
  ).rejects.toThrow("Aborted")
  await kept()

  let bytes = 0
  expect(await sdk.cloud().downloadDirectoryToLocal({ uuid, to, onProgress: moved => (bytes += moved) })).toBe(to)
  expect(await filesIn(to)).toEqual(files.map(({ name }) => name).sort())
  // Each byte counts once in the sum, because a retry reports a negative count for what it
  // repeats.
  expect(bytes).toBe(files.reduce((sum, { size }) => sum + size, 0))
  // Neither the failed, the aborted nor the completed download may leave temporary files behind.
  expect(await filesIn(join(sdk.config.tmpPath, "orvex-sdk"))).toEqual([])
})
