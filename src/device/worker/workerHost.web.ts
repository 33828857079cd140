import { forwardMounts } from "../web/pickedFiles"
import { isHttpRequest } from "./http"
import type { WorkerHost } from "./workerHost"
import { ALIVE } from "./workerSide.web"

let worker: Worker | undefined
let isBuildKept = false

export const workerHost: WorkerHost = {
  async start(onMessage, onExit) {
    await controlPage()
    const lockName = `orvex-worker-${crypto.randomUUID()}`
    // Use a classic worker, because the bundler's module workers break on isolated pages. Dynamic import() fails in
    // both kinds.
    const started = new Worker(new URL("../../worker/main", import.meta.url), { name: lockName })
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
    // Only for a page that has just started. When a worker restarts in an old tab, the Service Worker may have been
    // updated, and would delete the build that the tab still loads code from.
    if (!isBuildKept) navigator.serviceWorker.controller?.postMessage("keep")
    isBuildKept = true
    // No event tells a page that its worker has died, so wait for a lock that the worker holds for as long as it runs.
    void navigator.locks.request(lockName, () => {
      worker = undefined
      onExit()
    })
  },
  post(message) {
    if (!worker) throw new Error("The worker is not running.")
    worker.postMessage(message)
  }
}

/** Waits until a Service Worker controls the page. Before that, requests for the worker's URLs go to the server. */
async function controlPage(): Promise<void> {
  const { serviceWorker } = navigator
  serviceWorker.addEventListener("message", forwardToWorker)
  serviceWorker.startMessages()
  if (serviceWorker.controller) return
  // Register only if needed, because `register` waits for an update check that hangs if the server does not respond.
  if (!(await serviceWorker.getRegistration())) await serviceWorker.register("/sw.js")
  const { active } = await serviceWorker.ready
  if (serviceWorker.controller) return
  await new Promise<void>(resolve => {
    serviceWorker.addEventListener("controllerchange", () => resolve(), { once: true })
    // After a hard reload the Service Worker does not control the page, so ask it to claim the page.
    active?.postMessage("claim")
  })
}

function forwardToWorker({ data, ports }: MessageEvent): void {
  if (!isHttpRequest(data)) return
  if (worker) worker.postMessage(data, [...ports])
  else ports[0]?.postMessage({ status: 503 })
}
