/*
 * Keeps the search hashes that clients send for their files and folders, and finds the items that
 * match at least one given hash. Incoming hashes are shortened by the same function when adding
 * and when searching, so the two sides can be compared. An item's hashes sit end to end in one
 * binary value, which addHashes splits, extends and writes back.
 */
import { hash } from "node:crypto"
import { type Database } from "../database"
import { id, listOf, oneOf, record, text } from "../fields"
import { groupBy } from "../groupBy"
import { findItem, refuseMissing } from "../items"
import { wasDeleted } from "../journal"
import { type Area, post } from "../route"

/** Shortens a client's search hash to `HASH_BYTES` bytes, returned as hex. */
const shortHash = (sent: string): string => hash("md5", sent)
/**
 * The length of an MD5 digest, or 32 hex digits. Stored values are cut at this width, so changing
 * it or the algorithm makes existing entries unreadable.
 */
const HASH_BYTES = 16

/**
 * The trigger fires for every deleted item, so code that deletes items need not know about this
 * table. In search/find, the recursive query climbs from an item's parent to the top. For an item
 * in B inside A, B has depth 0 and A depth 1, and the descending order gives A, then B.
 */
export const search: Area = {
  // An item's hashes are concatenated in one row. Inserting a row per hash would block the server on every upload.
  schema: `
    CREATE TABLE searchEntries (
      uuid TEXT PRIMARY KEY,
      owner INTEGER NOT NULL REFERENCES accounts,
      hashes BLOB NOT NULL
    );
    CREATE INDEX searchEntriesOfOwner ON searchEntries (owner);
    CREATE TRIGGER searchEntriesDeleted AFTER DELETE ON items BEGIN
      DELETE FROM searchEntries WHERE uuid = OLD.uuid;
    END;
  `,
  routes: [
    post(
      "search/add",
      { items: listOf(record({ hash: text, uuid: id, type: oneOf("file", "directory") }), 10_000) },
      ({ me, db }, { items }) => {
        // Grouping means that an item's value is read and written once, even if the request holds
        // many hashes for it.
        for (const [uuid, entries] of groupBy(items, "uuid")) {
          // Clients say directory where the items table says folder. The first entry decides for
          // the whole group.
          const type = entries[0]?.type === "directory" ? "folder" : "file"
          if (findItem(db, me, type, uuid))
            addHashes(
              db,
              me.id,
              uuid,
              entries.map(entry => shortHash(entry.hash))
            )
          // Items that were deleted while the client was still indexing them are skipped.
          else if (!wasDeleted(db, uuid, me.id)) refuseMissing(type)
        }
      }
    ),

    post("search/find", { hashes: listOf(text) }, ({ me, db }, { hashes }) => ({
      items: db
        .all<{ trash: number; versioned: number; metadataPath: string }>(
          `SELECT uuid, iif(type = 'folder', 'directory', 'file') AS type, metadata, parent, timestamp, favorited, color,
             chunks, region, bucket, version, trash, current = 0 AS versioned,
             (WITH RECURSIVE up (metadata, parent, depth) AS (
                SELECT metadata, parent, 0 FROM items AS folder WHERE folder.uuid = items.parent
                UNION ALL
                SELECT folder.metadata, folder.parent, depth + 1 FROM up JOIN items AS folder ON folder.uuid = up.parent
              ) SELECT json_group_array(metadata ORDER BY depth DESC) FROM up) AS metadataPath
           FROM searchEntries JOIN items USING (uuid)
           WHERE searchEntries.owner = ? AND EXISTS (SELECT 1 FROM json_each(?) WHERE instr(hashes, unhex(value)))`,
          me.id,
          JSON.stringify(hashes.map(shortHash))
        )
        .map(item => ({
          ...item,
          trash: item.trash !== 0,
          versioned: item.versioned === 1,
          metadataPath: JSON.parse(item.metadataPath) as unknown
        }))
    }))
  ]
}

/** Adds search hashes to an item. Those of earlier names are kept, and duplicates are skipped. */
function addHashes(db: Database, owner: number, uuid: string, added: string[]): void {
  // Undefined if the item has no entry yet. The loop below then does not run, and all hashes count
  // as new.
  const present = db.one<{ hashes: Buffer }>("SELECT hashes FROM searchEntries WHERE uuid = ?", uuid)?.hashes
  const known = new Set<string>()
  for (let start = 0; present && start < present.length; start += HASH_BYTES) {
    // toString gives lowercase hex, the same form shortHash returns, so both can be compared as
    // strings. A value of 48 bytes is read at 0, 16 and 32.
    known.add(present.toString("hex", start, start + HASH_BYTES))
  }
  // The Set drops repeats within the request, the filter those already stored. With A stored and
  // A, B, B sent, only B remains.
  const fresh = [...new Set(added)].filter(each => !known.has(each))
  if (fresh.length === 0) return
  // New hashes go at the end, which keeps the boundaries at multiples of 16: 48 stored bytes and
  // two new hashes make 80.
  const hashes = Buffer.concat([present ?? Buffer.alloc(0), Buffer.from(fresh.join(""), "hex")])
  // An existing row gets the combined value and keeps its owner.
  db.run(
    "INSERT INTO searchEntries VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET hashes = excluded.hashes",
    uuid,
    owner,
    hashes
  )
}
