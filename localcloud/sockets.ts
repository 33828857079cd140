import { randomUUID } from "node:crypto"
import { type IncomingMessage } from "node:http"
import { type Duplex } from "node:stream"
import { type WebSocket, WebSocketServer } from "ws"
import { isRecord } from "./fields"

const PING_TIMEOUT_MS = 20_000

interface Connection {
  socket: WebSocket
  /** The API key. It is checked for every event, because it can be revoked while the connection is open. */
  key: string
  pingTimer?: ReturnType<typeof setTimeout>
}

/** The realtime socket server. It pushes events to clients and answers their authentication checks. */
export class Sockets {
  private readonly server = new WebSocketServer({ noServer: true })
  private readonly connections = new Set<Connection>()

  constructor(
    /** Returns the account of a valid API key, or null. */
    private readonly accountOf: (key: string) => { id: number; email: string } | null,
    private readonly pingInterval: () => number
  ) {}

  accept(request: IncomingMessage, stream: Duplex, head: Buffer): void {
    this.server.handleUpgrade(request, stream, head, socket => this.open(socket))
  }

  send(accounts: readonly number[], event: string, data?: unknown): void {
    if (this.connections.size === 0) return
    const frame = eventFrame(event, data)
    for (const { socket, key } of this.connections) {
      const account = this.accountOf(key)
      if (account && accounts.includes(account.id)) socket.send(frame)
    }
  }

  /** Returns the email address of each connection's account, or "" if it is not authenticated. */
  list(): string[] {
    return [...this.connections].map(({ key }) => this.accountOf(key)?.email ?? "")
  }

  /** Closes the connections of one account, or all connections if no email address is given. */
  close(email?: string): void {
    for (const { socket, key } of this.connections) {
      if (email === undefined || this.accountOf(key)?.email === email) socket.terminate()
    }
  }

  private open(socket: WebSocket): void {
    const connection: Connection = { socket, key: "" }
    const pingInterval = this.pingInterval()
    const resetPingTimer = () => {
      clearTimeout(connection.pingTimer)
      connection.pingTimer = setTimeout(() => socket.terminate(), pingInterval + PING_TIMEOUT_MS)
    }
    this.connections.add(connection)
    socket.on("error", () => socket.terminate())
    socket.on("close", () => {
      clearTimeout(connection.pingTimer)
      this.connections.delete(connection)
    })
    socket.on("message", (data: Buffer) => {
      const frame = data.toString()
      if (frame.startsWith("2")) {
        resetPingTimer()
        socket.send(`3${frame.slice(1)}`)
      } else if (frame.startsWith("42")) {
        this.receive(connection, frame.slice(2))
      }
    })
    resetPingTimer()
    socket.send(`0${JSON.stringify({ sid: randomUUID(), upgrades: [], pingInterval, pingTimeout: PING_TIMEOUT_MS })}`)
    // Open the default namespace ("40"), because a client only counts as connected after that.
    socket.send("40")
  }

  private receive(connection: Connection, packet: string): void {
    const [event, data] = parseEvent(packet)
    const { socket } = connection
    if (event === "authed") socket.send(eventFrame("authed", this.accountOf(connection.key) !== null))
    if (event !== "auth") return
    const key = isRecord(data) && typeof data.apiKey === "string" ? data.apiKey : ""
    if (this.accountOf(key)) {
      connection.key = key
      // Confirm immediately, or the client would consider itself connected only after its next ping.
      socket.send(eventFrame("authed", true))
    } else {
      socket.send(eventFrame("authFailed"))
      socket.close()
    }
  }
}

const eventFrame = (event: string, data?: unknown): string =>
  `42${JSON.stringify(data === undefined ? [event] : [event, data])}`

function parseEvent(packet: string): unknown[] {
  try {
    const event: unknown = JSON.parse(packet)
    return Array.isArray(event) ? event : []
  } catch {
    return []
  }
}
