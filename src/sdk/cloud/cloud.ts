/*
 * Gathers the drive operations of one account into a single object. The operations live in
 * separate modules as plain functions; on construction, each is wrapped so that callers omit the
 * first argument and the function receives this instance. Through it the functions reach the SDK
 * and the state they share: the semaphores and the map of upload folders. That state belongs to
 * the instance, so two instances would neither share limits nor see each other's uploads. Stream
 * downloads and downloads to local files have separate semaphores, so one kind does not use up the
 * slots of the other.
 */
import {
  MAX_CONCURRENT_DIRECTORY_DOWNLOADS,
  MAX_CONCURRENT_DIRECTORY_UPLOADS,
  MAX_CONCURRENT_DOWNLOADS,
  MAX_CONCURRENT_SHARES,
  MAX_CONCURRENT_UPLOADS
} from "../constants"
import type { OrvexSDK } from "../orvexSDK"
import { Semaphore } from "../semaphore"
import { calculateChunkIndices, readLocalFileChunk, readWebFileChunk } from "./chunks"
import { completeFollowUp } from "./completeFollowUp"
import { createDirectory } from "./createDirectory"
import { downloadFileToLocal, downloadFileToReadableStream } from "./download"
import {
  changeDirectoryColor,
  deleteDirectory,
  deleteFile,
  emptyTrash,
  favoriteDirectory,
  favoriteFile,
  restoreDirectory,
  restoreFile,
  trashDirectory,
  trashFile
} from "./edits"
import { downloadDirectoryToLocal } from "./folderDownload"
import { uploadDirectoryFromWeb, uploadLocalDirectory } from "./folderUpload"
import {
  directoryPublicLinkContent,
  directoryPublicLinkInfo,
  filePublicLinkHasPassword,
  filePublicLinkInfo,
  visitPublicLink
} from "./linkVisits"
import {
  listDirectory,
  listDirectorySharedIn,
  listDirectorySharedOut,
  listFavorites,
  listPublicLinks,
  listRecents,
  listTrash
} from "./listings"
import {
  directoryExists,
  directorySize,
  directorySizePublicLink,
  directoryUUIDToPath,
  fileExists,
  fileUUIDToPath,
  getDirectory,
  getFile,
  isCurrentFile
} from "./lookups"
import { moveDirectory, moveFile } from "./moves"
import { PauseSignal } from "./pauseSignal"
import {
  checkIfItemIsSharedForRename,
  checkIfItemParentIsShared,
  renamePubliclyLinkedItem,
  renameSharedItem
} from "./propagation"
import {
  addItemToDirectoryPublicLink,
  disablePublicLink,
  editPublicLink,
  enablePublicLink,
  publicLinkStatus
} from "./publicLinks"
import { editDirectoryMetadata, editFileMetadata, renameDirectory, renameFile } from "./renames"
import { generateSearchItems, queryGlobalSearch, rebuildGlobalSearchIndex } from "./search"
import { removeSharedItem, shareItem, shareItemsToUser, stopSharingItem } from "./sharing"
import { uploadLocalFileStream } from "./streamUpload"
import { getDirectoryTree } from "./tree"
import { uploadLocalFile, uploadWebFile } from "./upload"
import type { UploadFolder } from "./uploadPlace"
import { fileVersions, restoreFileVersion } from "./versions"

/**
 * The drive of one account. Each method is implemented as a separate function that takes this object as its first
 * argument.
 */
export class Cloud {
  /** Concurrency limits. Calls beyond a limit wait in first-in, first-out order. */
  readonly _semaphores = {
    downloadStream: new Semaphore(MAX_CONCURRENT_DOWNLOADS),
    downloadToLocal: new Semaphore(MAX_CONCURRENT_DOWNLOADS),
    uploads: new Semaphore(MAX_CONCURRENT_UPLOADS),
    directoryDownloads: new Semaphore(MAX_CONCURRENT_DIRECTORY_DOWNLOADS),
    directoryUploads: new Semaphore(MAX_CONCURRENT_DIRECTORY_UPLOADS),
    createDirectory: new Semaphore(1),
    share: new Semaphore(MAX_CONCURRENT_SHARES)
  }
  /** The folders that are receiving uploads, by uuid. */
  readonly _uploadFolders = new Map<string, UploadFolder>()
  /** Helpers exposed to callers of the SDK. */
  readonly utils = {
    signals: { PauseSignal },
    utils: { readLocalFileChunk, readWebFileChunk, calculateChunkIndices }
  }

  /**
   * On the right, the bare name is the imported function, since a class field is in scope only
   * through `this`. Calling `cloud.listDirectory(params)` therefore runs `listDirectory(cloud,
   * params)`. A new operation needs its import and one such field.
   */
  readonly listDirectory = this.method(listDirectory)
  readonly listDirectorySharedIn = this.method(listDirectorySharedIn)
  readonly listDirectorySharedOut = this.method(listDirectorySharedOut)
  readonly listRecents = this.method(listRecents)
  readonly listTrash = this.method(listTrash)
  readonly listFavorites = this.method(listFavorites)
  readonly listPublicLinks = this.method(listPublicLinks)

