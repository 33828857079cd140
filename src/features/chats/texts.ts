// The catalogues have no keys for these texts, so they are English in every language.

export const EDITED = "(edited)"
export const ENCRYPTED_CHAT_TITLE = "End-to-end encrypted chat"
export const ENCRYPTED_CHAT_TEXT = "Orvex secures every chat with zero-knowledge end-to-end encryption by default."
export const COPIED_TO_CLIPBOARD = "Copied to clipboard."
export const CANNOT_OPEN_LINK = "Cannot open this link."
