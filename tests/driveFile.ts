import { uuidOf } from "./uuidOf"
import type { DriveFile } from "@/worker/records"

/** Returns a file record for tests that mock the worker. Its UUID is derived from its name. */
export const driveFile = (name: string, fields: Partial<DriveFile> = {}): DriveFile => ({
  type: "file",
  uuid: uuidOf(name),
  name,
  parent: "p",
  size: 1,
  mime: "text/plain",
  key: "k",
  bucket: "b",
  region: "r",
  chunks: 1,
  version: 1,
  lastModified: 1,
  timestamp: 1,
  isShared: false,
  selected: false,
  ...fields
})
