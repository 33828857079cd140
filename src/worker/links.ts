/*
 * Connects the link and sharing requests to the SDK. The handlers hold no state: they reshape the
 * arguments where the SDK expects other names, such as `itemUUID` for `uuid`, and return its
 * promise, so failures reach the caller. Sharing items and enabling a public link also post
 * progress messages through the engine while they run.
 */
import type { OnCopied } from "@/sdk/cloud/copies"
import type { Engine } from "./engine"
import type { Handlers, Links } from "./functions"

export const links: Handlers<Links> = {
  shareItems: (engine, items) =>
    engine.sdk.cloud().shareItemsToUser({ ...items, onProgress: reporter(engine, "shareItemsProgress") }),
  removeSharedItem: ({ sdk }, item) => sdk.cloud().removeSharedItem(item),
  stopSharingItem: ({ sdk }, share) => sdk.cloud().stopSharingItem(share),
  filePublicLinkStatus: ({ sdk }, { uuid }) => sdk.cloud().publicLinkStatus({ type: "file", uuid }),
  directoryPublicLinkStatus: ({ sdk }, { uuid }) => sdk.cloud().publicLinkStatus({ type: "directory", uuid }),
  async toggleItemPublicLink(engine, { item: { type, uuid }, enable, linkUUID }) {
    const onProgress = reporter(engine, "toggleItemPublicLinkProgress")
    // Only enabling reports progress, and only disabling uses `linkUUID`.
    if (enable) await engine.sdk.cloud().enablePublicLink({ type, uuid, onProgress })
    else await engine.sdk.cloud().disablePublicLink({ type, itemUUID: uuid, linkUUID })
  },
  editItemPublicLink: ({ sdk }, link) => sdk.cloud().editPublicLink(link),
  visitPublicLink: ({ sdk }, { item: { type, uuid }, linkUUID, password }) =>
    sdk.cloud().visitPublicLink({ type, itemUUID: uuid, linkUUID, password }),
  decryptDirectoryPublicLinkKey: ({ sdk }, link) => sdk.getWorker().crypto.decrypt.folderLinkKey(link),
  filePublicLinkHasPassword: ({ sdk }, link) => sdk.cloud().filePublicLinkHasPassword(link),
  filePublicLinkInfo: ({ sdk }, link) => sdk.cloud().filePublicLinkInfo(link),
  directoryPublicLinkInfo: ({ sdk }, link) => sdk.cloud().directoryPublicLinkInfo(link),
  directorySizePublicLink: ({ sdk }, folder) => sdk.cloud().directorySizePublicLink(folder)
}

/**
 * Binds a message type to the engine, so the two operations stay distinguishable: 3 of 10 copied
 * posts `{ done: 3, total: 10 }` under that type.
 */
const reporter =
  (engine: Engine, type: "shareItemsProgress" | "toggleItemPublicLinkProgress"): OnCopied =>
  (done, total) =>
    engine.post({ type, data: { done, total } })
