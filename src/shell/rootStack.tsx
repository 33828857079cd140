import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { BASE_SCREEN, MODAL_SCREEN, Stack } from "@/ui/stack"

/** Routes that come up from below, over the others. */
const MODALS = [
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

const SCREENS = [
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

/** The login flag decides which routes there are. When it changes, everybody starts again at the index route. */
export function RootStack() {
  const [isAuthed] = useIsAuthed()
  return (
    <Stack screenOptions={BASE_SCREEN}>
      <Stack.Screen name="index" />
      <Stack.Protected guard={!isAuthed}>
        <Stack.Screen name="(auth)" />
      </Stack.Protected>
      <Stack.Protected guard={isAuthed}>
        {SCREENS.map(name => (
          <Stack.Screen key={name} name={name} />
        ))}
        {MODALS.map(name => (
          <Stack.Screen key={name} name={name} options={MODAL_SCREEN} />
        ))}
      </Stack.Protected>
    </Stack>
  )
}
