/*
 * Drives the shared `suspension` object by hand and checks what depends on it: timers that freeze,
 * and requests that are cut and sent again. The object is a single instance for the whole module,
 * so a suspension left over from one test would stall the next.
 */
import { afterEach, expect, test, vi } from "vitest"
import type { HttpRequest, HttpResponse } from "@/sdk/host"
import { suspendableHttp } from "./suspendableHttp"
import * as timers from "./suspendableTimers"
import { suspension } from "./suspension"

afterEach(() => {
  suspension.resume()
  vi.useRealTimers()
})

test("timers and the clock do not advance during a suspension", async () => {
  vi.useFakeTimers()
  const start = timers.performance.now()
  const fired: string[] = []
  const note = (name: string) => () => fired.push(`${name} at ${timers.performance.now() - start}`)
  timers.setTimeout(note("timeout"), 1000)
  const interval = timers.setInterval(note("interval"), 600)
  const cleared = timers.setTimeout(note("cleared"), 1000)
  await vi.advanceTimersByTimeAsync(700)

  suspension.suspend()
  timers.setTimeout(note("set while asleep"), 100)
  timers.clearTimeout(cleared)
  expect(vi.getTimerCount()).toBe(0)
  await vi.advanceTimersByTimeAsync(3_600_000)
  suspension.resume()
  await vi.advanceTimersByTimeAsync(600)
  timers.clearInterval(interval)

  // The clock stops at 700. On waking, the timer set asleep is due at 800, the timeout has 300 ms
  // left, and the interval next fires at 1200.
  expect(fired).toEqual(["interval at 600", "set while asleep at 800", "timeout at 1000", "interval at 1200"])
  expect(vi.getTimerCount()).toBe(0)
})

test.each([
  { once: false, attempts: 2 },
  { once: true, attempts: 1 }
])("a request with once: $once survives a suspension in $attempts attempts", async ({ once, attempts }) => {
  const answers: ((response: HttpResponse) => void)[] = []
  const http = suspendableHttp(
    ({ signal, onMoved }) =>
      new Promise((resolve, reject) => {
        answers.push(resolve)
        onMoved?.(100, 0)
        signal.addEventListener("abort", () => reject(new Error("The request was stopped.")))
      })
  )
  let sent = 0
  const { signal } = new AbortController()
  const request: HttpRequest = { method: "POST", url: "/", headers: {}, signal, once, onMoved: n => (sent += n) }
  const response = http(request)

  suspension.suspend()
  // Lets pending promise callbacks run, so a retry that wrongly started during the suspension
  // would show up in `answers`.
  await new Promise(resolve => setImmediate(resolve))
  expect(answers).toHaveLength(1)
  suspension.resume()
  await new Promise(resolve => setImmediate(resolve))
  answers.at(-1)?.({ status: 200, contentType: "", body: new Uint8Array() })

  await expect(response).resolves.toMatchObject({ status: 200 })
  // With a retry, the progress is 100 - 100 + 100 = 100. With `once`, the single attempt is never
  // cut.
  expect({ attempts: answers.length, sent }).toEqual({ attempts, sent: 100 })
})
