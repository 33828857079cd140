import type { FollowUp } from "@/sdk/cloud/followUp"
import type { Engine } from "./engine"
import type { HTTPServerAddress } from "./messages"
import type {
  AccountData,
  AccountEvent,
  ChatConversation,
  ChatLastFocusValue,
  ChatMessage,
  ContactRecord,
  ContactRequestRecord,
  DirectoryMetadata,
  DirectoryPublicLinkStatus,
  DirectoryTree,
  DriveItem,
  DriveListing,
  FileMetadata,
  FilePublicLinkStatus,
  GlobalSearchRecord,
  NoteContent,
  NoteHistoryEntry,
  NoteRecord,
  NoteTag,
  NoteText,
  NoteType,
  PersonalInformation,
  SDKConfig,
  Transfers,
  UploadFileParams
} from "./records"

interface Fn<Params = undefined, Result = void> {
  params: Params
  result: Result
}

type Item = { uuid: string }
type Favorite = { uuid: string; favorite: boolean }
type Chat = { conversation: string }

/**
 * All functions that the app can call in the worker. Both sides use these types, so a missing or misspelt function does
 * not compile.
 */
export interface WorkerFunctions extends Account, Drive, Links, TransferFunctions, Notes, Chats, Contacts, Settings {}

export type WorkerFunctionName = keyof WorkerFunctions
export type WorkerParams<Name extends WorkerFunctionName> = WorkerFunctions[Name]["params"]
export type WorkerResult<Name extends WorkerFunctionName> = WorkerFunctions[Name]["result"]

/** The worker's implementations of one group of functions. */
export type Handlers<Area extends { [Name in keyof Area]: Fn<unknown, unknown> }> = {
  [Name in keyof Area]: (engine: Engine, params: Area[Name]["params"]) => Promise<Area[Name]["result"]>
}

export interface Account {
  /** Sets the account for later calls. Switching accounts or signing out stops all transfers and streams. */
  reinitSDK: Fn<{ sdkConfig: SDKConfig; tmpPath: string }>
  /** Returns the account's configuration without switching the worker to that account. */
  login: Fn<{ email: string; password: string; twoFactorCode: string }, SDKConfig>
  register: Fn<{ email: string; password: string }>
  resendConfirmation: Fn<{ email: string }>
  forgotPassword: Fn<{ email: string }>
  ping: Fn<undefined, "pong">
  /** Restarts the HTTP server if it no longer responds. */
  restartHTTPServer: Fn<undefined, HTTPServerAddress>
  fetchAccount: Fn<undefined, AccountData>
  didExportMasterKeys: Fn
  changePassword: Fn<{ currentPassword: string; newPassword: string }>
}

/** "shared" for a folder that another user has shared. */
type FolderAccess = "normal" | "shared"

export interface Drive {
  fetchCloudItems: Fn<{ parent: string; of: Exclude<DriveListing, "offline">; receiverId: number }, DriveItem[]>
  fetchDirectorySize: Fn<
    { uuid: string; sharerId?: number; receiverId?: number; trash?: boolean },
    { size: number; files: number; folders: number }
  >
  /** Returns a folder's path. Like `fileUUIDToPath`, it returns "" if the item is not found. */
  directoryUUIDToPath: Fn<Item, string>
  fileUUIDToPath: Fn<Item, string>
  getDirectory: Fn<Item, { uuid: string; metadataDecrypted: DirectoryMetadata }>
  getDirectoryTree: Fn<{ uuid: string; type: FolderAccess }, DirectoryTree>
  /** Searches the whole drive. Its parameter is the search text itself rather than an object. */
  queryGlobalSearch: Fn<string, GlobalSearchRecord[]>
  /** Returns the UUID of the new folder, which is `uuid` if given, or that of an existing folder with the name. */
  createDirectory: Fn<{ uuid?: string; parent: string; name: string }, string>
  /** Renames a file. `metadata` must already contain the new name. */
  renameFile: Fn<{ uuid: string; name: string; metadata: FileMetadata }>
  renameDirectory: Fn<{ uuid: string; name: string }>
  editFileMetadata: Fn<{ uuid: string; metadata: FileMetadata }>
  changeDirectoryColor: Fn<{ uuid: string; color: string }>
  favoriteFile: Fn<Favorite>
  favoriteDirectory: Fn<Favorite>
  moveFile: Fn<{ uuid: string; to: string; metadata: FileMetadata }>
  moveDirectory: Fn<{ uuid: string; to: string; metadata: DirectoryMetadata }>
  trashFile: Fn<Item>
  trashDirectory: Fn<Item>
  restoreFile: Fn<Item>
  restoreDirectory: Fn<Item>
  /**
   * Deletes permanently. Also accepts the UUID of a file version. With `unlessRestored`, it fails if the item is back in
   * the drive.
   */
  deleteFile: Fn<Item & { unlessRestored?: boolean }>
  deleteDirectory: Fn<Item & { unlessRestored?: boolean }>
  /** The folder that holds a file, and the file's current name. */
  fetchFileLocation: Fn<Item, { parent: string; name: string }>
  /** Returns false for an old version, and for a file that has been trashed or deleted. */
  isCurrentFileVersion: Fn<Item, boolean>
  /** Fails for a UUID that is no longer the current version of its file. */
  fetchFileVersions: Fn<Item, { versions: { uuid: string; timestamp: number }[] }>
  restoreFileVersion: Fn<{ uuid: string; currentUUID: string }>
  /** Completes the follow-up of an interrupted change. */
  completeFollowUp: Fn<FollowUp>
}

