import { ConnectionError } from "../api/connectionError"
import type { NoteContentRecord, NoteHistoryRecord, NoteTagRecord, NoteType, SealedNoteRecord } from "../api/notes"
import { withRetries } from "../api/retry"
import { MAX_NOTE_SIZE } from "../constants"
import { InputError } from "../inputError"
import type { OrvexSDK } from "../orvexSDK"
import { decryptedOr } from "../placeholder"
import { Semaphore } from "../semaphore"
import { NO_KEY, SharedKeys } from "../sharedKeys"
import { promiseAllSettledChunked } from "../utils/lists"
import { simpleDate } from "../utils/time"
import { uuidv4 } from "../utils/uuid"
import { asChecklist, convertNoteContent } from "./markup/convert"
import { createNotePreviewFromContentText } from "./preview"

export type { NoteType }

// The platform's records with their texts decrypted.
export type NoteRecord = SealedNoteRecord
export type NoteParticipant = SealedNoteRecord["participants"][number]
export type NoteTag = NoteTagRecord
export type NoteContent = NoteContentRecord
export type NoteHistoryEntry = NoteHistoryRecord

/** A note's content together with its type, which determines the format. A save always sets both. */
export interface NoteText {
  content: string
  type: NoteType
}

type DatedText = NoteText & { editedTimestamp: number }

type Note = { uuid: string }
type Tag = { uuid: string }
type Favorite = { favorite: boolean }
type Participant = Note & { userId: number }
type Permission = { permissionsWrite: boolean }

const RETRY_DELAYS_MS = [500, 1000]

/** Notes, their earlier versions and tags. Each note's texts are sealed with its own key, tags with the master key. */
export class Notes {
  private readonly keys: SharedKeys<SealedNoteRecord>
  private readonly textWrites = new Semaphore()

  constructor(private readonly sdk: OrvexSDK) {
    this.keys = new SharedKeys(sdk, {
      kind: "note",
      list: () => this.api().all(),
      ownerCopy: ({ metadata }) => metadata
    })
  }

  noteKey({ uuid }: Note): Promise<string> {
    return this.keys.find(uuid)
  }

  /** Lists all notes, including archived and trashed ones, except those that the user has left. */
  async all(): Promise<NoteRecord[]> {
    const notes = await this.api().all()
    return Promise.all(notes.filter(note => this.keys.participates(note)).map(note => this.open(note)))
  }

  async archived(): Promise<NoteRecord[]> {
    return (await this.all()).filter(({ archive }) => archive)
  }

  async trashed(): Promise<NoteRecord[]> {
    return (await this.all()).filter(({ trash }) => trash)
  }

  async favorited(): Promise<NoteRecord[]> {
    return (await this.all()).filter(({ favorite }) => favorite)
  }

  async pinned(): Promise<NoteRecord[]> {
    return (await this.all()).filter(({ pinned }) => pinned)
  }

  /** Lists the notes, most recently edited first. */
  async recents(): Promise<NoteRecord[]> {
    return (await this.all()).sort(byLastEdit)
  }

  async get({ uuid }: Note): Promise<NoteRecord> {
    const note = (await this.all()).find(each => each.uuid === uuid)
    if (!note) throw new Error(`Note ${uuid} not found.`)
    return note
  }

  /**
   * Returns the new note's uuid. The title defaults to the current date and time. With `mayExist`, the note can have been
   * created by an earlier run of the app.
   */
  async create({ uuid, title, mayExist }: { uuid?: string; title?: string; mayExist?: boolean } = {}): Promise<string> {
    const note = uuid ?? (await uuidv4())
    const key = await (mayExist ? this.keys.findOrCreate(note) : this.keys.create(note))
    const [metadata, sealedTitle] = await Promise.all([
      this.keys.sealForOwner(key),
      this.crypto().encrypt.noteTitle({ title: title || simpleDate(Date.now()), key })
    ])
    const { publicKey } = this.sdk.config
    await this.write(async api => {
      await api.create({ uuid: note, title: sealedTitle, metadata })
      await this.addParticipant({ uuid: note, contactUUID: "owner", permissionsWrite: true, publicKey })
    })
    return note
  }

