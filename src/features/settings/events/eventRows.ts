/*
 * Turns account events into list rows with a translated sentence and a date. The events are copied
 * and sorted by time, then each type is looked up in a table whose functions pick the values for
 * the sentence from the event's info. The table also decides which types are known, so a new type
 * needs an entry there as well as a sentence in the translations.
 */
import { t, type TextValues } from "@/core/text/i18n"
import { simpleDate } from "@/core/text/simpleDate"
import { convertTimestampToMs } from "@/core/utils/times"
import type { AccountEvent } from "@/worker/records"

export interface EventRow {
  id: string
  title: string
  subTitle: string
}

/** Returns one row for each event, newest first. Timestamps can be in seconds or in milliseconds. */
export const toEventRows = (events: readonly AccountEvent[]): EventRow[] =>
  [...events]
    .sort((a, b) => convertTimestampToMs(b.timestamp) - convertTimestampToMs(a.timestamp))
    .map(event => ({ id: event.uuid, title: sentenceOf(event), subTitle: simpleDate(event.timestamp) }))

/** Returns an empty string for a type that this version of the app does not know. */
function sentenceOf({ type, info }: AccountEvent): string {
  // Must come first, since the table lookup below would otherwise call undefined for an unknown
  // type.
  if (!isKnownType(type)) return ""
  // One event type covers both directions. A value of 1 means favorited, and anything else, also a
  // missing value, means unfavorited.
  const favorite = info.value === 1 ? "itemFavorited" : "itemUnfavorited"
  return t(`settings.events.eventInfo.${type === "itemFavorite" ? favorite : type}`, PLACEHOLDERS[type](info))
}

/**
 * Looks at own properties only. With the "in" operator, a type named "constructor" would pass
 * because objects inherit it.
 */
const isKnownType = (type: string): type is keyof typeof PLACEHOLDERS => Object.hasOwn(PLACEHOLDERS, type)

type Placeholders = (info: AccountEvent["info"]) => TextValues

const none: Placeholders = () => ({})
const file: Placeholders = info =>
  item(info.metadataDecrypted?.name, info.oldMetadataDecrypted?.name, info.receiverEmail)
const directory: Placeholders = info => item(info.nameDecrypted?.name, info.oldNameDecrypted?.name, info.receiverEmail)
/**
 * Missing values become empty strings. A folder renamed from Old to New gives name and newName
 * "New", oldName "Old" and an empty email. The new name is given twice because sentences may use
 * either placeholder.
 */
const item = (name = "", oldName = "", email = ""): TextValues => ({ name, newName: name, oldName, email })

/** Every event type, with the values that its sentence can use. */
const PLACEHOLDERS = {
  "2faDisabled": none,
  "2faEnabled": none,
  baseFolderCreated: none,
  codeRedeemed: ({ code = "" }) => ({ code }),
  deleteAll: none,
  deleteFilePermanently: file,
  deleteFolderPermanently: directory,
  deleteUnfinished: none,
  deleteVersioned: none,
  emailChangeAttempt: none,
  emailChanged: none,
  failedLogin: none,
  fileLinkEdited: file,
  fileMetadataChanged: file,
  fileMoved: file,
  fileRenamed: file,
  fileRestored: file,
  fileRm: file,
  fileShared: file,
  fileTrash: file,
  fileUploaded: file,
  fileVersioned: file,
  folderColorChanged: directory,
  folderLinkEdited: none,
  folderMetadataChanged: directory,
  folderMoved: directory,
  folderRenamed: directory,
  folderRestored: directory,
  folderShared: directory,
  folderTrash: directory,
  itemFavorite: file,
  login: none,
  passwordChanged: none,
  // Incoming shares name the person who shared, while the outgoing ones below name the receiver.
  // Both fill the same email placeholder.
  removedSharedInItems: ({ sharerEmail = "" }) => ({ email: sharerEmail }),
  removedSharedOutItems: ({ receiverEmail = "" }) => ({ email: receiverEmail }),
  requestAccountDeletion: none,
  subFolderCreated: directory,
  trashEmptied: none,
  versionedFileRestored: file
} satisfies Record<string, Placeholders>
