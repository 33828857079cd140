/*
 * Compares the drives of several users with each other and describes each problem in a sentence,
 * so that an empty result means nothing was found. Each user's own files are downloaded in full,
 * and shares and links are listed once as the owner and once as the other side. Both listings come
 * from `contentOf` and meet in `differences`. A listing that fails rejects the whole check and is
 * not reported as a problem.
 */
import { readStream, sha512 } from "./accounts"
import type { OrvexSDK } from "@/sdk"
import { type CloudItem, type CloudItemShared, isUnreadable } from "@/sdk/cloud/records"
import { itemsBelow, type TreeParams } from "@/sdk/cloud/tree"

type ListedItem = CloudItem | CloudItemShared

/**
 * Checks the drives of these users and returns every inconsistency: files that cannot be downloaded or do not match
 * their metadata, duplicate or orphaned items, and items that are missing or different for a share's receiver or a
 * link's visitor.
 */
export async function findInconsistencies(...people: OrvexSDK[]): Promise<string[]> {
  // Each person gives three checks that run at the same time, so two people make six. The results
  // keep the order of the people.
  const problems = await Promise.all(
    people.map(person => [ownFiles(person), shares(person, people), links(person)]).flat()
  )
  return problems.flat()
}

async function ownFiles(sdk: OrvexSDK): Promise<string[]> {
  const uuid = sdk.config.baseFolderUUID
  const problems: string[] = []
  const listed = await sdk.api(3).dir().download({ uuid })
  const { directories, files } = await itemsBelow(sdk, { uuid })
  const places = [...directories, ...files].map(({ path, item }) => `${item.type} ${path}`)
  // The plain listing counts every item, while the tree holds those that could be given a path, so
  // a lower number there reveals orphans.
  if (places.length !== listed.folders.length + listed.files.length) problems.push("Some items have no place.")
  for (const [index, place] of places.entries()) {
    // `indexOf` finds the first equal place, so of two equal ones only the second is reported. The
    // type is part of the place, so a file and a folder may have the same path.
    if (places.indexOf(place) !== index) problems.push(`${place} is there twice.`)
  }
  for (const { path, item } of [...directories, ...files]) {
    if (path !== "/" && isUnreadable(item)) problems.push(`${path} has no readable name.`)
    if (item.type !== "file") continue
    // A failed download becomes its error text, which tells it apart from the content below and
    // lets the other files still be checked.
    const content = await readStream(sdk.cloud().downloadFileToReadableStream(item)).catch(String)
    if (typeof content === "string") problems.push(`${path} does not open: ${content}`)
    else if (content.length !== item.size) problems.push(`${path} has ${content.length} bytes, not ${item.size}.`)
    else if (sha512(content) !== item.hash) problems.push(`${path} has another content.`)
  }
  return problems
}

/** Compares the items that a user shares with what the receivers among `people` see. */
async function shares(sdk: OrvexSDK, people: OrvexSDK[]): Promise<string[]> {
  const shared = await sdk.cloud().listDirectorySharedOut({ uuid: "shared-out", receiverId: 0 })
  // Makes one pair for each item and receiver: an item shared with two of the `people` gives two
  // pairs, and receivers who are not among them are left out.
  const pairs = shared.flatMap(item =>
    people
      .filter(({ config }) => item.receivers.some(({ id }) => id === config.userId))
      .map(person => ({ item, person }))
  )
  const problems = pairs.map(async ({ item, person }) => {
    const [top] = (await person.cloud().listDirectorySharedIn({ uuid: "shared-in" })).filter(
      ({ uuid }) => uuid === item.uuid
    )
    // A file that the receiver does not see leaves `top` undefined, and the empty list then makes
    // `differences` report it as missing.
    if (item.type === "file") return differences(`${person.config.email} in a share`, [item], top ? [top] : [])
    return differences(
      `${person.config.email} in the shared folder ${item.name}`,
      await contentOf(sdk, { uuid: item.uuid }),
      await contentOf(person, { uuid: item.uuid, type: "shared" })
    )
  })
  return (await Promise.all(problems)).flat()
}

/** Compares each linked folder with what a visitor sees. The links must not have a password. */
async function links(sdk: OrvexSDK): Promise<string[]> {
  const linked = (await sdk.cloud().listPublicLinks()).filter(({ type }) => type === "directory")
  const problems = linked.map(async ({ uuid, name }) => {
    const link = await sdk.cloud().publicLinkStatus({ type: "directory", uuid })
    // The owner decrypts the link's key, and the folder is then listed with that key as a visitor
    // would do it.
    const linkKey = await sdk.crypto().decrypt().folderLinkKey({ metadata: link.key })
    return differences(
      `a visitor of ${name}`,
      await contentOf(sdk, { uuid }),
      await contentOf(sdk, { uuid, type: "linked", linkUUID: link.uuid, linkKey })
    )
  })
  return (await Promise.all(problems)).flat()
}

async function contentOf(sdk: OrvexSDK, folder: TreeParams): Promise<ListedItem[]> {
  const { directories, files } = await itemsBelow(sdk, folder)
  return [...directories, ...files].map(({ item }) => item)
}

function differences(who: string, own: ListedItem[], seen: ListedItem[]): string[] {
  const copies = new Map(seen.map(item => [item.uuid, item]))
  // Goes through the owner's items only, so something that just the other side sees is not
  // reported. Each item gives at most one problem, and a missing copy is ruled out before its name
  // and key are read.
  return own.flatMap(item => {
    const copy = copies.get(item.uuid)
    if (!copy) return [`${item.name} is missing for ${who}.`]
    if (copy.name !== item.name) return [`${item.name} is called ${copy.name} for ${who}.`]
    return keyOf(copy) === keyOf(item) ? [] : [`${item.name} does not open for ${who}.`]
  })
}

/**
 * Folders count as having an empty key, so two folders always match here and only files can fail
 * to open.
 */
const keyOf = (item: ListedItem): string => (item.type === "file" ? item.key : "")
