// What crosses the channel between app and worker. Plain data only.

export type { SDKConfig } from "@/sdk/config"

export interface AccountData {
  account: {
    id: number
    email: string
    nickName: string
    avatarURL: string
    storage: number
    maxStorage: number
    didExportMasterKeys: boolean
    personal: PersonalInformation
  }
  settings: {
    /** 1 when it is on. */
    twoFactorEnabled?: number
    twoFactorKey: string
    versioningEnabled: boolean
    loginAlertsEnabled: boolean
    versionedStorage: number
  }
}

export interface PersonalInformation {
  firstName?: string
  lastName?: string
  companyName?: string
  vatId?: string
  street?: string
  streetNumber?: string
  city?: string
  postalCode?: string
  country?: string
}

/** A file's metadata as its owner sealed it. */
export interface FileMetadata {
  name: string
  size: number
  mime: string
  key: string
  lastModified: number
  creation?: number
  hash?: string
}

export interface DirectoryMetadata {
  name: string
}

interface AnyDriveItem extends Partial<Sharing> {
  uuid: string
  /** "CANNOT_DECRYPT_NAME_" and the uuid when it does not open. */
  name: string
  parent: string
  size: number
  lastModified: number
  timestamp: number
  isShared: boolean
  selected: boolean
  /** Absent in the shared listings. */
  favorited?: boolean
  /** Where the device keeps the item's thumbnail. */
  thumbnail?: string
  /** Only on search results. */
  path?: string
}

export interface DriveDirectory extends AnyDriveItem {
  type: "directory"
  color: string | null
}

export interface DriveFile extends AnyDriveItem {
  type: "file"
  mime: string
  /** Empty when the metadata does not open; such a file cannot be downloaded. */
  key: string
  bucket: string
  region: string
  chunks: number
  version: number
  rm?: string
  creation?: number
  hash?: string
}

/** One file or folder as screens hold it. */
export type DriveItem = DriveDirectory | DriveFile

export interface Sharing {
  sharerEmail: string
  sharerId: number
  receiverEmail: string
  receiverId: number
  receivers: { id: number; email: string }[]
}

export type DriveListing =
  "drive" | "favorites" | "recents" | "sharedIn" | "sharedOut" | "trash" | "links" | "photos" | "offline"

/** A folder's whole content by relative path; "/" is the folder itself. */
export type DirectoryTree = Record<string, TreeItem>

type WithoutAppFields<Item> = Omit<Item, "isShared" | "selected" | "thumbnail" | "path">
export type TreeItem = WithoutAppFields<DriveDirectory> | WithoutAppFields<DriveFile>

interface AnySearchRecord {
  uuid: string
  parent: string
  timestamp: number
  favorited: boolean
  /** The names from the base folder down; "default" stands for that folder itself. */
  metadataPathDecrypted: string[]
}

export type GlobalSearchRecord = AnySearchRecord &
  (
    | { type: "directory"; color: string | null; metadataDecrypted: DirectoryMetadata }
    | {
        type: "file"
        versioned: boolean
        trash: boolean
        chunks: number
        region: string
        bucket: string
        version: number
        metadataDecrypted: FileMetadata
      }
  )

interface PublicLinkStatus {
  /** The link's, not the item's. */
  uuid: string
  password: string | null
  expiration: number
  expirationText: string
  /** 1 when visitors may download. */
  downloadBtn: number
}

export interface FilePublicLinkStatus extends PublicLinkStatus {
  enabled: boolean
}

export interface DirectoryPublicLinkStatus extends PublicLinkStatus {
  exists: boolean
  /** Sealed. */
  key: string
}

export interface UploadFileParams extends Partial<Sharing> {
  /** The transfer is listed under it. */
  id: string
  parent: string
  localPath: string
  name: string
  size: number
  isShared: boolean
  deleteAfterUpload?: boolean
  dontEmitProgress?: boolean
  disableThumbnailGeneration?: boolean
  creation?: number
  lastModified?: number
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
  /** 0 until it ends. */
  finishedTimestamp: number
}

export interface Transfers {
  transfers: Transfer[]
  finishedTransfers: Transfer[]
  /** Bytes a second. */
  speed: number
  /** Seconds. */
  remaining: number
  /** Per cent. */
  progress: number
}

export type NoteType = "text" | "md" | "code" | "rich" | "checklist"

export interface NoteRecord {
  uuid: string
  type: NoteType
  title: string
  preview: string
  metadata: string
  ownerId: number
  isOwner: boolean
  participants: NoteParticipant[]
  tags: NoteTag[]
  favorite: boolean
  pinned: boolean
  archive: boolean
  trash: boolean
  createdTimestamp: number
  editedTimestamp: number
}

export interface NoteParticipant {
  userId: number
  isOwner: boolean
  email: string
  avatar: string
  nickName: string
  metadata: string
  permissionsWrite: boolean
  addedTimestamp: number
}

export interface NoteTag {
  uuid: string
  name: string
  favorite: boolean
  createdTimestamp: number
  editedTimestamp: number
}

export interface NoteContent {
  content: string
  type: NoteType
  editedTimestamp: number
  editorId: number
  preview: string
}

export interface NoteHistoryEntry extends NoteContent {
  id: number
}

export interface ChatConversation {
  uuid: string
  name: string
  participants: ChatParticipant[]
  ownerId: number
  ownerMetadata: string
  muted: boolean
  lastMessage: string
  lastMessageSender: number
  lastMessageTimestamp: number
  lastMessageUUID: string
}

export interface ChatParticipant {
  userId: number
  email: string
  avatar: string
  nickName: string
  metadata: string
  permissionsAdd: boolean
  addedTimestamp: number
}

interface ChatText {
  uuid: string
  senderId: number
  senderEmail: string
  senderAvatar: string | null
  senderNickName: string
  message: string
}

export interface ChatMessage extends ChatText {
  conversation: string
  /** An empty uuid when it answers nothing. */
  replyTo: ChatText
  embedDisabled: boolean
  edited: boolean
  editedTimestamp: number
  sentTimestamp: number
}

export interface ChatLastFocusValue {
  uuid: string
  lastFocus: number
}

export interface ContactRequestRecord {
  uuid: string
  email: string
  nickName: string
  avatar: string
}

export interface ContactRecord extends ContactRequestRecord {
  /** Blocked contacts lack this and the next. */
  userId?: number
  /** Seconds or milliseconds. */
  lastActive?: number
}

export interface AccountEvent {
  uuid: string
  type: string
  /** Seconds or milliseconds. */
  timestamp: number
  info: AccountEventInfo
}

/** Which fields there are depends on the event's type. */
export interface AccountEventInfo {
  metadataDecrypted?: FileMetadata
  oldMetadataDecrypted?: FileMetadata
  nameDecrypted?: DirectoryMetadata
  oldNameDecrypted?: DirectoryMetadata
  receiverEmail?: string
  sharerEmail?: string
  code?: string
  value?: number
}
