/// <reference lib="webworker" />
import { isMountMessage, mount } from "../web/pickedFiles"
import { type HttpRequest, isHttpRequest, type StreamResponse } from "./http"

declare const self: DedicatedWorkerGlobalScope

export const ALIVE = "alive"

/** Handles the HTTP requests that the page forwards. Call it in the worker before posting any other message. */
export async function connectPage(answer: (request: HttpRequest) => StreamResponse): Promise<void> {
  self.addEventListener("message", ({ data, ports: [port] }) => {
    if (isMountMessage(data)) return mount(data.path, data.tree)
    if (!port || !isHttpRequest(data)) return
    const { status, headers, body } = answer(data)
    if (body) port.postMessage({ status, headers, body }, [body])
    else port.postMessage({ status, headers })
  })
  const untilTheWorkerEnds = new Promise<never>(() => {})
  await new Promise<void>(held => {
    void navigator.locks.request(self.name, () => {
      held()
      return untilTheWorkerEnds
    })
  })
  self.postMessage(ALIVE)
}
