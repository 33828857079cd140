/*
 * Lets two users write in the same shared note from two browsers and checks that no word is lost
 * and no deleted line returns. The setup makes them contacts, because `shareNote` needs the
 * contact's ID to add a participant. `first` owns the notes, and its `device` reads what the
 * server holds. The tests run for text, rich and checklist notes, and compare that stored text
 * with what the pages show.
 */
import type { Page } from "playwright-core"
import { afterAll, afterEach, expect, test, vi } from "vitest"
import { openSecondBrowser } from "../flow"
import { setAppVisible } from "../gallery/helpers"
import { elsewhere, registerAndSignIn } from "../people"
import { editor, openNotes, row, storedText, storeNote } from "./openNotes"
import type { NoteType } from "@/worker/records"

const first = await openNotes()
const second = await openSecondBrowser(first)
/**
 * An SDK session of the user who is signed in to the second browser. It sends the contact request
 * and supplies the public key for sharing.
 */
const friend = await elsewhere(second, await registerAndSignIn(second))
await second.page.getByTestId("screen.tabs").getByRole("tab").nth(3).tap()
await friend.contacts().sendRequest({ email: first.user.email })
for (const request of await first.device.contacts().incomingRequests()) {
  await first.device.contacts().acceptRequest(request)
}
const [contact] = await first.device.contacts().all()

afterAll(async () => {
  await second.close()
  await first.close()
})

afterEach(async () => {
  await first.control("DELETE", "faults")
  await Promise.all([first, second].map(({ address, page }) => page.goto(`${address}/notes`)))
})

/**
 * The stored form differs by type, but each note starts with the single visible line "Party".
 */
const START: [NoteType, string][] = [
  ["text", "Party"],
  ["rich", "<p>Party</p>"],
  ["checklist", '<ul data-checked="false"><li>Party</li></ul>']
]

const rows = (page: Page) => page.getByTestId("notes.checklist.field")

/** Returns the lines that the editor shows. */
const shown = async (page: Page, type: NoteType): Promise<string[]> =>
  type === "checklist"
    ? rows(page).evaluateAll(fields => fields.map(each => (each as HTMLTextAreaElement).value))
    : (await editor(page).innerText()).split(/\n+/)

async function shareNote(title: string, type: NoteType, content: string): Promise<string> {
  const uuid = await storeNote(first.device, title, content, type)
  const { publicKey } = friend.config
  await first.device.notes().addParticipant({ uuid, contactUUID: contact!.uuid, permissionsWrite: true, publicKey })
  return uuid
}

/**
 * A checklist has one field per row, so its end is the end of the last field. The other types have
 * a single editor.
 */
async function putCursorAtEnd(page: Page, type: NoteType): Promise<void> {
  await (type === "checklist" ? rows(page).last() : editor(page)).press("Control+End")
}

test.each(START)("two people who write in one %s note at the same time keep every word", async (type, content) => {
  const uuid = await shareNote(type, type, content)
  // Slow reads and saves of the text make it likely that one person's save is under way while the
  // other's arrives.
  await first.control("POST", "faults", { path: "notes/content*", times: 0, do: { delay: 300 } })

  const write = async (page: Page, words: string[]) => {
    await row(page, type).tap()
    await putCursorAtEnd(page, type)
    for (const word of words) {
      await page.keyboard.type(` ${word}`, { delay: 60 })
      // Leaving the app saves at once, which makes the two cross often.
      if (word.endsWith("5")) for (const visible of [false, true]) await setAppVisible(page, visible)
    }
  }
  const wordsOf = (person: string) => Array.from({ length: 20 }, (_, index) => `${person}${index}`)
  const words = [wordsOf("mine"), wordsOf("yours")] as const
  await Promise.all([write(first.page, words[0]), write(second.page, words[1])])
  await first.control("DELETE", "faults")

  const missing = async () => {
    const text = await storedText(first.device, uuid)
    // The word boundaries matter: without them, "mine1" would be found inside "mine10" even if it
    // had been lost. The order of the words is left open, since both people write at the same
    // place.
    return words.flat().filter(word => !new RegExp(`\\b${word}\\b`).test(text))
  }
  await expect.poll(missing, { timeout: 60_000 }).toEqual([])
  // Throws until both pages show the same lines, and `vi.waitFor` repeats it. The stored text is
  // checked again because a later save could still drop a word.
  const compare = async () => {
    const [mine, yours] = await Promise.all([first, second].map(({ page }) => shown(page, type)))
    expect(mine).toEqual(yours)
    expect(await missing()).toEqual([])
  }
  await vi.waitFor(compare, { timeout: 45_000, interval: 300 })
})

const INTERRUPTIONS: Record<string, { stop: () => Promise<unknown>; comeBack: () => Promise<unknown> }> = {
  "the app was closed": {
    stop: () => first.page.goto("about:blank"),
    comeBack: () => first.page.goto(`${first.address}/notes`)
  },
  "the network was cut": {
    stop: () => first.context.setOffline(true),
    comeBack: async () => {
      await first.context.setOffline(false)
      // The test hid the app before the cut, and this page has not been loaded anew, so it must be
      // made visible again.
      await setAppVisible(first.page, true)
    }
  }
}

for (const [interruption, { stop, comeBack }] of Object.entries(INTERRUPTIONS)) {
  test.each(START)(
    `a deleted line of a %s note stays deleted, although ${interruption} while it was being saved`,
    async (type, content) => {
      // The interruption is part of the title because notes of earlier runs stay in the list, and
      // `row` must find just one.
      const title = `${type}, ${interruption}`
      const uuid = await shareNote(title, type, content)
      await first.control("POST", "faults", { path: "*", times: 0, do: { delay: 300 } })
      await row(first.page, title).tap()
      await putCursorAtEnd(first.page, type)
      await first.page.keyboard.press("Enter")
      await first.page.keyboard.type("milk")
      await setAppVisible(first.page, false)
      // The server has the new line now, but its delayed answer may not have reached the first
      // page. The interruption comes at this moment.
      await expect.poll(() => storedText(first.device, uuid)).toContain("milk")
      await stop()

      await row(second.page, title).tap()
      await putCursorAtEnd(second.page, type)
      // Five presses: four letters and the line break.
      for (let count = 0; count < "\nmilk".length; count++) await second.page.keyboard.press("Backspace")
      await expect.poll(() => storedText(first.device, uuid), { timeout: 20_000 }).toBe(content)
      await comeBack()
      // A newly loaded app starts at the list, whereas after a network cut the note is still open.
      if (interruption === "the app was closed") await row(first.page, title).tap()
      await expect.poll(() => shown(first.page, type)).toEqual(["Party"])
      // The list behind the note does not render while it is hidden.
      const unsaved = first.page.getByTestId("notes.unsaved").filter({ visible: true })
      // Without an unsaved mark, no old text is waiting to be sent, so the last check cannot be
      // overtaken by a save that brings "milk" back.
      await expect.poll(() => unsaved.count()).toBe(0)
      expect(await storedText(first.device, uuid)).toBe(content)
    }
  )
}
