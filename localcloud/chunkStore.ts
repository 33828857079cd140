import { randomUUID } from "node:crypto"
import * as fs from "node:fs"
import { mkdirSync, readdirSync, renameSync, rmSync } from "node:fs"
import { join } from "node:path"
import { promisify } from "node:util"

// The callback API transfers a 1 MiB chunk in one step, whereas "fs/promises" needs two.
const readFile = promisify(fs.readFile)
const writeFile = promisify(fs.writeFile)

/** Chunk rows are deleted with their file or upload. Their bytes are removed after the transaction has committed. */
export const chunksSchema = `
  CREATE TABLE chunks (
    uuid TEXT NOT NULL,
    number INTEGER NOT NULL,
    bytes INTEGER NOT NULL,
    PRIMARY KEY (uuid, number)
  ) WITHOUT ROWID;
  CREATE TABLE droppedChunks (uuid TEXT NOT NULL, number INTEGER NOT NULL);
  CREATE TRIGGER chunkDropped AFTER DELETE ON chunks BEGIN
    INSERT INTO droppedChunks VALUES (OLD.uuid, OLD.number);
  END;
`

export const chunkName = ({ uuid, number }: { uuid: string; number: number }): string => `${uuid}.${number}`

/** Stores the bytes of encrypted chunks by name. The database records which chunks are valid. */
export interface ChunkStore {
  /** Writes the bytes to a temporary location. They become readable after `moveIntoPlace`. */
  write(name: string, bytes: Buffer): Promise<WrittenChunk>
  read(name: string): Promise<Buffer>
  remove(names: Iterable<string>): void
  names(): string[]
}

/** A chunk that is written but not yet stored. Both methods are synchronous, so they can run inside a transaction. */
export interface WrittenChunk {
  moveIntoPlace(): void
  drop(): void
}

export function chunksInMemory(): ChunkStore {
  const chunks = new Map<string, Buffer>()
  return {
    write: async (name, bytes) => ({ moveIntoPlace: () => void chunks.set(name, bytes), drop: () => {} }),
    async read(name) {
      const bytes = chunks.get(name)
      if (!bytes) throw new Error("There is no such chunk.")
      return bytes
    },
    remove: names => {
      for (const name of names) chunks.delete(name)
    },
    names: () => [...chunks.keys()]
  }
}

export function chunksInFolder(folder: string): ChunkStore {
  mkdirSync(folder, { recursive: true })
  const remove = (name: string) => rmSync(join(folder, name), { force: true })
  return {
    async write(name, bytes) {
      const temporaryPath = `${name}.${randomUUID()}.part`
      try {
        await writeFile(join(folder, temporaryPath), bytes)
      } catch (error) {
        remove(temporaryPath)
        throw error
      }
      return {
        moveIntoPlace: () => renameSync(join(folder, temporaryPath), join(folder, name)),
        drop: () => remove(temporaryPath)
      }
    },
    read: name => readFile(join(folder, name)),
    remove: names => {
      for (const name of names) remove(name)
    },
    names: () => readdirSync(folder)
  }
}
