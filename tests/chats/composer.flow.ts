import { expect, test } from "vitest"
import { setAppVisible } from "../gallery/helpers"
import { newChat, refuse, setUpChatsFlow, textsOf, untilConnected } from "./openChats"

const { flow, ada, bob, app } = await setUpChatsFlow()

async function openNewChat(name: string): Promise<string> {
  const conversation = await newChat(ada, name, bob)
  await app.open(name)
  return conversation
}

const failureIcon = (text: string) => app.message(text).getByRole("img", { name: "Not sent" })

async function reloadAndOpen(name: string): Promise<void> {
  await app.page.goto(`${flow.address}/chats`)
  await app.open(name)
  await untilConnected(flow, ada.credentials)
}

async function attachFiles(...names: string[]): Promise<void> {
  const chooser = app.page.waitForEvent("filechooser")
  await app.page.getByTestId("chat.input.attach").tap()
  await app.choose("Add files")
  const files = names.map(name => ({ name, mimeType: "text/plain", buffer: Buffer.from(name) }))
  const picker = await chooser
  // On Android, the picker puts the app into the background.
  for (const isVisible of [false, true]) await setAppVisible(app.page, isVisible)
  await picker.setFiles(files)
}

test("a refused message survives a reload, and can be sent again or deleted", async () => {
  const conversation = await openNewChat("Refusals")
  await refuse(flow, "chat/send", 2)
  for (const text of ["Keep me", "Drop me"]) {
    await app.send(text)
    await app.notice("Refused chat/send.").first().waitFor()
    await failureIcon(text).waitFor()
  }
  await app.field.fill("A draft")

  await reloadAndOpen("Refusals")
  await failureIcon("Keep me").waitFor()
  expect(await app.field.inputValue()).toBe("A draft")

  await app.act("Keep me", "Edit")
  await expect.poll(() => app.field.inputValue()).toBe("Keep me")
  await app.button("Send").tap()
  await app.act("Drop me", "Delete")
  await app.button("OK").tap()
  await app.message("Drop me").waitFor({ state: "detached" })
  await expect.poll(() => textsOf(bob, conversation)).toEqual(["Keep me"])
  await failureIcon("Keep me").waitFor({ state: "detached" })
  expect(await app.messages.count()).toBe(1)
})

test("a message whose response is cut off by a reload shows once, as delivered", async () => {
  const conversation = await openNewChat("Slow")
  // The platform stores the message but holds back its response.
  await flow.control("POST", "faults", { path: "chat/send", times: 2, do: { reverse: true } })
  await app.send("On its way")
  await expect.poll(() => textsOf(bob, conversation)).toEqual(["On its way"])
  await reloadAndOpen("Slow")
  await app.message("On its way").waitFor()
  await failureIcon("On its way").waitFor({ state: "detached" })
  expect(await app.messages.count()).toBe(1)
})

test("mentions and emojis are offered, completed and drawn", async () => {
  await openNewChat("Grammar")
  await app.field.fill("Hello @")
  await app.button(/^Ada/).last().waitFor()
  await app.button(/^Bob/).last().tap()
  expect(await app.field.inputValue()).toBe(`Hello @${bob.credentials.email} `)
  await app.field.pressSequentially("at 10:30:15 :tad")
  await app.button(/:tada:$/).tap()
  await app.button("Send").tap()
  await app.send(":tada:")

  const pictures = app.messages.getByAltText("Tada")
  const sizes = () =>
    pictures.evaluateAll((images: HTMLImageElement[]) =>
      images.map(image => `${image.clientWidth} of ${image.naturalWidth}`).sort()
    )
  await expect.poll(sizes).toEqual(["20 of 96", "32 of 96"])
  const sentence = app.messages.filter({ hasText: "Hello @Bob at 10:30:15" })
  await sentence.getByText("@Bob", { exact: true }).tap()
  // A press on the pill must not have opened the message's actions, which would cover the field.
  await app.field.tap()
  expect(await app.page.getByRole("menu").count()).toBe(0)
})

