/*
 * Maps each platform endpoint to a chained call such as `v3().dir().create(params)`. One nested
 * table of endpoint classes drives both the types and the runtime objects, so an entry added there
 * appears in both. When an `API` is constructed, the table is turned into a tree of the same shape
 * that holds endpoint instances, which share one `APIClient`. `v3()` then wraps that tree level by
 * level: a group becomes a function that returns the next level, and an endpoint becomes a
 * function that passes its parameters to `fetch`.
 */
import type { OrvexSDK } from "../orvexSDK"
import * as account from "./account"
import { APIClient } from "./apiClient"
import * as chats from "./chats"
import * as chunks from "./chunks"
import * as contacts from "./contacts"
import * as drive from "./drive"
import type { Endpoint, EndpointClass } from "./endpoint"
import * as notes from "./notes"
import * as sharing from "./sharing"

/** The endpoints that `v3()` exposes, grouped as nested objects. */
const ENDPOINTS = {
  health: drive.Health,
  dir: {
    content: drive.DirContent,
    download: sharing.DirDownload,
    shared: sharing.DirShared,
    linked: sharing.DirLinked,
    link: {
      add: sharing.DirLinkAdd,
      status: sharing.DirLinkStatus,
      remove: sharing.DirLinkRemove,
      edit: sharing.DirLinkEdit,
      info: sharing.DirLinkInfo,
      content: sharing.DirLinkContent
    },
    exists: drive.DirExists,
    create: drive.DirCreate,
    present: drive.DirPresent,
    trash: drive.DirTrash,
    move: drive.DirMove,
    rename: drive.DirRename,
    metadata: drive.DirMetadata,
    size: drive.DirSize,
    sizeLink: sharing.DirSizeLink,
    delete: { permanent: drive.DirDeletePermanent },
    restore: drive.DirRestore,
    color: drive.DirColor,
    tree: drive.DirTree,
    get: drive.DirGet
  },
  auth: { info: account.AuthInfo },
  login: account.Login,
  register: account.Register,
  confirmationSend: account.ConfirmationSend,
  user: {
    info: account.UserInfo,
    baseFolder: account.UserBaseFolder,
    publicKey: account.UserPublicKey,
    settings: account.UserSettings,
    account: account.UserAccount,
    gdpr: account.UserGDPR,
    avatar: account.UserAvatar,
    settingsEmail: { change: account.UserSettingsEmailChange },
    personal: { change: account.UserPersonalUpdate },
    delete: account.UserDelete,
    deleteVersions: account.UserDeleteVersions,
    deleteAll: account.UserDeleteAll,
    settingsPassword: { change: account.UserSettingsPasswordChange },
    twoFactorAuthentication: { enable: account.User2FAEnable, disable: account.User2FADisable },
    events: account.UserEvents,
    event: account.UserEvent,
    affiliate: { payout: account.UserAffiliatePayout },
    versioning: account.UserVersioning,
    loginAlerts: account.UserLoginAlerts,
    nickname: account.UserNickname,
    appearOffline: account.UserAppearOffline,
    profile: account.UserProfile,
    lastActive: { desktop: account.UserLastActiveDesktop },
    keyPair: { update: account.UserKeyPairUpdate, set: account.UserKeyPairSet, info: account.UserKeyPairInfo },
    masterKeys: account.UserMasterKeys,
    setDEK: account.UserSetDEK,
    getDEK: account.UserGetDEK,
    password: { forgot: account.UserPasswordForgot, forgotReset: account.UserPasswordForgotReset },
    didExportMasterKeys: account.UserDidExportMasterKeys,
    lock: account.UserLock
  },
  shared: { in: sharing.SharedIn, out: sharing.SharedOut },
  upload: { done: drive.UploadDone, empty: drive.UploadEmpty },
  item: {
    share: sharing.ItemShare,
    shared: sharing.ItemShared,
    linked: sharing.ItemLinked,
    linkedRename: sharing.ItemLinkedRename,
    sharedRename: sharing.ItemSharedRename,
    favorite: drive.ItemFavorite,
    sharedOut: { remove: sharing.ItemSharedOutRemove },
    sharedIn: { remove: sharing.ItemSharedInRemove }
  },
  file: {
    exists: drive.FileExists,
    trash: drive.FileTrash,
    move: drive.FileMove,
    rename: drive.FileRename,
    metadata: drive.FileMetadata,
    delete: { permanent: drive.FileDeletePermanent },
    restore: drive.FileRestore,
    version: { restore: drive.FileVersionRestore },
    link: {
      status: sharing.FileLinkStatus,
      edit: sharing.FileLinkEdit,
      info: sharing.FileLinkInfo,
      password: sharing.FileLinkPassword
    },
    versions: drive.FileVersions,
    download: {
      chunk: {
        buffer: chunks.FileDownloadChunkBuffer,
        stream: chunks.FileDownloadChunkStream,
        local: chunks.FileDownloadChunkLocal
      }
    },
    upload: { chunk: { buffer: chunks.FileUploadChunkBuffer } },
    get: drive.FileGet,
    present: drive.FilePresent
  },
  trash: { empty: drive.TrashEmpty },
  chat: {
    conversations: chats.ChatConversations,
    messages: chats.ChatMessages,
    conversationsName: { edit: chats.ChatConversationsNameEdit },
    send: chats.ChatSend,
    edit: chats.ChatEdit,
    conversationsCreate: chats.ChatConversationsCreate,
    conversationsParticipants: {
      add: chats.ChatConversationsParticipantsAdd,
      remove: chats.ChatConversationsParticipantsRemove
    },
    typing: chats.ChatTyping,
    conversationsRead: chats.ChatConversationsRead,
    conversationsUnread: chats.ChatConversationsUnread,
    unread: chats.ChatUnread,
    conversationsOnline: chats.ChatConversationsOnline,
    delete: chats.ChatDelete,
    message: { embed: { disable: chats.ChatMessageEmbedDisable } },
    conversationsLeave: chats.ChatConversationsLeave,
    conversationsDelete: chats.ChatConversationsDelete,
    lastFocusUpdate: chats.ChatLastFocusUpdate,
    lastFocus: chats.ChatLastFocus,
    mute: chats.ChatMute
  },
  notes: {
    all: notes.NotesAll,
    content: notes.NotesContent,
    create: notes.NotesCreate,
    contentEdit: notes.NotesContentEdit,
    titleEdit: notes.NoteTitleEdit,
    delete: notes.NotesDelete,
    trash: notes.NotesTrash,
    archive: notes.NotesArchive,
    restore: notes.NotesRestore,
    typeChange: notes.NotesTypeChange,
    pinned: notes.NotesPinned,
    favorite: notes.NotesFavorite,
    history: notes.NotesHistory,
    historyRestore: notes.NotesHistoryRestore,
    participantsRemove: notes.NotesParticipantsRemove,
    participantsAdd: notes.NotesParticipantsAdd,
    participantsPermissions: notes.NotesParticipantsPermissions,
    tags: notes.NotesTags,
    tagsCreate: notes.NotesTagsCreate,
    tagsRename: notes.NotesTagsRename,
    tagsDelete: notes.NotesTagsDelete,
    tagsFavorite: notes.NotesTagsFavorite,
    tag: notes.NotesTag,
    untag: notes.NotesUntag
  },
  contacts: {
    all: contacts.ContactsAll,
    requestsIn: contacts.ContactsRequestsIn,
    requestsInCount: contacts.ContactsRequestsInCount,
    requestsOut: contacts.ContactsRequestsOut,
    requestsOutDelete: contacts.ContactsRequestsOutDelete,
    requestsSend: contacts.ContactsRequestsSend,
    requestsAccept: contacts.ContactsRequestsAccept,
    requestsDeny: contacts.ContactsRequestsDeny,
    delete: contacts.ContactsDelete,
    blocked: contacts.ContactsBlocked,
    blockedAdd: contacts.ContactsBlockedAdd,
    blockedDelete: contacts.ContactsBlockedDelete
  },
  search: { add: drive.SearchAdd, find: drive.SearchFind }
}

