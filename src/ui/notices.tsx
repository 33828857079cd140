import { useEffect, useState } from "react"
import * as Haptics from "expo-haptics"
import { toast } from "sonner-native"
import { eventBus } from "@/core/eventBus"
import type { Notice } from "@/core/prompts/alerts"
import { Banner } from "./banner"

/** Of banner and toasts alike. */
const NOTICE_TIME = 3000

/** Draws the banner and hands toasts to their own host. Mounted once, from the first frame on. */
export function Notices() {
  const [banner, setBanner] = useState<{ text: string; shownAt: number }>()

  useEffect(() => {
    const subscription = eventBus.subscribe("notice", ({ kind, text }) => {
      if (kind === "banner") setBanner({ text, shownAt: performance.now() })
      else TOASTS[kind](text)
    })
    return () => subscription.remove()
  }, [])

  useEffect(() => {
    if (!banner) return
    const timer = setTimeout(() => setBanner(undefined), NOTICE_TIME)
    return () => clearTimeout(timer)
  }, [banner])

  // "Error" in every language.
  return banner ? <Banner key={banner.shownAt} title="Error" description={banner.text} /> : null
}

const TOASTS = {
  toast: text => void toast.success(text, { duration: NOTICE_TIME }),
  errorToast: text => {
    toast.error(text, { duration: NOTICE_TIME })
    // Not every device has them.
    void Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error).catch(() => {})
  }
} satisfies Record<Exclude<Notice["kind"], "banner">, (text: string) => void>