export interface Links {
  shareItems: Fn<{
    files: { uuid: string; parent: string; metadata: FileMetadata }[]
    directories: { uuid: string; parent: string; metadata: DirectoryMetadata }[]
    email: string
  }>
  removeSharedItem: Fn<Item>
  stopSharingItem: Fn<{ uuid: string; receiverId: number }>
  filePublicLinkStatus: Fn<Item, FilePublicLinkStatus>
  directoryPublicLinkStatus: Fn<Item, DirectoryPublicLinkStatus>
  /** Enables or disables an item's public link. An empty `linkUUID` creates a new link. */
  toggleItemPublicLink: Fn<{ item: DriveItem; enable: boolean; linkUUID: string }>
  /** Omitting `password` removes the link's password. */
  editItemPublicLink: Fn<{
    type: "file" | "directory"
    itemUUID: string
    linkUUID: string
    enableDownload: boolean
    expiration: string
    password?: string
  }>
  /**
   * Opens the user's own link as a visitor would. Returns false if it has expired, and fails if the given password is
   * wrong.
   */
  visitPublicLink: Fn<{ item: DriveItem; linkUUID: string; password?: string }, boolean>
  /** Decrypts the key found in a folder link's status. */
  decryptDirectoryPublicLinkKey: Fn<{ metadata: string }, string>
  filePublicLinkHasPassword: Fn<Item, { hasPassword: boolean }>
  filePublicLinkInfo: Fn<
    { uuid: string; key: string },
    {
      name: string
      mime: string
      size: number
      uuid: string
      bucket: string
      region: string
      chunks: number
      version: number
    }
  >
  directoryPublicLinkInfo: Fn<{ uuid: string; key: string }, { parent: string; metadata: DirectoryMetadata }>
  directorySizePublicLink: Fn<{ uuid: string; linkUUID: string }, { size: number }>
}

export interface TransferFunctions {
  uploadFile: Fn<UploadFileParams, DriveItem>
  uploadDirectory: Fn<UploadFileParams>
  /** Resolves once the complete file is at `destination`. */
  downloadFile: Fn<{
    id: string
    uuid: string
    bucket: string
    region: string
    chunks: number
    version: number
    key: string
    destination: string
    size: number
    name: string
    dontEmitProgress?: boolean
  }>
  /**
   * Returns the paths of the files that are missing, because they are unreadable, damaged or have been deleted meanwhile.
   * If there are any, `total` is the number of files in the folder.
   */
  downloadDirectory: Fn<
    {
      id: string
      uuid: string
      type?: FolderAccess
      destination: string
      size: number
      name: string
    },
    { missing: string[]; total: number }
  >
  /** Does nothing for a finished or unknown transfer. */
  transferAction: Fn<{ id: string; action: "pause" | "resume" | "stop" }>
  fetchTransfers: Fn<undefined, Transfers>
}

