import { randomUUID } from "node:crypto"
import { type IncomingMessage } from "node:http"
import { type Duplex } from "node:stream"
import { type WebSocket, WebSocketServer } from "ws"
import { isRecord } from "./fields"

const PING_TIMEOUT = 20_000

interface Connection {
  socket: WebSocket
  /** Looked up for every event: a key can end while the connection is open. */
  key: string
  silence?: ReturnType<typeof setTimeout>
}

/** The realtime socket: events in one direction, and the client's probes whether its key still counts. */
export class Sockets {
  private readonly server = new WebSocketServer({ noServer: true })
  private readonly connections = new Set<Connection>()

  constructor(
    /** The account of a key that counts. */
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

  /** The addresses of the connected accounts, "" for connections that are not signed in. */
  list(): string[] {
    return [...this.connections].map(({ key }) => this.accountOf(key)?.email ?? "")
  }

  /** Without an address: all connections. */
  close(email?: string): void {
    for (const { socket, key } of this.connections) {
      if (email === undefined || this.accountOf(key)?.email === email) socket.terminate()
    }
  }

  private open(socket: WebSocket): void {
    const connection: Connection = { socket, key: "" }
    const pingInterval = this.pingInterval()
    const awaitPing = () => {
      clearTimeout(connection.silence)
      connection.silence = setTimeout(() => socket.terminate(), pingInterval + PING_TIMEOUT)
    }
    this.connections.add(connection)
    socket.on("error", () => socket.terminate())
    socket.on("close", () => {
      clearTimeout(connection.silence)
      this.connections.delete(connection)
    })
    socket.on("message", (data: Buffer) => {
      const frame = data.toString()
      if (frame.startsWith("2")) {
        awaitPing()
        socket.send(`3${frame.slice(1)}`)
      } else if (frame.startsWith("42")) {
        this.receive(connection, frame.slice(2))
      }
    })
    awaitPing()
    socket.send(`0${JSON.stringify({ sid: randomUUID(), upgrades: [], pingInterval, pingTimeout: PING_TIMEOUT })}`)
    // A client only counts as connected once the server has opened the default namespace.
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
      // At once: the client would otherwise count as connected only after its next ping.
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
