/*
 * Fills a new account through the SDK, so that the tour finds content on the screens it visits.
 * Four users are registered and befriended first, and then the photos, drive, playlists, notes and
 * chats are filled in parallel. The contacts have to exist by then, because sharing a note looks
 * one up. Many names and texts here are the ones that the tour waits for, so a change to them has
 * to be made in both places.
 */
import { randomUUID } from "node:crypto"
import { samples } from "../../localcloud/samples"
import { newChat, type Person, write } from "../chats/openChats"
import { linkedFile, linkedFolder } from "../chats/publicLinks"
import type { Flow } from "../flow"
import { uploadFile } from "../gallery/helpers"
import { sampleVideo } from "../gallery/sampleMedia"
import { storeNote } from "../notes/openNotes"
import { elsewhere, register } from "../people"
import { mp3 } from "../player/audioFiles"
import { landscape } from "./landscape"

/**
 * Follows the return value: the owner's credentials and SDK, and the UUID of the folder with the
 * photos.
 */
export type Account = Awaited<ReturnType<typeof fillAccount>>

/** Registers a user and gives them believable files, photos, playlists, notes, chats and contacts. */
export async function fillAccount(flow: Flow) {
  const [me, maya, jonas, priya] = await Promise.all([
    newUser(flow, "Ada"),
    newUser(flow, "Maya"),
    newUser(flow, "Jonas"),
    newUser(flow, "Priya")
  ])
  for (const other of [maya, jonas, priya]) await other.sdk.contacts().sendRequest({ email: me.credentials.email })
  for (const request of await me.sdk.contacts().incomingRequests()) {
    // Priya's request stays open, so the contact requests screen has an entry to show.
    if (request.email !== priya.credentials.email) await me.sdk.contacts().acceptRequest(request)
  }
  // Only the first result is kept, because the tour later needs the photo folder to switch on the
  // camera upload.
  const [photos] = await Promise.all([
    fillPhotos(me),
    fillDrive(me, maya),
    fillPlaylists(me),
    fillNotes(me, maya),
    fillChats(me, maya, jonas)
  ])
  return { ...me, photos }
}

async function newUser(flow: Flow, nickname: string): Promise<Person> {
  const credentials = await register(flow, `${nickname.toLowerCase()}@example.test`)
  const sdk = await elsewhere(flow, credentials)
  await sdk.user().updateNickname({ nickname })
  await sdk.user().didExportMasterKeys()
  return { credentials, sdk }
}

/**
 * Gives the UUID of the new folder, which can serve as the parent of another. Without a parent,
 * the folder goes into the person's own base folder.
 */
const folder = ({ sdk }: Person, name: string, parent = sdk.config.baseFolderUUID) =>
  sdk.cloud().createDirectory({ name, parent })

async function fillPhotos(me: Person): Promise<string> {
  const photos = await folder(me, "Camera")
  // The formula mixes the pictures instead of repeating the palettes in order. Indexes 0 to 3 give
  // the landscapes 0, 4, 10 and 18, which use the palettes 0, 4, 3 and 4.
  const upload = async (index: number) =>
    uploadFile(me.sdk, `IMG_${2040 + index}.jpg`, await landscape((index * index + index * 3) % 53), photos)
  // This gives IMG_2040.jpg to IMG_2067.jpg. The tour waits for IMG_2050.jpg, so at least 11 are
  // needed.
  await Promise.all(Array.from({ length: 28 }, (_, index) => upload(index)))
  return photos
}

async function fillDrive(me: Person, friend: Person): Promise<void> {
  const cloud = me.sdk.cloud()
  const work = await folder(me, "Work")
  await folder(me, "Taxes 2026")
  // A name in right-to-left script and a very long one are among these. The content can be all
  // zeros, because the tour lists these files without opening them.
  for (const name of ["דוח שנתי 2024.pdf", "Minutes of the general meeting (signed and final) 2025.pdf", "Scans.zip"]) {
    await uploadFile(me.sdk, name, Buffer.alloc(48_000), work)
  }
  await uploadFile(me.sdk, "Itinerary.txt", Buffer.from("Friday: night train"))
  // The second upload under the same name gives the file a version history. It must come last,
  // because the tour opens the file and waits for "Sintra", which only this text contains.
  await uploadFile(me.sdk, "Itinerary.txt", Buffer.from("Friday: night train\nSaturday: Belém\nSunday: Sintra\n"))
  await uploadFile(me.sdk, "Cover letter.docx", samples["letter.docx"])
  await uploadFile(me.sdk, "Ferry.webm", sampleVideo(60))
  await uploadFile(me.sdk, "Interview.mp3", mp3())
  await cloud.trashFile({ uuid: await uploadFile(me.sdk, "Old budget.xlsx", Buffer.alloc(21_000)) })
  const lease = await uploadFile(me.sdk, "Lease.pdf", samples["paper.pdf"])
  const picture = await uploadFile(me.sdk, "Dolomites.jpg", await landscape(0))
  for (const uuid of [lease, picture]) await cloud.favoriteFile({ uuid, favorite: true })
  await cloud.enablePublicLink({ type: "file", uuid: lease })
  // One picture is shared in each direction, so both lists of shared items have an entry.
  await share(me, picture, friend)
  await share(friend, await uploadFile(friend.sdk, "Sunset.jpg", await landscape(1)), me)
}

