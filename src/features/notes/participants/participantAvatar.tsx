import { Avatar } from "@/ui/avatar"
import type { NoteParticipant } from "@/worker/records"

/** A participant's avatar. Only https URLs are loaded, and any other value shows the fallback picture. */
export const ParticipantAvatar = ({
  participant: { avatar },
  size
}: {
  participant: NoteParticipant
  size: number
}) => <Avatar source={{ uri: avatar.startsWith("https://") ? avatar : null }} style={{ width: size, height: size }} />