export interface Notes {
  fetchNotes: Fn<undefined, NoteRecord[]>
  fetchNotesTags: Fn<undefined, NoteTag[]>
  /** Rejects if the content cannot be decrypted, because an empty editor would overwrite it. */
  fetchNoteContent: Fn<Item, NoteContent>
  /** Replaces the text if it is still `base`, and otherwise returns the current one. */
  editNote: Fn<NoteText & { uuid: string; base: NoteText; editedTimestamp?: number }, NoteText | null>
  /** `mayExist` allows for an earlier run of the app that has created the note already. */
  createNote: Fn<{ uuid: string; title: string; mayExist?: boolean }>
  /** Returns the text before and after the conversion. */
  changeNoteType: Fn<{ uuid: string; newType: NoteType }, { base: NoteText; text: NoteText }>
  renameNote: Fn<{ uuid: string; title: string }>
  pinNote: Fn<{ uuid: string; pin: boolean }>
  favoriteNote: Fn<Favorite>
  archiveNote: Fn<Item>
  trashNote: Fn<Item>
  restoreNote: Fn<Item>
  deleteNote: Fn<Item>
  /** Returns the UUID of the copy. */
  duplicateNote: Fn<Item, string>
  tagNote: Fn<{ uuid: string; tag: string }>
  untagNote: Fn<{ uuid: string; tag: string }>
  /** Returns the UUID of the new tag, or of an existing tag with that name. */
  createNoteTag: Fn<{ name: string }, string>
  renameNoteTag: Fn<{ uuid: string; name: string }>
  favoriteNoteTag: Fn<Favorite>
  deleteNoteTag: Fn<Item>
  fetchNoteHistory: Fn<Item, NoteHistoryEntry[]>
  restoreNoteHistory: Fn<{ uuid: string; id: number }>
  fetchUserPublicKey: Fn<{ email: string }, string>
  addNoteParticipant: Fn<{ uuid: string; contactUUID: string; permissionsWrite: boolean; publicKey: string }>
  changeNoteParticipantPermissions: Fn<{ uuid: string; userId: number; permissionsWrite: boolean }>
  removeNoteParticipant: Fn<{ uuid: string; userId: number }>
}

export interface Chats {
  fetchChats: Fn<undefined, ChatConversation[]>
  /** Returns the messages sent before `timestamp`, or the newest ones if it is omitted. */
  fetchChatMessages: Fn<{ conversation: string; timestamp?: number }, ChatMessage[]>
  fetchChatsLastFocus: Fn<undefined, ChatLastFocusValue[]>
  updateChatsLastFocus: Fn<{ values: ChatLastFocusValue[] }>
  chatUnread: Fn<undefined, number>
  chatUnreadCount: Fn<Chat, number>
  createChat: Fn<{ uuid: string; contacts: ContactRecord[] }>
  leaveChat: Fn<Chat>
  deleteChat: Fn<Chat>
  chatMarkAsRead: Fn<Chat>
  addChatParticipant: Fn<{ conversation: string; contact: ContactRecord }>
  removeChatParticipant: Fn<{ conversation: string; userId: number }>
  editChatName: Fn<{ conversation: string; name: string }>
  muteChat: Fn<{ uuid: string; mute: boolean }>
  /** `replyTo` is a message's uuid or "". */
  sendChatMessage: Fn<{ uuid: string; conversation: string; message: string; replyTo: string }>
  editChatMessage: Fn<{ uuid: string; conversation: string; message: string }>
  deleteChatMessage: Fn<Item>
  disableChatMessageEmbeds: Fn<Item>
  sendChatTyping: Fn<{ conversation: string; type: "down" | "up" }>
  decryptChatMessage: Fn<{ conversation: string; message: string }, string>
}

export interface Contacts {
  fetchContacts: Fn<{ type: "all" | "blocked" }, ContactRecord[]>
  fetchIncomingContactRequests: Fn<undefined, ContactRequestRecord[]>
  fetchOutgoingContactRequests: Fn<undefined, ContactRequestRecord[]>
  sendContactRequest: Fn<{ email: string }>
  blockContact: Fn<{ email: string }>
  acceptContactRequest: Fn<Item>
  denyContactRequest: Fn<Item>
  deleteOutgoingContactRequest: Fn<Item>
  removeContact: Fn<Item>
  unblockContact: Fn<Item>
}

export interface Settings {
  /** `uri` is the local path of an image. */
  uploadAvatar: Fn<{ uri: string }>
  changeEmail: Fn<{ email: string; password: string }>
  updateNickname: Fn<{ nickname: string }>
  /** Updates the user's personal details. Fields that are omitted are cleared. */
  updatePersonalInformation: Fn<Partial<PersonalInformation>>
  fetchGDPR: Fn<undefined, unknown>
  toggleVersioning: Fn<{ enabled: boolean }>
  toggleLoginAlerts: Fn<{ enabled: boolean }>
  deleteAllVersionedFiles: Fn
  deleteEverything: Fn
  deleteAccount: Fn<{ twoFactorCode?: string }>
  fetchEvents: Fn<{ filter: "all" }, AccountEvent[]>
  /** Returns the recovery keys as one string. */
  enableTwoFactorAuthentication: Fn<{ twoFactorCode: string }, string>
  disableTwoFactorAuthentication: Fn<{ twoFactorCode: string }>
}