async function share({ sdk }: Person, uuid: string, { credentials: { email } }: Person): Promise<void> {
  // The share call takes the decrypted metadata along with the UUID, so the file is looked up
  // first.
  const { metadataDecrypted: metadata } = await sdk.cloud().getFile({ uuid })
  await sdk.cloud().shareItemsToUser({ files: [{ uuid, metadata }], directories: [], email })
}

async function fillPlaylists(me: Person): Promise<void> {
  const music = await folder(me, "Music")
  for (const [index, title] of ["Evening Tide", "Northern Line", "Paper Boats"].entries()) {
    const cover = { mime: "image/jpeg", bytes: await landscape(index + 1, 300, 300) }
    await uploadFile(me.sdk, `${title}.mp3`, mp3({ title, artist: "The Harbour Lights", cover }), music)
  }
  const tracks = await me.sdk.cloud().listDirectory({ uuid: music })
  // The inner call runs first and creates the parent, which gives the path .orvex/playlists.
  const playlists = await folder(me, "playlists", await folder(me, ".orvex"))
  // Focus has no tracks, because the tour also visits an empty playlist.
  for (const [name, entries] of Object.entries({ "Road trip": tracks, Focus: [] })) {
    const uuid = randomUUID()
    // Each entry names the playlist it belongs to, so the tracks are copied and the listing stays
    // as it was.
    const files = entries.map(track => ({ ...track, playlist: uuid }))
    const record = { name, uuid, created: Date.now(), updated: Date.now(), files }
    await uploadFile(me.sdk, `${uuid}.json`, Buffer.from(JSON.stringify(record)), playlists)
  }
}

async function fillNotes({ sdk }: Person, friend: Person): Promise<void> {
  const notes = sdk.notes()
  // The checked state belongs to a whole list, so open and finished entries need a list each.
  const groceries =
    '<ul data-checked="false"><li>Oat milk</li><li>Lemons</li></ul><ul data-checked="true"><li>Rye flour</li></ul>'
  await storeNote(sdk, "Groceries", groceries, "checklist")
  await storeNote(sdk, "backup.sh", '# Runs every night.\nif [ -d "$HOME" ]; then\n  rsync -a ~/work /mnt\nfi', "code")
  const minutes = "<h2>Launch</h2><p>It moves to the <b>first week of March</b>.</p><ul><li>Tell support</li></ul>"
  await storeNote(sdk, "Team meeting", minutes, "rich")
  const plan =
    "# Night train on Friday\n\n- Book the **sleeper**\n- See the [map](https://example.test)\n\n> Pack light."
  await notes.pin({ uuid: await storeNote(sdk, "Lisbon trip", plan, "md"), pin: true })

  const uuid = await storeNote(sdk, "Gift ideas", "A record player")
  // Editing the stored note leaves an earlier content for its history screen.
  await notes.edit({ uuid, type: "text", content: "A record player for Jonas\nTickets for the opera" })
  await notes.favorite({ uuid, favorite: true })
  await notes.tag({ uuid, tag: await notes.createTag({ name: "Family" }) })
  // The note takes a contact's UUID, not a user's. The contact exists only because the request was
  // accepted before the notes were filled.
  const contact = (await sdk.contacts().all()).find(({ email }) => email === friend.credentials.email)!
  const { publicKey } = friend.sdk.config
  await notes.addParticipant({ uuid, contactUUID: contact.uuid, permissionsWrite: true, publicKey })
}

async function fillChats(me: Person, maya: Person, jonas: Person): Promise<void> {
  await write(me, await newChat(me, "Flat share", jonas), "The rent is paid")
  // This chat gets no message, because the tour shows it as the empty one.
  await newChat(me, "Book club", maya)

  const links = await newChat(me, "Design team", maya)
  await write(maya, links, await linkedFile(maya, "Drafts.pdf", samples["paper.pdf"]))
  await write(maya, links, await linkedFolder(maya, "Logos"))
  await write(maya, links, await linkedFile(maya, "Jingle.mp3", mp3()))
  await write(maya, links, "https://pages.orvex.test/quotes.html")

  const conversation = await newChat(me, "Lisbon", maya, jonas)
  const question = await write(me, conversation, "Has anybody booked the train?")
  // This message is sent directly through the SDK, because it has to refer to the question it
  // answers. Each message is awaited before the next, which keeps the conversation in order.
  await maya.sdk.chats().sendMessage({ conversation, message: "I did, for Friday night :tada:", replyTo: question })
  await write(jonas, conversation, await linkedFile(jonas, "View.jpg", await landscape(6)))
  await write(jonas, conversation, `@${me.credentials.email} the door code is\n\`\`\`4711\`\`\``)
  await write(maya, conversation, "What a view!")
}
