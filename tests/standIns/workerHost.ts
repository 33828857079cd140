import type { WorkerHost } from "@/device/workerHost"

/** Tests answer in the worker's place. */
export const workerHost: WorkerHost = { start: async () => {}, post: () => {} }
