import { exportTextFile } from "@/core/services/exportTextFile"
import { t } from "@/core/text/i18n"
import { sanitizeFileName } from "@/core/utils/fileNames"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { convertNoteContent } from "@/sdk/notes/markup/convert"
import type { NoteRecord } from "@/worker/records"
import { noteSaver } from "./saver/noteSaver"

/** The number of bytes that must stay free on the device after an export. */
const RESERVED_SPACE = 1_048_576
/** The longest title in a file name. File systems allow 255 bytes, and a number and the extension are still added. */
const MAX_NAME_LENGTH = 240

interface ExportNote {
  note: NoteRecord
  disableLoader?: boolean
  /** If set, the file is kept and its path is returned instead of being shared. */
  returnFilePath?: boolean
  fileName?: string
}

/** Writes a note into a plain text file and hands that to the share sheet. */
export async function exportNote({
  note,
  disableLoader,
  returnFilePath,
  fileName = `${baseNameOf(note)}.txt`
}: ExportNote): Promise<string | null> {
  const path = await exportTextFile({
    name: fileName,
    mime: "text/plain",
    disableLoader,
    disableSharing: returnFilePath,
    async getText() {
      const text = await fetchPlainText(note.uuid)
      if ((await files.freeSpace()) <= text.length + RESERVED_SPACE) throw new Error(t("errors.notEnoughDiskSpace"))
      return text
    }
  })
  return returnFilePath ? path : null
}

/** One file name for each note. Later notes whose name is taken are numbered. */
export function exportFileNames(notes: NoteRecord[]): string[] {
  const taken = new Set<string>()
  return notes.map(note => {
    const base = baseNameOf(note)
    let name = `${base}.txt`
    // Compare names in lower case, because some file systems ignore case.
    for (let number = 2; taken.has(name.toLowerCase()); number++) name = `${base}_${number}.txt`
    taken.add(name.toLowerCase())
    return name
  })
}

const baseNameOf = ({ title }: NoteRecord): string => sanitizeFileName(title.slice(0, MAX_NAME_LENGTH))

async function fetchPlainText(uuid: string): Promise<string> {
  await noteSaver.settle(uuid)
  const { content, type } = await nodeWorker.proxy("fetchNoteContent", { uuid })
  const text = convertNoteContent({ content, from: type, to: "text" })
  if (type !== "checklist") return text
  return text
    .split("\n")
    .map(row => row.trim())
    .filter(row => row !== "")
    .join("\n")
}
