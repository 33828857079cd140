import { errorText, isOutOfSpace } from "@/core/prompts/errorText"
import { isAuthed } from "@/core/sdk/sdk"
import { paths } from "@/core/storage/paths"
import { translateMemoized } from "@/core/text/i18n"
import { useAppStateStore } from "@/core/useAppStateStore"
import { extensionOf } from "@/core/utils/fileNames"
import { isConnectionError } from "@/core/worker/connectionError"
import { controlPhotoQueue, whilePhotosArePaused } from "@/core/worker/usePhotoQueue"
import { files } from "@/device/files"
import { media, type MediaKind } from "@/device/media"
import { random } from "@/device/random"
import { Semaphore } from "@/sdk/semaphore"
import { type CameraUploadState, getCameraUploadState } from "../cameraUploadState"
import { cameraUploadParentQueryUpdate } from "../queries/cameraUploadParent"
import { addToPhotos, fillUncachedPhotos } from "../queries/photos"
import { loadAssetMemory, rememberMatches, replaceMatches, withdrawMatches } from "./assetMemory"
import { albumFolderName } from "./assetNames"
import { compress } from "./compress"
import { networkAndBatteryAllow } from "./conditions"
import { findSameContent, sha512Of } from "./contentMatches"
import { copyAsset, isDiskFull, removeFilledAssets } from "./copyAsset"
import { type CameraUploadDelta, findDeltas, findDoubtfulMatches, type RemoteFile } from "./deltas"
import type { DriveRoute } from "./driveRoutes"
import { type CameraUploadItem, fetchLocalItems } from "./localItems"
import { findFileMadeFrom, rememberOriginal } from "./originals"
import type { PassProgress } from "./passProgress"
import { orderRefusedLast, orderUntriedFirst } from "./postponed"
import { forgetRevivedPhotos, settledTrash, trashedPhotos } from "./trashedPhotos"
import { throwIfAborted, untilAborted } from "./untilAborted"

/** The number of assets uploaded in parallel. Each has a temporary copy, so this also limits the disk space in use. */
const MAX_PARALLEL_ASSETS = 3
/** An asset that has failed this often is skipped until the app restarts. */
const MAX_FAILURES = 3
/** A pass ends after this many refusals in a row, because a full account would refuse all other assets too. */
const MAX_REFUSALS_IN_A_ROW = 10

/** Limits the parallel uploads across foreground and background passes, which can overlap. */
const permits = new Semaphore(MAX_PARALLEL_ASSETS)

export interface PassOptions {
  type: "foreground" | "background"
  drive: DriveRoute
  mediaTypes: MediaKind[]
  /** The pass ends after this many successful uploads. */
  maxUploads: number
  /** The largest asset to upload, in bytes. Larger ones count as failures. */
  maxSize: number
}

/** The state that one pass leaves for the following passes. */
export interface PassMemory {
  /** Failed attempts by asset id. */
  deltaErrors: Map<string, number>
  /** The ids of the assets that were found empty. */
  emptyAssets: Set<string>
  /** The ids of the assets that the platform refused, the most recently refused last. */
  refusedAssets: Set<string>
}

interface PassContext extends PassOptions, PassMemory {
  /** The settings at the start of the pass. */
  settings: CameraUploadState
  controller: AbortController
  progress: PassProgress
}

/** Compares the chosen albums with the camera upload folder once, and uploads what is missing there. */
export class Pass {
  private readonly signal: AbortSignal
  private readonly isForeground: boolean
  private readonly kinds: MediaKind[]
  /** Folder UUIDs by folder name. */
  private readonly albumFolders = new Map<string, Promise<string>>()
  private uploads = 0
  private refusalsInARow = 0
  /** Names that another device took after this pass had listed the folder. */
  private readonly takenNames = new Set<string>()
  /**
   * The ids of the missing assets that this pass has compared for the first time. If another phone saves the same library
   * meanwhile, they are still recognised without being opened.
   */
  private readonly firstCompared = new Set<string>()
  private isOutdated = false
  private connectionError?: Error

