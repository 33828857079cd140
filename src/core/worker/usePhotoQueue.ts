import { createAccountStore } from "../storage/accountData"

interface PhotoQueue {
  /** "stopped" lasts until the user starts camera upload again, by a pull, a changed setting or a restart of the app. */
  state: "idle" | "running" | "paused" | "stopped"
}

/**
 * The photos that camera upload sends one after another. Only a few of them are transfers at any time, so the transfers
 * screen controls this queue together with the listed transfers.
 */
export const usePhotoQueue = createAccountStore<PhotoQueue>(() => ({ state: "idle" }))

const NEXT_STATES = {
  start: { idle: "running" },
  end: { running: "idle", paused: "idle" },
  pause: { running: "paused" },
  resume: { paused: "running" },
  stop: { running: "stopped" },
  allow: { stopped: "idle" }
} satisfies Record<string, Partial<Record<PhotoQueue["state"], PhotoQueue["state"]>>>

export function controlPhotoQueue(action: keyof typeof NEXT_STATES): void {
  const next: Partial<Record<PhotoQueue["state"], PhotoQueue["state"]>> = NEXT_STATES[action]
  usePhotoQueue.setState(({ state }) => ({ state: next[state] ?? state }))
}

/** Resolves once the queue is not paused. */
export const whilePhotosArePaused = (): Promise<void> =>
  new Promise(resolve => {
    if (usePhotoQueue.getState().state !== "paused") return resolve()
    const unsubscribe = usePhotoQueue.subscribe(({ state }) => {
      if (state === "paused") return
      unsubscribe()
      resolve()
    })
  })
