// A separate process that runs the local platform and the app's real worker, with an account that has sample data for
// every screen.
import { randomUUID } from "node:crypto"
import { newAccount } from "../../sdk/platform"
import { caller } from "../../worker/caller"
import { Engine } from "@/worker/engine"
import { nodeServer } from "@/worker/host/nodeServer"
import type { DriveFile } from "@/worker/records"

/**
 * Derived from the function, so the tests see a new sample without a second declaration.
 */
export type Samples = Awaited<ReturnType<typeof createSamples>>

/**
 * The samples are complete before the app's engine exists or any message is handled.
 */
const samples = await createSamples()
const engine = new Engine({ post: message => process.send?.(message), listen: nodeServer() })
// The plain string "start" starts the engine; everything else is a request from the app.
process.on("message", message => (message === "start" ? void engine.start() : engine.receive(message)))
// Ends this process when the test process goes away, even if it never called kill.
process.on("disconnect", () => process.exit())
// The parent takes the first message it receives as the samples, so this is sent without waiting
// for "start".
process.send?.(samples)

async function newUser() {
  // The callback names the engine that the next line creates. That works because it runs only once
  // something is asked.
  const { ask, receive } = caller(request => engine.receive(request))
  const engine = new Engine({ post: receive, listen: nodeServer() })
  const credentials = await newAccount()
  const sdkConfig = await ask("login", { ...credentials, twoFactorCode: "ZZZZZZ" })
  // Needs the configuration that the login returned. The temporary folder is the argument with
  // which the parent forks this script.
  await ask("reinitSDK", { sdkConfig, tmpPath: process.argv[2]! })
  await ask("didExportMasterKeys")

  async function upload(name: string, content: string, parent = sdkConfig.baseFolderUUID): Promise<DriveFile> {
    const source = new Blob([content]).stream()
    const { uuid } = await engine.sdk.cloud().uploadLocalFileStream({ source, parent, name })
    // The upload's result is used only for its UUID, so the complete record is fetched from the
    // folder's listing.
    const items = await ask("fetchCloudItems", { parent, of: "drive", receiverId: 0 })
    return items.find(item => item.uuid === uuid) as DriveFile
  }
  const share = (file: DriveFile, email: string) =>
    ask("shareItems", { files: [{ uuid: file.uuid, parent: "none", metadata: file }], directories: [], email })
  return { ask, upload, share, sdkConfig, email: credentials.email }
}

async function createSamples() {
  const [me, friend] = await Promise.all([newUser(), newUser()])
  const { ask, upload, sdkConfig } = me
  const folder = (name: string, parent = sdkConfig.baseFolderUUID) => ask("createDirectory", { parent, name })

  await ask("sendContactRequest", { email: friend.email })
  // The friend has to accept before the two are contacts, on whom the chat and the shared note
  // below depend.
  for (const { uuid } of await friend.ask("fetchIncomingContactRequests")) {
    await friend.ask("acceptContactRequest", { uuid })
  }

  // Uploading the same name twice gives the letter an earlier version; the samples refer to the
  // second upload.
  await upload("letter.txt", "A first version.")
  const text = await upload("letter.txt", "Dear friend,")
  await ask("favoriteFile", { uuid: text.uuid, favorite: true })
  await ask("toggleItemPublicLink", { item: text, enable: true, linkUUID: "" })
  await me.share(text, friend.email)
  await friend.share(await friend.upload("reply.txt", "Thank you."), me.email)
  await ask("trashFile", { uuid: (await upload("old.txt", "Old.")).uuid })
  await upload("film.mp4", "A film.")
  const photos = await folder("Camera")
  await upload("beach.jpg", "A picture.", photos)

  // The same UUID links the track, the playlist's record and the name of its JSON file.
  const playlist = randomUUID()
  const files = [{ ...(await upload("song.mp3", "A song.")), playlist }]
  const record = { name: "Road trip", uuid: playlist, created: Date.now(), updated: Date.now(), files }
  // The arguments are evaluated from the inside out: .orvex is created first, then playlists
  // within it, then the file.
  await upload(`${playlist}.json`, JSON.stringify(record), await folder("playlists", await folder(".orvex")))

  const chat = randomUUID()
  await ask("createChat", { uuid: chat, contacts: await ask("fetchContacts", { type: "all" }) })
  // Chosen beforehand, so that the second message can reply to the first.
  const first = randomUUID()
  const say = (uuid: string, message: string, replyTo = "") =>
    friend.ask("sendChatMessage", { uuid, conversation: chat, message, replyTo })
  // One message combines a mention, an emoji shortcode, an emoji, a link and a code block.
  await say(first, `Hello @${me.email} :smile: 😀 https://example.test/\n\`\`\`code\`\`\``)
  await say(randomUUID(), "See you soon", first)

  async function note(type: "text" | "md" | "code" | "rich" | "checklist", content: string): Promise<string> {
    const uuid = randomUUID()
    await ask("createNote", { uuid, title: `A ${type} note` })
    await ask("changeNoteType", { uuid, newType: type })
    const { content: before } = await ask("fetchNoteContent", { uuid })
    // The base is read after the type has changed, so the edit builds on the content and type that
    // the note has now.
    await ask("editNote", { uuid, type, content, base: { content: before, type } })
    return uuid
  }
  const notes = {
    text: await note("text", "Some words"),
    md: await note("md", "# Heading"),
    rich: await note("rich", "<p>Rich words</p>"),
    checklist: await note("checklist", '<ul data-checked="false"><li>Milk</li></ul>')
  }
  // The friend is the account's only contact, so the first entry is the friend.
  const [contact] = await ask("fetchContacts", { type: "all" })
  const publicKey = friend.sdkConfig.publicKey
  await ask("addNoteParticipant", { uuid: notes.text, contactUUID: contact!.uuid, permissionsWrite: true, publicKey })
  await ask("createNoteTag", { name: "Work" })

  const [pdf, docx] = [await upload("manual.pdf", "%PDF-1.4"), await upload("report.docx", "PK")]
  // This object crosses a process boundary, so it may hold only data that can be serialised, no
  // functions.
  return { sdkConfig, email: me.email, friend: friend.email, text, pdf, docx, photos, playlist, chat, notes }
}
