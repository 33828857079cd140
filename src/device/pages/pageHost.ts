// The inner end of a built-in page, for the scripts named *.page.ts. They run in a frame or web view of their own.

declare global {
  interface Window {
    /** Phones: the web view's way in and out. */
    showData?: (data: unknown) => void
    ReactNativeWebView?: { postMessage(text: string): void }
  }
}

/** `show` gets the app's data now and whenever it changes. Answers how to tell the app something. */
export function connectApp<Data>(show: (data: Data) => void): (message: unknown) => void {
  const tell = (message: unknown) => {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(message))
    else window.parent.postMessage(message, "*")
  }
  window.showData = data => show(data as Data)
  window.addEventListener("message", ({ source, data }: MessageEvent<{ show?: Data }>) => {
    if (source === window.parent && data.show !== undefined) show(data.show)
  })
  tell("ready")
  return tell
}
