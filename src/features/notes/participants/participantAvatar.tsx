import { Avatar } from "@/ui/avatar"

interface ParticipantAvatarProps {
  /** Participants that arrive through a socket event can lack an avatar. */
  participant: { avatar?: string | null }
  size: number
}

/** A participant's avatar. Only https URLs are loaded, and any other value shows the fallback picture. */
export const ParticipantAvatar = ({ participant: { avatar }, size }: ParticipantAvatarProps) => (
  <Avatar source={{ uri: avatar?.startsWith("https://") ? avatar : null }} style={{ width: size, height: size }} />
)
