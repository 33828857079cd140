/*
 * Receives files as encrypted chunks, turns complete uploads into items and serves the chunks
 * again. The first chunk opens an upload, which fixes the owner, folder and key for the chunks
 * that follow; each chunk is stored as a file and recorded with its length in the database. The
 * closing request compares these records with the number of chunks that the client claims before
 * it creates the item. Empty files skip the chunks and are created at once. Requests that are
 * repeated after the file exists are recognized and create nothing new.
 */
import { webcrypto } from "node:crypto"
import { chunkName } from "../chunkStore"
import { id, optional, text, unsignedInt, unsignedIntString } from "../fields"
import {
  findRetriedCreation,
  type Item,
  itemWithName,
  refuseMissing,
  requireActiveItem,
  sealedName,
  storageOf
} from "../items"
import { refuse, refuseField } from "../refusal"
import { type AccountCall, type Area, download, post, upload } from "../route"

/** The number of bytes that encryption adds to each chunk. */
const CIPHER_BYTES = 28
/**
 * One MiB of content plus the 28 added bytes makes 1,048,604.
 */
const MAX_CHUNK_BYTES = 1024 ** 2 + CIPHER_BYTES

const MINUTE = 60 * 1000
/** How long an unfinished upload can be resumed after its last chunk. */
const UPLOAD_TTL_MS = 24 * 60 * MINUTE

/** Derives a file's bucket from its UUID, so that a download with another file's bucket fails. */
const storageLocation = (uuid: string) => ({ bucket: `shelf-${uuid.slice(0, 4)}`, region: "local-1" })

const fileFields = {
  uuid: id,
  name: text,
  nameHashed: text,
  size: text,
  mime: text,
  metadata: text,
  version: unsignedInt
}

/**
 * The trigger runs for finished and abandoned uploads alike. It deletes the chunk records only if
 * no item has the upload's UUID.
 */
export const uploads: Area = {
  schema: `
    CREATE TABLE uploads (
      uuid TEXT PRIMARY KEY,
      owner INTEGER NOT NULL REFERENCES accounts,
      parent TEXT NOT NULL,
      uploadKey TEXT NOT NULL,
      lastChunk INTEGER NOT NULL
    );
    CREATE TRIGGER uploadDropped AFTER DELETE ON uploads
    WHEN NOT EXISTS (SELECT 1 FROM items WHERE uuid = OLD.uuid) BEGIN
      DELETE FROM chunks WHERE uuid = OLD.uuid;
    END;
  `,
  routes: [
    upload(
      "file/upload/chunk",
      { uuid: id, index: unsignedIntString, parent: id, uploadKey: text, hash: optional(text) },
      async ({ me, chunks, transact }, { uuid, index, parent, uploadKey, hash }, bytes) => {
        // A file without content has no chunks at all and is created through "upload/empty".
        if (bytes.length === 0 || bytes.length > MAX_CHUNK_BYTES) {
          refuse("invalid_request", `Invalid request: a chunk has 1 to ${MAX_CHUNK_BYTES} bytes.`)
        }
        const chunk = { uuid, number: Number(index) }
        // Writing and hashing run side by side, before the transaction begins. The written bytes
        // stay provisional until `moveIntoPlace`.
        const [written, sum] = await Promise.all([
          chunks.write(chunkName(chunk), bytes),
          hash === undefined ? undefined : sha512(bytes)
        ])
        try {
          // Without a hash in the request both sides are undefined and the check passes. The
          // computed sum is lower-case hex, so the client's hash has to be too.
          if (hash !== sum) refuse("chunk_damaged")
          transact(call => {
            // A delayed duplicate of a chunk can arrive after the upload has finished. Discard it.
            if (!continueUpload({ ...call, me }, uuid, parent, uploadKey)) return written.drop()
            // A chunk that is sent again replaces its recorded length, so it is not counted twice
            // when the upload is completed.
            call.db.run(
              "INSERT INTO chunks VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET bytes = excluded.bytes",
              uuid,
              chunk.number,
              bytes.length
            )
            // Comes last, so that a refusal or a failed insert leaves a chunk stored earlier under
            // this name untouched.
            written.moveIntoPlace()
          })
        } catch (error) {
          written.drop()
          throw error
        }
        return storageLocation(uuid)
      }
    ),

    // There is no ownership check, because receivers of shares and visitors of links download the owner's chunks.
    download(
      "file/download/chunk",
      { uuid: id, bucket: text, region: text, chunk: unsignedIntString },
      async ({ db, chunks }, { uuid, bucket, region, chunk }) => {
        const number = Number(chunk)
        // The join requires an item, so the chunks of an unfinished upload cannot be downloaded.
        const found = db.one(
          "SELECT 1 FROM chunks JOIN items USING (uuid) WHERE uuid = ? AND number = ? AND bucket = ? AND region = ?",
          uuid,
          number,
          bucket,
          region
        )
        if (!found) refuseMissing("file")
        // The chunk can disappear between the query and the read, so a failed read is reported as
        // a missing file.
        return chunks.read(chunkName({ uuid, number })).catch(() => refuseMissing("file"))
      }
    ),

    post(
      "upload/done",
      { ...fileFields, chunks: unsignedInt, rm: text, uploadKey: text },
      (call, { uploadKey, chunks, ...file }) => {
        const { me, db, now } = call
        // Has to come before the search for the upload, whose row is gone once the file exists. A
        // retry gets the same number of chunks as the first request.
        const before = findRetriedCreation(db, me, "file", file.uuid)
        if (before) return { chunks: before.chunks }
        // An upload past its time is refused even if its row is still there, because old rows are
        // only cleared when another upload begins.
        const { parent } =
          db.one<Upload>(
            "SELECT * FROM uploads WHERE uuid = ? AND owner = ? AND uploadKey = ? AND lastChunk >= ?",
            file.uuid,
            me.id,
            uploadKey,
            now - UPLOAD_TTL_MS
          ) ?? refuse("upload_incomplete")
        // The count and the highest number together show that no chunk is missing: chunks 0, 1 and
        // 3 give a count of 3 but an end of 4. The sum leaves out the encryption overhead, so
        // chunks of 1,048,604 and 128 bytes count as 1,048,676. Without any chunks `end` is null,
        // and the comparison below fails even for a claimed number of 0.
        const stored = db.one<{ count: number; end: number; bytes: number }>(
          `SELECT count(*) AS count, max(number) + 1 AS "end", sum(max(bytes - ${CIPHER_BYTES}, 0)) AS bytes
           FROM chunks WHERE uuid = ?`,
          file.uuid
        )
        if (stored?.count !== chunks || stored.end !== chunks) refuse("upload_incomplete")
        // Filling the storage exactly to its limit is allowed.
        if (storageOf(db, me).storage + stored.bytes > call.settings.maxStorage) refuse("storage_full")
        addFile(call, { ...file, parent, chunks, bytes: stored.bytes })
        // Must follow `addFile`: without an item, the trigger would delete the chunk records of
        // the new file.
        db.run("DELETE FROM uploads WHERE uuid = ?", file.uuid)
        return { chunks }
      }
    ),

    post("upload/empty", { ...fileFields, parent: id }, (call, file) => {
      if (!findRetriedCreation(call.db, call.me, "file", file.uuid))
        addFile(call, { ...file, rm: "", chunks: 0, bytes: 0 })
      return { chunks: 0 }
    })
  ]
}