  constructor(
    private readonly context: PassContext,
    /** The UUID of the camera upload folder. */
    private readonly folder: string
  ) {
    this.signal = context.controller.signal
    this.isForeground = context.type === "foreground"
    this.kinds = context.mediaTypes.filter(kind => kind === "photo" || context.settings.videos)
    this.albumFolders.set("", Promise.resolve(folder))
  }

  /** Fails if the comparison fails or is aborted, or if the connection is lost. */
  async run(): Promise<void> {
    if (!(await this.wait(this.canRun())) || !(await this.folderExists())) return
    let startsWithNewest = false
    try {
      do {
        this.isOutdated = false
        const deltas = await this.compare()
        if (this.isForeground && deltas.length > 0) controlPhotoQueue("start")
        await this.process(startsWithNewest ? deltas.reverse() : deltas)
        // Another device is uploading the same photos. Continue from the other end, so that the two meet only once more.
        startsWithNewest = !startsWithNewest
      } while (this.isOutdated && !this.isOver())
    } finally {
      if (this.isForeground) controlPhotoQueue("end")
    }
    if (this.connectionError) throw this.connectionError
  }

  private async process(deltas: CameraUploadDelta[]): Promise<void> {
    const queue = this.isForeground
      ? orderRefusedLast(deltas, this.context.refusedAssets).values()
      : orderUntriedFirst(deltas)
    const lanes = Math.min(MAX_PARALLEL_ASSETS, this.context.maxUploads)
    await Promise.all(Array.from({ length: lanes }, () => this.processQueue(queue).catch(() => this.stop())))
  }

  private isOver(): boolean {
    return (
      this.signal.aborted || this.uploads >= this.context.maxUploads || this.refusalsInARow >= MAX_REFUSALS_IN_A_ROW
    )
  }

  private async canRun(): Promise<boolean> {
    const { drive, settings, mediaTypes } = this.context
    if (this.isForeground && useAppStateStore.getState().appState !== "active") return false
    if (settings.albums.length === 0 || !(await this.mayUpload())) return false
    const [isAlive, permission] = await Promise.all([drive.isAlive(), media.permission(mediaTypes, "read")])
    return isAlive && permission !== "denied"
  }

  /** Returns whether uploading is still allowed. It is checked again before every upload. */
  private async mayUpload(): Promise<boolean> {
    const current = getCameraUploadState()
    const isStillEnabled = this.isForeground
      ? current.version === this.context.settings.version
      : current.background && !current.stopped
    return isAuthed() && current.enabled && isStillEnabled && networkAndBatteryAllow(current)
  }

  private async folderExists(): Promise<boolean> {
    if (await this.wait(this.context.drive.folderPath(this.folder))) return true
    if (getCameraUploadState().remote?.uuid === this.folder) cameraUploadParentQueryUpdate({ updater: null })
    return false
  }

