import {
  MAX_CONCURRENT_DIRECTORY_DOWNLOADS,
  MAX_CONCURRENT_DIRECTORY_UPLOADS,
  MAX_CONCURRENT_DOWNLOADS,
  MAX_CONCURRENT_SHARES,
  MAX_CONCURRENT_UPLOADS
} from "../constants"
import type { OrvexSDK } from "../orvexSDK"
import { Semaphore } from "../semaphore"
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
  getFile
} from "./lookups"

/** The drive of one configured account. Each method is a function of its own, which gets this object first. */
export class Cloud {
  /** How much runs at once; the rest waits in the order of its calls. */
  readonly _semaphores = {
    downloadStream: new Semaphore(MAX_CONCURRENT_DOWNLOADS),
    downloadToLocal: new Semaphore(MAX_CONCURRENT_DOWNLOADS),
    uploads: new Semaphore(MAX_CONCURRENT_UPLOADS),
    directoryDownloads: new Semaphore(MAX_CONCURRENT_DIRECTORY_DOWNLOADS),
    directoryUploads: new Semaphore(MAX_CONCURRENT_DIRECTORY_UPLOADS),
    createDirectory: new Semaphore(1),
    share: new Semaphore(MAX_CONCURRENT_SHARES)
  }

  readonly listDirectory = this.method(listDirectory)
  readonly listDirectorySharedIn = this.method(listDirectorySharedIn)
  readonly listDirectorySharedOut = this.method(listDirectorySharedOut)
  readonly listRecents = this.method(listRecents)
  readonly listTrash = this.method(listTrash)
  readonly listFavorites = this.method(listFavorites)
  readonly listPublicLinks = this.method(listPublicLinks)

  readonly fileExists = this.method(fileExists)
  readonly directoryExists = this.method(directoryExists)
  readonly getFile = this.method(getFile)
  readonly getDirectory = this.method(getDirectory)
  readonly fileUUIDToPath = this.method(fileUUIDToPath)
  readonly directoryUUIDToPath = this.method(directoryUUIDToPath)
  readonly directorySize = this.method(directorySize)
  readonly directorySizePublicLink = this.method(directorySizePublicLink)

  constructor(readonly sdk: OrvexSDK) {}

  private method<Params extends unknown[], Answer>(
    run: (cloud: Cloud, ...params: Params) => Answer
  ): (...params: Params) => Answer {
    return (...params) => run(this, ...params)
  }
}