interface Upload {
  owner: number
  parent: string
  uploadKey: string
  lastChunk: number
}

/** Finds or creates the upload that a chunk belongs to. Returns false if the upload has already finished. */
function continueUpload({ me, db, now }: AccountCall, uuid: string, parent: string, uploadKey: string): boolean {
  const upload = db.one<Upload>("SELECT * FROM uploads WHERE uuid = ?", uuid)
  // A missing upload can mean a first chunk or a finished file; only an existing item tells them
  // apart.
  if (!upload && findRetriedCreation(db, me, "file", uuid)) return false
  // Repeated for each chunk, because the folder can change while the upload is running.
  requireActiveItem(db, me, "folder", parent)
  if (!upload) {
    // Starting an upload also clears those that have expired, so no timer is needed.
    db.run("DELETE FROM uploads WHERE lastChunk < ?", now - UPLOAD_TTL_MS)
    db.insert("uploads", { uuid, owner: me.id, parent, uploadKey, lastChunk: now })
    return true
  }
  if (upload.owner !== me.id) refuse("forbidden")
  if (upload.parent !== parent) refuseField("parent", "the same for all chunks of a file")
  if (upload.uploadKey !== uploadKey) refuseField("uploadKey", "the same for all chunks of a file")
  // Saves a write for most chunks of a fast upload: with chunks at 0, 30 and 61 seconds, only the
  // last one updates the row. The recorded time can therefore lag by up to a minute, and the
  // upload expires that much earlier.
  if (now - upload.lastChunk > MINUTE) db.run("UPDATE uploads SET lastChunk = ? WHERE uuid = ?", now, uuid)
  return true
}

/**
 * `size` is the client's text and is stored as sent, while `bytes` is the length of the content as
 * counted from the chunks.
 */
interface NewFile {
  uuid: string
  parent: string
  name: string
  nameHashed: string
  size: string
  mime: string
  metadata: string
  version: number
  rm: string
  chunks: number
  bytes: number
}

/** Creates a file. An existing file of the same name becomes an old version, or is deleted if versioning is off. */
function addFile({ me, db, now, log }: AccountCall, file: NewFile): void {
  // Checked again on completion, since the folder may have changed after the last chunk.
  requireActiveItem(db, me, "folder", file.parent)
  // The search has to precede the insert, or it could find the new file itself.
  const former: Item | undefined = itemWithName(db, { ...file, type: "file" })
  if (former && me.versioningEnabled) db.run("UPDATE items SET current = 0 WHERE uuid = ?", former.uuid)
  else if (former) db.run("DELETE FROM items WHERE uuid = ?", former.uuid)
  // All versions carry the UUID of the first: if A is replaced by B and B by C, both B and C have
  // the lineage A. The favorite mark is handed on as well, even when the former file was deleted.
  db.insert("items", {
    ...file,
    ...storageLocation(file.uuid),
    owner: me.id,
    type: "file",
    timestamp: now,
    lineage: former?.lineage ?? file.uuid,
    favorited: former?.favorited ?? 0
  })
  if (former) log(me.id, "fileVersioned", sealedName(former))
  log(me.id, "fileUploaded", { metadata: file.metadata })
}

/** Hashes off the main thread, so that other requests are not blocked. */
const sha512 = async (bytes: Buffer): Promise<string> =>
  Buffer.from(await webcrypto.subtle.digest("SHA-512", bytes)).toString("hex")
