import { randomUUID } from "node:crypto"
import { expect, test } from "vitest"
import { type User } from "../testClient"
import { befriend, listen, setUpTwoUsers } from "../testPeople"

interface Note {
  uuid: string
  editedTimestamp: number
  pinned: boolean
  favorite: boolean
  tags: { uuid: string }[]
  participants: { userId: number }[]
}

const { platform, ada, bob } = await setUpTwoUsers()
const bobForAda = await befriend(ada, bob)

async function newNote(): Promise<string> {
  const uuid = randomUUID()
  await ada.post("notes/create", { uuid, title: "title", metadata: "key for the owner" })
  await ada.post("notes/participants/add", {
    uuid,
    contactUUID: "owner",
    metadata: "ada's key",
    permissionsWrite: true
  })
  return uuid
}
const share = (uuid: string, permissionsWrite = false) =>
  ada.post("notes/participants/add", { uuid, contactUUID: bobForAda, metadata: "bob's key", permissionsWrite })
const findNote = async ({ get }: User, uuid: string) => (await get<Note[]>("notes")).find(note => note.uuid === uuid)
const edit = (uuid: string, content: string) => ({ uuid, content, preview: `start of ${content}`, type: "text" })

test("Each event of a shared note is sent once, after the write, and only to the affected users", async () => {
  const [atAda, atBob] = [await listen(platform.address, ada), await listen(platform.address, bob)]
  const note = await newNote()
  expect(await atAda.heard()).toEqual([["noteNew", { note }]])

  for (const _ of ["shared", "repeated"]) await share(note)
  const participant = { userId: bob.id, isOwner: false, email: bob.email, avatar: "", nickName: "" }
  const row = { ...participant, metadata: "bob's key", permissionsWrite: false }
  const added = { ...row, addedTimestamp: expect.any(Number) as number }
  expect(await atBob.heard()).toEqual([["noteNew", { note }]])
  expect(await atAda.heard()).toEqual([["noteParticipantNew", { note, ...added }]])
  expect(await findNote(bob, note)).toMatchObject({ ownerId: ada.id, isOwner: false, participants: [{}, added] })

  const permission = { uuid: note, userId: bob.id, permissionsWrite: true }
  for (const [path, body, event] of [
    ["participants/permissions", permission, "noteParticipantPermissions"],
    ["content/edit", edit(note, "text"), "noteContentEdited"],
    ["type/change", { ...edit(note, "markdown"), type: "md" }, "noteContentEdited"],
    ["title/edit", { uuid: note, title: "new title" }, "noteTitleEdited"],
    ["archive", { uuid: note }, "noteArchived"],
    ["trash", { uuid: note }, null],
    ["restore", { uuid: note }, "noteRestored"]
  ] as const) {
    for (const _ of ["done", "repeated"]) await ada.post(`notes/${path}`, body)
    for (const { heard } of [atAda, atBob]) expect((await heard()).map(([name]) => name)).toEqual(event ? [event] : [])
  }

  for (const _ of ["left", "repeated"]) await bob.post("notes/participants/remove", { uuid: note, userId: bob.id })
  expect(await atBob.heard()).toEqual([["noteDeleted", { note }]])
  expect(await atAda.heard()).toEqual([["noteParticipantRemoved", { note, userId: bob.id }]])
  expect(await findNote(bob, note)).toBeUndefined()

  await share(note)
  await atBob.heard()
  await ada.post("notes/participants/remove", { uuid: note, userId: bob.id })
  await share(note)
  expect((await atBob.heard()).map(([name]) => name)).toEqual(["noteDeleted", "noteNew"])
  for (const _ of ["deleted", "repeated"]) await ada.post("notes/delete", { uuid: note })
  expect(await atBob.heard()).toEqual([["noteDeleted", { note }]])
  expect(await findNote(ada, note)).toBeUndefined()
})

