import { createStore } from "zustand"
import { shallow } from "zustand/shallow"
import { random } from "@/device/random"
import { workerHost } from "@/device/worker/workerHost"
import type { WorkerFunctionName, WorkerParams, WorkerResult } from "@/worker/functions"
import type { HTTPServerAddress, RequestMessage, SerializedError, WorkerMessage } from "@/worker/messages"
import type { Transfers } from "@/worker/records"
import { eventBus } from "../eventBus"
import { followUps } from "../storage/followUps"
import { WorkerEndedError } from "./connectionError"
import { httpHealthCheck } from "./httpHealthCheck"
import {
  buildStreamURL,
  encodeStreamFile,
  type HTTPServerState,
  serverOrigin,
  type StreamFileParams
} from "./streamURL"
import { useTransfersStore } from "./useTransfersStore"

interface PendingCall {
  resolve: (value: unknown) => void
  reject: (error: Error) => void
}

/** Functions without parameters are called by their name alone. */
type Params<Name extends WorkerFunctionName> = [WorkerParams<Name>] extends [undefined]
  ? []
  : [params: WorkerParams<Name>]

/**
 * The app's client for the worker, which makes the platform calls in the foreground. Restarts the worker after a crash.
 */
export class NodeWorker {
  /** Subscribers are notified only when port, token or readiness really change. */
  readonly httpServer = createStore<HTTPServerState>(() => ({ port: null, authToken: null, ready: false }))

  private starting: Promise<void> | undefined
  private readonly calls = new Map<string, PendingCall>()
  private reported: PendingCall | undefined
  private account: WorkerParams<"reinitSDK"> | undefined

  get ready(): boolean {
    return this.httpServer.getState().ready
  }

  /** Starts the worker if needed. Concurrent callers share one attempt, and the next call retries after a failure. */
  async start(): Promise<void> {
    if (this.ready) return
    await (this.starting ??= this.launch().finally(() => (this.starting = undefined)))
  }

  /** Calls a worker function and rejects with its error. There is no timeout, because uploads can take long. */
  async proxy<Name extends WorkerFunctionName>(name: Name, ...[params]: Params<Name>): Promise<WorkerResult<Name>> {
    if (name === "reinitSDK") this.changeAccount(params as WorkerParams<"reinitSDK">)
    await this.start()
    return await this.send(name, params)
  }

  /** Returns the URL that serves a drive file decrypted, or null while the worker is down. */
  buildStreamURL(file: StreamFileParams): string | null {
    return buildStreamURL(this.httpServer.getState(), file)
  }

  /** Like `buildStreamURL`, but returns the token separately for callers that can send it in a header. */
  buildStreamSource(file: StreamFileParams): { address: string; token: string } | null {
    const server = this.httpServer.getState()
    const origin = serverOrigin(server)
    if (origin === null || server.authToken === null) return null
    return { address: `${origin}/stream?file=${encodeStreamFile(file)}`, token: server.authToken }
  }

  async httpServerAlive(): Promise<boolean> {
    const server = this.httpServer.getState()
    const origin = serverOrigin(server)
    if (origin === null) return false
    return httpHealthCheck({
      url: `${origin}/ping`,
      timeout: 3000,
      headers: { Authorization: `Bearer ${server.authToken}` }
    })
  }

  async updateTransfers(): Promise<void> {
    showTransfers(await this.proxy("fetchTransfers"))
  }

  setHTTPServer({ port, authToken }: HTTPServerAddress): void {
    this.updateHTTPServer({ port, authToken })
  }

  private updateHTTPServer(change: Partial<HTTPServerState>): void {
    const current = this.httpServer.getState()
    if (!shallow(current, { ...current, ...change })) this.httpServer.setState(change)
  }

  /** Rejects pending calls when the account changes, so that results for the previous account are dropped. */
  private changeAccount(account: WorkerParams<"reinitSDK">): void {
    if (this.account && this.account.sdkConfig.apiKey !== account.sdkConfig.apiKey) this.fail(new Error("Aborted"))
    this.account = account
  }

  private async launch(): Promise<void> {
    const report = new Promise<unknown>((resolve, reject) => (this.reported = { resolve, reject }))
    // Avoid an unhandled rejection if `workerHost.start` throws before this promise is awaited.
    report.catch(() => {})
    await workerHost.start(
      message => this.receive(message),
      () => this.end()
    )
    await report
    // A restarted worker has no account, so restore it before the waiting calls are sent.
    if (this.account) await this.send("reinitSDK", this.account)
    this.updateHTTPServer({ ready: true })
  }

  private send(name: WorkerFunctionName, params?: unknown): Promise<unknown> {
    const id = random.uuid()
    return new Promise((resolve, reject) => {
      this.calls.set(id, { resolve, reject })
      try {
        workerHost.post({ id, type: "request", data: { function: name, params } } satisfies RequestMessage)
      } catch (error) {
        this.calls.delete(id)
        throw error
      }
    })
  }

  private receive(message: unknown): void {
    if (!isWorkerMessage(message)) return
    switch (message.type) {
      case "response": {
        const call = this.calls.get(message.id)
        this.calls.delete(message.id)
        if (message.data.success) call?.resolve(message.data.result)
        else call?.reject(deserializeError(message.data.error))
        break
      }
      case "ready":
        if (message.data.success) {
          this.setHTTPServer({ port: message.data.httpPort, authToken: message.data.httpAuthToken })
          this.reported?.resolve(undefined)
        } else {
          this.reported?.reject(deserializeError(message.data.error))
        }
        break
      case "transfers":
        showTransfers(message.data)
        break
      case "httpServer":
        this.setHTTPServer(message.data)
        break
      case "followUp":
        followUps.record(message.data)
        break
      case "folderUpload":
        eventBus.emit(message.type, message.data)
        break
      case "shareItemsProgress":
      case "toggleItemPublicLinkProgress":
        eventBus.emit(message.type, message.data)
    }
  }

  private end(): void {
    this.updateHTTPServer({ port: null, authToken: null, ready: false })
    followUps.interruptAll()
    const error = new WorkerEndedError()
    this.reported?.reject(error)
    this.fail(error)
  }

  private fail(error: Error): void {
    const calls = [...this.calls.values()]
    this.calls.clear()
    for (const call of calls) call.reject(error)
  }
}

export const nodeWorker = new NodeWorker()
export default nodeWorker

const showTransfers = ({ transfers, finishedTransfers, speed, remaining, progress }: Transfers): void =>
  useTransfersStore.setState({ transfers, finishedTransfers, speed, remaining, progress })

/** Checks the basic shape of a message. Anything else is ignored. */
const isWorkerMessage = (message: unknown): message is WorkerMessage =>
  typeof message === "object" && message !== null && "type" in message && "data" in message && message.data !== null

/** Rebuilds a plain Error with the name, message and stack from the worker. Its class and code are lost. */
export function deserializeError({ name, message, stack, stringified }: SerializedError): Error {
  return Object.assign(new Error(message), JSON.parse(stringified) as object, { name, message, stack })
}
