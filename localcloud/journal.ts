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

/** The types of entries in an account's event log. */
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

/** The details of a log entry. Names and metadata stay encrypted, as they were on the item. */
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

/** Records a deletion, so that a retry after a lost response succeeds while an unknown UUID is still refused. */
export const recordDeletion = (db: Database, uuid: string, account: number): number =>
  db.run("INSERT OR IGNORE INTO gone (uuid, account) VALUES (?, ?)", uuid, account)

export const wasDeleted = (db: Database, uuid: string, account: number): boolean =>
  db.one("SELECT 1 FROM gone WHERE uuid = ? AND account = ?", uuid, account) !== undefined

/** Lets the deletion of a missing record succeed if it was deleted before, and refuses it otherwise. */
export function requireAlreadyDeleted(db: Database, uuid: string, account: number): void {
  if (!wasDeleted(db, uuid, account)) refuse("not_found")
}
