import type { Page } from "playwright-core"
import { afterAll, afterEach, expect, test } from "vitest"
import { openSecondBrowser } from "../flow"
import { elsewhere, registerAndSignIn } from "../people"
import { editor, openNotes, row, storedText, storeNote } from "./openNotes"
import type { NoteType } from "@/worker/records"

const first = await openNotes()
const second = await openSecondBrowser(first)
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

const START: [NoteType, string][] = [
  ["text", "Party"],
  ["rich", "<p>Party</p>"],
  ["checklist", '<ul data-checked="false"><li>Party</li></ul>']
]

const rows = (page: Page) => page.getByTestId("notes.checklist.field")

test.each(START)("two people who write in one %s note at the same time keep every word", async (type, content) => {
  const uuid = await storeNote(first.device, type, content, type)
  const { publicKey } = friend.config
  await first.device.notes().addParticipant({ uuid, contactUUID: contact!.uuid, permissionsWrite: true, publicKey })
  await first.control("POST", "faults", { path: "notes/content*", times: 0, do: { delay: 300 } })

  const write = async (page: Page, words: string[]) => {
    await row(page, type).tap()
    await (type === "checklist" ? rows(page).last() : editor(page)).press("Control+End")
    for (const word of words) {
      await page.keyboard.type(` ${word}`, { delay: 60 })
      // Leaving the window saves at once, which makes the two cross often.
      if (word.endsWith("5")) await page.evaluate(() => document.dispatchEvent(new Event("visibilitychange")))
    }
  }
  const wordsOf = (person: string) => Array.from({ length: 20 }, (_, index) => `${person}${index}`)
  const words = [wordsOf("mine"), wordsOf("yours")] as const
  await Promise.all([write(first.page, words[0]), write(second.page, words[1])])
  await first.control("DELETE", "faults")

  const missing = async () => {
    const text = await storedText(first.device, uuid)
    return words.flat().filter(word => !new RegExp(`\\b${word}\\b`).test(text))
  }
  await expect.poll(missing, { timeout: 60_000 }).toEqual([])
  const shown = (page: Page) =>
    type === "checklist"
      ? page
          .getByTestId("notes.checklist.field")
          .evaluateAll(fields => fields.map(each => (each as HTMLTextAreaElement).value))
      : editor(page).innerText()
  await expect.poll(async () => [await shown(first.page), await missing()]).toEqual([await shown(second.page), []])
})
