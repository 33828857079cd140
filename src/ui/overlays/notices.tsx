import { useEffect, useState } from "react"
import * as Haptics from "expo-haptics"
import { AccessibilityInfo, Platform } from "react-native"
import { toast } from "sonner-native"
import { eventBus } from "@/core/eventBus"
import { usePromptsLocked } from "@/core/prompts/prompt"
import { translateMemoized } from "@/core/text/i18n"
import { Banner } from "./banner"
import { Toast } from "./toast"

/** How long banners and toasts are shown. */
const NOTICE_TIME = 3000

/** Shows "notice" events as a banner or a toast. It is mounted once, at startup. */
export function Notices() {
  const [banner, setBanner] = useState<{ text: string; shownAt: number }>()

  useEffect(() => {
    const subscription = eventBus.subscribe("notice", ({ kind, text }) => {
      if (kind === "banner") setBanner({ text, shownAt: performance.now() })
      else showToast(text, kind === "errorToast")
      // On other platforms, screen readers announce the notice through its live region.
      if (Platform.OS === "ios") AccessibilityInfo.announceForAccessibility(text)
    })
    return () => subscription.remove()
  }, [])

  // Dismiss all notices when the app locks, or they would stay visible above the lock screen.
  useEffect(
    () =>
      usePromptsLocked.subscribe(isLocked => {
        if (!isLocked) return
        setBanner(undefined)
        toast.dismiss()
      }),
    []
  )

  useEffect(() => {
    if (!banner) return
    // The next banner may have been set but not rendered yet, and must stay.
    const timer = setTimeout(() => setBanner(current => (current === banner ? undefined : current)), NOTICE_TIME)
    return () => clearTimeout(timer)
  }, [banner])

  if (!banner) return null
  return <Banner key={banner.shownAt} title={translateMemoized("errors.title")} description={banner.text} />
}

function showToast(text: string, failed: boolean) {
  toast.custom(<Toast text={text} failed={failed} />, { duration: NOTICE_TIME })
  // Ignore failures, because not every device supports haptics.
  if (failed) void Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error).catch(() => {})
}
