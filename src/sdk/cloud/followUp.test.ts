/*
 * Checks that a change cut short by a crash, a lost response or an outage can still be brought to
 * receivers, search and links. `ada` owns the folder `shared`, which `bob` receives, and the tests
 * use both accounts together, so items need names of their own. Faults come either from the HTTP
 * function of an extra client or from `control` calls to the test platform. Most tests then pass a
 * captured follow-up to `completeFollowUp` and look at the result as `bob` or through the link.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest"
import { metadataOf, signedIn, storedFile } from "../../../tests/sdk/accounts"
import { control, platform } from "../../../tests/sdk/platform"
import { ConnectionError } from "../api/connectionError"
import { host } from "../host"
import { OrvexSDK } from "../orvexSDK"
import type { Cloud } from "./cloud"
import type { FollowUp, FollowUpReport } from "./followUp"

let ada: OrvexSDK
let bob: OrvexSDK
let shared: string
/**
 * Sent to the platform as a total, so it has to grow across tests: the first interruption sends
 * 16,000 and the second 32,000.
 */
let clockOffset = 0

beforeAll(async () => {
  ;[ada, bob] = await Promise.all([signedIn(), signedIn()])
  // Shared while still empty, so whatever `bob` later finds in it was put there by a test.
  shared = await newFolder("Shared")
  const directories = [{ uuid: shared, metadata: { name: "Shared" } }]
  await ada.cloud().shareItemsToUser({ files: [], directories, email: bob.config.email })
})
afterAll(() => platform.close())

const newFolder = (name: string, parent = ada.config.baseFolderUUID) => ada.cloud().createDirectory({ name, parent })

const received = async () => (await bob.cloud().listDirectorySharedIn({ uuid: shared })).map(({ name }) => name)
const found = async (text: string) => (await ada.cloud().queryGlobalSearch(text)).length

/** Makes a change with a client that dies once the platform has handled the given request. Returns its follow-up. */
async function interrupt(path: string, change: (cloud: Cloud) => Promise<unknown>): Promise<FollowUp> {
  const running = new Map<string, FollowUp>()
  const { http } = host()
  let die = () => {}
  const death = new Promise<void>(resolve => (die = resolve))
  let isDead = false
  // Uses `ada`'s account with its own HTTP function. After its death, requests stay pending and do
  // not fail, because a killed app runs no error handling either. A rejection would let
  // `withFollowUp` report an end.
  const dying = new OrvexSDK(ada.config, [], async request => {
    if (isDead) return new Promise(() => {})
    const response = await http(request)
    // Set only once the response is here, so the platform has handled the request but the client
    // never learns of it. Other requests under way at that moment are withheld too, by the last
    // line.
    isDead ||= request.url.endsWith(path)
    if (isDead) die()
    return isDead ? new Promise(() => {}) : response
  })
  dying.onFollowUp = ({ id, followUp, state }) => void (state === "running" && running.set(id, followUp))
  // Not awaited, as a change whose requests stay pending may never settle. `death` tells when to
  // go on.
  void change(dying.cloud())
  await death
  // The platform drops the lock of a client that is gone after 15 s.
  await control("POST", "settings", { clockOffset: (clockOffset += 16_000) })
  // If the change reported several follow-ups, this is the first of them.
  const [followUp] = running.values()
  return followUp ?? expect.unreachable("The change was not reported.")
}

/**
 * Each entry prepares what it needs and cuts the client off at the request that makes the change
 * itself. The keys serve as test titles and as item names, so `renamed` works on "renamed.txt".
 */
const changes: Record<string, (name: string) => Promise<FollowUp>> = {
  async renamed(name) {
    // Starts under another name, so that the checks can match only the new one.
    const file = await storedFile(ada, "old.txt", "", shared)
    return interrupt("/file/rename", cloud => cloud.renameFile({ uuid: file.uuid, metadata: metadataOf(file), name }))
  },
  async moved(name) {
    const uuid = await newFolder(name)
    return interrupt("/dir/move", cloud => cloud.moveDirectory({ uuid, to: shared, metadata: { name } }))
  },
  async restored(name) {
    const { uuid } = await storedFile(ada, name, "", shared)
    await ada.cloud().trashFile({ uuid })
    // Ends `bob`'s own share of the file, so that after the restore he can get it only through the
    // follow-up.
    await ada.cloud().stopSharingItem({ uuid, receiverId: bob.config.userId })
    return interrupt("/file/restore", cloud => cloud.restoreFile({ uuid }))
  },
  created: name => interrupt("/dir/create", cloud => cloud.createDirectory({ name, parent: shared })),
  uploaded: name =>
    interrupt("/upload/empty", cloud =>
      cloud.uploadLocalFileStream({ source: new Blob().stream(), parent: shared, name })
    )
}

