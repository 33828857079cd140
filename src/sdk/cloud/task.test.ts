/*
 * Checks how transfers wait: for a slot, for a counter, for the end of a pause, and how an abort
 * or a failure ends those waits. No network is involved. Each test steers the order of events by
 * hand, through promises it resolves itself, so the expected logs are exact.
 */
import { expect, test } from "vitest"
import { Semaphore } from "../semaphore"
import { Counter } from "./counter"
import { PauseSignal } from "./pauseSignal"
import { Task } from "./task"
import { runTransfer } from "./transfer"

const never = new Promise<never>(() => {})

test("slots are granted in order, and an aborted waiter leaves immediately without leaking a slot", async () => {
  const slots = new Semaphore(1)
  const log: string[] = []
  const stop = new AbortController()
  let finish = () => {}
  // Holds the only slot until `finish` is called, which keeps the other three in the queue.
  const first = runTransfer(slots, {}, () => new Promise<void>(resolve => (finish = resolve)))
  const queued = (name: string, abortSignal?: AbortSignal) =>
    runTransfer(slots, { abortSignal, onStarted: () => log.push(name) }, async () => name)
  const second = queued("second", stop.signal)
  const third = queued("third")
  const fourth = queued("fourth")

  stop.abort()
  await expect(second).rejects.toThrow("Aborted")
  // The one slot in use is still the first transfer's.
  expect(slots.count()).toBe(1)

  // The aborted transfer's request is still queued, so it receives the slot first and must hand it
  // on for the third to start.
  finish()
  await Promise.all([first, third, fourth])
  expect(log).toEqual(["third", "fourth"])
  expect(slots.count()).toBe(0)
})

test("a failed step aborts the waiting steps, and no further step starts", async () => {
  const task = new Task()
  const turn = new Counter()
  const started: number[] = []
  // Steps 0 and 1 wait for a count that never comes, so only the failure of step 2 can end them.
  // Items 3 to 8 are then never taken.
  const steps = task.inParallel(Array(9).keys(), 3, async index => {
    started.push(index)
    if (index === 2) throw new Error("The third step failed.")
    await task.wait(turn.reached(100))
  })

  await expect(steps).rejects.toThrow("The third step failed.")
  // A wait that begins after the failure rejects too, with the recorded reason.
  await expect(task.wait(never)).rejects.toThrow("The third step failed.")
  expect(started).toEqual([0, 1, 2])
})

test("a pause delays the next step until the transfer is resumed or aborted", async () => {
  const pauseSignal = new PauseSignal()
  const stop = new AbortController()
  const done: number[] = []
  const task = new Task({ pauseSignal, abortSignal: stop.signal })
  const steps = task.inParallel(Array(4).keys(), 1, async index => {
    done.push(index)
    if (index !== 2) pauseSignal.pause()
  })
  // A timer fires after all pending promise callbacks, so every step that is able to run has run
  // by then.
  const turn = () => new Promise(resolve => setTimeout(resolve))

  await turn()
  expect(done).toEqual([0])
  // The waiting step wakes up, but finds the transfer paused again and must keep waiting.
  pauseSignal.resume()
  pauseSignal.pause()
  await turn()
  expect(done).toEqual([0])
  pauseSignal.resume()
  await turn()
  expect(done).toEqual([0, 1])
  stop.abort()
  await expect(steps).rejects.toThrow("Aborted")
  expect(done).toEqual([0, 1])
})

test("a counter resolves every waiter whose number is reached, in whatever order they began waiting", async () => {
  const counter = new Counter()
  const woken: string[] = []
  const waits = [2, 1, 2].map(async (count, index) => {
    await counter.reached(count)
    woken.push(`${index} at ${count}`)
  })
  counter.advance()
  counter.advance()
  await Promise.all(waits)
  expect(woken).toEqual(["1 at 1", "0 at 2", "2 at 2"])
})
