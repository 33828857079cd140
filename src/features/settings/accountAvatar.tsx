import { Avatar } from "@/ui/avatar"

/** 36 points wide in the space of a 32-point icon tile, so that the texts of all rows start at the same edge. */
const STYLE = { width: 36, height: 36, marginHorizontal: -2 }

export const AccountAvatar = ({ url }: { url?: string }) => (
  <Avatar source={{ uri: url?.startsWith("https://") ? url : undefined }} style={STYLE} />
)
