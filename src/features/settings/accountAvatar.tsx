import { Avatar } from "@/ui/avatar"

/** The avatar is 36 points wide but takes the space of a 32-point icon tile, so that the texts of all rows line up. */
const STYLE = { width: 36, height: 36, marginHorizontal: -2 }

export const AccountAvatar = ({ url }: { url?: string }) => (
  <Avatar source={{ uri: url?.startsWith("https://") ? url : undefined }} style={STYLE} />
)
