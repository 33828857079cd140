import { isUnavailable } from "./localCopies"
import type { TrackPlayerTrack } from "./storedState"

/** How far the music plays on before a failed download is repeated. */
const RETRY_AFTER_MS = 10_000

/**
 * Downloads the next track while the current one plays, because a phone suspends the app soon after the music has ended.
 * It shows nothing, and sets no timers, which Android stops while the screen is off.
 */
export class NextTrack {
  private upcoming: TrackPlayerTrack[] = []
  private fetching: TrackPlayerTrack | undefined
  private running = new AbortController()
  /** The position in the current track at which a failed download is repeated. */
  private retryAt = Infinity
  private position = 0

  constructor(private readonly download: (track: TrackPlayerTrack, signal: AbortSignal) => Promise<unknown>) {}

  /** Downloads the first of these tracks that is available. Does nothing if it has been or is being downloaded. */
  fetch(upcoming: TrackPlayerTrack[]): void {
    if (upcoming[0]?.file.uuid === this.upcoming[0]?.file.uuid) return
    this.cancel()
    this.upcoming = upcoming
    void this.start(this.running.signal)
  }

  /** Call this with the position of the current track whenever it changes. */
  retry(position: number): void {
    this.position = position
    if (position < this.retryAt) return
    this.retryAt = Infinity
    void this.start(this.running.signal)
  }

  /** Ends the download, unless it is that of the given track. */
  cancel({ except }: { except?: TrackPlayerTrack } = {}): void {
    if (except && except.file.uuid === this.fetching?.file.uuid) return
    this.running.abort()
    this.running = new AbortController()
    this.upcoming = []
    this.retryAt = Infinity
  }

  private async start(signal: AbortSignal): Promise<void> {
    for (const track of this.upcoming) {
      this.fetching = track
      try {
        return void (await this.download(track, signal))
      } catch (error) {
        if (signal.aborted) return
        if (!isUnavailable(error)) return void (this.retryAt = this.position + RETRY_AFTER_MS)
      } finally {
        if (this.fetching === track) this.fetching = undefined
      }
    }
  }
}
