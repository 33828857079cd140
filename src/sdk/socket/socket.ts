/*
 * Keeps one live connection to the platform and turns its text frames into typed events. `connect`
 * opens a connection through the host, the handshake frame starts the pings and the authentication
 * probe, and the answers lead to `socketAuthed` or `authFailed`. Errors and closes both go through
 * `lost`, which resets the state, plans a retry with a growing delay and then tells the listeners.
 * `cleanUp` is the shared reset, and handlers of a connection it has dropped no longer have any
 * effect.
 */
import { EventEmitter } from "../events"
import { host, type SocketConnection } from "../host"
import { EVENT_TYPES, WITHOUT_DATA } from "./events"

export const SOCKET_DEFAULTS = {
  // Read at each use, so a host that is set after this module has loaded still counts.
  get url() {
    return host().addresses.socket
  },
  reconnectDelay: 1000,
  maxReconnectDelay: 30_000,
  reconnectDelayMultiplier: 1.5,
  defaultPingInterval: 15_000
}

export interface SocketEvent {
  type: string
  data?: unknown
}

interface LocalEvents {
  connected: []
  disconnected: []
  socketAuthed: []
  authFailed: []
  error: [error: unknown]
  socketEvent: [event: SocketEvent]
}

/**
 * Interfaces do not exist at run time, so this object holds the names for `isLocal`. `satisfies`
 * makes a missing or surplus name a type error.
 */
const LOCAL_EVENTS = {
  connected: true,
  disconnected: true,
  socketAuthed: true,
  authFailed: true,
  error: true,
  socketEvent: true
} satisfies Record<keyof LocalEvents, true>

/** The shortest valid API key. The signed-out placeholder is shorter than this. */
const MIN_API_KEY_LENGTH = 32

/** Receives the platform's live events over Engine.IO 3 with Socket.IO packets, and reconnects automatically. */
export class Socket extends EventEmitter<LocalEvents> {
  private socket?: SocketConnection
  private pingInterval?: ReturnType<typeof setInterval>
  private reconnectTimeout?: ReturnType<typeof setTimeout>
  private apiKey = ""
  private connected = false
  private authenticated = false
  /**
   * The wait before the next retry. It grows with each scheduled retry and goes back to the
   * default once a connection opens.
   */
  private reconnectDelay = SOCKET_DEFAULTS.reconnectDelay
  private shouldReconnect = true
  private isConnecting = false
  private currentPingInterval = SOCKET_DEFAULTS.defaultPingInterval

  connect({ apiKey }: { apiKey: string }): void {
    // While a connection is open or being opened, a call is ignored even if it brings another key.
    // Call `disconnect` first to switch keys.
    if (this.isConnecting || this.connected || apiKey.length < MIN_API_KEY_LENGTH) return
    this.apiKey = apiKey
    this.shouldReconnect = true
    this.open()
  }

  /** Closes the connection and stops reconnecting until the next `connect`. */
  disconnect(): void {
    // No "disconnected" event follows, because `cleanUp` forgets the connection before closing it.
    this.shouldReconnect = false
    this.cleanUp()
  }

  isConnected(): boolean {
    return this.connected
  }

  isAuthenticated(): boolean {
    return this.authenticated
  }

  /** Emits local events to listeners and sends all other events to the platform. */
  override emit<Name extends keyof LocalEvents>(name: Name, ...args: LocalEvents[Name]): boolean
  override emit(name: string, data?: unknown): boolean
  override emit(name: string, ...args: unknown[]): boolean {
    // The cast is safe for callers of the typed overload.
    if (isLocal(name)) return super.emit(name, ...(args as LocalEvents[typeof name]))
    // Slicing keeps an absent payload absent: `emit("x")` sends `["x"]`, whereas passing undefined
    // on would send `["x",null]`.
    this.sendEvent(name, ...args.slice(0, 1))
    return true
  }

  private open(): void {
    this.cleanUp()
    // This must come after `cleanUp`, which resets the flag.
    this.isConnecting = true
    try {
      const { openSocket } = host()
      if (!openSocket) throw new Error("There are no sockets in this environment.")
      // Ignore events from a connection that has been replaced or closed.
      const whileCurrent =
        <Args extends unknown[]>(handle: (...args: Args) => void) =>
        (...args: Args) => {
          if (this.socket === socket) handle(...args)
        }
      // The handlers read `socket`, which has no value until `openSocket` returns, so the host
      // must not call them before that.
      const socket = openSocket(socketAddress(SOCKET_DEFAULTS.url), {
        open: whileCurrent(() => this.opened()),
        message: whileCurrent((text: string) => this.received(text)),
        error: whileCurrent((error: Error) => this.lost(error)),
        close: whileCurrent(() => this.lost())
      })
      this.socket = socket
    } catch (error) {
      this.lost(error)
    }
  }