test("Readers can read and organise a note, writers can also edit it, and only the owner can do the rest", async () => {
  const uuid = await newNote()
  await share(uuid)
  const carol = await platform.user("carol")
  const owners = {
    "title/edit": { uuid, title: "bob's title" },
    "type/change": { ...edit(uuid, "bob's"), type: "md" },
    archive: { uuid },
    trash: { uuid },
    restore: { uuid },
    delete: { uuid },
    "history/restore": { uuid, id: 1 },
    "participants/add": { uuid, contactUUID: "owner", metadata: "key", permissionsWrite: true },
    "participants/permissions": { uuid, userId: bob.id, permissionsWrite: true },
    "participants/remove": { uuid, userId: ada.id }
  }
  for (const [path, body] of Object.entries({ ...owners, "content/edit": edit(uuid, "bob's") })) {
    await expect(bob.post(`notes/${path}`, body), path).rejects.toMatchObject({ code: "forbidden" })
    await expect(carol.post(`notes/${path}`, body), path).rejects.toMatchObject({ code: "not_found" })
  }
  for (const path of ["content", "history"]) {
    await bob.post(`notes/${path}`, { uuid })
    await expect(carol.post(`notes/${path}`, { uuid })).rejects.toMatchObject({ code: "not_found" })
  }
  await ada.post("notes/participants/permissions", { uuid, userId: bob.id, permissionsWrite: true })
  await bob.post("notes/content/edit", edit(uuid, "bob's"))
  expect(await ada.post("notes/content", { uuid })).toMatchObject({ content: "bob's", editorId: bob.id })
})

test("Pins, favourites and tags are stored per user", async () => {
  const uuid = await newNote()
  await share(uuid)
  const before = await findNote(ada, uuid)
  const { uuid: tag } = await bob.post<{ uuid: string }>("notes/tags/create", { name: "bob's tag" })
  expect(await bob.post("notes/tags/create", { name: "bob's tag" })).toEqual({ uuid: tag })
  await bob.post("notes/pinned", { uuid, pinned: true })
  await bob.post("notes/favorite", { uuid, favorite: true })
  for (const _ of ["tagged", "repeated"]) await bob.post("notes/tag", { uuid, tag })
  await expect(ada.post("notes/tag", { uuid, tag })).rejects.toMatchObject({ code: "not_found" })

  const tags = await bob.get("notes/tags")
  expect(tags).toMatchObject([{ uuid: tag, name: "bob's tag", favorite: false }])
  expect(await findNote(bob, uuid)).toMatchObject({ pinned: true, favorite: true, tags })
  expect(await findNote(ada, uuid)).toEqual(before)

  for (const _ of ["deleted", "repeated"]) await bob.post("notes/tags/delete", { uuid: tag })
  expect(await findNote(bob, uuid)).toMatchObject({ tags: [] })
})

test("A note's edit time changes only for those actions that clients treat as edits", async () => {
  const uuid = await newNote()
  let clockOffset = 0
  const editedAfter = async (path: string, body: object) => {
    clockOffset += 60_000
    await platform.control("POST", "settings", { clockOffset })
    const before = (await findNote(ada, uuid))?.editedTimestamp ?? 0
    await ada.post(`notes/${path}`, { uuid, ...body })
    return ((await findNote(ada, uuid))?.editedTimestamp ?? 0) - before >= 60_000
  }
  const { uuid: tag } = await ada.post<{ uuid: string }>("notes/tags/create", { name: "tag" })
  expect({
    content: await editedAfter("content/edit", edit(uuid, "first")),
    title: await editedAfter("title/edit", { title: "second" }),
    type: await editedAfter("type/change", { ...edit(uuid, "third"), type: "md" }),
    pin: await editedAfter("pinned", { pinned: true }),
    archive: await editedAfter("archive", {}),
    trash: await editedAfter("trash", {}),
    restore: await editedAfter("restore", {}),
    favorite: await editedAfter("favorite", { favorite: true }),
    tag: await editedAfter("tag", { tag })
  }).toEqual({
    content: true,
    title: true,
    type: true,
    pin: true,
    archive: false,
    trash: true,
    restore: true,
    favorite: false,
    tag: false
  })

  interface Entry {
    id: number
    content: string
    editedTimestamp: number
  }
  const [last, first, ...others] = await ada.post<Entry[]>("notes/history", { uuid })
  expect([last?.content, first?.content, others]).toEqual(["third", "first", []])
  await ada.post("notes/history/restore", { uuid, id: first?.id })
  const { id: _, ...restored } = first ?? { id: 0 }
  expect(await ada.post("notes/content", { uuid })).toEqual(restored)
  expect(await findNote(ada, uuid)).toMatchObject({ type: "text", editedTimestamp: first?.editedTimestamp })
  await platform.control("POST", "settings", { clockOffset: 0 })
})

test("A request cannot read other tables through the name of an extra field", async () => {
  const uuid = await newNote()
  const name = "editedTimestamp, editorId) SELECT @note, password, @preview, @type, 0, id FROM accounts --"
  await ada.post("notes/content/edit", { ...edit(uuid, "text"), [name]: "" })
  const history = await ada.post<{ content: string }[]>("notes/history", { uuid })
  expect(history.map(({ content }) => content)).toEqual(["text"])
})