/**
 * A level of the table: a name leads either to an endpoint class or to a further level. Parameters
 * of type `never[]` and an `unknown` answer let endpoints with different signatures share one
 * type. The precise signatures survive only in `typeof ENDPOINTS`, from which `APITree` is
 * derived.
 */
type Classes = { [name: string]: EndpointClass<never[], unknown> | Classes }
/**
 * The same tree after `build`, with an instance in place of each class.
 */
type Objects = { [name: string]: Endpoint<never[], unknown> | Objects }
/**
 * Mirrors at the type level what `accessors` does at runtime, and both must change together. An
 * endpoint class becomes a function with the parameters and the answer of that endpoint, while a
 * group becomes a function without parameters that returns the next level. For example, `dir`
 * becomes `() => ...`, but `health` can be called with its parameters directly on the result of
 * `v3()`.
 */
type Accessors<Level> = {
  [Name in keyof Level]: Level[Name] extends EndpointClass<infer Params, infer Answer>
    ? (...params: Params) => Promise<Answer>
    : () => Accessors<Level[Name]>
}

/** The endpoints as chained calls, for example `v3().dir().link().edit(params)`. */
export type APITree = Accessors<typeof ENDPOINTS>

/** All requests of one configured SDK. */
export class API {
  /**
   * Shared by all endpoints of this instance. Its idle timer for transfers has to be common to
   * them, because a slow transfer is kept alive by the progress of the others. With a client for
   * each endpoint, it could time out while others still advance.
   */
  readonly apiClient: APIClient
  /**
   * Endpoint instances, created once and reused by every `v3()` call.
   */
  readonly _v3: Objects

