import * as BackgroundTask from "expo-background-task"
import * as TaskManager from "expo-task-manager"

/** What the system runs now and then while the app is closed. */
export interface Background {
  /** false: restricted by the system or the user. */
  available(): Promise<boolean>
  /** While the program loads: the system may have started it only for this. */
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