test("files are uploaded and linked in the draft, which a refused link leaves unchanged", async () => {
  await openNewChat("Files")
  await app.field.fill("Look")
  await attachFiles("a.txt", "b.txt", "c.txt")
  const link = String.raw`\nhttps://app\.orvex\.test/#/d/[\da-f-]{36}%23[\da-f]{64}`
  await expect.poll(() => app.field.inputValue()).toMatch(new RegExp(`^Look(${link}){3}$`))
  const cloud = ada.sdk.cloud()
  const [folder] = await cloud.listDirectory({ uuid: ada.sdk.config.baseFolderUUID })
  expect(folder?.name).toBe("Chat Uploads")
  const uploaded = await cloud.listDirectory({ uuid: folder!.uuid })
  expect(uploaded.map(({ name }) => name).sort()).toEqual(["a.txt", "b.txt", "c.txt"])

  const draft = await app.field.inputValue()
  await refuse(flow, "file/link/edit")
  await attachFiles("d.txt", "e.txt")
  await app.notice("Refused file/link/edit.").waitFor()
  expect(await app.field.inputValue()).toBe(draft)
})

test("messages written during an outage wait and then arrive in their order", async () => {
  const conversation = await openNewChat("Outage")
  await flow.control("POST", "faults", { path: "chat/send", times: 0, do: { drop: true } })
  for (const text of ["One", "Two"]) await app.send(text)
  // The platform is back only after the app has given up its first attempt.
  await expect
    .poll(async () => (await flow.control<{ requests: [] }>("GET", "requests?path=chat/send")).requests.length)
    .toBeGreaterThan(3)
  expect(await app.messages.evaluateAll(rows => rows.map(row => row.ariaBusy))).toEqual(["true", "true"])
  await flow.control("DELETE", "faults")
  await expect.poll(() => textsOf(bob, conversation)).toEqual(["One", "Two"])
  await expect.poll(() => app.messages.evaluateAll(rows => rows.map(row => row.ariaBusy))).toEqual(["false", "false"])
})

test("an edit outlasts other screens and a restart, and then the draft comes back", async () => {
  const source = new Blob(["Minutes"]).stream()
  await ada.sdk.cloud().uploadLocalFileStream({ source, parent: ada.sdk.config.baseFolderUUID, name: "minutes.txt" })
  const conversation = await openNewChat("Edits")
  await app.send("First")
  await app.send("Second")
  await expect.poll(async () => (await textsOf(bob, conversation)).sort()).toEqual(["First", "Second"])

  await app.act("First", "Edit")
  await app.page.getByTestId("chat.input.attach").tap()
  await app.choose("Add drive items")
  await app.page.getByTestId("selectDriveItems.item.leftView.minutes.txt").tap()
  await app.page.getByTestId("selectDriveItems.toolbar.submit").tap()
  await expect.poll(() => app.field.inputValue()).toContain("https://")
  await app.button("Send").tap()
  const edited = expect.stringMatching(/^First\nhttps:/) as string
  await expect.poll(async () => (await textsOf(bob, conversation)).sort()).toEqual([edited, "Second"])

  await app.field.fill("A draft")
  await app.act("Second", "Edit")
  await expect.poll(() => app.field.inputValue()).toBe("Second")
  await app.field.fill("Last")
  await reloadAndOpen("Edits")
  expect(await app.field.inputValue()).toBe("Last")
  await app.button("Send").tap()
  await expect.poll(async () => (await textsOf(bob, conversation)).sort()).toEqual([edited, "Last"])
  expect(await app.field.inputValue()).toBe("A draft")
})

test("a message whose text was deleted while editing is not replaced by the next one", async () => {
  const conversation = await openNewChat("Emptied")
  await app.send("Old")
  await app.field.fill("A draft")
  const waysBack = [
    () => app.open("Emptied"),
    () => reloadAndOpen("Emptied"),
    async () => {
      for (const isVisible of [false, true]) await setAppVisible(app.page, isVisible)
    }
  ]
  for (const leaveAndReturn of waysBack) {
    await app.act("Old", "Edit")
    await expect.poll(() => app.field.inputValue()).toBe("Old")
    await app.field.fill("")
    await leaveAndReturn()
    await expect.poll(() => app.field.inputValue()).toBe("A draft")
  }
  await app.button("Send").tap()
  await expect.poll(() => textsOf(bob, conversation)).toEqual(["Old", "A draft"])

  // A file that replaces the text belongs to the edit.
  await app.act("Old", "Edit")
  await expect.poll(() => app.field.inputValue()).toBe("Old")
  await app.field.fill("")
  await attachFiles("new.txt")
  await expect.poll(() => app.field.inputValue()).toMatch(/^https:/)
  await app.button("Send").tap()
  await expect.poll(() => textsOf(bob, conversation)).toEqual([expect.stringMatching(/^https:/), "A draft"])
})
