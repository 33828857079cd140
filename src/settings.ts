// The platform's addresses, for the app and the worker. A build for phones sets them by environment variables; in the
// browser the server that served the page is the platform.

/** `location` exists in both the page and the web worker. */
const page = (globalThis as { location?: Location }).location

const platform = process.env.EXPO_PUBLIC_PLATFORM ?? (page?.origin || "http://127.0.0.1:8080")

/** The platform's web pages. Links are only recognised at an https address with a dot in its host and without a port. */
const domain = process.env.EXPO_PUBLIC_DOMAIN ?? "orvex.test"
const developmentDomain = process.env.EXPO_PUBLIC_DEVELOPMENT_DOMAIN ?? "dev.orvex.test"

export const settings = {
  api: platform,
  /**
   * Chunks use a separate host name, because browsers open only six connections per host and one file's chunks would
   * starve all other requests.
   */
  chunks: process.env.EXPO_PUBLIC_CHUNKS ?? platform.replace("//127.0.0.1", "//localhost"),
  socket: process.env.EXPO_PUBLIC_SOCKET ?? platform.replace(/^http/, "ws"),
  /** The content server, which has the emoji pictures under /emojis/. */
  content: process.env.EXPO_PUBLIC_CONTENT ?? `${platform}/hosts/content.orvex.test`,
  hosts: {
    webApp: `app.${domain}`,
    drive: `drive.${domain}`,
    site: domain,
    others: [
      `app.${developmentDomain}`,
      `app-staging.${domain}`,
      `app-staging.${developmentDomain}`,
      `staging.${domain}`,
      `staging.${developmentDomain}`
    ],
    video: process.env.EXPO_PUBLIC_VIDEO_HOST ?? "video.orvex.test",
    videoShort: process.env.EXPO_PUBLIC_VIDEO_SHORT_HOST ?? "vid.orvex.test"
  }
} as const
