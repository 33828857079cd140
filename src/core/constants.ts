import { settings } from "@/settings"
import type { SDKConfig } from "@/worker/records"

const AUTHED_VERSION = 1
const SDK_CONFIG_VERSION = 1

export const AUTHED_STORAGE_KEY = `authed:${AUTHED_VERSION}:1`
export const SDK_CONFIG_STORAGE_KEY = `sdkConfig:${SDK_CONFIG_VERSION}:1`

/** Fills the account fields while nobody is signed in. An SDK with this API key is signed out. */
const PLACEHOLDER = "quillwort"

export const ANONYMOUS_SDK_CONFIG: SDKConfig = {
  email: PLACEHOLDER,
  password: PLACEHOLDER,
  masterKeys: [PLACEHOLDER],
  twoFactorCode: PLACEHOLDER,
  publicKey: PLACEHOLDER,
  privateKey: PLACEHOLDER,
  apiKey: PLACEHOLDER,
  baseFolderUUID: PLACEHOLDER,
  authVersion: 3,
  userId: 1,
  connectToSocket: false,
  metadataCache: true,
  tmpPath: "/tmp"
}

export const WEB_APP_BASE_URL = `https://${settings.hosts.webApp}`
export const WEB_APP_ACCOUNT_SETTINGS_URL = `${WEB_APP_BASE_URL}/#/settings/account`
export const FILE_PUBLIC_LINK_BASE_URL = `${WEB_APP_BASE_URL}/#/d/`
export const DIRECTORY_PUBLIC_LINK_BASE_URL = `${WEB_APP_BASE_URL}/#/f/`

export const BACKGROUND_TASK_IDENTIFIER = "background-task"

// File name extensions, in lower case. ".3gp" is both video and audio, so check for video first.
export const IMAGE_VIEW_SUPPORTED_EXTENSIONS = [
  ".jpg",
  ".jpeg",
  ".png",
  ".gif",
  ".bmp",
  ".webp",
  ".heic",
  ".heif"
] as const
export const IMAGE_MANIPULATOR_SUPPORTED_EXTENSIONS = IMAGE_VIEW_SUPPORTED_EXTENSIONS
export const VIDEO_PLAYER_SUPPORTED_EXTENSIONS = [".mp4", ".mov", ".webm", ".3gp", ".mkv"] as const
export const VIDEO_THUMBNAILS_SUPPORTED_EXTENSIONS = VIDEO_PLAYER_SUPPORTED_EXTENSIONS
export const AUDIO_PREVIEW_SUPPORTED_EXTENSIONS = [".mp3", ".m4a", ".aac", ".wav", ".ogg", ".3gp", ".flac"] as const
export const TRACK_PLAYER_SUPPORTED_EXTENSIONS = AUDIO_PREVIEW_SUPPORTED_EXTENSIONS

/** A contact counts as online for this long after their last activity. */
export const CONTACTS_ONLINE_TIMEOUT = 5 * 60_000
