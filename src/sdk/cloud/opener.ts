import type { OrvexSDK } from "../orvexSDK"
import type { CloudFileMetadata, CloudFolderMetadata } from "./records"

/** Opens the metadata of listed items. What does not open has an empty name. */
export interface Opener {
  directory: (metadata: string) => Promise<CloudFolderMetadata>
  file: (metadata: string) => Promise<CloudFileMetadata>
}

/** With the master keys. */
export const ownItems = (sdk: OrvexSDK): Opener => ({
  directory: metadata => sdk.getWorker().crypto.decrypt.folderMetadata({ metadata }),
  file: metadata => sdk.getWorker().crypto.decrypt.fileMetadata({ metadata })
})

/** With the private key. */
export const itemsOfOthers = (sdk: OrvexSDK): Opener => ({
  directory: metadata => sdk.getWorker().crypto.decrypt.folderMetadataPrivate({ metadata }),
  file: metadata => sdk.getWorker().crypto.decrypt.fileMetadataPrivate({ metadata })
})

/** With the key in a public link's address. */
export const linkedItems = (sdk: OrvexSDK, linkKey: string): Opener => ({
  directory: metadata => sdk.getWorker().crypto.decrypt.folderMetadataLink({ metadata, linkKey }),
  file: metadata => sdk.getWorker().crypto.decrypt.fileMetadataLink({ metadata, linkKey })
})
