/** Events that the platform sends under two names, such as "file-rename" and "fileRename". */
const OLD_AND_NEW = [
  "new-event",
  "file-rename",
  "file-archive-restored",
  "file-new",
  "file-move",
  "file-trash",
  "file-archived",
  "file-restore",
  "folder-rename",
  "folder-trash",
  "folder-move",
  "folder-sub-created",
  "folder-restore",
  "folder-color-changed",
  "trash-empty"
]
const OLD = ["file-deleted-permanent", "item-favorite"]
const NEW = [
  "passwordChanged",
  "contactRequestReceived",
  "chatMessageNew",
  "chatTyping",
  "chatMessageDelete",
  "chatMessageEmbedDisabled",
  "chatMessageEdited",
  "chatConversationNameEdited",
  "chatConversationDeleted",
  "chatConversationParticipantLeft",
  "chatConversationParticipantNew",
  "chatConversationsNew",
  "noteContentEdited",
  "noteArchived",
  "noteDeleted",
  "noteTitleEdited",
  "noteParticipantPermissions",
  "noteRestored",
  "noteParticipantRemoved",
  "noteParticipantNew",
  "noteNew"
]

const newName = (name: string): string => name.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase())

/** Maps the platform's event names to the types that listeners receive. */
export const EVENT_TYPES: ReadonlyMap<string, string> = new Map(
  [...OLD_AND_NEW, ...OLD_AND_NEW.map(newName), ...OLD, ...NEW].map(name => [name, newName(name)])
)

/** Event types that have no payload. */
export const WITHOUT_DATA = ["trashEmpty", "passwordChanged"]
