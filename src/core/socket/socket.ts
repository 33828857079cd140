import { settings } from "@/settings"
import { EventBus } from "../eventBus"
import { authService } from "../services/authService"

/** An event from the platform, with the platform's name for it as `type`. */
export interface SocketEventPayload {
  type: string
  data?: unknown
}

interface SocketEvents {
  socketEvent: SocketEventPayload
  state: "connected" | "disconnected"
}

const DEFAULT_PING_INTERVAL = 3000
const CONNECT_TIMEOUT_MS = 10_000
/** How long to wait for any frame after a ping. A half-open connection never fires a close event. */
const PONG_TIMEOUT_MS = 15_000
/** The shortest valid API key. The placeholder key of the signed-out configuration is shorter than this. */
const MIN_API_KEY_LENGTH = 33

/** The app's realtime connection: Socket.IO packets over Engine.IO 3. */
export class Socket {
  /** True once the platform has authenticated the connection. */
  connected = false
  readonly events = new EventBus<SocketEvents>()

  private webSocket: WebSocket | undefined
  private pingInterval = DEFAULT_PING_INTERVAL
  private pings: ReturnType<typeof setInterval> | undefined
  private deadline: ReturnType<typeof setTimeout> | undefined

  /** Starts connecting. The "state" event reports the outcome. */
  connect(): void {
    if (this.webSocket) return
    const webSocket = new WebSocket(address())
    // Ignore events from a connection that has been replaced.
    const ifCurrent =
      <Event>(handle: (event: Event) => void) =>
      (event: Event) => {
        if (this.webSocket === webSocket) handle(event)
      }
    webSocket.onmessage = ifCurrent(({ data }: { data: unknown }) => this.receive(String(data)))
    webSocket.onerror = ifCurrent(() => this.disconnect())
    webSocket.onclose = ifCurrent(() => this.disconnect())
    this.webSocket = webSocket
    this.resetTimeout(CONNECT_TIMEOUT_MS)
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

  /** Sends an event, or drops it if the connection is not open. */
  emit(name: string, data?: unknown): void {
    this.send(`42${JSON.stringify(data === undefined ? [name] : [name, data])}`)
  }

  private receive(frame: string): void {
    if (this.connected) this.resetTimeout(this.pingInterval + PONG_TIMEOUT_MS)
    if (frame.startsWith("0")) this.handleHandshake(parse(frame.slice(1)))
    // "42" is a Socket.IO event packet inside an Engine.IO message packet. All other packets are ignored.
    if (frame.startsWith("42")) this.receiveEvent(parse(frame.slice(2)))
  }

  private handleHandshake(handshake: unknown): void {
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
    this.resetTimeout(this.pingInterval + PONG_TIMEOUT_MS)
  }

  private receiveEvent(event: unknown): void {
    if (!Array.isArray(event) || typeof event[0] !== "string") return
    const [type, data] = event as [string, unknown]
    if (type !== "authed") this.events.emit("socketEvent", { type, data })
    else if (data === true) this.confirm()
    else if (data === false) this.authenticate()
  }

  /** Asks the platform whether the connection is still authenticated. */
  private probe(): void {
    this.emit("authed", Date.now())
  }

  /** Reads the API key each time, because the account may have changed. */
  private authenticate(): void {
    const { apiKey }: { apiKey: unknown } = authService.getSDKConfig()
    if (typeof apiKey === "string" && apiKey.length >= MIN_API_KEY_LENGTH) this.emit("auth", { apiKey })
  }

  private confirm(): void {
    if (this.connected) return
    this.connected = true
    this.events.emit("state", "connected")
  }

  private send(frame: string): void {
    if (this.webSocket?.readyState === WebSocket.OPEN) this.webSocket.send(frame)
  }

  private resetTimeout(time: number): void {
    clearTimeout(this.deadline)
    this.deadline = setTimeout(() => this.disconnect(), time)
  }
}

/** Builds the WebSocket URL from the scheme and host of the socket setting. */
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
