/** The part of the worker's runtime that puts it to sleep and wakes it. Neither does anything twice. */
interface Sleeper {
  /** With a time, the worker goes on working for that many milliseconds. */
  suspend(afterMs?: number): void
  resume(): void
}

type AppState = "active" | "background" | (string & {})
type Playback = "playing" | "paused"

/** How long a player that was paused in the background can go on from where it was. */
const PAUSE_LIMIT_MS = 60_000

/** The players that read from the worker's server although the system reports the app as being in the background. */
const players = new Map<object, Playback>()
let update = () => {}

/**
 * Keeps the worker awake for a player that goes on in the background, such as a sound, or Android's full-screen video,
 * which covers the app. Call it with null once the player no longer does.
 */
export function setPlayback(player: object, playback: Playback | null): void {
  if (playback) players.set(player, playback)
  else players.delete(player)
  update()
}

/** Puts the worker to sleep with the app, unless a player needs it. Returns the function that follows the app's state. */
export function sleepWithApp(worker: Sleeper, state: AppState): (state: AppState) => void {
  update = () => {
    const playbacks = [...players.values()]
    if (state === "active" || (state === "background" && playbacks.includes("playing"))) worker.resume()
    // The worker counts the time itself, because the system stops the app's timers.
    else if (state === "background") worker.suspend(playbacks.includes("paused") ? PAUSE_LIMIT_MS : undefined)
  }
  return now => {
    state = now
    update()
  }
}
