/** The root stack's routes for a signed-in user. */
export const SCREENS = [
  "(app)",
  "textEditor",
  "shareIntent",
  "chat/[uuid]",
  "photosSettings/index",
  "photosSettings/albums",
  "settings/index",
  "settings/account",
  "settings/advanced/index",
  "settings/appearance",
  "settings/contacts/index",
  "settings/events/index",
  "settings/personal",
  "settings/security/index",
  "settings/security/biometric",
  "settings/security/twoFactor"
]

/** The routes for a signed-in user that open as modals. */
export const MODALS = [
  "selectContacts",
  "selectDriveItems",
  "editPublicLink",
  "fileVersionHistory",
  "noteHistory",
  "noteParticipants",
  "pdfPreview",
  "docxPreview",
  "transfers",
  "trackPlayer",
  "selectTrackPlayerPlaylists"
]
