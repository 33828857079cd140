import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation"

/** Browsers refuse it, and the screen stays as it is. */
export const orientation = {
  lock: (to: OrientationLock = OrientationLock.PORTRAIT_UP): void => void lockAsync(to).catch(() => {}),
  unlock: (): void => void unlockAsync().catch(() => {})
}
