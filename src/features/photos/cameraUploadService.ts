import { clearOnSignOut } from "@/core/storage/accountData"
import { getCameraUploadState, scopeOf } from "./cameraUploadState"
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
  private readonly memory: PassMemory = { deltaErrors: new Map(), emptyAssets: new Map(), refusedAssets: new Set() }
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

  protected reset(): void {
    for (const controller of this.controllers) controller.abort()
    this.memory.deltaErrors.clear()
    this.memory.emptyAssets.clear()
    this.memory.refusedAssets.clear()
  }
}

/** Runs one pass at a time, with a cooldown after each, and stops a pass whose settings have changed. */
class ForegroundCameraUpload extends CameraUpload {
  private isRunning = false
  private cooldownEnd = 0
  private scheduledStart?: ReturnType<typeof setTimeout>

  /** Runs a pass, unless one is already running or the cooldown has not ended. */
  override async run({ abortController = new AbortController() } = {}): Promise<void> {
    if (this.isRunning || this.cooldownLeft() > 0) return
    this.isRunning = true
    clearTimeout(this.scheduledStart)
    useCameraUploadStore.setState({ scheduled: false })
    const { version } = getCameraUploadState()
    const settingsCheck = setInterval(() => {
      if (getCameraUploadState().version !== version) abortController.abort()
    }, SETTINGS_CHECK_INTERVAL_MS)
    try {
      await super.run({ abortController })
    } finally {
      clearInterval(settingsCheck)
      this.isRunning = false
      this.cooldownEnd = Date.now() + COOLDOWN_MS
      this.startIfScheduled()
    }
  }

  /** Runs a pass without waiting for it. The photos header shows its outcome, so a failure needs no notice. */
  start(): void {
    this.run().catch(() => {})
  }

  /** Makes sure that a pass follows a changed setting, if necessary after the running pass and the cooldown. */
  schedule(): void {
    useCameraUploadStore.setState({ scheduled: true })
    clearTimeout(this.scheduledStart)
    this.scheduledStart = setTimeout(() => this.startIfScheduled(), START_DELAY_MS)
  }

  protected override reset(): void {
    super.reset()
    clearTimeout(this.scheduledStart)
    this.cooldownEnd = 0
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
