import type { Http } from "@/sdk/host"
import { suspension } from "./suspension"

/**
 * Cuts requests when the worker is suspended and sends them again when it resumes, so callers see no failure. A request
 * that must be sent only once is left to finish, because its answer could not be fetched again.
 */
export const suspendableHttp =
  (http: Http): Http =>
  async request => {
    for (;;) {
      while (suspension.isSuspended) await suspension.resumed()
      if (request.once || request.signal.aborted) return http(request)

      const controller = new AbortController()
      const cut = () => controller.abort()
      const unsubscribe = suspension.onSuspend(cut)
      request.signal.addEventListener("abort", cut)
      const moved = { sent: 0, received: 0 }
      const onMoved = (sent: number, received: number) => {
        if (controller.signal.aborted) return
        moved.sent += sent
        moved.received += received
        request.onMoved?.(sent, received)
      }
      try {
        return await http({ ...request, signal: controller.signal, onMoved })
      } catch (error) {
        if (!controller.signal.aborted || request.signal.aborted) throw error
        // Take back the reported progress, because the next attempt starts from the first byte again.
        request.onMoved?.(-moved.sent, -moved.received)
      } finally {
        unsubscribe()
        request.signal.removeEventListener("abort", cut)
      }
    }
  }
