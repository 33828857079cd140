import type { Background } from "@/device/background"

/** The task bodies that the app has defined, by name. */
export const backgroundTasks = new Map<string, () => Promise<void>>()

export const background: Background = {
  available: async () => false,
  define: (name, body) => void backgroundTasks.set(name, body),
  register: async () => {},
  unregister: async () => {}
}
