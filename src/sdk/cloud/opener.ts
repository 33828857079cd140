import type { OrvexSDK } from "../orvexSDK"
import type { CloudFileMetadata, CloudFolderMetadata } from "./records"

/** Decrypts the metadata of listed items. An item that cannot be decrypted gets an empty name. */
export interface Opener {
  directory: (metadata: string) => Promise<CloudFolderMetadata>
  file: (metadata: string) => Promise<CloudFileMetadata>
}

/** Decrypts the metadata of the user's own items with the master keys. */
export const ownItems = (sdk: OrvexSDK): Opener => ({
  directory: metadata => sdk.getWorker().crypto.decrypt.folderMetadata({ metadata }),
  file: metadata => sdk.getWorker().crypto.decrypt.fileMetadata({ metadata })
})

/** Decrypts the metadata of items shared by other users with the private key. */
export const itemsOfOthers = (sdk: OrvexSDK): Opener => ({
  directory: metadata => sdk.getWorker().crypto.decrypt.folderMetadataPrivate({ metadata }),
  file: metadata => sdk.getWorker().crypto.decrypt.fileMetadataPrivate({ metadata })
})

/** Decrypts the metadata of items in a public link with the key from its URL. */
export const linkedItems = (sdk: OrvexSDK, linkKey: string): Opener => ({
  directory: metadata => sdk.getWorker().crypto.decrypt.folderMetadataLink({ metadata, linkKey }),
  file: metadata => sdk.getWorker().crypto.decrypt.fileMetadataLink({ metadata, linkKey })
})