  private opened(): void {
    this.isConnecting = false
    this.connected = true
    this.reconnectDelay = SOCKET_DEFAULTS.reconnectDelay
    this.emit("connected")
  }

  /** Handles both close and error events, because an error is not always followed by a close. */
  private lost(error?: unknown): void {
    // Saved before `cleanUp` clears it, so that failed attempts emit no "disconnected". The retry
    // is scheduled before the events, which lets a listener cancel it with `disconnect`.
    const wasConnected = this.connected
    this.cleanUp()
    this.scheduleReconnect()
    if (error !== undefined) this.emit("error", error)
    if (wasConnected) this.emit("disconnected")
  }

  private scheduleReconnect(): void {
    if (!this.shouldReconnect || !this.apiKey || this.reconnectTimeout !== undefined) return
    const { maxReconnectDelay, reconnectDelayMultiplier } = SOCKET_DEFAULTS
    this.reconnectTimeout = setTimeout(() => {
      this.reconnectTimeout = undefined
      if (this.shouldReconnect && !this.connected) this.open()
    }, this.reconnectDelay)
    // The timer above already uses the old value. The waits run 1000, 1500, 2250, 3375 ms and so
    // on, and stay at 30,000 from the tenth.
    this.reconnectDelay = Math.min(this.reconnectDelay * reconnectDelayMultiplier, maxReconnectDelay)
  }

  private cleanUp(): void {
    const { socket } = this
    // Cleared before `close` is called, so the resulting close event is not taken for a lost
    // connection and starts no retry.
    this.socket = undefined
    this.connected = false
    this.authenticated = false
    this.isConnecting = false
    clearInterval(this.pingInterval)
    clearTimeout(this.reconnectTimeout)
    this.reconnectTimeout = undefined
    socket?.close()
  }

  private received(frame: string): void {
    if (frame.startsWith("0")) this.handleHandshake(frame.slice(1))
    // "42" is an Engine.IO message that contains a Socket.IO event. Other packets are ignored.
    if (frame.startsWith("42")) this.receivedEvent(frame.slice(2))
  }

  private handleHandshake(json: string): void {
    const handshake = parse(json)
    if (typeof handshake !== "object" || handshake === null) return
    const { pingInterval = SOCKET_DEFAULTS.defaultPingInterval } = handshake as { pingInterval?: unknown }
    // Accepts numbers and numeric text: 25000 and "25000" both give 25000, while null, 0 or "abc"
    // give the default.
    this.currentPingInterval = parseInt(String(pingInterval), 10) || SOCKET_DEFAULTS.defaultPingInterval
    this.send("40")
    this.probe()
    // A second handshake on the same connection would otherwise leave two timers running.
    clearInterval(this.pingInterval)
    this.pingInterval = setInterval(() => {
      this.send("2")
      this.probe()
    }, this.currentPingInterval)
  }

  /** Asks the platform whether this connection is still authenticated. */
  private probe(): void {
    this.sendEvent("authed", Date.now())
  }

  private receivedEvent(json: string): void {
    const event = parse(json)
    if (!Array.isArray(event) || event.length === 0) return
    const [name, data] = event as unknown[]
    if (name === "authFailed") {
      // Disconnecting first lets a listener call `connect` with a new key without having it
      // undone.
      this.disconnect()
      this.emit("authFailed")
    } else if (name === "authed") {
      // False is answered with the key. Each true emits `socketAuthed`, also when it answers a
      // periodic probe, and other values are ignored.
      if (data === false) {
        this.authenticated = false
        this.sendEvent("auth", { apiKey: this.apiKey })
      } else if (data === true) {
        this.authenticated = true
        this.emit("socketAuthed")
      }
    } else {
      const type = EVENT_TYPES.get(String(name))
      if (type) this.emit("socketEvent", WITHOUT_DATA.includes(type) ? { type } : { type, data })
    }
  }

  private sendEvent(...event: [name: string, data?: unknown]): void {
    this.send(`42${JSON.stringify(event)}`)
  }

  private send(frame: string): void {
    // Frames sent while there is no connection are dropped, not queued.
    if (!this.connected) return
    try {
      this.socket?.send(frame)
    } catch {
      // The error is ignored, because the connection is closing and its close event follows.
    }
  }
}

const isLocal = (name: string): name is keyof LocalEvents => Object.hasOwn(LOCAL_EVENTS, name)

function socketAddress(url: string): string {
  const [, scheme = "", hostAndPort = ""] = /^(\w+:)\/\/([^/]*)/.exec(url) ?? []
  const secure = scheme === "https:" || scheme === "wss:"
  return `${secure ? "wss:" : "ws:"}//${hostAndPort}/socket.io/?EIO=3&transport=websocket&t=${Date.now()}`
}

function parse(json: string): unknown {
  try {
    return JSON.parse(json)
  } catch {
    return null
  }
}
