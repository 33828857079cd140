import * as BackgroundTask from "expo-background-task"
import * as TaskManager from "expo-task-manager"

/** Tasks that the system runs periodically while the app is in the background or closed. */
export interface Background {
  /** Returns false if the system or the user has restricted background tasks. */
  available(): Promise<boolean>
  /** Call this while the bundle loads, because the system may have started the app only to run the task. */
  define(name: string, body: () => Promise<void>): void
  register(name: string, everyMinutes: number): Promise<void>
  unregister(name: string): Promise<void>
}

export const background: Background = {
  available: async () => (await BackgroundTask.getStatusAsync()) === BackgroundTask.BackgroundTaskStatus.Available,
  define: (name, body) =>
    TaskManager.defineTask(name, async () => {
      await body()
      return BackgroundTask.BackgroundTaskResult.Success
    }),
  register: (name, everyMinutes) => BackgroundTask.registerTaskAsync(name, { minimumInterval: everyMinutes }),
  async unregister(name) {
    if (await TaskManager.isTaskRegisteredAsync(name)) await BackgroundTask.unregisterTaskAsync(name)
  }
}