  constructor(readonly sdk: OrvexSDK) {
    // Rejects a missing or empty key before anything is built. This checks neither length nor
    // format, and it runs only here, whereas the client reads `config.apiKey` again for each
    // request that brings no key of its own.
    if (!sdk.config.apiKey) throw new Error("Invalid apiKey")
    this.apiClient = new APIClient(sdk)
    this._v3 = build(ENDPOINTS, this.apiClient)
  }

  /**
   * Returns new accessor functions on each call, but they lead to the same endpoint instances, so
   * a result may be kept or requested again at will.
   */
  v3(): APITree {
    // The cast is safe because `accessors` mirrors the structure of `ENDPOINTS`.
    return accessors(this._v3) as APITree
  }
}

/**
 * Creates the instances for one level and calls itself for groups. A class is a function at
 * runtime and a group is a plain object, which is how the two are told apart. The whole tree is
 * built at once, so every endpoint constructor runs while the `API` is being constructed.
 */
const build = (classes: Classes, apiClient: APIClient): Objects =>
  mapValues(classes, entry => (typeof entry === "function" ? new entry({ apiClient }) : build(entry, apiClient)))

/**
 * Wraps one level only; deeper ones are wrapped when their group is called. In
 * `v3().dir().link().edit(params)`, `dir` and `link` have no `fetch` method and return their
 * accessors, and `edit` calls `entry.fetch(params)`. Calling `fetch` on the entry keeps its
 * `this`, which would be lost if the bare method were handed out.
 */
const accessors = (objects: Objects): object =>
  mapValues(objects, entry =>
    isEndpoint(entry) ? (...params: never[]) => entry.fetch(...params) : () => accessors(entry)
  )

/**
 * Tests for a method, not just for the name. In a group, an entry called `fetch` would be an
 * object and not a function, so the group would still be recognised as one.
 */
const isEndpoint = (entry: Endpoint<never[], unknown> | Objects): entry is Endpoint<never[], unknown> =>
  typeof entry.fetch === "function"

/**
 * Returns a new object with the same names and leaves the given one unchanged. An empty record
 * gives an empty one.
 */
const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To): Record<string, To> =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]))
