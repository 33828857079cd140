import { Avatar } from "@/ui/avatar"
import type { NoteParticipant } from "@/worker/records"

/** Only https addresses are loaded; everybody else gets the fallback picture. */
export const ParticipantAvatar = ({
  participant: { avatar },
  size
}: {
  participant: NoteParticipant
  size: number
}) => <Avatar source={{ uri: avatar.startsWith("https://") ? avatar : null }} style={{ width: size, height: size }} />
