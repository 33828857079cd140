import {
  type CloudFileMetadata,
  type CloudFolderMetadata,
  readFileMetadata,
  readFolderMetadata,
  UNREADABLE_FILE,
  UNREADABLE_FOLDER
} from "./records"

/** An entry of the account's log as the platform keeps it. Which fields `info` has depends on the type. */
export interface SealedEvent {
  uuid: string
  type: string
  timestamp: number
  info: SealedEventInfo
}

interface SealedEventInfo {
  metadata?: string
  oldMetadata?: string
  name?: string
  oldName?: string
  receiverEmail?: string
  sharerEmail?: string
  code?: string
  value?: number
}

export interface OpenedEvent extends SealedEvent {
  info: SealedEventInfo & {
    metadataDecrypted?: CloudFileMetadata
    oldMetadataDecrypted?: CloudFileMetadata
    nameDecrypted?: CloudFolderMetadata
    oldNameDecrypted?: CloudFolderMetadata
  }
}

type Open = (sealed: string) => Promise<string | null>

export async function openEvent(event: SealedEvent, open: Open): Promise<OpenedEvent> {
  const info: OpenedEvent["info"] = { ...event.info }
  if (info.metadata) info.metadataDecrypted = itemOf(await open(info.metadata))
  if (info.oldMetadata) info.oldMetadataDecrypted = itemOf(await open(info.oldMetadata))
  if (info.name) info.nameDecrypted = readFolderMetadata(await open(info.name)) ?? { ...UNREADABLE_FOLDER }
  if (info.oldName) info.oldNameDecrypted = readFolderMetadata(await open(info.oldName)) ?? { ...UNREADABLE_FOLDER }
  return { ...event, info }
}

/** In some events this field holds a folder's metadata, which has only a name. */
const itemOf = (text: string | null): CloudFileMetadata =>
  readFileMetadata(text) ?? { ...UNREADABLE_FILE, ...readFolderMetadata(text) }
