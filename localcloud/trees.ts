import { type Holder } from "./copies"
import { type Database } from "./database"
import { type Item, TREE, treeWith } from "./items"

/**
 * Lists a folder and all its descendants, the folder first. For a holder, it lists only the items that the holder has
 * copies of, with the copies' metadata instead of the owner's.
 */
export function treeOf(db: Database, { lineage }: Item, holder?: Holder) {
  const { tree, rows, metadata, favorited } = sourceFor(holder)
  const values = { lineage, holder: holder ?? null }
  return {
    folders: db.all(
      `${tree} SELECT items.uuid, ${metadata} AS name, iif(depth = 0, 'base', parent) AS parent, timestamp,
         ${favorited} AS favorited, color
       FROM ${rows} WHERE type = 'folder' ORDER BY depth`,
      values
    ),
    files: db.all(
      `${tree} SELECT items.uuid, ${metadata} AS metadata, parent, bytes AS chunksSize, version, chunks, bucket, region,
         timestamp, ${favorited} AS favorited
       FROM ${rows} WHERE type = 'file' AND current = 1 ORDER BY depth`,
      values
    )
  }
}

/** Returns the total size of a folder's descendants and the number of files and folders among them. */
export function sizeOf(db: Database, { lineage }: Item, holder?: Holder) {
  const { tree, rows } = sourceFor(holder)
  return db.one(
    `${tree} SELECT ifnull(sum(bytes), 0) AS size, count(*) FILTER (WHERE type = 'folder') AS folders,
       count(*) FILTER (WHERE type = 'file') AS files
     FROM ${rows} WHERE depth > 0 AND current = 1`,
    { lineage, holder: holder ?? null }
  )
}

const sourceFor = (holder?: Holder) =>
  holder === undefined
    ? { tree: TREE, rows: "tree JOIN items USING (uuid)", metadata: "items.metadata", favorited: "favorited" }
    : {
        tree: treeWith("EXISTS (SELECT 1 FROM copies WHERE copies.uuid = child.uuid AND holder = @holder)"),
        rows: "tree JOIN items USING (uuid) JOIN copies ON copies.uuid = items.uuid AND holder = @holder",
        metadata: "copies.metadata",
        // Never report an item as a favourite here, because the owner's favourites are private.
        favorited: "0"
      }
