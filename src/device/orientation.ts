import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation"

/** Browsers reject orientation locks, so errors are ignored. */
export const orientation = {
  lock: (to: OrientationLock = OrientationLock.PORTRAIT_UP): void => void lockAsync(to).catch(() => {}),
  unlock: (): void => void unlockAsync().catch(() => {})
}
