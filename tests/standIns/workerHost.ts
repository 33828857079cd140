import type { WorkerHost } from "@/device/worker/workerHost"

/** Tests answer in the worker's place. */
export const workerHost: WorkerHost = { start: async () => {}, post: () => {} }