  private async compare(): Promise<CameraUploadDelta[]> {
    const { drive, settings, emptyAssets, progress } = this.context
    const settled = settledTrash()
    const [local, tree, storedMemory] = await this.wait(
      Promise.all([fetchLocalItems(settings, this.kinds, this.folder), drive.tree(this.folder), loadAssetMemory()])
    )
    const remoteItems = Object.values(tree)
    for (const { type, parent, name, uuid } of remoteItems) {
      if (type === "directory" && parent === this.folder) this.albumFolders.set(name, Promise.resolve(uuid))
    }
    const remoteFiles = remoteItems.filter(item => item.type === "file")
    const listed = new Set(remoteFiles.map(({ uuid }) => uuid))
    forgetRevivedPhotos(settled, listed)
    await this.wait(removeFilledAssets(emptyAssets, local.items, this.signal))
    const items = local.items.filter(({ asset }) => !emptyAssets.has(asset.id))
    // Read the records again, because a photo may have been trashed while the folder was listed.
    const trashed = trashedPhotos().filter(({ uuid }) => !listed.has(uuid))
    const doubtful = findDoubtfulMatches(items, [...remoteFiles, ...trashed], storedMemory)
    if (doubtful.length > 0) await withdrawMatches(doubtful).catch(() => {})
    const memory = doubtful.length > 0 ? await loadAssetMemory() : storedMemory
    const { deltas, matches, isMemoryForeign } = findDeltas(items, {
      files: remoteFiles,
      trashed,
      takenNames: this.takenNames,
      memory,
      firstCompared: this.firstCompared
    })
    for (const { item } of deltas) {
      if (!isMemoryForeign && !memory.hasCompared(item)) this.firstCompared.add(item.asset.id)
    }
    const coversAllKinds = !settings.videos || this.kinds.includes("video")
    if (!isMemoryForeign) await rememberMatches(matches, local.sections).catch(() => {})
    // A background pass lists no videos, so it leaves the memory that the next foreground pass recognises them by.
    else if (coversAllKinds) await replaceMatches(matches, local.sections).catch(() => {})
    if (this.isForeground && deltas.length > 0) fillUncachedPhotos(this.folder, remoteFiles)
    progress.found(deltas.length, local.isComplete && coversAllKinds)
    return deltas
  }

  private async processQueue(queue: Iterator<CameraUploadDelta, void>): Promise<void> {
    const { deltaErrors } = this.context
    while (!this.isOutdated && !this.isOver()) {
      const { done, value: delta } = queue.next()
      if (done) return
      const cannotBeSaved = delta.name === null && delta.similarFiles.length === 0
      if (cannotBeSaved || (deltaErrors.get(delta.item.asset.id) ?? 0) >= MAX_FAILURES) continue

      if (this.isForeground) await this.wait(whilePhotosArePaused())
      const permit = permits.acquire()
      try {
        await this.wait(permit)
        await this.processDelta(delta).catch((error: unknown) => this.handleFailure(delta, error))
      } finally {
        // Release the permit once it is granted, because it still arrives after the wait for it was aborted.
        void permit.then(() => permits.release())
      }
    }
  }

  private async processDelta(delta: CameraUploadDelta): Promise<void> {
    const { maxSize, deltaErrors, emptyAssets, progress } = this.context
    const { asset } = delta.item
    // Check the upload conditions first, because opening an asset may download it from a network library.
    await this.stopUnlessAllowed()
    const copy = `${paths.temporaryUploads()}/${random.uuid()}${extensionOf(asset.filename)}`
    try {
      if (await copyAsset(asset, copy, maxSize, this.signal)) {
        await this.save(delta, copy)
        progress.countSaved()
      } else {
        emptyAssets.add(asset.id)
        progress.skipAsset()
      }
      deltaErrors.delete(asset.id)
    } finally {
      await files.remove(copy)
    }
  }

  private async save({ item, name, similarFiles }: CameraUploadDelta, copy: string): Promise<void> {
    // The picture may have been uploaded while compression was off, or compressed while it was on. The scaler can write
    // other bytes than before, so a compressed file is also recognised by its original.
    let same =
      (await findSameContent(copy, similarFiles, this.signal)) ??
      (await findFileMadeFrom(copy, similarFiles, this.signal).catch(() => undefined))
    let originalHash: string | undefined
    if (!same && this.context.settings.compress) {
      same = await this.compress(copy, {
        findSaved: jpeg => findSameContent(jpeg, similarFiles, this.signal),
        beforeReplacing: async original => void (originalHash = await sha512Of(original, this.signal))
      })
    }
    throwIfAborted(this.signal)
    if (same) return rememberMatches([{ item, file: same }]).catch(() => {})
    if (name === null) throw new Error(`All names for "${item.asset.filename}" are taken.`)
    await this.upload(item, name, copy, originalHash)
  }

