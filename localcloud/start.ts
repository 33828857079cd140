import { type Server } from "node:http"
import { findAccountByKey } from "./accounts"
import { Faults } from "./faults"
import { defaultSettings, type Platform } from "./platform"
import { RequestLog } from "./requestLog"
import { createPlatformServer } from "./server"
import { Sockets } from "./sockets"
import { openStore } from "./store"

export interface Options {
  /** The port to listen on. The default, 0, picks a free one. */
  port?: number
  /** Where data is stored. If omitted, everything is kept in memory. */
  dataFolder?: string
  /** The folder of the built web app. */
  appFolder?: string
  /**
   * Whether to serve /control, which exposes all data and can reset it. On by default here, off on the command line.
   */
  control?: boolean
  /** Receives one log line per request. */
  print?: (line: string) => void
}

export interface LocalCloud {
  address: string
  close: () => Promise<void>
}

/** Starts an independent platform that listens on the loopback interface only. */
export async function startLocalCloud(options: Options = {}): Promise<LocalCloud> {
  const { port = 0, dataFolder, appFolder, control = true, print = () => {} } = options
  const { db, chunks } = openStore(dataFolder)
  const settings = defaultSettings()
  let closed = false
  const platform: Platform = {
    db,
    chunks,
    settings,
    print,
    sockets: new Sockets(
      key => {
        const holder = findAccountByKey(db, key)
        return holder && !holder.ended ? holder : null
      },
      () => settings.pingInterval
    ),
    faults: new Faults(),
    requests: new RequestLog(),
    report: error => {
      if (!closed) process.stderr.write(`${error instanceof Error ? error.stack : String(error)}\n`)
    }
  }
  const server = createPlatformServer(platform, { appFolder, control })

  const close = async () => {
    closed = true
    platform.faults.clear()
    platform.sockets.close()
    const done = new Promise(resolve => server.close(resolve))
    server.closeAllConnections()
    await done
    db.close()
  }

  try {
    return { address: `http://127.0.0.1:${await listen(server, port)}`, close }
  } catch (error) {
    db.close()
    throw error
  }
}

function listen(server: Server, port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once("error", (error: NodeJS.ErrnoException) =>
      reject(error.code === "EADDRINUSE" ? new Error(`Port ${port} is taken by another program.`) : error)
    )
    server.listen(port, "127.0.0.1", () => {
      const address = server.address()
      resolve(typeof address === "object" && address ? address.port : port)
    })
  })
}
