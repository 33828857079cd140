import * as v from "valibot"
import { alerts } from "@/core/prompts/alerts"
import { errorText } from "@/core/prompts/errorText"
import { isKeyRejection } from "@/core/services/rejectedKey"
import { clearOnSignOut, createAccountStore } from "@/core/storage/accountData"
import { keptShotNames } from "@/core/storage/cameraShots"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { registerUnsavedData } from "@/core/storage/unsavedData"
import { t, translateMemoized } from "@/core/text/i18n"
import { isAborted } from "@/core/utils/isAborted"
import { WorkerEndedError } from "@/core/worker/connectionError"
import type { PickedFile } from "@/device/pickers"
import { random } from "@/device/random"

const PREFIX = "upload:"

const StoredUpload = v.object({
  /** The uploads that the user started together, and their number. */
  batch: v.string(),
  total: v.number(),
  /** The UUID of the folder that the user has chosen. */
  parent: v.string(),
  /** The file's name, or its path if it is part of an uploaded folder. */
  name: v.string(),
  size: v.number(),
  /** When the user started the upload, or when it failed. */
  endedAt: v.number(),
  /** Why the upload failed. Without it, the file was still waiting when the app was closed. */
  error: v.optional(v.object({ name: v.string(), message: v.string(), code: v.optional(v.string()) }))
})

type StoredUpload = v.InferOutput<typeof StoredUpload>

/** A file that the user wanted to upload, and that did not arrive. */
export interface MissingUpload extends StoredUpload {
  id: string
  isSeen?: boolean
}

interface Uploads {
  /** The number of files that are being uploaded or wait for it. */
  waiting: number
  missing: MissingUpload[]
}

/**
 * Which of the files that the user uploads have not arrived. They are also kept in the key-value store, which is encrypted
 * and cleared at sign-out, so that a killed app can name them at its next start. Camera upload is left out, because it
 * finds missing photos by itself.
 */
export const useMissingUploads = createAccountStore<Uploads>(() => ({ waiting: 0, missing: [] }))

/** The uploads that have not ended yet. */
const waitingUploads = new Set<MissingUpload>()
clearOnSignOut(() => waitingUploads.clear())

registerUnsavedData({
  names() {
    // After a password change elsewhere, uploads may fail just before the app proposes to sign out.
    const rejected = useMissingUploads.getState().missing.filter(({ error }) => error && isKeyRejection(error))
    // A folder is named once, instead of all its files.
    const names = new Set([...waitingUploads, ...rejected].map(({ name }) => name.split("/")[0]!))
    // Photos from the camera outlast their upload, and are named by their own source.
    const shots = keptShotNames()
    return [...names].filter(name => !shots.includes(name))
  }
})

/** Files that the user uploads together. */
export class UploadBatch {
  private readonly id = random.uuid()
  private readonly waiting = new Map<string, MissingUpload>()
  private total = 0
  private readonly errors: Error[] = []

  constructor(private readonly parent: string) {}

  /** Starts to watch over files, whose names must differ. Returns the id of each. */
  add(files: { name: string; size: number }[]): string[] {
    this.total += files.length
    const place = { batch: this.id, total: this.total, parent: this.parent, endedAt: Date.now() }
    const added = files.map(({ name, size }) => {
      const upload = { id: random.uuid(), ...place, name, size }
      this.waiting.set(name, upload)
      waitingUploads.add(upload)
      store(upload)
      return upload
    })
    // A repeated upload takes the place of the failed one.
    forget(({ parent, name }) => parent === this.parent && this.waiting.has(name))
    countWaiting()
    return added.map(({ id }) => id)
  }

  /** Call this when the upload of a file has ended. A file that the user stopped is not missing. */
  end(name: string, reason?: unknown): void {
    const upload = this.waiting.get(name)
    if (!upload) return
    this.waiting.delete(name)
    waitingUploads.delete(upload)
    countWaiting()
    if (reason === undefined || isAborted(reason)) return mmkvInstance.delete(PREFIX + upload.id)
    const error = reason instanceof Error ? reason : new Error("The upload failed.")
    this.errors.push(error)
    const failed = { ...upload, total: this.total, error: plainError(error), endedAt: Date.now() }
    store(failed)
    useMissingUploads.setState(({ missing }) => ({ missing: [...missing, failed] }))
  }

