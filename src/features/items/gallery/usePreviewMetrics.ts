import { create } from "zustand"

interface PreviewMetrics {
  /** Width divided by height of the picture, once it has loaded. A zoomed picture can be moved only up to its edges. */
  aspectRatio: number | null
  /** The height of the control bar. A drag that starts on it belongs to its slider and must not turn the page. */
  controlBarHeight: number
}

/** What the pager needs to know about the one preview that is alive. Each preview resets its value when it unmounts. */
export const usePreviewMetrics = create<PreviewMetrics>(() => ({ aspectRatio: null, controlBarHeight: 0 }))
