import type { AppActivity } from "@/device/appState"

const subscribers = new Set<(now: AppActivity) => void>()
let now: AppActivity = "active"

export const appState = {
  current: () => now,
  subscribe(changed: (now: AppActivity) => void) {
    subscribers.add(changed)
    return () => void subscribers.delete(changed)
  }
}

/** Simulates the user leaving the app or returning to it. */
export function switchTo(next: AppActivity): void {
  now = next
  for (const changed of [...subscribers]) changed(next)
}
