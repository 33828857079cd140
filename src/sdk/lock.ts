import { ConnectionError } from "./api/connectionError"
import type { OrvexSDK } from "./orvexSDK"
import { Semaphore } from "./semaphore"
import { sleep } from "./utils/sleep"
import { uuidv4 } from "./utils/uuid"

/** How often a held lock is refreshed. */
const REFRESH_INTERVAL_MS = 5000
/** The platform drops a lock that was not refreshed for this long. */
const LIFETIME_MS = 15_000
const RETRY_DELAY_MS = 1000
const LINGER_MS = 200
/** How long a series of tasks may hold the lock before other devices get their turn. */
const MAX_LINGER_MS = 10_000
/** Long enough for a waiting device to ask again. */
const PAUSE_MS = RETRY_DELAY_MS + 200

/**
 * A lock on the platform that keeps the account's other devices from changing a resource. Tasks of one instance share
 * it by reference counting, so it does not serialise them.
 */
export class Lock {
  private readonly sdk: OrvexSDK
  private readonly resource: string
  private readonly mutex = new Semaphore(1)
  private acquiredCount = 0
  private lockUUID?: string
  private lockRefreshInterval?: ReturnType<typeof setInterval>
  private acquiredAt = 0
  /** When the lock was last acquired or refreshed, by the clock that goes on while the app is suspended. */
  private renewedAt = 0
  /** While this is pending, other devices may acquire the lock. */
  private pause?: Promise<void>
  /** The lock expired while it was held, for example during an outage, and another device has acquired it. */
  private isLost = false

  constructor({ sdk, resource }: { sdk: OrvexSDK; resource: string }) {
    this.sdk = sdk
    this.resource = resource
  }

  /** Runs the work under the lock. A failure to release the lock is ignored. */
  async hold<Result>(work: () => Promise<Result>): Promise<Result> {
    await this.acquire()
    try {
      return await work()
    } finally {
      await this.release().catch(() => {})
    }
  }

  /** Keeps a held lock a moment longer, so that the next of many short tasks does not have to ask the platform again. */
  linger(): void {
    if (this.acquiredCount === 0 || this.isHeldLong()) return
    this.acquiredCount++
    setTimeout(() => void this.release().catch(() => {}), LINGER_MS)
  }

  /** Waits for as long as another device holds the lock. */
  async acquire(): Promise<void> {
    await this.mutex.acquire()
    try {
      const isValid = !this.isLost && Date.now() - this.renewedAt < LIFETIME_MS
      if (this.acquiredCount === 0 || !isValid) await this.acquireFromPlatform()
      this.acquiredCount++
    } finally {
      this.mutex.release()
    }
  }

  async release(): Promise<void> {
    await this.mutex.acquire()
    try {
      if (this.acquiredCount === 0 || --this.acquiredCount > 0) return
      clearInterval(this.lockRefreshInterval)
      // Try to release the lock twice. If both attempts fail, its uuid is kept, so that the next acquisition requests
      // the same lock.
      await this.releaseToPlatform().catch(() => this.releaseToPlatform())
      this.lockUUID = undefined
      if (this.isHeldLong()) this.pause = sleep(PAUSE_MS)
    } finally {
      this.mutex.release()
    }
  }

  private isHeldLong(): boolean {
    return performance.now() - this.acquiredAt > MAX_LINGER_MS
  }

  private async acquireFromPlatform(): Promise<void> {
    await this.pause
    // The uuid is kept after a failure, because the platform may have granted the lock anyway.
    const lockUUID = (this.lockUUID ??= await uuidv4())
    await this.sdk.user().acquireResourceLock({
      resource: this.resource,
      lockUUID,
      maxTries: Infinity,
      tryTimeout: RETRY_DELAY_MS
    })
    this.acquiredAt = performance.now()
    this.renewedAt = Date.now()
    this.isLost = false
    clearInterval(this.lockRefreshInterval)
    this.lockRefreshInterval = setInterval(() => void this.refresh(lockUUID), REFRESH_INTERVAL_MS)
  }

  private releaseToPlatform(): Promise<void> {
    return this.sdk.user().releaseResourceLock({ resource: this.resource, lockUUID: this.lockUUID ?? "" })
  }

  private async refresh(lockUUID: string): Promise<void> {
    // Skip the refresh while another request for this lock is in flight.
    if (this.mutex.count() > 0) return
    await this.mutex.acquire()
    const startedAt = Date.now()
    try {
      await this.sdk.user().refreshResourceLock({ resource: this.resource, lockUUID })
      this.renewedAt = startedAt
      this.isLost = false
    } catch (error) {
      // After a connection error, the lock stays valid long enough for the next refresh.
      this.isLost ||= !(error instanceof ConnectionError)
    } finally {
      this.mutex.release()
    }
  }
}
