import { useEffect, useState } from "react"
import * as Haptics from "expo-haptics"
import { AccessibilityInfo, Platform } from "react-native"
import { toast } from "sonner-native"
import { eventBus } from "@/core/eventBus"
import { useOnlyLockAsks } from "@/core/prompts/prompt"
import { Banner } from "./banner"
import { Toast } from "./toast"

/** Of banner and toasts alike. */
const NOTICE_TIME = 3000

/** Draws the banner and hands toasts to their own host. Mounted once, from the first frame on. */
export function Notices() {
  const [banner, setBanner] = useState<{ text: string; shownAt: number }>()

  useEffect(() => {
    const subscription = eventBus.subscribe("notice", ({ kind, text }) => {
      if (kind === "banner") setBanner({ text, shownAt: performance.now() })
      else showToast(text, kind === "errorToast")
      // Elsewhere readers notice by themselves that something has come up.
      if (Platform.OS === "ios") AccessibilityInfo.announceForAccessibility(text)
    })
    return () => subscription.remove()
  }, [])

  // What is on screen when the app gets locked would stay above the cover.
  useEffect(
    () =>
      useOnlyLockAsks.subscribe(isLocked => {
        if (!isLocked) return
        setBanner(undefined)
        toast.dismiss()
      }),
    []
  )

  useEffect(() => {
    if (!banner) return
    const timer = setTimeout(() => setBanner(undefined), NOTICE_TIME)
    return () => clearTimeout(timer)
  }, [banner])

  // "Error" in every language.
  return banner ? <Banner key={banner.shownAt} title="Error" description={banner.text} /> : null
}

function showToast(text: string, failed: boolean) {
  toast.custom(<Toast text={text} failed={failed} />, { duration: NOTICE_TIME })
  // Not every device has them.
  if (failed) void Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error).catch(() => {})
}
