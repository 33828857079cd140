import { Socket } from "node:net"

/**
 * Playwright has the browser send it a copy of every request's body, which takes longer than the transfer itself. It
 * has no option against that, so its command is replaced on the way to the browser. Call this before opening one.
 */
export function stopRecordingRequests(): void {
  Socket.prototype.write = new Proxy(Reflect.get(Socket.prototype, "write"), {
    apply(write, socket, [data, ...rest]: unknown[]) {
      const sent = typeof data === "string" ? data.replace('"Network.enable"', '"Network.disable"') : data
      return Reflect.apply(write, socket, [sent, ...rest]) as boolean
    }
  })
}
