import { randomBytes } from "node:crypto"
import { setTimeout } from "node:timers/promises"
import { afterAll, expect, test, vi } from "vitest"
import { friends } from "../../../../tests/sdk/people"
import { control, platform } from "../../../../tests/sdk/platform"
import { seededNumbers } from "../../../../tests/sdk/seededNumbers"
import { OrvexSDK } from "@/sdk"
import { changesBetween, moveCursor } from "@/ui/textPage/textFormat"
import type { NoteText, NoteType } from "@/worker/records"

/** A seed takes some seconds, so each run tries only one. Set RUNS to try many. */
const SEEDS = Array.from(
  { length: Number(process.env.RUNS ?? 1) },
  (_, run) => Number(process.env.SEED ?? randomBytes(4).readUInt32LE()) + run
)

interface Markup {
  type: NoteType
  /** What stands in front of the first line, between two lines and behind the last one. */
  start: string
  newLine: string
  end: string
}

const MARKUPS: Markup[] = [
  { type: "text", start: "", newLine: "\n", end: "" },
  { type: "rich", start: "<p>", newLine: "</p><p>", end: "</p>" },
  { type: "rich", start: "<ul><li><p>", newLine: "</p></li><li><p>", end: "</p></li></ul>" },
  {
    type: "checklist",
    start: '<ul data-checked="false"><li>',
    newLine: '</li></ul><ul data-checked="false"><li>',
    end: "</li></ul>"
  }
]

const wordsOf = (text: string): string[] => text.match(/[abc]\d+z|start/g) ?? []

/** Records what the devices do and show, to tell which words may be gone, back or doubled in the end. */
class Witness {
  /** What each device has ever shown. */
  private readonly seen: Set<string>[] = []
  /** The words that have ever been in a line with each word. */
  private readonly neighbours = new Map<string, Set<string>>()
  /** What everybody who removed a word had seen until then. */
  private readonly removed = new Map<string, Set<string>>()
  /** The devices that have split, joined or moved a word's line, or removed something from it. */
  private readonly rewriters = new Map<string, Set<number>>()

  show(device: number, lines: string[]): void {
    const seen = (this.seen[device] ??= new Set())
    for (const words of lines.map(wordsOf)) {
      for (const word of words) {
        seen.add(word)
        this.neighbours.set(word, new Set([...(this.neighbours.get(word) ?? []), ...words]))
      }
    }
  }

  rewrite(device: number, line: string, removed: string[] = []): void {
    for (const word of wordsOf(line)) {
      this.rewriters.set(word, new Set([...(this.rewriters.get(word) ?? []), device]))
    }
    for (const word of removed) {
      const known = this.removed.get(word)
      this.removed.set(word, new Set([...this.seen[device]!].filter(each => !known || known.has(each))))
    }
  }

  mayBeGone = (word: string): boolean => this.removed.has(word)

  /** A removed word can stay if somebody else was adding to its line, or has rewritten that as well. */
  mayBeLeft(word: string): boolean {
    const known = this.removed.get(word)
    return !known || this.isRewrittenByTwo(word) || [...this.neighbours.get(word)!].some(each => !known.has(each))
  }

  /** Both versions of a line can stay if two devices rewrote it, or if one removed words while another was adding to it. */
  haveTwoVersions = (lines: string[][]): boolean =>
    lines.flat().some(word => this.removed.has(word) || this.isRewrittenByTwo(word))

  private isRewrittenByTwo = (word: string): boolean => (this.rewriters.get(word)?.size ?? 0) > 1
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
  const { SAVE_DELAY_MS } = await import("./replacedVersions")
  const { storedDrafts } = await import("./storedDrafts")

  const notes = sdk.notes()
  authService.setSDKConfig(sdk.config)
  const call = vi.spyOn(nodeWorker, "proxy")
  let stop = noteSaver.start()