  /**
   * Functions in other modules may call each other directly: `closeUpload` runs `fileExists(cloud,
   * ...)` and not `cloud.fileExists(...)`. Replacing this field on an instance, for example in a
   * test, does not change that check.
   */
  readonly fileExists = this.method(fileExists)
  readonly directoryExists = this.method(directoryExists)
  readonly getFile = this.method(getFile)
  readonly getDirectory = this.method(getDirectory)
  readonly isCurrentFile = this.method(isCurrentFile)
  readonly fileUUIDToPath = this.method(fileUUIDToPath)
  readonly directoryUUIDToPath = this.method(directoryUUIDToPath)
  readonly directorySize = this.method(directorySize)
  readonly directorySizePublicLink = this.method(directorySizePublicLink)

  readonly getDirectoryTree = this.method(getDirectoryTree)
  readonly downloadFileToReadableStream = this.method(downloadFileToReadableStream)
  readonly downloadFileToLocal = this.method(downloadFileToLocal)
  readonly downloadDirectoryToLocal = this.method(downloadDirectoryToLocal)

  /**
   * `addToSearch`, with which `closeUpload` enters a new file in the search index, is not offered
   * as a method here; it is called directly with this object.
   */
  readonly generateSearchItems = this.method(generateSearchItems)
  readonly queryGlobalSearch = this.method(queryGlobalSearch)
  readonly rebuildGlobalSearchIndex = this.method(rebuildGlobalSearchIndex)

  readonly createDirectory = this.method(createDirectory)
  readonly editFileMetadata = this.method(editFileMetadata)
  readonly editDirectoryMetadata = this.method(editDirectoryMetadata)
  readonly renameFile = this.method(renameFile)
  readonly renameDirectory = this.method(renameDirectory)
  readonly moveFile = this.method(moveFile)
  readonly moveDirectory = this.method(moveDirectory)
  readonly trashFile = this.method(trashFile)
  readonly trashDirectory = this.method(trashDirectory)
  readonly restoreFile = this.method(restoreFile)
  readonly restoreDirectory = this.method(restoreDirectory)
  readonly deleteFile = this.method(deleteFile)
  readonly deleteDirectory = this.method(deleteDirectory)
  readonly emptyTrash = this.method(emptyTrash)
  readonly changeDirectoryColor = this.method(changeDirectoryColor)
  readonly favoriteFile = this.method(favoriteFile)
  readonly favoriteDirectory = this.method(favoriteDirectory)
  readonly fileVersions = this.method(fileVersions)
  readonly restoreFileVersion = this.method(restoreFileVersion)
  readonly completeFollowUp = this.method(completeFollowUp)

  /**
   * `ChunkedUploadWriter` does not go through these fields. It passes this object to `closeUpload`
   * itself, which reads the count of the `uploads` semaphore to decide whether the drive's write
   * lock should linger for further uploads.
   */
  readonly uploadLocalFile = this.method(uploadLocalFile)
  readonly uploadWebFile = this.method(uploadWebFile)
  readonly uploadLocalFileStream = this.method(uploadLocalFileStream)
  readonly uploadLocalDirectory = this.method(uploadLocalDirectory)
  readonly uploadDirectoryFromWeb = this.method(uploadDirectoryFromWeb)

  readonly shareItem = this.method(shareItem)
  readonly shareItemsToUser = this.method(shareItemsToUser)
  readonly stopSharingItem = this.method(stopSharingItem)
  readonly removeSharedItem = this.method(removeSharedItem)
  readonly enablePublicLink = this.method(enablePublicLink)
  readonly editPublicLink = this.method(editPublicLink)
  readonly disablePublicLink = this.method(disablePublicLink)
  readonly publicLinkStatus = this.method(publicLinkStatus)
  readonly addItemToDirectoryPublicLink = this.method(addItemToDirectoryPublicLink)
  /**
   * Also called directly by `closeUpload`, but only after the file is stored, so a failure here
   * leaves the file in its folder.
   */
  readonly checkIfItemParentIsShared = this.method(checkIfItemParentIsShared)
  readonly checkIfItemIsSharedForRename = this.method(checkIfItemIsSharedForRename)
  readonly renameSharedItem = this.method(renameSharedItem)
  readonly renamePubliclyLinkedItem = this.method(renamePubliclyLinkedItem)
  readonly filePublicLinkHasPassword = this.method(filePublicLinkHasPassword)
  readonly filePublicLinkInfo = this.method(filePublicLinkInfo)
  readonly directoryPublicLinkInfo = this.method(directoryPublicLinkInfo)
  readonly directoryPublicLinkContent = this.method(directoryPublicLinkContent)
  readonly visitPublicLink = this.method(visitPublicLink)

  /**
   * The fields above only create closures and do not read `sdk`, so it does not matter whether
   * they are initialized before or after this property is assigned.
   */
  constructor(readonly sdk: OrvexSDK) {}

  /**
   * Binds a function to this instance. `Params` is inferred from the parameters after `cloud`, and
   * `Answer` from the return type, so callers keep full type checking. This must stay a prototype
   * method: as an arrow function in a field down here, it would still be undefined while the
   * fields above are initialized.
   */
  private method<Params extends unknown[], Answer>(
    run: (cloud: Cloud, ...params: Params) => Answer
  ): (...params: Params) => Answer {
    // The arrow function captures `this`, so a method still works when it is detached from the
    // object or passed as a callback. Results, promises and errors pass through unchanged.
    return (...params) => run(this, ...params)
  }
}
