import { useNetInfoStore } from "@/core/query/netInfo"
import { clearOnSignOut } from "@/core/storage/accountData"
import { useAppStateStore } from "@/core/useAppStateStore"
import { isConnectionError } from "@/core/worker/connectionError"
import { controlPhotoQueue, usePhotoQueue } from "@/core/worker/usePhotoQueue"
import { getCameraUploadState, scopeOf, setCameraUploadState } from "./cameraUploadState"
import { inProcess, throughWorker } from "./upload/driveRoutes"
import { Pass, type PassMemory, type PassOptions } from "./upload/pass"
import { PassProgress } from "./upload/passProgress"
import { throwIfAborted } from "./upload/untilAborted"
import { useCameraUploadStore } from "./useCameraUploadStore"

/** The minimum time between two passes. Screens request one at every focus change, and each lists the whole folder. */
const COOLDOWN_MS = 15_000
const SETTINGS_CHECK_INTERVAL_MS = 1000
/** The delay before a pass starts, which lets the user change several settings in a row. */
export const START_DELAY_MS = 1000

/** Mirrors the chosen albums of the device into a folder of the drive. It never replaces or deletes anything there. */
export class CameraUpload {
  private readonly memory: PassMemory = { deltaErrors: new Map(), emptyAssets: new Set(), refusedAssets: new Set() }
  private readonly controllers = new Set<AbortController>()

  constructor(private readonly options: PassOptions) {
    clearOnSignOut(() => this.reset())
  }

  /** Runs one pass. Does nothing if camera upload is off or not allowed at the moment. */
  async run({ abortController: controller = new AbortController() } = {}): Promise<void> {
    throwIfAborted(controller.signal)
    const settings = getCameraUploadState()
    const progress = new PassProgress(scopeOf(settings), this.options.type === "foreground")
    this.controllers.add(controller)
    try {
      const context = { ...this.options, ...this.memory, settings, controller, progress }
      if (settings.remote) await new Pass(context, settings.remote.uuid).run()
    } finally {
      this.controllers.delete(controller)
      progress.end()
    }
  }

  protected stop(): void {
    for (const controller of this.controllers) controller.abort()
  }

  protected reset(): void {
    this.stop()
    this.memory.deltaErrors.clear()
    this.memory.emptyAssets.clear()
    this.memory.refusedAssets.clear()
  }
}

/**
 * Runs one pass at a time, with a cooldown after each. It stops a pass whose settings have changed or that the user has
 * stopped in the transfers screen.
 */
class ForegroundCameraUpload extends CameraUpload {
  private isRunning = false
  private cooldownEnd = 0
  private scheduledStart?: ReturnType<typeof setTimeout>

  constructor(options: PassOptions) {
    super(options)
    usePhotoQueue.subscribe(({ state }, before) => {
      if (state !== "stopped" || before.state === "stopped") return
      this.stop()
      this.unschedule()
      setCameraUploadState(state => ({ ...state, stopped: true }))
    })
  }

  /** Runs a pass, unless one is already running, the cooldown has not ended or the user has stopped the last one. */
  override async run({ abortController = new AbortController() } = {}): Promise<void> {
    if (this.isRunning || isStopped() || this.cooldownLeft() > 0) return
    this.isRunning = true
    this.unschedule()
    const { version, stopped } = getCameraUploadState()
    // The system can also start the app in the background, which is no wish of the user.
    if (stopped && useAppStateStore.getState().appState === "active") {
      setCameraUploadState(state => ({ ...state, stopped: false }))
    }
    const settingsCheck = setInterval(() => {
      if (getCameraUploadState().version !== version) abortController.abort()
    }, SETTINGS_CHECK_INTERVAL_MS)
    try {
      await super.run({ abortController })
    } catch (error) {
      // The network can be up while the platform is not. If it is down, `resume` is called once it is back.
      if (isConnectionError(error) && useNetInfoStore.getState().hasInternet) this.resume()
      throw error
    } finally {
      clearInterval(settingsCheck)
      this.isRunning = false
      this.cooldownEnd = Date.now() + COOLDOWN_MS
      this.startIfScheduled()
    }
  }

  /**
   * Runs a pass without waiting for it, or does nothing if `run` would refuse. The photos header shows its outcome, so a
   * failure needs no notice.
   */
  start(): void {
    this.run().catch(() => {})
  }

  /**
   * Makes sure that a pass follows, if necessary after the running one and the cooldown. Call it when the user has asked
   * for one or changed a setting.
   */
  schedule(delay = START_DELAY_MS): void {
    controlPhotoQueue("allow")
    useCameraUploadStore.setState({ scheduled: true })
    clearTimeout(this.scheduledStart)
    this.scheduledStart = setTimeout(() => this.startIfScheduled(), delay)
  }

  /** Schedules a pass after an interruption, during which photos may have been taken, unless the user has stopped them. */
  resume(): void {
    if (!isStopped()) this.schedule(0)
  }

  protected override reset(): void {
    super.reset()
    clearTimeout(this.scheduledStart)
    this.cooldownEnd = 0
  }

  private unschedule(): void {
    clearTimeout(this.scheduledStart)
    useCameraUploadStore.setState({ scheduled: false })
  }

  private startIfScheduled(): void {
    clearTimeout(this.scheduledStart)
    if (this.isRunning || !useCameraUploadStore.getState().scheduled) return
    const delay = this.cooldownLeft()
    if (delay > 0) this.scheduledStart = setTimeout(() => this.startIfScheduled(), delay)
    else this.start()
  }

  private cooldownLeft(): number {
    const left = this.cooldownEnd - Date.now()
    // If more than a whole cooldown remains, the clock was set back, which must not pause the backup.
    return left > COOLDOWN_MS ? 0 : left
  }
}

const isStopped = (): boolean => usePhotoQueue.getState().state === "stopped"

export const foregroundCameraUpload = new ForegroundCameraUpload({
  type: "foreground",
  drive: throughWorker,
  mediaTypes: ["photo", "video"],
  maxUploads: Infinity,
  maxSize: Infinity
})

export const backgroundCameraUpload = new CameraUpload({
  type: "background",
  drive: inProcess,
  mediaTypes: ["photo"],
  maxUploads: 1,
  maxSize: 16 * 1024 ** 2
})
