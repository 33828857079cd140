import { useEffect, useReducer } from "react"
import { Keyboard, View } from "react-native"
import Animated, { FadeOut } from "react-native-reanimated"
import { t, translateMemoized } from "@/core/text/i18n"
import { useAppStateStore } from "@/core/useAppStateStore"
import { useBackKey } from "@/device/backKey"
import { setLockTime } from "@/device/lockTime"
import { useLocalAuthenticationQuery } from "@/features/account/queries/localAuthentication"
import { useBiometricAuth } from "@/features/account/useBiometricAuth"
import { Button } from "@/ui/controls/button"
import { Icon } from "@/ui/icon"
import { useBlocksLayersBelow } from "@/ui/overlays/layers"
import { Text } from "@/ui/text"
import { unlock, watchLock } from "./appLock"

/** Without this delay the system's biometric dialog would open at the same moment as the app. */
const PROMPT_DELAY_MS = 1000

// Start before the first render, or the first screen would flash up before the lock covers it.
watchLock()

/** The lock screen, which covers the whole app until the user has authenticated. */
export function Biometric() {
  const covered = useAppStateStore(({ biometricVisible }) => biometricVisible)
  useLocalAuthenticationQuery()
  return covered ? <Cover /> : null
}

/** Keeps the app's content out of the system's app switcher while a lock is set. */
export function SwitcherCover() {
  const isInFront = useAppStateStore(({ appState }) => appState === "active")
  const record = useBiometricAuth()
  const lockTime = record?.enabled ? record.lastLock + record.lockAfter * 1000 : 0
  useEffect(() => {
    setLockTime(lockTime)
    return () => setLockTime(0)
  }, [lockTime])
  return lockTime > 0 && !isInFront ? <View testID="switcherCover" className="absolute inset-0 bg-background" /> : null
}

function Cover() {
  const record = useBiometricAuth()
  const isInFront = useAppStateStore(({ appState }) => appState !== "background")
  const cover = useBlocksLayersBelow("cover")
  useBackKey(true, () => {})
  // On phones a covered text field would otherwise keep the focus and receive what is typed.
  useEffect(() => Keyboard.dismiss(), [])

  // A wrong PIN changes `record`, so this also prompts again after one.
  useEffect(() => {
    if (isInFront) void unlock("any", PROMPT_DELAY_MS)
  }, [isInFront, record])

  const lockedSeconds = useSecondsUntil(record?.triesLockedUntil ?? 0)
  return (
    <Animated.View
      ref={cover}
      tabIndex={-1}
      role="dialog"
      aria-modal
      aria-label={translateMemoized("localAuthentication.promptMessage")}
      exiting={FadeOut.duration(200)}
      className="absolute inset-0 items-center justify-center gap-6 bg-background p-6"
    >
      <Icon name="lock-outline" size={64} />
      {lockedSeconds > 0 ? (
        <Text className="text-center tabular-nums">{t("biometric.appLockedFor", { seconds: lockedSeconds })}</Text>
      ) : (
        <Button variant="tonal" onPress={() => void unlock("pin")}>
          <Text>{translateMemoized("biometric.authenticateUsingPin")}</Text>
        </Button>
      )}
    </Animated.View>
  )
}

function useSecondsUntil(time: number): number {
  const [, tick] = useReducer((ticks: number) => ticks + 1, 0)
  const seconds = Math.max(0, Math.ceil((time - Date.now()) / 1000))
  const isRunning = seconds > 0
  useEffect(() => {
    if (!isRunning) return
    const timer = setInterval(tick, 1000)
    return () => clearInterval(timer)
  }, [isRunning])
  return seconds
}