  return async function openNote(
    uuid: string,
    { start, newLine, end }: Markup,
    below: (limit: number) => number,
    onEdit: () => void,
    witness: Witness,
    device: number
  ) {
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

    const lines = () => shown.content.slice(start.length, shown.content.length - end.length).split(newLine)
    /** When this device has first shown each word. */
    const shownSince = new Map<string, number>()
    const show = (text: NoteText) => {
      shown = text
      const words = new Set(wordsOf(text.content))
      for (const word of shownSince.keys()) if (!words.has(word)) shownSince.delete(word)
      for (const word of words) if (!shownSince.has(word)) shownSince.set(word, Date.now())
      witness.show(device, lines())
    }

    /** Places the cursor behind any of the words. */
    function placeCursor(): void {
      const ends = [...shown.content.matchAll(/[abc]\d+z|start/g)].map(({ index, 0: word }) => index + word.length)
      cursor = ends[below(ends.length)] ?? start.length
    }

    /** As in a real editor, only an empty line has a placeholder. */
    const withoutPlaceholders = (content: string) => content.replace(/<br>(?!<\/)|(?<=[^>])<br>/g, "")
    const change = (content: string) => {
      const previous = shown
      show({ ...shown, content })
      noteSaver.change(uuid, shown, previous)
    }
    const lineAt = (position: number) => {
      let from = start.length
      return lines().find(line => {
        const offset = position - from
        from += line.length + newLine.length
        return offset >= 0 && offset <= line.length
      })
    }
    const writeLines = (next: string[]) => {
      const content = withoutPlaceholders(start + next.join(newLine) + end)
      cursor = moveCursor(cursor, changesBetween(shown.content, content))
      change(content)
    }
    /** Nobody removes a word sooner than this, because every text is saved only after a pause. */
    const isRemovable = (text: string) =>
      wordsOf(text).every(word => shownSince.get(word)! <= Date.now() - SAVE_DELAY_MS)

    show(shown)
    return {
      text: () => shown.content,
      lines,
      setFaults: (percent: number) => void (faults = percent),
      /** Like the app, reads the note again when the network returns. */
      async setOnline(hasInternet: boolean) {
        useNetInfoStore.setState({ hasInternet })
        if (hasInternet) await fetch()
      },
      isOnline: () => useNetInfoStore.getState().hasInternet,

      /** Loads the newest text into the editor, whose cursor stays at its word. */
      load() {
        const next = newest()
        cursor = moveCursor(cursor, changesBetween(shown.content, next.content))
        show(next)
      },
      type(word: string, inNewLine: boolean) {
        // If its word is gone, the cursor can be left between two lines or behind the last one, where no real editor would put it.
        if (lineAt(cursor) === undefined) placeCursor()
        if (inNewLine) witness.rewrite(device, lineAt(cursor)!)
        // A merge can leave the cursor right in front of somebody else's word, so there is a space on both sides.
        const text = `${inNewLine ? newLine : " "}${word} `
        change(withoutPlaceholders(shown.content.slice(0, cursor) + text + shown.content.slice(cursor)))
        cursor = shown.content.indexOf(word) + word.length + 1
      },
      /** Removes a word or a whole line. */
      remove(isLine: boolean) {
        const all = lines()
        const index = below(all.length)
        const line = all[index]!
        const word = wordsOf(line)[below(wordsOf(line).length)]
        if (word === undefined || !isRemovable(isLine ? line : word)) return
        witness.rewrite(device, line, isLine ? wordsOf(line) : [word])
        if (isLine) writeLines(all.length > 1 ? all.toSpliced(index, 1) : [""])
        else writeLines(all.with(index, line.replace(word, "")))
      },
      /** Joins a line with the previous one, as Backspace does at its start. */
      join() {
        const all = lines()
        const index = 1 + below(all.length)
        if (index >= all.length) return
        const joined = `${all[index - 1]} ${all[index]}`
        witness.rewrite(device, joined)
        writeLines(all.toSpliced(index - 1, 2, joined))
      },
      split() {
        const all = lines()
        const index = below(all.length)
        const line = all[index]!
        const word = wordsOf(line)[below(wordsOf(line).length)]
        if (!word) return
        witness.rewrite(device, line)
        writeLines(all.with(index, line.replace(word, word + newLine)))
      },
      move() {
        const all = lines()
        const [line = ""] = all.splice(below(all.length), 1)
        if (!isRemovable(line)) return
        witness.rewrite(device, line)
        writeLines(all.toSpliced(below(all.length + 1), 0, line))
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
  "two people who write on three devices, over a bad line and with apps that are killed, keep every word once, and none that is removed (SEED=%i)",
  async seed => {
    const markup = MARKUPS[seed % MARKUPS.length]!
    const below = seededNumbers(seed)
    const uuid = await ada.notes().create({ title: "Party" })
    await ada.notes().edit({ uuid, content: `${markup.start}start${markup.end}`, type: markup.type })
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
    const witness = new Witness()
    const editors = await Promise.all(
      apps.map((openNote, device) => openNote(uuid, markup, below, onEdit, witness, device))
    )
    // The time between reading and writing lets two accounts cross.
    await control("POST", "faults", { path: "notes/content", times: 0, do: { delay: 10 } })

    const words = ["start"]
    for (const editor of editors) editor.setFaults(8)
    for (let step = 0; step < 80; step++) {
      // Afterwards, the first words have been there for long enough to be removed.
      if (step === 40) await setTimeout(2600)
      const device = below(editors.length)
      const editor = editors[device]!
      if (below(3) === 0) editor.placeCursor()
      const action = below(20)
      if (action < 4) editor.remove(action < 2)
      else if (action === 4) editor.join()
      else if (action === 5) editor.split()
      else if (action === 6) editor.move()
      else {
        const word = `${"abc"[device]}${words.length}z`
        words.push(word)
        editor.type(word, below(3) === 0)
      }
      const event = below(30)
      if (event < 10) editor.flush()
      else if (event === 10) await editor.setOnline(!editor.isOnline())
      else if (event === 11) editor.restart()
      // Saves cross now and then, but less often than they succeed.
      await setTimeout(below(80))
      editor.load()
    }

    await control("DELETE", "faults")
    for (const editor of editors) {
      editor.setFaults(0)
      await editor.setOnline(true)
    }
    const result = () => {
      const [text = "", ...others] = editors.map(editor => editor.text())
      const left = wordsOf(text)
      const lines = editors[0]!.lines().map(wordsOf)
      return {
        differing: others.filter(other => other !== text),
        lost: words.filter(word => !left.includes(word) && !witness.mayBeGone(word)),
        returned: left.filter(word => !witness.mayBeLeft(word)),
        doubled: left.filter((word, index) => {
          const copies = lines.filter(line => line.includes(word))
          return left.indexOf(word) !== index && !witness.haveTwoVersions(copies)
        })
      }
    }
    await vi.waitFor(
      async () => {
        for (const editor of editors) await editor.settle()
        await Promise.all(heard)
        for (const editor of editors) editor.load()
        expect(result()).toEqual({ differing: [], lost: [], returned: [], doubled: [] })
      },
      { timeout: 30_000, interval: 200 }
    )
  }
)
