// Starts the database and the worker, so that their threads get ready while the app is still loading.
import "@/core/storage/sqlite"
import { nodeWorker } from "@/core/worker/nodeWorker"

// The app's set-up starts the worker again if this fails, and then shows the error.
nodeWorker.start().catch(() => {})
