import type { HttpRequest, StreamResponse } from "@/device/worker/http"
import { streamServer } from "@/device/worker/streamServer"
import { OrvexSDK, PLACEHOLDER, type SDKConfig } from "@/sdk"
import { randomHex } from "@/sdk/crypto/keys"
import { host } from "@/sdk/host"
import { Semaphore } from "@/sdk/semaphore"
import { account } from "./account"
import { chats } from "./chats"
import { openChunks } from "./chunks"
import { contacts } from "./contacts"
import { drive } from "./drive"
import { serializeError } from "./errors"
import type { Handlers, WorkerFunctions } from "./functions"
import { links } from "./links"
import type { HTTPServerAddress, RequestMessage, WorkerMessage } from "./messages"
import { notes } from "./notes"
import { settings } from "./settings"
import { TransferList } from "./transferList"
import { transfers } from "./transfers"

/** What the engine needs from its runtime: a web worker, the phone's worker or Node. */
export interface EngineHost {
  /** Sends a message to the app. */
  post(message: WorkerMessage): void
  /** Starts the HTTP server unless it is already responding, and returns its port. */
  listen(server: HTTPServer): Promise<number>
}

/** The local server that streams files to players and viewers, which need a URL. */
export interface HTTPServer {
  token: string
  answer: (request: HttpRequest) => StreamResponse
}

const HANDLERS: Handlers<WorkerFunctions> = {
  ...account,
  ...drive,
  ...links,
  ...transfers,
  ...notes,
  ...chats,
  ...contacts,
  ...settings
}

/** Handles the app's requests, for one account at a time. */
export class Engine {
  sdk = new OrvexSDK()
  transfers = this.newTransfers()
  private readonly token = randomHex(host().crypto, 32)
  private signOutController = new AbortController()
  private handleHttpRequest = this.newServer()
  private readonly changes = new Semaphore(1)

  constructor(private readonly engineHost: EngineHost) {}

  /** Starts the HTTP server and sends the app a "ready" message with the outcome. */
  async start(): Promise<void> {
    try {
      const { port, authToken } = await this.listen()
      this.post({ type: "ready", data: { success: true, httpPort: port, httpAuthToken: authToken } })
    } catch (error) {
      this.post({ type: "ready", data: { success: false, error: serializeError(error) } })
    }
  }

  /** Handles a message from the app. Anything but a request is ignored. */
  readonly receive = (message: unknown): void => {
    if (isRequest(message)) void this.respond(message)
  }

  post(message: WorkerMessage): void {
    this.engineHost.post(message)
  }

  async listen(): Promise<HTTPServerAddress> {
    const { token } = this
    const port = await this.engineHost.listen({ token, answer: request => this.handleHttpRequest(request) })
    return { port, authToken: token }
  }

  /**
   * Switches the account. Resolves once the previous account's transfers have been stopped and can no longer write
   * files.
   */
  changeAccount(config: SDKConfig): Promise<void> {
    return this.changes.hold(async () => {
      const { apiKey } = this.sdk.config
      this.sdk = this.newSDK(config)
      if (config.apiKey === apiKey && apiKey !== PLACEHOLDER) return

      const former = this.transfers
      this.signOutController.abort()
      this.signOutController = new AbortController()
      this.handleHttpRequest = this.newServer()
      this.transfers = this.newTransfers()
      this.post({ type: "transfers", data: this.transfers.snapshot() })
      await former.close()
      // Delete unfinished downloads, including those left by a killed worker.
      await this.sdk.clearTemporaryDirectory()
    })
  }

  private async respond({ id, data }: RequestMessage): Promise<void> {
    try {
      const result = await this.call(data)
      this.post({ type: "response", id, data: { success: true, result } })
    } catch (error) {
      this.post({ type: "response", id, data: { success: false, error: serializeError(error) } })
    }
  }

  private call({ function: name, params }: RequestMessage["data"]): Promise<unknown> {
    if (!Object.hasOwn(HANDLERS, name)) throw new Error(`The worker has no function "${name}".`)
    // The cast is safe because the app's `proxy` is typed from the same function table.
    const handler = HANDLERS[name] as (engine: Engine, params: unknown) => Promise<unknown>
    return handler(this, params)
  }

  private newSDK(config: SDKConfig): OrvexSDK {
    const sdk = new OrvexSDK(config)
    sdk.onFollowUp = data => {
      // Requests of an account that has been signed out must leave nothing behind in the app.
      if (sdk.config.apiKey === this.sdk.config.apiKey) this.post({ type: "followUp", data })
    }
    return sdk
  }

  private newTransfers(): TransferList {
    return new TransferList(data => this.post({ type: "transfers", data }))
  }

  private newServer(): HTTPServer["answer"] {
    return streamServer(this.token, openChunks(this.sdk, this.signOutController.signal))
  }
}

const isRequest = (message: unknown): message is RequestMessage =>
  typeof message === "object" && message !== null && "type" in message && message.type === "request"
