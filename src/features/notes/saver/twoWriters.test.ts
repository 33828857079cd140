import { randomBytes } from "node:crypto"
import { setTimeout } from "node:timers/promises"
import { afterAll, expect, test, vi } from "vitest"
import { friends } from "../../../../tests/sdk/people"
import { control, platform } from "../../../../tests/sdk/platform"
import { seededNumbers } from "../../../../tests/sdk/seededNumbers"
import { OrvexSDK } from "@/sdk"
import { parser } from "@/sdk/notes/markup/checklist"
import { changesBetween, moveCursor } from "@/ui/textPage/textFormat"
import type { NoteText, NoteType } from "@/worker/records"

/** Three seeds are one note of each type. Set RUNS to try many. */
const SEEDS = Array.from(
  { length: Number(process.env.RUNS ?? 3) },
  (_, run) => Number(process.env.SEED ?? randomBytes(4).readUInt32LE()) + run
)

const START = {
  text: "start",
  rich: "<p>start</p>",
  checklist: parser.stringify([{ checked: false, content: "start" }])
}
const NEW_LINE: Record<NoteType, string> = {
  text: "\n",
  md: "\n",
  code: "\n",
  rich: "</p><p>",
  checklist: '</li></ul><ul data-checked="false"><li>'
}

/** Starts the notes feature with its own modules and storage, as on a separate device. */
async function startApp(sdk: OrvexSDK) {
  vi.resetModules()
  const { nodeWorker } = await import("@/core/worker/nodeWorker")
  const { ConnectionError } = await import("@/core/worker/connectionError")
  const { useNetInfoStore } = await import("@/core/query/netInfo")
  const { authService } = await import("@/core/services/authService")
  const { clearAccountData } = await import("@/core/storage/accountData")
  const { notesQueryUpdate } = await import("../queries/notes")
  const { noteContentQueryGet, noteContentQueryUpdate } = await import("../queries/noteContent")
  const { noteSaver } = await import("./noteSaver")
  const { storedDrafts } = await import("./storedDrafts")

  const notes = sdk.notes()
  authService.setSDKConfig(sdk.config)
  const call = vi.spyOn(nodeWorker, "proxy")
  let stop = noteSaver.start()

  return async function openNote(uuid: string, below: (limit: number) => number, onEdit: () => void) {
    let faults = 0
    const functions: Record<string, (params: never) => Promise<unknown>> = {
      editNote: async (params: Parameters<typeof notes.edit>[0]) => {
        const current = await notes.edit(params)
        if (!current) onEdit()
        return current
      },
      fetchNoteContent: params => notes.content(params),
      fetchNoteHistory: params => notes.history(params)
    }
    call.mockImplementation(async (name: string, ...[params]: unknown[]) => {
      const fate = below(100)
      if (fate < faults) throw new ConnectionError("The request was dropped.")
      await setTimeout(below(10))
      const result = await functions[name]?.(params as never)
      if (fate < 2 * faults) throw new ConnectionError("The response was lost.")
      return result
    })
    notesQueryUpdate({ updater: await notes.all() })
    const fetch = async () => noteContentQueryUpdate({ params: { uuid }, updater: await notes.content({ uuid }) })
    await fetch()

    const newest = (): NoteText => {
      const { content, type } = noteSaver.unsavedText(uuid) ?? noteContentQueryGet({ uuid })!
      return { content, type }
    }
    let shown = newest()
    let cursor = shown.content.indexOf("start") + 5

    /** Places the cursor behind any of the words. */
    function placeCursor(): void {
      const ends = [...shown.content.matchAll(/[abc]\d+z|start/g)].map(({ index, 0: word }) => index + word.length)
      cursor = ends[below(ends.length)] ?? cursor
    }

    return {
      text: () => shown.content,
      setFaults: (percent: number) => void (faults = percent),
      setOnline: (hasInternet: boolean) => useNetInfoStore.setState({ hasInternet }),
      isOnline: () => useNetInfoStore.getState().hasInternet,

      /** Loads the newest text into the editor, whose cursor stays at its word. */
      load() {
        const next = newest()
        cursor = moveCursor(cursor, changesBetween(shown.content, next.content))
        shown = next
      },
      type(text: string) {
        const previous = shown
        // If its word is gone, the cursor can be left inside of a tag, where no real editor would put it.
        if (/^[^<>]*>/.test(shown.content.slice(cursor))) placeCursor()
        shown = { ...shown, content: shown.content.slice(0, cursor) + text + shown.content.slice(cursor) }
        cursor += text.length
        noteSaver.change(uuid, shown, previous)
      },
      placeCursor,
      async hearOfEdit() {
        if (!useNetInfoStore.getState().hasInternet) return
        noteSaver.announceEdit(uuid)
        await fetch()
      },
      flush: () => noteSaver.flush(uuid),
      settle: () => noteSaver.settle(uuid).catch(() => {}),
      /** Forgets everything but the stored drafts, as a killed app does. */
      restart() {
        noteSaver.flush(uuid)
        const kept = storedDrafts.readAll()
        stop()
        clearAccountData()
        for (const [each, draft] of kept) storedDrafts.write(each, draft)
        stop = noteSaver.start()
      }
    }
  }
}

