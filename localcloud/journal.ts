import { randomUUID } from "node:crypto"
import { type Database } from "./database"
import { refuse } from "./refusal"

export const journalSchema = `
  CREATE TABLE events (
    uuid TEXT PRIMARY KEY,
    account INTEGER NOT NULL REFERENCES accounts,
    type TEXT NOT NULL,
    timestamp INTEGER NOT NULL,
    info TEXT NOT NULL
  );
  CREATE INDEX eventsOfAccount ON events (account, timestamp);
  CREATE TABLE mails (
    uuid TEXT PRIMARY KEY,
    email TEXT NOT NULL,
    subject TEXT NOT NULL,
    timestamp INTEGER NOT NULL
  );
  CREATE TABLE gone (
    uuid TEXT NOT NULL,
    account INTEGER NOT NULL,
    PRIMARY KEY (uuid, account)
  ) WITHOUT ROWID;
`

/** What the account's event log can hold. */
export type EventType =
  | "baseFolderCreated"
  | "login"
  | "failedLogin"
  | "passwordChanged"
  | "emailChangeAttempt"
  | "emailChanged"
  | "2faEnabled"
  | "2faDisabled"
  | "requestAccountDeletion"
  | "deleteAll"
  | "deleteVersioned"
  | "fileUploaded"
  | "fileVersioned"
  | "fileRenamed"
  | "fileMetadataChanged"
  | "fileMoved"
  | "fileTrash"
  | "fileRestored"
  | "deleteFilePermanently"
  | "versionedFileRestored"
  | "fileLinkEdited"
  | "subFolderCreated"
  | "folderRenamed"
  | "folderMetadataChanged"
  | "folderMoved"
  | "folderColorChanged"
  | "folderTrash"
  | "folderRestored"
  | "deleteFolderPermanently"
  | "folderLinkEdited"
  | "trashEmptied"
  | "itemFavorite"
  | "fileShared"
  | "folderShared"
  | "removedSharedInItems"
  | "removedSharedOutItems"

/** Texts are sealed, as the item had them. */
export interface EventInfo {
  metadata?: string
  oldMetadata?: string
  name?: string
  oldName?: string
  receiverEmail?: string
  sharerEmail?: string
  value?: 0 | 1
}

export const writeEvent = (db: Database, timestamp: number, account: number, type: EventType, info: EventInfo): void =>
  db.insert("events", { uuid: randomUUID(), account, type, timestamp, info: JSON.stringify(info) })

export const writeMail = (db: Database, timestamp: number, email: string, subject: string): void =>
  db.insert("mails", { uuid: randomUUID(), email, subject, timestamp })

/** A deletion whose answer was lost comes again: it must succeed, while an unknown UUID is refused. */
export const rememberGone = (db: Database, uuid: string, account: number): number =>
  db.run("INSERT OR IGNORE INTO gone (uuid, account) VALUES (?, ?)", uuid, account)

export const isGone = (db: Database, uuid: string, account: number): boolean =>
  db.one("SELECT 1 FROM gone WHERE uuid = ? AND account = ?", uuid, account) !== undefined

/** For a deletion whose record cannot be found. */
export function succeedIfGone(db: Database, uuid: string, account: number): void {
  if (!isGone(db, uuid, account)) refuse("not_found")
}
