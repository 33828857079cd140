/*
 * Walks through the app in a browser and reports each screen by name. The helpers at the top find
 * elements, press them and wait, and the returned parts are sequences of those steps. All parts
 * share one page and one account, so each builds on what the earlier ones left: signIn opens the
 * session that the others use, and lock ends by leaving the app locked. The rows, notes and chats
 * they look for come from fillAccount.
 */
import type { Locator } from "playwright-core"
import type { Flow } from "../flow"
import { backToList, chooseInNote } from "../notes/openNotes"
import { fillPhone, switchOn } from "../photos/openPhotos"
import { restartLocked } from "../restartLocked"
import type { Account } from "./fillAccount"
import { landscape } from "./landscape"

/** An element, or its test id or exact text. */
type Target = Locator | string

/**
 * Returns a walk through every screen, sheet and kind of prompt, in parts that must run in order. It calls `inspect`
 * once each screen shows its content.
 */
export function tour(flow: Flow, account: Account, inspect: (screen: string) => Promise<void>) {
  const { page, context, address } = flow
  // A string matches a test id or a visible text, so both kinds can be mixed in one call of press.
  const locate = (target: Target) =>
    typeof target === "string" ? page.getByTestId(target).or(page.getByText(target, { exact: true })) : target
  // Playwright refuses to act on a locator with several matches, so this narrows them to the last
  // visible one.
  const find = (target: Target) => locate(target).filter({ visible: true }).last()
  const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true })
  const tab = (name: string | RegExp) => page.getByRole("tab", { name })
  const heading = (name: string) => page.getByRole("heading", { name, exact: true })
  // Locators of the page don't reach into a frame, so content of documents and note editors is
  // found through this.
  const inFrame = (selector: string) => page.frameLocator("iframe").last().locator(selector)
  const row = (name: string) => `drive.list.listItem.${name}`
  const rowMenu = (name: string) => `drive.list.listItem.rightView.dropdown.${name}`
  const menu = page.getByRole("menu")
  const prompt = page.getByRole("alertdialog")
  const sheet = page.getByRole("dialog")
  const back = button("Back")

  // Each target is looked up only when its turn comes, so it may be on a screen or menu that the
  // press before it opened.
  async function press(...targets: Target[]): Promise<void> {
    for (const target of targets) await find(target).click()
  }
  // Takes the path through a menu and its submenus, such as "Info" and then "Properties". It
  // returns once the menu has gone, so the next press cannot land on it.
  async function choose(...entries: string[]): Promise<void> {
    await press(...entries.map(entry => menu.getByText(entry, { exact: true })))
    await menu.waitFor({ state: "detached" })
  }
  async function see(screen: string, content: Target): Promise<void> {
    await find(content).waitFor()
    await inspect(screen)
  }
  /** Inspects an overlay and closes it. */
  async function seeOverlay(screen: string, overlay: Target): Promise<void> {
    await see(screen, overlay)
    await page.keyboard.press("Escape")
    // This uses locate, because find would drop an overlay that is hidden but still in the
    // document.
    await locate(overlay).waitFor({ state: "detached" })
  }
  async function goBack(): Promise<void> {
    // The address is noted before the step back, so that the wait can tell when it has changed.
    // This therefore works only between screens with different addresses.
    const url = page.url()
    await page.goBack()
    await page.waitForURL(next => next.href !== url)
  }
  /** Inspects a screen and returns to the one before it. */
  async function seeScreen(screen: string, content: Target): Promise<void> {
    await see(screen, content)
    await goBack()
  }
  /** Also waits until the document's frame is gone, because it can swallow a click while it slides out. */
  async function seeDocument(screen: string, selector: string): Promise<void> {
    await seeScreen(screen, inFrame(selector))
    await page.locator("iframe").waitFor({ state: "detached" })
  }
  // Loads the app at this path, so a part can begin wherever the one before it ended.
  const start = (path: string) => page.goto(address + path)
  const drive = `/drive/${account.sdk.config.baseFolderUUID}`

  return {
    async signIn() {
      await see("welcome", "login_button")
      await press("signup_button")
      // The password is only there to be seen on the screen. The form is left without being sent.
      await find(page.getByPlaceholder("Enter your password")).fill("Sunny-day")
      await seeScreen("register", "Create your free account")
      await press("login_button")
      await see("login", "Welcome back!")
      await page.locator("input[type=email]").fill(account.credentials.email)
      // The wrong password comes first, to bring up the error banner. Filling the field again
      // replaces the text.
      await page.locator("input[type=password]").fill("Rainy-day")
      await press("login")
      await see("error banner", page.getByRole("alert"))
      await page.locator("input[type=password]").fill(account.credentials.password)
      await press("login")
      // The sign-in has to finish here, because the next part loads another page at once.
      await find("screen.tabs").waitFor()
    },

    async home() {
      await start("/home")
      await see("home", "home.item.Lease.pdf")
      // Each section is paired with content that shows it has loaded. Offline is the one expected
      // to be empty, and for recents any row will do.
      for (const [kind, content] of [
        ["recents", page.getByTestId(/^drive\.list\.listItem/)],
        ["favorites", row("Lease.pdf")],
        ["links", row("Lease.pdf")],
        ["sharedIn", row("Sunset.jpg")],
        ["sharedOut", row("Dolomites.jpg")],
        ["offline", "No items found"],
        ["trash", row("Old budget.xlsx")]
      ] as const) {
        await press(`home.section.${kind}`)
        await see(kind, content)
        await press(back)
      }
      await press("home.header.rightView.dropdown")
      await choose("Transfers")
      await seeScreen("no transfers", "No transfers yet")
      await context.setOffline(true)
      await find("Offline mode").scrollIntoViewIfNeeded()
      // The network comes back even if the wait or the inspection fails. Otherwise all later parts
      // would fail too.
      await see("home while offline", "Offline mode").finally(() => context.setOffline(false))
    },

    async drive() {
      await start(drive)
      await see("drive", row("Lease.pdf"))
      await press("drive.header.rightView.plus")
      await seeOverlay("upload sheet", menu)
      await press(rowMenu("Lease.pdf"))
      await seeOverlay("item menu", menu)
      await press(rowMenu("Dolomites.jpg"))
      await choose("Info", "Properties")
      await seeOverlay("properties", sheet)
      await press(rowMenu("Work"))
      await choose("Color")
      await seeOverlay("colour picker", sheet)
      // The rename and trash prompts are closed with Escape, so Lease.pdf keeps its name and place
      // for the steps and parts that follow.
      await press(rowMenu("Lease.pdf"))
      await choose("Rename")
      await seeOverlay("input prompt", prompt)
      await press(rowMenu("Lease.pdf"))
      await choose("Trash")
      await seeOverlay("confirmation", prompt)
      await press(row("Work"))
      await see("folder", row("Scans.zip"))
      await press(back, "drive.header.rightView.dropdown")
      await choose("View as Grid")
      // No content is awaited here, since the rows have the same names as before. The closed menu
      // is the only sign that the choice was made.
      await inspect("drive as a grid")
      await press("drive.header.rightView.dropdown")
      await choose("View as List")
      await press(rowMenu("Lease.pdf"))
      await choose("Select")
      await see("selection", heading("1 selected"))
      await press(row("Lease.pdf"), button("Search..."))
      await find(page.getByPlaceholder("Search...")).fill("Minutes")
      // The match is in the Work folder, so a path that starts with "/Work" shows that the search
      // has found it from the folder above.
      await see("search", page.getByText(/^\/Work/))
    },

    async items() {
      await start(drive)
      await press(rowMenu("Lease.pdf"))
      await choose("Share", "Public link")
      // The link was enabled in fillAccount, so its options are there at once.
      await seeScreen("public link", "Download button")
      await press(rowMenu("Itinerary.txt"))
      await choose("Info", "Version history")
      await seeScreen("version history", page.getByTestId(/^fileVersionHistory\.item/))
      await press(rowMenu("Lease.pdf"))
      // Both the entry and its submenu entry read "Share". As press takes the last visible match,
      // the second press reaches the one in the submenu.
      await choose("Share", "Share")
      await press("contacts.item.maya@example.test")
      // The contact is ticked but the picker is left without pressing Done, so nothing is shared.
      // The folder picker below is left in the same way, and Lease.pdf stays where it is.
      await seeScreen("contact picker", button("Done"))
      await press(rowMenu("Lease.pdf"))
      await choose("Move")
      await press("selectDriveItems.item.leftView.Work")
      await seeScreen("folder picker", "selectDriveItems.toolbar.submit")
      await press(row("Itinerary.txt"))
      await seeDocument("text editor", "text=Sintra")
      await press(row("Lease.pdf"))
      await seeDocument("PDF", "canvas")
      await press(row("Cover letter.docx"))
      await seeDocument("DOCX", "text=Hello")
      for (const [name, kind] of Object.entries({
        "Dolomites.jpg": "image",
        "Ferry.webm": "video",
        "Interview.mp3": "audio"
      })) {
        await press(row(name))
        await find(`gallery.${kind}`).waitFor()
        // The viewer can be in place before its content has loaded, so the loading mark has to go
        // before the inspection.
        await locate("gallery.loading").first().waitFor({ state: "detached" })
        await seeOverlay(`gallery ${kind}`, "gallery")
      }
    },

    async transfers() {
      await start(drive)
      await find(row("Lease.pdf")).waitFor()
      // The uploads must still be running when their list is inspected.
      await flow.control("POST", "faults", { path: "upload/done", times: 0, do: { drop: true } })
      await page.evaluate(() =>
        globalThis.phone?.receive?.(["Scan.pdf", "Receipt.txt"].map(fileName => ({ fileName, content: "Paid" })))
      )
      await see("shared from another app", "Receipt.txt")
      // Opening the drive leaves the received files behind, so the notice at the end counts only
      // the two files chosen below.
      await start(drive)
      await press("drive.header.rightView.plus")
      // The wait for the file chooser starts before the press. In the other order, the event could
      // pass unnoticed.
      const [chooser] = await Promise.all([page.waitForEvent("filechooser"), press("Upload files")])
      await chooser.setFiles(
        ["Budget.xlsx", "Slides.pptx"].map(name => ({ name, mimeType: "", buffer: Buffer.alloc(90_000) }))
      )
      await see("drive while uploading", button("Transfers"))
      await press(button("Transfers"))
      await see("transfers", "transfers.item.Budget.xlsx")
      await press("transfers.item.Budget.xlsx")
      await seeOverlay("transfer actions", menu)
      // Without the fault the two uploads can finish, which brings up the notice.
      await flow.control("DELETE", "faults")
      await see("notice", "2 items uploaded")
    },

    async photos() {
      await start("/photos")
      // This has to come before the camera upload is switched on, which fills the screen with the
      // pictures of the cloud folder.
      await see("no photos", "No photos yet")
      await fillPhone(flow, { Camera: { "IMG_2100.jpg": await landscape(3) }, Screenshots: {} })
      await switchOn(flow, account.photos, ["Camera"])
      // The photo was uploaded by fillAccount, not taken from the phone. Waiting for the image
      // inside it makes sure that a thumbnail is shown.
      await see("photos", page.getByTestId("photos.photo.IMG_2050.jpg").locator("img"))
      await press("photos.header.rightView.dropdown")
      await choose("Settings")
      await see("camera upload", "Cloud directory")
      await press("Albums")
      await see("albums", "photos.settings.albums.toggle.Camera")
    },

    async notes() {
      await start("/notes")
      await see("notes", "notes.list.item.Groceries")
      // Each entry has the note's title, the name of the screen and something that appears once
      // the note is open. The checklist is part of the page itself, while the others show their
      // text in a frame.
      for (const [title, screen, content] of [
        ["Groceries", "checklist", "notes.checklist.field"],
        ["backup.sh", "code note", inFrame("text=rsync")],
        ["Team meeting", "rich note", inFrame("text=Launch")],
        ["Lisbon trip", "Markdown note", inFrame("text=sleeper")],
        ["Gift ideas", "text note", inFrame("text=opera")]
      ] as const) {
        await press(`notes.list.item.${title}`)
        await see(screen, content)
        if (title === "Lisbon trip") {
          await chooseInNote(page, "Preview")
          await see("Markdown preview", inFrame("h1"))
        }
        // The last note stays open, because the history and participants below are opened from it.
        // Gift ideas has to stay last, as it is the note with an earlier version and a
        // participant.
        if (title !== "Gift ideas") await backToList(page)
      }
      await chooseInNote(page, "History")
      await seeScreen("note history", "notes.history.item")
      await chooseInNote(page, "Participants")
      await seeScreen("note participants", "maya@example.test")
      await backToList(page)
      await press(page.getByTestId("notes.tags").getByText("Archived"))
      await see("no notes", page.getByText(/^No notes? /))
      await press(page.getByTestId("notes.tags").getByText("All"))
    },

    async chats() {
      // Matches a chat by any text in its list entry, so a name must not also occur in another
      // chat's entry.
      const chat = (name: string) => page.getByTestId("chats.item").filter({ hasText: name })
      const field = page.getByPlaceholder("Type a message")
      await start("/chats")
      await see("chats", chat("Lisbon"))
      await press(chat("Book club"))
      await seeScreen("empty chat", field)
      await press(chat("Design team"))
      await seeScreen("link cards", "It's here & now")
      await press(chat("Lisbon"))
      await see("chat", button("View.jpg"))
      await press(page.getByTestId("chat.message").getByText("What a view!"))
      await see("message actions", menu)
      await choose("Reply")
      await see("reply", page.getByText(/^Replying to/))
      // The emoji name is left unfinished, because that is what brings up the suggestions.
      await field.fill("Yes :sun")
      await see("emoji suggestions", page.getByText(/^Emojis matching/))
      // Emptying the field leaves no unsent text behind in the chat.
      await field.fill("")
      await goBack()
      await chat("Lisbon").click({ button: "right" })
      await choose("Participants")
      await see("chat participants", "chats.participant")
    },

    async player() {
      await start("/home")
      await press(button("Playlists"))
      await see("playlists", "trackPlayer.playlist.Focus")
      await press("trackPlayer.playlist.Focus")
      await seeScreen("empty playlist", "No tracks yet")
      // Opens the playlist, starts a track and pauses it, after which the button reads "Play". The
      // paused track is also what the home screen shows at the end of this part.
      await press("trackPlayer.playlist.Road trip", "trackPlayer.track.Evening Tide.mp3", button("Pause"))
      await see("playlist", button("Play"))
      await press(button("Paper Boats.mp3"))
      await see("track actions", menu)
      await choose("Add to playlist")
      // The box is ticked but never confirmed with Done, so Focus gains no track.
      await press(page.getByRole("checkbox", { name: "Focus" }))
      await seeScreen("playlist picker", button("Done"))
      await press(button("Add to playlist"))
      await seeScreen("file picker", "selectDriveItems.item.Music")
      // Two steps lead from the playlist to the list of playlists and then to the home screen.
      // Loading the home screen anew would start the app again instead of keeping its player.
      await goBack()
      await goBack()
      await see("home with the player", "trackPlayer.bottom")
    },

    async settings() {
      await start("/home")
      await press("home.avatar")
      await see("settings", "settings.account")
      await press("settings.account")
      await see("account", "Nickname")
      await press("Personal information")
      await seeScreen("personal information", "City")
      // The call above has only returned to the account screen. This step leads on to the list of
      // settings, where the next entry is.
      await goBack()
      await press("Security")
      await see("security", "Change password")
      await press("Two Factor Authentication")
      await seeScreen("two-factor authentication", "settings.twoFactor.qrCode")
      await press("Biometric authentication")
      await seeScreen("app lock", page.getByRole("switch", { name: "Biometric authentication" }))
      await goBack()
      await press("Contacts")
      await see("contacts", "contacts.item.maya@example.test")
      // Only the start of the label is matched, so text after it, such as a count, makes no
      // difference.
      await press(tab(/^Requests/))
      // This is the one request that fillAccount left unanswered.
      await seeScreen("contact requests", "contacts.item.priya@example.test")
      await press("Events")
      await seeScreen("events", "settings.events.item")
      await press("Appearance")
      await seeScreen("appearance", "Start screen")
      await press("Advanced")
      await see("advanced", "Clear cache")
    },

    async lock() {
      await restartLocked(flow, { pinOnly: true })
      // Escape closes the prompt without a PIN, which leaves the lock screen behind it in view.
      // The app stays locked afterwards, so no other part can follow.
      await seeOverlay("PIN prompt", prompt)
      await see("lock screen", "Authenticate using your PIN")
    }
  }
}