test.each(Object.entries(changes))(
  "receivers and the search get an item %s just before a crash",
  async (how, change) => {
    const followUp = await change(`${how}.txt`)
    // Shows that the crash came early enough to leave something to complete.
    expect(await received()).not.toContain(`${how}.txt`)
    await ada.cloud().completeFollowUp(followUp)
    expect(await received()).toContain(`${how}.txt`)
    // Counts matches instead of testing for presence, so a duplicate search entry would fail as
    // well.
    expect(await found(`${how}.txt`)).toBe(1)
  }
)

test.each<[path: string, create: (name: string) => Promise<unknown>]>([
  ["upload/done", name => storedFile(ada, name, "text", shared)],
  ["upload/empty", name => storedFile(ada, name, "", shared)],
  ["dir/create", name => newFolder(name, shared)]
])("receivers get a new item if the response of %s is lost and its repetition refused", async (path, create) => {
  const refuse = { code: "conflict", message: "Already exists." }
  // Queues two faults for the same path, each for one request. The first loses the response and
  // the second refuses the repetition, so the refusal concerns an item that this very client has
  // just stored.
  for (const effect of [{ lose: true }, { refuse }]) await control("POST", "faults", { path, times: 1, do: effect })
  const name = path.replace("/", " ")
  await create(name)
  expect(await received()).toContain(name)

  // The same refusal without a lost response before it. Nothing of this client's can be in the way
  // now, so the error has to reach the caller.
  await control("POST", "faults", { path, times: 1, do: { refuse } })
  await expect(create(`${name} again`)).rejects.toThrow("Already exists.")
})

test("a change is remembered if its response is lost for good, but not if it is refused", async () => {
  // Both files are stored but only the first is renamed. The second just occupies the name
  // "taken.txt".
  const [file] = [await storedFile(ada, "lost.txt", "", shared), await storedFile(ada, "taken.txt", "", shared)]
  const states: FollowUpReport["state"][] = []
  const device = new OrvexSDK(ada.config, [], async request => {
    // The request goes through before the error is thrown, so the platform has handled the rename
    // although the device sees a failed connection.
    const response = await host().http(request)
    if (request.url.endsWith("/file/rename")) throw new Error("The connection was lost.")
    return response
  })
  device.onFollowUp = ({ state }) => void states.push(state)
  const rename = (name: string) => device.cloud().renameFile({ uuid: file.uuid, metadata: metadataOf(file), name })
  await expect(rename("renamed while offline.txt")).rejects.toThrow(ConnectionError)
  await expect(rename("taken.txt")).rejects.toThrow("already exists")
  // The first pair belongs to the lost response, which leaves the outcome open. The second belongs
  // to the taken name, whose error is no `ConnectionError` and leaves nothing to remember.
  expect(states).toEqual(["running", "interrupted", "running", "done"])
})

test("an upload succeeds if the connection is lost for good once the file is stored", async () => {
  const { http } = host()
  let isStored = false
  const device = new OrvexSDK(ada.config, [], async request => {
    // Once the file is stored, requests for the lock are the only ones that still get through.
    if (isStored && !request.url.endsWith("/user/lock")) throw new Error("The connection was lost.")
    const response = await http(request)
    isStored ||= request.url.endsWith("/upload/empty")
    return response
  })
  const reports: FollowUpReport[] = []
  device.onFollowUp = report => void reports.push(report)
  // Every look at the clock is a minute later, so that the outage soon counts as a long one.
  let now = performance.now()
  const clock = vi.spyOn(performance, "now").mockImplementation(() => (now += 60_000))
  // That this resolves is part of the test. The real clock comes back even if it fails, so later
  // tests are not affected.
  await storedFile(device, "offline.txt", "", shared).finally(() => clock.mockRestore())

  expect(await received()).not.toContain("offline.txt")
  // The upload has succeeded, yet its follow-up counts as interrupted, because `bob` does not have
  // the file.
  expect(reports.map(({ state }) => state)).toEqual(["running", "interrupted"])
  await ada.cloud().completeFollowUp(reports[0]!.followUp)
  expect(await received()).toContain("offline.txt")
})

