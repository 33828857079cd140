/*
 * Maps account settings requests from the app to methods of the SDK's user object. The handlers
 * pass their parameter on as it is, except the avatar upload, which first reads the whole picture
 * into memory through the host's file access.
 */
import { filesOfHost } from "@/sdk/utils/files"
import { normalizePath } from "@/sdk/utils/paths"
import type { Handlers, Settings } from "./functions"

export const settings: Handlers<Settings> = {
  uploadAvatar: async ({ sdk }, { uri }) => sdk.user().uploadAvatar({ buffer: await readFile(normalizePath(uri)) }),
  changeEmail: ({ sdk }, change) => sdk.user().changeEmail(change),
  updateNickname: ({ sdk }, change) => sdk.user().updateNickname(change),
  updatePersonalInformation: ({ sdk }, information) => sdk.user().updatePersonalInformation(information),
  fetchGDPR: ({ sdk }) => sdk.user().gdpr(),
  toggleVersioning: ({ sdk }, setting) => sdk.user().versioning(setting),
  toggleLoginAlerts: ({ sdk }, setting) => sdk.user().loginAlerts(setting),
  deleteAllVersionedFiles: ({ sdk }) => sdk.user().deleteAllVersionedFiles(),
  deleteEverything: ({ sdk }) => sdk.user().deleteEverything(),
  deleteAccount: ({ sdk }, code) => sdk.user().delete(code),
  fetchEvents: ({ sdk }, params) => sdk.user().events(params),
  enableTwoFactorAuthentication: ({ sdk }, code) => sdk.user().enableTwoFactorAuthentication(code),
  disableTwoFactorAuthentication: ({ sdk }, code) => sdk.user().disableTwoFactorAuthentication(code)
}

async function readFile(path: string): Promise<Uint8Array> {
  const files = filesOfHost()
  const found = await files.stat(path)
  // A missing path and a folder get the same error, before anything is opened.
  if (found?.kind !== "file") throw new Error("This picture no longer exists.")
  const file = await files.open(path)
  try {
    // The size comes from `stat`, so one read covers the whole file.
    return await file.read(0, found.size)
  } finally {
    // Closes the file even if the read fails.
    await file.close()
  }
}
