import type { WorkerHost } from "@/device/worker/workerHost"

/** A host that starts no worker. Tests supply the worker's responses themselves. */
export const workerHost: WorkerHost = { start: async () => {}, post: () => {} }