test("a folder that its receivers lack is completed even if an earlier attempt was cut off", async () => {
  // Created outside `shared`, so that `bob` does not get it yet.
  const missed = await newFolder("Missed")
  await storedFile(ada, "earlier.txt", "", missed)
  // Simulate a move that was interrupted before its copies were made.
  await ada.api(3).dir().move({ uuid: missed, to: shared })

  // Cut off at the first share request that the upload causes. The next line shows that `bob`
  // still lacks the folder itself after it.
  const followUp = await interrupt("/item/share", ({ sdk }) => storedFile(sdk, "later.txt", "", missed))
  expect(await received()).not.toContain("Missed")
  await ada.cloud().completeFollowUp(followUp)
  const tree = await bob.cloud().getDirectoryTree({ uuid: missed, type: "shared" })
  // The follow-up came from uploading "later.txt", but the file stored before the move has to
  // arrive too.
  expect(Object.keys(tree).sort()).toEqual(["/", "/earlier.txt", "/later.txt"])
})

test("a folder whose sharing or linking was cut off by a crash is completed, unless it was ended since", async () => {
  const uuid = await newFolder("Large")
  for (const name of ["a.txt", "b.txt"]) await storedFile(ada, name, "text", uuid)
  const directories = [{ uuid, metadata: { name: "Large" } }]
  const { email, userId } = bob.config
  const share = () => interrupt("/item/share", cloud => cloud.shareItemsToUser({ files: [], directories, email }))
  const receivedPaths = async () => Object.keys(await bob.cloud().getDirectoryTree({ uuid, type: "shared" }))

  const sharing = await share()
  // The one request that got through shared the folder itself, without its two files.
  expect(await receivedPaths()).toEqual(["/"])
  await ada.cloud().completeFollowUp(sharing)
  expect((await receivedPaths()).sort()).toEqual(["/", "/a.txt", "/b.txt"])
  await ada.cloud().stopSharingItem({ uuid, receiverId: userId })
  // Replays the same follow-up after the share was ended, which must not bring the share back.
  await ada.cloud().completeFollowUp(sharing)
  await expect(receivedPaths()).rejects.toThrow("Directory not found.")

  const linking = await interrupt("/dir/link/add", cloud => cloud.enablePublicLink({ type: "directory", uuid }))
  const linkedBytes = async () => {
    // The interrupted call never returned, so the link's uuid is read from the status.
    const { uuid: linkUUID } = await ada.cloud().publicLinkStatus({ type: "directory", uuid })
    return (await ada.cloud().directorySizePublicLink({ uuid, linkUUID })).size
  }
  expect(await linkedBytes()).toBe(0)
  await ada.cloud().completeFollowUp(linking)
  // Two files of 4 bytes each make 8, where the interrupted link had 0.
  expect(await linkedBytes()).toBe("texttext".length)
})

test("a follow-up shares nothing whose change never took effect or was undone", async () => {
  const withheld = await newFolder("Withheld", shared)
  await ada.cloud().stopSharingItem({ uuid: withheld, receiverId: bob.config.userId })
  // Taken after `bob` has lost the folder again, so the final comparison fails if any step below
  // gives it back.
  const before = await received()
  const complete = (followUp: Omit<FollowUp, "type">) =>
    ada.cloud().completeFollowUp({ type: "directory", ...followUp })

  // Names a parent in which the folder does not lie, like a move that never took effect.
  await complete({ uuid: withheld, change: "placed", parent: ada.config.baseFolderUUID })
  // A rename concerns those who already have the item, so it must not hand the folder to `bob`.
  await complete({ uuid: withheld, change: "renamed" })
  await ada.cloud().trashDirectory({ uuid: withheld })
  // The parent is right this time, but the folder is in the trash.
  await complete({ uuid: withheld, change: "placed", parent: shared })
  await ada.cloud().deleteDirectory({ uuid: withheld })
  // The folder no longer exists, and completing its follow-up must still not throw.
  await complete({ uuid: withheld, change: "placed", parent: shared })
  expect(await received()).toEqual(before)
})
