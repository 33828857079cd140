import { forwardMounts } from "../web/pickedFiles"
import { isHttpRequest } from "./http"
import type { WorkerHost } from "./workerHost"
import { ALIVE } from "./workerSide.web"

let worker: Worker | undefined

export const workerHost: WorkerHost = {
  async start(onMessage, onExit) {
    await controlPage()
    const life = `orvex-worker-${crypto.randomUUID()}`
    // A classic worker: the bundler's module workers break on isolated pages, and import() fails in both.
    const started = new Worker(new URL("../../worker/main", import.meta.url), { name: life })
    await new Promise<void>((resolve, reject) => {
      started.onmessage = ({ data }) => {
        resolve()
        if (data !== ALIVE) onMessage(data)
      }
      started.onerror = event => reject(new Error(event.message || "The worker's script did not load."))
    }).catch((error: unknown) => {
      started.terminate()
      throw error
    })
    worker = started
    forwardMounts(message => started.postMessage(message))
    navigator.serviceWorker.controller?.postMessage("keep")
    // The worker holds this lock while it lives. No event tells a page that its worker is gone.
    void navigator.locks.request(life, () => {
      worker = undefined
      onExit()
    })
  },
  post(message) {
    if (!worker) throw new Error("The worker is not running.")
    worker.postMessage(message)
  }
}

/** Until a Service Worker controls the page, the worker's addresses lead to the server. */
async function controlPage(): Promise<void> {
  const { serviceWorker } = navigator
  serviceWorker.addEventListener("message", passOn)
  serviceWorker.startMessages()
  if (serviceWorker.controller) return
  // Only a missing one: `register` waits while the browser asks the server for a newer script, and that may not answer.
  if (!(await serviceWorker.getRegistration())) await serviceWorker.register("/sw.js")
  const { active } = await serviceWorker.ready
  if (serviceWorker.controller) return
  await new Promise<void>(resolve => {
    serviceWorker.addEventListener("controllerchange", () => resolve(), { once: true })
    // After a hard reload the page is not claimed by itself.
    active?.postMessage("claim")
  })
}

function passOn({ data, ports }: MessageEvent): void {
  if (!isHttpRequest(data)) return
  if (worker) worker.postMessage(data, [...ports])
  else ports[0]?.postMessage({ status: 503 })
}
