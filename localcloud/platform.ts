import { chunkName, type ChunkStore } from "./chunkStore"
import { type Database } from "./database"
import { type Faults } from "./faults"
import { type Answer, refusalAnswer } from "./http"
import { type EventInfo, type EventType, writeEvent, writeMail } from "./journal"
import { Refusal } from "./refusal"
import { type RequestLog } from "./requestLog"
import { type Sockets } from "./sockets"

/** What one running platform consists of. Only database and chunks outlive a restart. */
export interface Platform {
  db: Database
  chunks: ChunkStore
  sockets: Sockets
  faults: Faults
  requests: RequestLog
  settings: Settings
  /** One line for each request. */
  print: (line: string) => void
  /** A fault of the platform itself. Clients take it for a lost connection: this is its only trace. */
  report: (error: unknown) => void
}

/** What tests can turn. */
export interface Settings {
  /** Added to the clock: locks lapse and links expire without waiting. */
  clockOffset: number
  /** Chat messages in one answer. */
  pageSize: number
  maxStorage: number
  /** New accounts must be confirmed before they can sign in. */
  confirmEmails: boolean
  pingInterval: number
  /** Real hosts whose pages /proxy reads. */
  outsideHosts: string[]
}

export const defaultSettings = (): Settings => ({
  clockOffset: 0,
  pageSize: 50,
  maxStorage: 10 * 1024 ** 3,
  confirmEmails: false,
  pingInterval: 3000,
  outsideHosts: []
})

/** The only clock: locks, links, two-factor codes and timestamps follow it. */
export const timeOf = ({ settings }: Platform): number => Date.now() + settings.clockOffset

/** What a handler gets. */
export interface Call {
  db: Database
  /** Milliseconds. */
  now: number
  settings: Readonly<Settings>
  /** Goes out to every connection of the accounts, once everything is stored. */
  emit: (accounts: readonly number[], event: string, data?: unknown) => void
  log: (account: number, type: EventType, info?: EventInfo) => void
  mail: (email: string, subject: string) => void
}

/** Runs the work in one transaction: a refusal undoes everything, and no other request sees half of it. */
export function transact<Result>(platform: Platform, work: (call: Call) => Result): Result {
  const { db, settings, sockets } = platform
  const now = timeOf(platform)
  const events: { accounts: readonly number[]; event: string; data: unknown }[] = []
  const call: Call = {
    db,
    now,
    settings,
    emit: (accounts, event, data) => void events.push({ accounts, event, data }),
    log: (account, type, info = {}) => writeEvent(db, now, account, type, info),
    mail: (email, subject) => writeMail(db, now, email, subject)
  }
  try {
    const result = db.transaction(() => work(call))
    removeDroppedChunks(platform)
    for (const { accounts, event, data } of events) sockets.send(accounts, event, data)
    return result
  } catch (error) {
    if (error instanceof Refusal && error.attempt) call.log(error.attempt.account, error.attempt.type)
    throw error
  }
}

/** Every failure gets an answer, and the process lives on. */
export function failureAnswer({ report }: Platform, error: unknown): Answer & { code: string } {
  if (error instanceof Refusal) return { ...refusalAnswer(error), code: error.code }
  report(error)
  const fault = { status: 500, code: "internal_error", message: "The local platform has a fault: see its output." }
  return { ...refusalAnswer(fault), code: fault.code }
}

/** The bytes go last: a kill in between leaves no file without them. */
function removeDroppedChunks({ db, chunks }: Platform): void {
  const dropped = db.all<{ uuid: string; number: number }>("SELECT uuid, number FROM droppedChunks")
  if (dropped.length === 0) return
  chunks.remove(dropped.map(chunkName))
  db.run("DELETE FROM droppedChunks")
}
