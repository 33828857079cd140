import type { HttpAnswer, HttpRequest } from "@/device/worker/http"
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

/** Where the engine runs: in the browser's worker, in that of a phone, or in Node. */
export interface Surroundings {
  /** To the app. */
  post(message: WorkerMessage): void
  /** Opens the server's address, or leaves one that answers as it is. Answers the port. */
  listen(server: HTTPServer): Promise<number>
}

/** For players and viewers, which want an address. */
export interface HTTPServer {
  token: string
  answer: (request: HttpRequest) => HttpAnswer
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

/** Does what the app asks for, for one account at a time. */
export class Engine {
  sdk = new OrvexSDK()
  transfers = this.newTransfers()
  private readonly token = randomHex(host().crypto, 32)
  private accountLeft = new AbortController()
  private answerHttp = this.newServer()
  private readonly changes = new Semaphore(1)

  constructor(private readonly surroundings: Surroundings) {}

  /** Tells the app when it can begin. */
  async start(): Promise<void> {
    try {
      const { port, authToken } = await this.listen()
      this.post({ type: "ready", data: { success: true, httpPort: port, httpAuthToken: authToken } })
    } catch (error) {
      this.post({ type: "ready", data: { success: false, error: serializeError(error) } })
    }
  }

  /** Whatever came over the channel. */
  readonly receive = (message: unknown): void => {
    if (isRequest(message)) void this.respond(message)
  }

  post(message: WorkerMessage): void {
    this.surroundings.post(message)
  }

  async listen(): Promise<HTTPServerAddress> {
    const { token } = this
    const port = await this.surroundings.listen({ token, answer: request => this.answerHttp(request) })
    return { port, authToken: token }
  }

  /** Answered once nothing of another account runs any more, or writes files. */
  changeAccount(config: SDKConfig): Promise<void> {
    return this.changes.hold(async () => {
      const { apiKey } = this.sdk.config
      this.sdk = new OrvexSDK(config)
      if (config.apiKey === apiKey && apiKey !== PLACEHOLDER) return

      const former = this.transfers
      this.accountLeft.abort()
      this.accountLeft = new AbortController()
      this.answerHttp = this.newServer()
      this.transfers = this.newTransfers()
      this.post({ type: "transfers", data: this.transfers.snapshot() })
      await former.close()
      // Unfinished downloads, also those of a worker that was killed.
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
    // `proxy` takes its parameters from the same table.
    const handler = HANDLERS[name] as (engine: Engine, params: unknown) => Promise<unknown>
    return handler(this, params)
  }

  private newTransfers(): TransferList {
    return new TransferList(data => this.post({ type: "transfers", data }))
  }

  private newServer(): HTTPServer["answer"] {
    return streamServer(this.token, openChunks(this.sdk, this.accountLeft.signal))
  }
}

const isRequest = (message: unknown): message is RequestMessage =>
  typeof message === "object" && message !== null && "type" in message && message.type === "request"
