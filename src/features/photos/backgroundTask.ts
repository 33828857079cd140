import { BACKGROUND_TASK_IDENTIFIER } from "@/core/constants"
import { authService } from "@/core/services/authService"
import { background } from "@/device/background"
import { backgroundCameraUpload } from "./cameraUploadService"
import { untilAborted } from "./upload/untilAborted"

const MINIMUM_INTERVAL_MINUTES = 60
/** The time limit of a background run. Systems end a background task after about 30 seconds. */
const TIME_LIMIT_MS = 25_000

background.define(BACKGROUND_TASK_IDENTIFIER, runBackgroundTask)
// A failed registration is ignored: photos are still uploaded while the app is open, and the next start tries again.
registerBackgroundTask().catch(() => {})

async function registerBackgroundTask(): Promise<void> {
  if (await background.available()) await background.register(BACKGROUND_TASK_IDENTIFIER, MINIMUM_INTERVAL_MINUTES)
  else await background.unregister(BACKGROUND_TASK_IDENTIFIER)
}

async function runBackgroundTask(): Promise<void> {
  const abortController = new AbortController()
  const timeLimit = setTimeout(() => abortController.abort(), TIME_LIMIT_MS)
  try {
    const { isAuthed } = await untilAborted(authService.setup({ background: true }), abortController.signal)
    if (isAuthed) await backgroundCameraUpload.run({ abortController })
  } catch {
    // The task always reports success, because the system schedules a failing task less often.
  } finally {
    clearTimeout(timeLimit)
  }
}
