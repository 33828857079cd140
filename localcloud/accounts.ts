import { hash, randomBytes, timingSafeEqual } from "node:crypto"
import { type Database } from "./database"
import { refuse } from "./refusal"

export const accountsSchema = `
  CREATE TABLE accounts (
    id INTEGER PRIMARY KEY,
    email TEXT NOT NULL UNIQUE,
    confirmed INTEGER NOT NULL,
    password TEXT NOT NULL,
    authVersion INTEGER NOT NULL,
    salt TEXT NOT NULL,
    baseFolder TEXT NOT NULL,
    masterKeys TEXT NOT NULL DEFAULT '',
    dek TEXT NOT NULL DEFAULT '',
    publicKey TEXT NOT NULL DEFAULT '',
    privateKey TEXT NOT NULL DEFAULT '',
    didExportMasterKeys INTEGER NOT NULL DEFAULT 0,
    twoFactorKey TEXT NOT NULL,
    twoFactorEnabled INTEGER NOT NULL DEFAULT 0,
    recoveryKeys TEXT NOT NULL DEFAULT '',
    versioningEnabled INTEGER NOT NULL DEFAULT 1,
    loginAlertsEnabled INTEGER NOT NULL DEFAULT 0,
    nickName TEXT NOT NULL DEFAULT '',
    avatarURL TEXT NOT NULL DEFAULT '',
    personal TEXT NOT NULL DEFAULT '{}',
    appearOffline INTEGER NOT NULL DEFAULT 0,
    lastActive INTEGER NOT NULL DEFAULT 0
  );
  CREATE TABLE formerEmails (
    email TEXT PRIMARY KEY,
    account INTEGER NOT NULL REFERENCES accounts
  );
  CREATE TABLE apiKeys (
    hash TEXT PRIMARY KEY,
    account INTEGER NOT NULL REFERENCES accounts,
    ended INTEGER NOT NULL DEFAULT 0
  );
  CREATE INDEX apiKeysOfAccount ON apiKeys (account);
`

/** A row of the accounts table. Boolean columns hold 1 or 0. */
export interface Account {
  id: number
  email: string
  confirmed: number
  password: string
  authVersion: number
  salt: string
  baseFolder: string
  masterKeys: string
  dek: string
  publicKey: string
  privateKey: string
  didExportMasterKeys: number
  twoFactorKey: string
  twoFactorEnabled: number
  recoveryKeys: string
  versioningEnabled: number
  loginAlertsEnabled: number
  nickName: string
  avatarURL: string
  /** The nine personal details as JSON. Fields without a value are omitted. */
  personal: string
  appearOffline: number
  lastActive: number
}

/** Trims and lowercases an email address, so that it matches however the user typed it. */
export const normalizeEmail = (email: string): string => email.trim().toLowerCase()

export const isEmail = (email: string): boolean => /^[^\s@]+@[^\s@]+$/.test(email)

export const accountByEmail = (db: Database, email: string): Account | undefined =>
  db.one("SELECT * FROM accounts WHERE email = ?", normalizeEmail(email))

export const accountById = (db: Database, id: number): Account | undefined =>
  db.one("SELECT * FROM accounts WHERE id = ?", id)

export function newAPIKey(db: Database, account: number): string {
  const key = randomBytes(32).toString("hex")
  db.insert("apiKeys", { hash: sha256(key), account })
  return key
}

export const revokeAPIKeys = (db: Database, account: number): number =>
  db.run("UPDATE apiKeys SET ended = 1 WHERE account = ? AND ended = 0", account)

/** Returns the account that an API key belongs to, even if the key has been revoked (`ended`). */
export const findAccountByKey = (db: Database, key: string): (Account & { ended: number }) | undefined =>
  db.one("SELECT accounts.*, ended FROM apiKeys JOIN accounts ON accounts.id = account WHERE hash = ?", sha256(key))

export function authenticateKey(db: Database, key: string): Account {
  if (key === "") refuse("invalid_api_key")
  const holder = findAccountByKey(db, key) ?? refuse("api_key_not_found")
  return holder.ended ? refuse("invalid_api_key") : holder
}

/** Salts and hashes a password. Clients send a derived password, so a slow hash would only slow down the tests. */
export function hashPassword(password: string): string {
  const salt = randomBytes(16).toString("hex")
  return `${salt}.${sha256(salt + password)}`
}

export function verifyPassword(account: Account, password: string): boolean {
  const [salt = "", sealed = ""] = account.password.split(".")
  return timingSafeEqual(Buffer.from(sha256(salt + password)), Buffer.from(sealed))
}

const sha256 = (value: string): string => hash("sha256", value)
