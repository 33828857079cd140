import { afterAll, beforeEach, vi } from "vitest"
import { platform } from "../sdk/platform"
import { signedInWorker } from "../worker/startWorker"
import { eventBus } from "@/core/eventBus"
import { authService } from "@/core/services/authService"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { notesService } from "@/features/notes/notesService"
import { notesQueryGet } from "@/features/notes/queries/notes"
import { OrvexSDK } from "@/sdk"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"
import type { NoteRecord, NoteType } from "@/worker/records"

// The notes feature without its screens, on a real worker and platform. Unit tests share this setup.

type Interceptor = (name: string, proceed: () => Promise<unknown>) => Promise<unknown>

// Importing the app's modules has pointed the SDK at the default address, so point it at the test platform.
setHost(nodeHost({ address: platform.address }))

/** Requests made directly through this worker bypass the app. */
export const worker = await signedInWorker()
/** The same user on another device. */
export const device = new OrvexSDK(worker.sdkConfig)
/** Records the worker functions that the app has called and the notices that it has shown. */
export const seen = { calls: [] as string[], notices: [] as string[] }

const passOn: Interceptor = (_name, proceed) => proceed()
let interceptor = passOn

/** Lets a test fail or delay the app's worker calls. Calling it without an argument restores normal behaviour. */
export const intercept = (next = passOn): void => void (interceptor = next)

authService.setSDKConfig(worker.sdkConfig)
eventBus.subscribe("notice", ({ text }) => void seen.notices.push(text))
vi.spyOn(nodeWorker, "proxy").mockImplementation((name, ...params) => {
  seen.calls.push(name)
  return interceptor(name, () => worker.ask(name, ...params))
})

beforeEach(() => {
  intercept()
  seen.notices = []
})
afterAll(() => platform.close())

export async function newNote(content = "", type: NoteType = "text", title = "Note"): Promise<NoteRecord> {
  const note = await notesService.createNote({ title, type, disableNavigation: true })
  if (!note) throw new Error("The new note is not listed.")
  await device.notes().edit({ uuid: note.uuid, content, type })
  seen.calls = []
  return note
}

export const cached = ({ uuid }: { uuid: string }): NoteRecord | undefined =>
  notesQueryGet()?.find(note => note.uuid === uuid)

export const stored = async ({ uuid }: { uuid: string }): Promise<NoteRecord | undefined> =>
  (await worker.ask("fetchNotes")).find(note => note.uuid === uuid)

export const storedText = async ({ uuid }: { uuid: string }): Promise<string> =>
  (await worker.ask("fetchNoteContent", { uuid })).content
