import { chunkName, type ChunkStore } from "./chunkStore"
import { type Database } from "./database"
import { type Faults } from "./faults"
import { type HttpReply, refusalReply } from "./http"
import { type EventInfo, type EventType, writeEvent, writeMail } from "./journal"
import { Refusal } from "./refusal"
import { type RequestLog } from "./requestLog"
import { type Sockets } from "./sockets"

/** The state of one running platform. Only the database and the chunks survive a restart. */
export interface Platform {
  db: Database
  chunks: ChunkStore
  sockets: Sockets
  faults: Faults
  requests: RequestLog
  settings: Settings
  /** Prints the log line of a request. */
  print: (line: string) => void
  /** Reports an internal error. Clients treat it as a lost connection, so this report is its only trace. */
  report: (error: unknown) => void
}

/** The settings that tests can change. */
export interface Settings {
  /** Milliseconds added to the clock, so that tests can expire locks and links without waiting. */
  clockOffset: number
  /** The number of chat messages per response. */
  pageSize: number
  maxStorage: number
  /** Whether new accounts must be confirmed before they can sign in. */
  confirmEmails: boolean
  pingInterval: number
  /** The real hosts that /proxy may fetch pages from. */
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

/** Returns the platform's current time, which locks, links, two-factor codes and timestamps all use. */
export const currentTime = ({ settings }: Platform): number => Date.now() + settings.clockOffset

/** The context that a route handler receives. */
export interface Call {
  db: Database
  /** The time of the request in milliseconds. */
  now: number
  settings: Readonly<Settings>
  /** Sends a socket event to every connection of the accounts after the transaction has committed. */
  emit: (accounts: readonly number[], event: string, data?: unknown) => void
  log: (account: number, type: EventType, info?: EventInfo) => void
  mail: (email: string, subject: string) => void
}

/** Runs the work in one transaction: a refusal rolls everything back, and other requests never see partial changes. */
export function transact<Result>(platform: Platform, work: (call: Call) => Result): Result {
  const { db, settings, sockets } = platform
  const now = currentTime(platform)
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

/** Turns any error into an error response. Unexpected errors are also reported. */
export function errorReply({ report }: Platform, error: unknown): HttpReply & { code: string } {
  if (error instanceof Refusal) return { ...refusalReply(error), code: error.code }
  report(error)
  const fault = { status: 500, code: "internal_error", message: "The local platform has a fault: see its output." }
  return { ...refusalReply(fault), code: fault.code }
}

/** Removes the bytes of deleted chunks. It runs after the commit, so a crash never leaves a file without its data. */
function removeDroppedChunks({ db, chunks }: Platform): void {
  const dropped = db.all<{ uuid: string; number: number }>("SELECT uuid, number FROM droppedChunks")
  if (dropped.length === 0) return
  chunks.remove(dropped.map(chunkName))
  db.run("DELETE FROM droppedChunks")
}
