import { settings } from "@/settings"
import { EventBus } from "../eventBus"
import { authService } from "../services/authService"

/** What the platform tells, under its own names. */
export interface SocketEventPayload {
  type: string
  data?: unknown
}

interface SocketEvents {
  socketEvent: SocketEventPayload
  state: "connected" | "disconnected"
}

const DEFAULT_PING_INTERVAL = 3000
const OPENING_TIME = 10_000
/** How long the platform may be silent after a ping. A connection that is open at one end only never tells. */
const ANSWER_TIME = 15_000
/** Of a key. The placeholder of the signed-out configuration is shorter. */
const MIN_LENGTH = 33

/** The app's realtime connection: Socket.IO packets over Engine.IO 3. */
export class Socket {
  /** The platform knows who this is, and its events arrive. */
  connected = false
  readonly events = new EventBus<SocketEvents>()

  private webSocket: WebSocket | undefined
  private pingInterval = DEFAULT_PING_INTERVAL
  private pings: ReturnType<typeof setInterval> | undefined
  private deadline: ReturnType<typeof setTimeout> | undefined

  /** "state" tells how it ends. */
  connect(): void {
    if (this.webSocket) return
    const webSocket = new WebSocket(address())
    // What a former connection still says changes nothing.
    const ifCurrent =
      <Event>(handle: (event: Event) => void) =>
      (event: Event) => {
        if (this.webSocket === webSocket) handle(event)
      }
    webSocket.onmessage = ifCurrent(({ data }: { data: unknown }) => this.receive(String(data)))
    webSocket.onerror = ifCurrent(() => this.disconnect())
    webSocket.onclose = ifCurrent(() => this.disconnect())
    this.webSocket = webSocket
    this.awaitSign(OPENING_TIME)
  }

  disconnect(): void {
    clearInterval(this.pings)
    clearTimeout(this.deadline)
    const { webSocket } = this
    this.webSocket = undefined
    this.connected = false
    webSocket?.close()
    this.events.emit("state", "disconnected")
  }

  /** Says nothing while there is no connection. */
  emit(name: string, data?: unknown): void {
    this.send(`42${JSON.stringify(data === undefined ? [name] : [name, data])}`)
  }

  private receive(frame: string): void {
    if (this.connected) this.awaitSign(this.pingInterval + ANSWER_TIME)
    if (frame.startsWith("0")) this.shakeHands(parse(frame.slice(1)))
    // An event: a message packet of Engine.IO around an event packet of Socket.IO. All other packets say nothing new.
    if (frame.startsWith("42")) this.receiveEvent(parse(frame.slice(2)))
  }

  private shakeHands(handshake: unknown): void {
    if (typeof handshake !== "object" || handshake === null) return
    const { pingInterval } = handshake as { pingInterval?: unknown }
    this.pingInterval = parseInt(String(pingInterval), 10) || DEFAULT_PING_INTERVAL
    this.send("40")
    this.probe()
    clearInterval(this.pings)
    this.pings = setInterval(() => {
      this.send("2")
      this.probe()
    }, this.pingInterval)
    this.awaitSign(this.pingInterval + ANSWER_TIME)
  }

  private receiveEvent(event: unknown): void {
    if (!Array.isArray(event) || typeof event[0] !== "string") return
    const [type, data] = event as [string, unknown]
    if (type !== "authed") this.events.emit("socketEvent", { type, data })
    else if (data === true) this.confirm()
    else if (data === false) this.authenticate()
  }

  /** The platform answers whether it still knows who this is. */
  private probe(): void {
    this.emit("authed", Date.now())
  }

  /** The key is read anew each time: the account may have changed. */
  private authenticate(): void {
    const { apiKey }: { apiKey: unknown } = authService.getSDKConfig()
    if (typeof apiKey === "string" && apiKey.length >= MIN_LENGTH) this.emit("auth", { apiKey })
  }

  private confirm(): void {
    if (this.connected) return
    this.connected = true
    this.events.emit("state", "connected")
  }

  private send(frame: string): void {
    if (this.webSocket?.readyState === WebSocket.OPEN) this.webSocket.send(frame)
  }

  private awaitSign(time: number): void {
    clearTimeout(this.deadline)
    this.deadline = setTimeout(() => this.disconnect(), time)
  }
}

/** Of the setting only scheme and host count. */
function address(): string {
  const [, secure = "", host = ""] = /^(?:http|ws)(s?):\/\/([^/?#]+)/.exec(settings.socket) ?? []
  return `ws${secure}://${host}/socket.io/?EIO=3&transport=websocket&t=${Date.now()}`
}

function parse(json: string): unknown {
  try {
    return JSON.parse(json)
  } catch {
    return undefined
  }
}
