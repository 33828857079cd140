// The plain data types that the app and the worker exchange. Most are re-exported from the SDK.

import type { AccountRecord, SettingsRecord } from "@/sdk/api/account"
import type { ContactRecord as Contact, ContactRequestRecord } from "@/sdk/api/contacts"
import type { CloudDirectory, CloudFile, CloudShare } from "@/sdk/cloud/records"
import type { Coexistence } from "@/sdk/cloud/uploadPlace"

export type { PersonalRecord as PersonalInformation } from "@/sdk/api/account"
export type { ContactRequestRecord } from "@/sdk/api/contacts"
export type {
  DirLinkStatusRecord as DirectoryPublicLinkStatus,
  FileLinkStatusRecord as FilePublicLinkStatus
} from "@/sdk/api/sharing"
export type { ChatConversation, ChatLastFocusValue, ChatMessage, ChatParticipant } from "@/sdk/chats/chats"
export type {
  CloudFileMetadata as FileMetadata,
  CloudFolderMetadata as DirectoryMetadata,
  CloudItemTree as DirectoryTree
} from "@/sdk/cloud/records"
export type { GlobalSearchResult as GlobalSearchRecord } from "@/sdk/cloud/search"
export type { SDKConfig } from "@/sdk/config"
export type { OpenedEvent as AccountEvent } from "@/sdk/crypto/accountEvent"
export type {
  NoteContent,
  NoteHistoryEntry,
  NoteParticipant,
  NoteRecord,
  NoteTag,
  NoteText,
  NoteType
} from "@/sdk/notes/notes"

export interface AccountData {
  account: AccountRecord
  settings: SettingsRecord
}

/** Blocked contacts have no `userId` and no time of last activity. */
export type ContactRecord = ContactRequestRecord & Partial<Contact>

interface AppFields extends Partial<CloudShare> {
  isShared: boolean
  selected: boolean
  /** Whether the item is a favourite. Listings of shared items omit this. */
  favorited?: boolean
  /** The item's path, which only search results have. */
  path?: string
}

export type DriveDirectory = Omit<CloudDirectory, "favorited"> & AppFields
export type DriveFile = Omit<CloudFile, "favorited"> & AppFields

/** A file or folder in the form that the screens use. */
export type DriveItem = DriveDirectory | DriveFile

export type DriveListing =
  "drive" | "favorites" | "recents" | "sharedIn" | "sharedOut" | "trash" | "links" | "photos" | "offline"

export interface UploadFileParams extends Partial<CloudShare>, Coexistence {
  /** The id of the transfer in the transfer list. */
  id: string
  /** The UUID for the new file. By default a random one is used. */
  uuid?: string
  parent: string
  localPath: string
  name: string
  size: number
  isShared: boolean
  deleteAfterUpload?: boolean
  dontEmitProgress?: boolean
  disableThumbnailGeneration?: boolean
  /** Times in milliseconds to store instead of those of the local file. */
  creation?: number
  lastModified?: number
  /** Fails with a `NameTakenError` instead of turning a file of the same name into an older version. */
  onlyIfNameIsFree?: boolean
  /** The UUID of the only file that the upload may turn into an older version. Any other fails it in the same way. */
  replaces?: string
}

export type TransferState = "queued" | "started" | "paused" | "finished" | "error" | "stopped"

export interface Transfer {
  id: string
  type: "uploadFile" | "uploadDirectory" | "downloadFile" | "downloadDirectory"
  itemType: "file" | "directory"
  name: string
  size: number
  bytes: number
  state: TransferState
  /** When the transfer ended, or 0 if it has not ended yet. */
  finishedTimestamp: number
}

export interface Transfers {
  transfers: Transfer[]
  finishedTransfers: Transfer[]
  /** The transfer speed in bytes per second. */
  speed: number
  /** The estimated time left, in seconds. */
  remaining: number
  /** The progress in percent, from 0 to 100. */
  progress: number
}