  /** Rejects if the content cannot be decrypted. Showing it as empty would let the next edit overwrite it. */
  async content({ uuid }: Note): Promise<NoteContent> {
    const { content, type, hasUnknownType, editedTimestamp, editorId, preview } = await this.api().content({ uuid })
    const opened = content ? await this.openContent(uuid, content, preview) : { content: "", preview: "" }
    return {
      content: type === "checklist" ? asChecklist(opened.content) : opened.content,
      type,
      ...(hasUnknownType && { hasUnknownType }),
      editedTimestamp,
      editorId,
      preview: opened.preview
    }
  }

  /**
   * Replaces the note's text. With `base`, it does so only if that is still the current text, and otherwise returns the
   * one that is. With `editedTimestamp`, the text must not have been replaced since then either, not even by an equal one.
   */
  async edit({
    uuid,
    content,
    type,
    base,
    editedTimestamp
  }: Note & NoteText & { base?: NoteText; editedTimestamp?: number }): Promise<NoteText | null> {
    const isExpected = (current: DatedText) =>
      (!base || isSameText(current, base)) &&
      (editedTimestamp === undefined || current.editedTimestamp === editedTimestamp)
    const { before, after } = await this.replaceText(
      uuid,
      current => (isExpected(current) ? { content, type } : null),
      (api, sealed) => api.contentEdit(sealed)
    )
    return after ? null : before
  }

  async editTitle({ uuid, title }: Note & { title: string }): Promise<void> {
    const key = await this.noteKey({ uuid })
    const sealed = await this.crypto().encrypt.noteTitle({ title, key })
    await this.write(api => api.titleEdit({ uuid, title: sealed }))
  }

  /** Changes the note's type and converts its content line by line. Returns the text before and after. */
  async changeType({ uuid, newType }: Note & { newType: NoteType }): Promise<{ base: NoteText; text: NoteText }> {
    const { before, after } = await this.replaceText(
      uuid,
      ({ content, type }) => ({ content: convertNoteContent({ content, from: type, to: newType }), type: newType }),
      (api, sealed) => api.typeChange(sealed)
    )
    return { base: before, text: after ?? before }
  }

  /** Returns the copy's uuid. Participants, tags and flags such as pinned are not copied. */
  duplicate({ uuid }: Note): Promise<string> {
    return this.write(async api => {
      const [{ content, type }, { title }] = await Promise.all([this.convertibleContent(uuid), this.get({ uuid })])
      const copy = await this.create({ title })
      const sealed = await this.seal(copy, { content, type })
      // Nobody else knows the copy yet, so the same request can be repeated.
      await withRetries(RETRY_DELAYS_MS, () => api.typeChange(sealed))
      return copy
    })
  }

  /** Deletes the note permanently. */
  delete({ uuid }: Note): Promise<void> {
    return this.write(api => api.delete({ uuid }))
  }

  archive({ uuid }: Note): Promise<void> {
    return this.write(api => api.archive({ uuid }))
  }

  trash({ uuid }: Note): Promise<void> {
    return this.write(api => api.trash({ uuid }))
  }

  /** Restores the note from the archive or the trash. */
  restore({ uuid }: Note): Promise<void> {
    return this.write(api => api.restore({ uuid }))
  }

  favorite({ uuid, favorite }: Note & Favorite): Promise<void> {
    return this.api().favorite({ uuid, favorite })
  }

  pin({ uuid, pin }: Note & { pin: boolean }): Promise<void> {
    return this.api().pinned({ uuid, pinned: pin })
  }

  /** Returns earlier versions, skipping those that cannot be decrypted. */
  async history({ uuid }: Note): Promise<NoteHistoryEntry[]> {
    const [key, entries] = await Promise.all([this.noteKey({ uuid }), this.api().history({ uuid })])
    const { decrypt } = this.crypto()
    return promiseAllSettledChunked(
      entries
        .filter(({ content, preview }) => content && preview)
        .map(async entry => {
          const [content, preview] = await Promise.all([
            decrypt.noteContent({ content: entry.content, key }),
            decrypt.notePreview({ preview: entry.preview, key })
          ])
          return { ...entry, content, preview }
        })
    )
  }