  /** Compresses the copy, and returns the remote file that already holds the compressed picture, if there is one. */
  private async compress(copy: string, finders: Parameters<typeof compress<RemoteFile>>[1]) {
    const compressing = compress(copy, finders)
    try {
      return await this.wait(compressing)
    } catch (error) {
      // After an abort, the compression can still write its result to the copy's path, so delete it again then.
      compressing.then(() => files.remove(copy)).catch(() => {})
      throw error
    }
  }

  private async upload(item: CameraUploadItem, name: string, localPath: string, originalHash?: string) {
    const { drive } = this.context
    const { albumTitle, creation, lastModified } = item
    const parent = await this.wait(this.albumFolder(albumFolderName(albumTitle)))
    const size = (await files.size(localPath)) ?? 0
    const uuid = random.uuid()
    // Remember the file before it exists. If the app is killed during the upload, only this record can tell later that
    // the file is this asset and not another one of the same name and time.
    await rememberMatches([{ item, file: { uuid } }]).catch(() => {})
    if (originalHash !== undefined) await rememberOriginal(uuid, originalHash).catch(() => {})
    // The user may have paused the uploads while this photo was prepared.
    if (this.isForeground) await this.wait(whilePhotosArePaused())
    await this.stopUnlessAllowed()
    const times = { creation, lastModified }
    const file = await drive.upload(
      { id: uuid, uuid, parent, localPath, name, size, isShared: false, onlyIfNameIsFree: true, ...times },
      this.signal
    )
    if (file.type !== "file") throw new Error("Invalid response from uploadFile.")
    this.uploads++
    this.refusalsInARow = 0
    if (file.creation !== creation || file.lastModified !== lastModified) {
      const { mime, key, hash } = file
      await this.wait(drive.editFileMetadata({ uuid, metadata: { name, size, mime, key, hash, ...times } }))
    }
    if (this.isForeground) addToPhotos(this.folder, { ...file, ...times })
  }

  private albumFolder(name: string): Promise<string> {
    const folder = this.albumFolders.get(name) ?? this.context.drive.createDirectory({ name, parent: this.folder })
    this.albumFolders.set(name, folder)
    return folder
  }

  /**
   * Handles a failed upload. It counts against the asset only if no general problem explains it, and the pass stops if
   * the other assets would fail the same way.
   */
  private async handleFailure(delta: CameraUploadDelta, error: unknown): Promise<void> {
    const { item } = delta
    const { name, message } = error instanceof Error ? error : new Error(String(error))
    // The next pass tries a stopped upload again.
    if (this.signal.aborted || message === "Aborted") return
    if (name === "NameTakenError") {
      // Another device has probably saved the same photo, so compare again before anything else is uploaded.
      this.isOutdated = true
      if (delta.name !== null) this.takenNames.add(delta.name)
      return
    }
    if (error instanceof Error && isConnectionError(error)) this.connectionError = error
    if (this.connectionError || !(await this.mayUpload())) return this.stop()
    const { refusedAssets, deltaErrors, progress } = this.context
    const isFull = await isDiskFull()
    if (isFull || isOutOfSpace(error)) {
      progress.refused(translateMemoized("errors.notEnoughDiskSpace"))
      if (isFull) this.stop()
    } else if (name === "APIError") {
      if (!(await this.folderExists())) return this.stop()
      refusedAssets.delete(item.asset.id)
      refusedAssets.add(item.asset.id)
      this.refusalsInARow++
      progress.refused(errorText(error))
    } else {
      deltaErrors.set(item.asset.id, (deltaErrors.get(item.asset.id) ?? 0) + 1)
    }
  }

  private async stopUnlessAllowed(): Promise<void> {
    if (!(await this.wait(this.mayUpload()))) this.stop()
    throwIfAborted(this.signal)
  }

  private stop(): void {
    this.context.controller.abort()
  }

  private wait<Result>(work: Promise<Result>): Promise<Result> {
    return untilAborted(work, this.signal)
  }
}
