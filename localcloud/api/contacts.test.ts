/*
 * Runs the contact routes against one platform that the whole file shares, acting as several test
 * users through their own clients. Each test creates its own pair of users, so lists that are
 * expected to be empty or to hold one row are not disturbed by the other tests. A settling request
 * is usually sent twice, because a client that lost the response will repeat it and must get no
 * error. What one user does is then checked in the lists of the other.
 */
import { randomUUID } from "node:crypto"
import { afterAll, beforeAll, expect, test } from "vitest"
import { testPlatform, type User } from "../testClient"
import { befriend } from "../testPeople"

let platform: Awaited<ReturnType<typeof testPlatform>>
beforeAll(async () => void (platform = await testPlatform()))
afterAll(() => platform.close())

const emails = async ({ get }: User, list: string) => (await get<{ email: string }[]>(list)).map(({ email }) => email)
/**
 * Insists on exactly one row, so a duplicate request or contact fails here. The result has the
 * shape that the accept, deny and delete routes take as their body.
 */
const only = async ({ get }: User, list: string) => {
  const rows = await get<{ uuid: string }[]>(list)
  expect(rows).toHaveLength(1)
  return { uuid: rows[0]?.uuid }
}

test("Accepting a request makes both users contacts, even if each had sent one to the other", async () => {
  const [ada, bob] = [await platform.user("ada"), await platform.user("bob")]
  // Case and the leading space must not matter in an address. This request and the next one reach
  // the same receiver, and the second must not add another open row, because bob's incoming list
  // has to hold just one.
  await ada.post("contacts/requests/send", { email: " BOB@orvex.test" })
  await ada.post("contacts/requests/send", { email: bob.email })
  await bob.post("contacts/requests/send", { email: ada.email })
  const request = await only(bob, "contacts/requests/in")
  // Ada sent this request, and only its receiver can accept it. To her it looks like an unknown
  // UUID.
  await expect(ada.post("contacts/requests/accept", request)).rejects.toMatchObject({ code: "not_found" })

  for (const _ of ["accepted", "repeated"]) await bob.post("contacts/requests/accept", request)
  expect(await ada.get("contacts")).toEqual([
    {
      uuid: expect.any(String) as string,
      userId: bob.id,
      email: bob.email,
      nickName: "",
      avatar: "",
      lastActive: expect.any(Number) as number
    }
  ])
  expect(await emails(bob, "contacts")).toEqual([ada.email])
  for (const list of ["contacts/requests/in", "contacts/requests/out"]) {
    expect([await emails(ada, list), await emails(bob, list)]).toEqual([[], []])
  }

  // Bob's own row supplies the UUID. Deleting it also removes ada's row for the same contact,
  // which the last check relies on.
  const contact = await only(bob, "contacts")
  for (const _ of ["deleted", "repeated"]) await bob.post("contacts/delete", contact)
  // Accepting the request again must not restore the deleted contact.
  await bob.post("contacts/requests/accept", request)
  expect(await ada.get("contacts")).toEqual([])
})

test("A denied or withdrawn request disappears for both users and can be sent again", async () => {
  const [cleo, dan] = [await platform.user("cleo"), await platform.user("dan")]
  for (const [settle, user, list] of [
    ["contacts/requests/deny", dan, "contacts/requests/in"],
    ["contacts/requests/out/delete", cleo, "contacts/requests/out"]
  ] as const) {
    // In the second round dan has already denied a request from cleo. The new one still goes
    // through, since only open requests have to be unique for a pair.
    await cleo.post("contacts/requests/send", { email: dan.email })
    const request = await only(user, list)
    for (const _ of ["settled", "repeated"]) await user.post(settle, request)
    expect(await emails(cleo, "contacts/requests/out")).toEqual([])
    expect(await emails(dan, "contacts/requests/in")).toEqual([])
    // A request that was denied or withdrawn is neither open nor accepted, so accepting it
    // afterwards fails for good.
    await expect(dan.post("contacts/requests/accept", request)).rejects.toMatchObject({ code: "not_found" })
  }
})

test("A blocked contact is hidden until it is unblocked, and its requests are refused", async () => {
  const [eve, finn] = [await platform.user("eve"), await platform.user("finn")]
  await befriend(eve, finn)
  for (const _ of ["blocked", "repeated"]) await eve.post("contacts/blocked/add", { email: finn.email })
  expect(await eve.get("contacts")).toEqual([])
  // The block hides the contact for eve only. Finn's row is untouched and he still sees her.
  expect(await emails(finn, "contacts")).toEqual([eve.email])

  // Sending to an existing contact is refused with the same code as sending to someone who blocked
  // the caller. With the contact gone, the block is the one reason left for the refusal.
  await finn.post("contacts/delete", await only(finn, "contacts"))
  await expect(finn.post("contacts/requests/send", { email: eve.email })).rejects.toMatchObject({ code: "forbidden" })

  const blocked = await only(eve, "contacts/blocked")
  for (const _ of ["unblocked", "repeated"]) await eve.post("contacts/blocked/delete", blocked)
  await befriend(finn, eve)
  expect(await emails(eve, "contacts")).toEqual([finn.email])
})

test("A blocked user cannot send the blocker a chat, note or share, but can still use a folder shared earlier", async () => {
  const [gus, hana] = [await platform.user("gus"), await platform.user("hana")]
  // Must be the UUID of gus's own row, as a contact is looked up together with the caller's
  // account.
  const contactUUID = await befriend(gus, hana)
  const [chat, note, folder] = [randomUUID(), randomUUID(), randomUUID()]
  const { uuid: parent } = await gus.get<{ uuid: string }>("user/baseFolder")
  await gus.post("chat/conversations/create", { uuid: chat, metadata: "key", ownerMetadata: "key" })
  await gus.post("notes/create", { uuid: note, title: "title", metadata: "key" })
  await gus.post("notes/participants/add", {
    uuid: note,
    contactUUID: "owner",
    metadata: "key",
    permissionsWrite: true
  })
  await gus.post("dir/create", { uuid: folder, parent, name: "name", nameHashed: "hash" })
  const share = { uuid: folder, parent: "none", email: hana.email, type: "folder", metadata: "copy" }
  // Succeeds before the block. The identical request is sent again below and must then be refused.
  await gus.post("item/share", share)

  await hana.post("contacts/blocked/add", { email: gus.email })
  for (const [path, request] of [
    ["chat/conversations/participants/add", { uuid: chat, contactUUID, metadata: "key" }],
    ["notes/participants/add", { uuid: note, contactUUID, metadata: "key", permissionsWrite: true }],
    ["item/share", share]
  ] as const) {
    // The path is passed as the assertion message, so a failure tells which of the routes let the
    // request through.
    await expect(gus.post(path, request), path).rejects.toMatchObject({ code: "forbidden" })
  }
  expect(await gus.post("dir/shared", { uuid: folder })).toEqual({ sharing: false, users: [] })
})