  restoreHistory({ uuid, id }: Note & { id: number }): Promise<void> {
    return this.write(api => api.historyRestore({ uuid, id }))
  }

  /** `contactUUID` is that of an entry in the user's contacts, or "owner" for the user's own participation. */
  addParticipant({
    uuid,
    contactUUID,
    permissionsWrite,
    publicKey
  }: Note & Permission & { contactUUID: string; publicKey: string }): Promise<void> {
    return this.write(async api => {
      const metadata = await this.keys.sealFor(publicKey, await this.noteKey({ uuid }))
      await api.participantsAdd({ uuid, contactUUID, metadata, permissionsWrite })
    })
  }

  removeParticipant({ uuid, userId }: Participant): Promise<void> {
    return this.write(api => api.participantsRemove({ uuid, userId }))
  }

  participantPermissions({ uuid, userId, permissionsWrite }: Participant & Permission): Promise<void> {
    return this.write(api => api.participantsPermissions({ uuid, userId, permissionsWrite }))
  }

  tag({ uuid, tag }: Note & { tag: string }): Promise<void> {
    return this.write(api => api.tag({ uuid, tag }))
  }

  untag({ uuid, tag }: Note & { tag: string }): Promise<void> {
    return this.write(api => api.untag({ uuid, tag }))
  }

  async tags(): Promise<NoteTag[]> {
    return this.allTags({ tags: await this.api().tags() })
  }

  async tagsFavorited(): Promise<NoteTag[]> {
    return (await this.tags()).filter(({ favorite }) => favorite)
  }

  /** Lists the tags, most recently edited first. */
  async tagsRecents(): Promise<NoteTag[]> {
    return (await this.tags()).sort(byLastEdit)
  }

  /** Decrypts the names of the given tags. */
  allTags({ tags }: { tags: NoteTagRecord[] }): Promise<NoteTag[]> {
    const { decrypt } = this.crypto()
    return Promise.all(
      tags.map(async tag => {
        const placeholder = `CANNOT_DECRYPT_NAME_${tag.uuid}`
        const name = await decryptedOr(placeholder, decrypt.noteTagName({ name: tag.name }))
        return { ...tag, name: name || placeholder }
      })
    )
  }

  /** Returns the uuid of the new tag, or of an existing tag with the same name. */
  createTag({ name }: { name: string }): Promise<string> {
    return this.write(async api => {
      const known = await this.findTag(name)
      if (known) return known.uuid
      return (await api.tagsCreate({ name: await this.crypto().encrypt.noteTagName({ name }) })).uuid
    })
  }

  renameTag({ uuid, name }: Tag & { name: string }): Promise<void> {
    return this.write(async api => {
      if (await this.findTag(name)) throw new InputError("name_taken", `Tag with name ${name} already exists.`)
      await api.tagsRename({ uuid, name: await this.crypto().encrypt.noteTagName({ name }) })
    })
  }

  tagFavorite({ uuid, favorite }: Tag & Favorite): Promise<void> {
    return this.api().tagsFavorite({ uuid, favorite })
  }

  deleteTag({ uuid }: Tag): Promise<void> {
    return this.write(api => api.tagsDelete({ uuid }))
  }

  private async open(note: SealedNoteRecord): Promise<NoteRecord> {
    const key = await this.keys.open(note).catch(() => NO_KEY)
    const { decrypt } = this.crypto()
    const placeholder = unreadable(note)
    const [title, preview, tags] = await Promise.all([
      note.title ? decryptedOr(placeholder, decrypt.noteTitle({ title: note.title, key })) : "",
      note.preview ? decryptedOr(placeholder, decrypt.notePreview({ preview: note.preview, key })) : null,
      this.allTags({ tags: note.tags })
    ])
    const isOwner = note.isOwner || note.ownerId === this.sdk.config.userId
    return { ...note, isOwner, title, preview: preview ?? title, tags }
  }

