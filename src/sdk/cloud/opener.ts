import type { OrvexSDK } from "../orvexSDK"
import type { CloudFileMetadata, CloudFolderMetadata } from "./records"

/** Decrypts the metadata of listed items. An item that cannot be decrypted gets an empty name. */
export interface Opener {
  directory: (metadata: string) => Promise<CloudFolderMetadata>
  file: (metadata: string) => Promise<CloudFileMetadata>
}

/** Decrypts with the master keys. */
export const ownItems = (sdk: OrvexSDK): Opener => ({
  directory: metadata => sdk.getWorker().crypto.decrypt.folderMetadata({ metadata }),
  file: metadata => sdk.getWorker().crypto.decrypt.fileMetadata({ metadata })
})

/** Decrypts with the private key. */
export const itemsOfOthers = (sdk: OrvexSDK): Opener => ({
  directory: metadata => sdk.getWorker().crypto.decrypt.folderMetadataPrivate({ metadata }),
  file: metadata => sdk.getWorker().crypto.decrypt.fileMetadataPrivate({ metadata })
})

/** Decrypts with the key from a public link's URL. */
export const linkedItems = (sdk: OrvexSDK, linkKey: string): Opener => ({
  directory: metadata => sdk.getWorker().crypto.decrypt.folderMetadataLink({ metadata, linkKey }),
  file: metadata => sdk.getWorker().crypto.decrypt.fileMetadataLink({ metadata, linkKey })
})