const { ada, bob, contact } = await friends()
const apps = [await startApp(ada), await startApp(new OrvexSDK(ada.config)), await startApp(bob)]

afterAll(() => platform.close())

test.each(SEEDS)(
  "two people who write on three devices, over a bad line and with apps that are killed, keep every word (SEED=%i)",
  async seed => {
    const type = (["text", "rich", "checklist"] as const)[seed % 3]!
    const below = seededNumbers(seed)
    const uuid = await ada.notes().create({ title: "Party" })
    await ada.notes().edit({ uuid, content: START[type], type })
    const { publicKey } = bob.config
    await ada.notes().addParticipant({ uuid, contactUUID: contact.uuid, permissionsWrite: true, publicKey })

    // Each device hears of all edits, in their order and with some delay.
    const heard = apps.map(() => Promise.resolve())
    const onEdit = () =>
      editors.forEach((editor, index) => {
        const delay = below(30)
        heard[index] = heard[index]!.then(async () => {
          await setTimeout(delay)
          await editor.hearOfEdit()
          editor.load()
        })
      })
    const editors = await Promise.all(apps.map(openNote => openNote(uuid, below, onEdit)))
    // The time between reading and writing lets two accounts cross.
    await control("POST", "faults", { path: "notes/content", times: 0, do: { delay: 10 } })

    const words: string[] = []
    for (const editor of editors) editor.setFaults(8)
    for (let step = 0; step < 60; step++) {
      const index = below(editors.length)
      const editor = editors[index]!
      if (below(3) === 0) editor.placeCursor()
      const word = `${"abc"[index]}${words.length}z`
      words.push(word)
      // A merge can leave the cursor right in front of somebody else's word, so there is a space on both sides.
      editor.type(`${below(3) === 0 ? NEW_LINE[type] : " "}${word} `)
      const event = below(30)
      if (event < 10) editor.flush()
      else if (event === 10) editor.setOnline(!editor.isOnline())
      else if (event === 11) editor.restart()
      // Saves cross now and then, but less often than they succeed.
      await setTimeout(below(80))
      editor.load()
    }

    await control("DELETE", "faults")
    for (const editor of editors) {
      editor.setFaults(0)
      editor.setOnline(true)
    }
    const result = () => {
      const [text = "", ...others] = editors.map(editor => editor.text())
      const left = new Set<string>(text.match(/\w+/g))
      return { differing: others.filter(other => other !== text), lost: words.filter(word => !left.has(word)) }
    }
    await vi.waitFor(
      async () => {
        for (const editor of editors) await editor.settle()
        await Promise.all(heard)
        for (const editor of editors) editor.load()
        expect(result()).toEqual({ differing: [], lost: [] })
      },
      { timeout: 30_000, interval: 200 }
    )
  }
)
