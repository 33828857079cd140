/*
 * Tests how stored follow-ups are completed through a mocked worker proxy. `report` records their
 * states, and the tests then poll the storage and the proxy calls, because the work goes on in the
 * background.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest"
import { uuidOf } from "../../../tests/uuidOf"
import { useNetInfoStore } from "@/core/query/netInfo"
import { followUps } from "@/core/storage/followUps"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { saveUnsavedData } from "@/core/storage/unsavedData"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { completeFollowUps } from "./completeFollowUps"

const OUTAGE = new ConnectionError("The server cannot be reached.")

/** Reports a change of the item with this name, as the worker does. */
const report = (name: string, state: "running" | "done" | "interrupted") =>
  followUps.record({ id: name, state, followUp: { uuid: uuidOf(name), type: "file", change: "renamed" } })

const proxy = vi.spyOn(nodeWorker, "proxy")
/**
 * Lists every attempt, including those that were rejected.
 */
const completed = () => proxy.mock.calls.map(([, followUp]) => (followUp as unknown as { uuid: string }).uuid)
const stored = () => mmkvInstance.getAllKeys().map(key => key.replace("followUp:", ""))

let stop = () => {}
beforeEach(() => {
  proxy.mockReset().mockResolvedValue(undefined)
  mmkvInstance.clearAll()
})
// Wrapped in a function, so that it calls the latest `stop` and not the initial empty one.
afterEach(() => stop())

test("only interrupted follow-ups are completed at the start, each once", async () => {
  for (const name of ["running", "done", "interrupted"]) report(name, "running")
  report("done", "done")
  report("interrupted", "interrupted")
  stop = completeFollowUps()
  // The running follow-up stays stored and is not sent, as the worker may still finish it.
  await expect.poll(stored).toEqual(["running"])
  expect(completed()).toEqual([uuidOf("interrupted")])

  // When the worker dies, nobody else completes what it was doing.
  followUps.interruptAll()
  // Stopping and starting again stands for the next launch, which finds the follow-up interrupted.
  stop()
  stop = completeFollowUps()
  await expect.poll(stored).toEqual([])
})

test("follow-ups wait for the connection, and a refused one is dropped", async () => {
  for (const name of ["a", "b"]) {
    report(name, "running")
    report(name, "interrupted")
  }
  // A connection error keeps the follow-up and ends the round, so "b" is not tried yet.
  proxy.mockRejectedValueOnce(OUTAGE)
  stop = completeFollowUps()
  await expect.poll(completed).toEqual([uuidOf("a")])
  expect(stored()).toEqual(["a", "b"])

  // An ordinary error counts as a refusal: "a" is dropped after its second attempt, and "b" still
  // gets its turn.
  proxy.mockRejectedValueOnce(new Error("Not allowed."))
  // Going offline first makes the return of the connection a real change of state.
  for (const hasInternet of [false, true]) useNetInfoStore.setState({ hasInternet })
  await expect.poll(stored).toEqual([])
  expect(completed()).toEqual(["a", "a", "b"].map(uuidOf))
})

test("a sign-out makes a last attempt", async () => {
  // `completeFollowUps` is not started here, so the attempt comes from `saveUnsavedData` alone.
  for (const state of ["running", "interrupted"] as const) report("a", state)
  await saveUnsavedData()
  expect([completed(), stored()]).toEqual([[uuidOf("a")], []])
})