  /** Removes a file from the batch as if it had never been added. */
  drop(name: string): void {
    if (!this.waiting.has(name)) return
    this.end(name)
    this.total--
  }

  /** Ends all uploads that have not ended yet. */
  endAll(error: unknown): void {
    for (const name of [...this.waiting.keys()]) this.end(name, error)
  }

  /** Returns an error for the user that says how many files are missing, or undefined if there are none. */
  failure(): Error | undefined {
    if (this.total === 1) return this.errors[0]
    return this.errors.length > 0
      ? new Error(summary(this.errors.length, this.total, errorText(this.errors[0])))
      : undefined
  }
}

/**
 * Lists the uploads that failed, or were interrupted, before this start of the app. Says so if any were interrupted. Leaves
 * out the files of the given names, which are uploaded again.
 */
export function reportInterruptedUploads(repeated: string[]): void {
  const known = useMissingUploads.getState()
  if (known.waiting > 0 || known.missing.length > 0) return
  const missing = mmkvInstance
    .getAllKeys()
    .filter(key => key.startsWith(PREFIX))
    .flatMap(key => {
      const stored = v.safeParse(v.pipe(v.string(), v.parseJson(), StoredUpload), mmkvInstance.getString(key))
      if (!stored.success) return []
      if (!repeated.includes(stored.output.name)) return [{ id: key.slice(PREFIX.length), ...stored.output }]
      mmkvInstance.delete(key)
      return []
    })
  if (missing.length === 0) return
  useMissingUploads.setState({ missing })
  const totals = new Map(missing.map(({ batch, total }) => [batch, total]))
  const total = [...totals.values()].reduce((sum, size) => sum + size, 0)
  alerts.error(summary(missing.length, total, reasonOf(missing.find(({ error }) => !error) ?? missing[0]!)))
}

/** Lists shots from the camera whose upload could not even start. Returns an error for the user. */
export function failToStart(shots: PickedFile[], reason: unknown): Error | undefined {
  const batch = new UploadBatch("")
  batch.add(shots.map(({ name = "", size }) => ({ name, size })))
  batch.endAll(reason)
  return batch.failure()
}

/** Call this before files are uploaded again that may go to another folder than before. */
export const forgetMissingUploads = (names: string[]): void => forget(({ name }) => names.includes(name))

/** Keeps the list until the app is closed, and no longer. */
export function markMissingUploadsSeen(): void {
  const { missing } = useMissingUploads.getState()
  for (const { id } of missing) mmkvInstance.delete(PREFIX + id)
  useMissingUploads.setState({ missing: missing.map(upload => ({ ...upload, isSeen: true })) })
}

/** Returns a text that says why the file did not arrive. */
export const reasonOf = ({ error }: StoredUpload): string =>
  error ? errorText(Object.assign(new Error(error.message), error)) : translateMemoized("transfers.interrupted")

const plainError = (error: Error): MissingUpload["error"] => ({
  // A stored error has lost its class, and this one must not be taken for an outage.
  name: error instanceof WorkerEndedError ? "WorkerEndedError" : error.name,
  message: error.message,
  code: "code" in error ? String(error.code) : undefined
})

const summary = (missing: number, total: number, reason: string): string =>
  t("transfers.notUploaded", { missing, total, reason })

const store = ({ id, ...upload }: MissingUpload): void => mmkvInstance.set(PREFIX + id, JSON.stringify(upload))

function forget(isForgotten: (upload: MissingUpload) => boolean): void {
  const { missing } = useMissingUploads.getState()
  const forgotten = missing.filter(isForgotten)
  if (forgotten.length === 0) return
  for (const { id } of forgotten) mmkvInstance.delete(PREFIX + id)
  useMissingUploads.setState({ missing: missing.filter(upload => !forgotten.includes(upload)) })
}

const countWaiting = (): void => useMissingUploads.setState({ waiting: waitingUploads.size })
