/*
 * Runs the network state module against a fake monitor and fake timers, to check that requests
 * learn of an outage at once and screens only after five seconds. `report` pushes a state straight
 * to the module's listeners, while `answers` decides what the module's own probes will find.
 */
import { beforeEach, expect, test, vi } from "vitest"
import type { NetworkState } from "@/device/network"

const monitor = vi.hoisted(() => ({
  answers: true,
  changed: [] as ((state: NetworkState) => void)[],
  report(isInternetReachable: boolean | null, isConnected = true) {
    for (const changed of this.changed) changed({ isConnected, isInternetReachable })
  }
}))
vi.mock("@/device/network", () => ({
  network: {
    configure() {},
    subscribe(changed: (state: NetworkState) => void) {
      monitor.changed.push(changed)
      return () => {}
    },
    // Like the real monitor, report "unknown" before the probe's result.
    async refresh() {
      monitor.report(null)
      await Promise.resolve()
      monitor.report(monitor.answers)
    }
  }
}))

/** Starts the module anew and lists what the screens and the requests were told. */
async function start(isOnline: boolean) {
  // The stores, the outage timer and the starting flag live at module level, so each test needs a
  // newly loaded module. The old listeners are dropped before the import registers new ones.
  vi.resetModules()
  monitor.changed = []
  monitor.answers = isOnline
  const { useHasInternet, useNetInfoStore } = await import("./netInfo")
  monitor.report(null)
  // This first definite result ends the starting phase, after which an outage is delayed for
  // screens.
  monitor.report(isOnline)
  return { screens: () => useHasInternet.getState(), requests: () => useNetInfoStore.getState().hasInternet }
}

beforeEach(() => void vi.useFakeTimers())

test("an outage of a few seconds changes no screen, and ends without waiting for the monitor's next probe", async () => {
  const online = await start(true)
  monitor.answers = false
  monitor.report(false)
  expect(online.requests()).toBe(false)
  // The probes after 1, 2 and 3 seconds have failed by now. The one at 4 seconds finds the network
  // again, one tick before screens would go offline.
  await vi.advanceTimersByTimeAsync(3500)
  expect([online.screens(), online.requests()]).toEqual([true, false])
  monitor.answers = true
  await vi.advanceTimersByTimeAsync(500)
  expect(online.requests()).toBe(true)
  // A timer left running would reach its fifth tick in this minute.
  await vi.advanceTimersByTimeAsync(60_000)
  expect(online.screens()).toBe(true)
})

test("screens go offline after five seconds of repeated probes, and online only once a probe succeeds", async () => {
  const online = await start(true)
  monitor.answers = false
  monitor.report(false)
  await vi.advanceTimersByTimeAsync(4900)
  expect(online.screens()).toBe(true)
  await vi.advanceTimersByTimeAsync(100)
  expect(online.screens()).toBe(false)
  // An unknown state while still connected keeps the last result, so the outage does not seem to
  // end.
  monitor.report(null)
  expect([online.screens(), online.requests()]).toEqual([false, false])
  monitor.report(true)
  expect([online.screens(), online.requests()]).toEqual([true, true])
})

test("a start without network shows at once that it is offline", async () => {
  expect((await start(false)).screens()).toBe(false)
})