  private async convertibleContent(uuid: string): Promise<NoteContent> {
    const content = await this.content({ uuid })
    if (content.hasUnknownType) throw new Error("This note was written with a newer app, and can only be read.")
    return content
  }

  private async openContent(uuid: string, content: string, preview: string) {
    const key = await this.noteKey({ uuid })
    const { decrypt } = this.crypto()
    const [openedContent, openedPreview] = await Promise.all([
      decrypt.noteContent({ content, key }),
      preview ? decryptedOr(unreadable({ uuid }), decrypt.notePreview({ preview, key })) : ""
    ])
    return { content: openedContent, preview: openedPreview }
  }

  /** Encrypts content and preview. Rejects content that is too long, which a change of type can also produce. */
  private async seal(uuid: string, { content, type }: NoteText) {
    const key = await this.noteKey({ uuid })
    const { encrypt } = this.crypto()
    const [sealedContent, preview] = await Promise.all([
      encrypt.noteContent({ content, key }),
      encrypt.notePreview({ preview: createNotePreviewFromContentText({ content, type }), key })
    ])
    if (sealedContent.length >= MAX_NOTE_SIZE) {
      throw new InputError("too_large", `Encrypted note content size too big, maximum is ${MAX_NOTE_SIZE} bytes.`)
    }
    return { uuid, type, preview, content: sealedContent }
  }

  private async findTag(name: string): Promise<NoteTag | undefined> {
    return (await this.tags()).find(tag => tag.name === name)
  }

  /** Runs the work under the notes write lock. Calls may be nested. */
  private write<Result>(work: (api: ReturnType<Notes["api"]>) => Promise<Result>): Promise<Result> {
    return this.sdk._locks.notesWrite.hold(() => work(this.api()))
  }

  /**
   * Reads the note and replaces its text, unless `change` returns null for the current one. After a connection error it
   * reads the note again, because repeating the request blindly could overwrite what somebody else has written since.
   */
  private replaceText(
    uuid: string,
    change: (current: DatedText) => NoteText | null,
    send: (api: ReturnType<Notes["api"]>, sealed: Awaited<ReturnType<Notes["seal"]>>) => Promise<unknown>
  ): Promise<{ before: NoteText; after: NoteText | null }> {
    // The lock keeps out other devices, but not another call on this one.
    return this.textWrites.hold(() =>
      this.write(async api => {
        const read = await this.text(uuid)
        const before: NoteText = { content: read.content, type: read.type }
        const after = change(read)
        if (!after) return { before, after }
        const sealed = await this.seal(uuid, after)
        let isRepeated = false
        await withRetries(RETRY_DELAYS_MS, async () => {
          if (isRepeated) {
            const current = await this.text(uuid)
            if (isSameText(current, after)) return
            // Nobody knows whether the failed request was carried out before the text changed, maybe back to what it was.
            const isUnchanged = current.editedTimestamp === read.editedTimestamp && isSameText(current, read)
            if (!isUnchanged) throw new ConnectionError()
          }
          isRepeated = true
          await send(api, sealed)
        })
        return { before, after }
      })
    )
  }

  private async text(uuid: string): Promise<DatedText> {
    const { content, type, editedTimestamp } = await this.convertibleContent(uuid)
    return { content, type, editedTimestamp }
  }

  private api() {
    return this.sdk.api(3).notes()
  }

  /** Returns the crypto functions of the next worker. They are not cached, because workers are assigned round-robin. */
  private crypto() {
    return this.sdk.getWorker().crypto
  }
}

const isSameText = (a: NoteText, b: NoteText): boolean => a.type === b.type && a.content === b.content

const unreadable = ({ uuid }: Note): string => `CANNOT_DECRYPT_TITLE_${uuid}`

const byLastEdit = (a: { editedTimestamp: number }, b: { editedTimestamp: number }): number =>
  b.editedTimestamp - a.editedTimestamp
