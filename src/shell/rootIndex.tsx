import { Redirect } from "expo-router"
import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { useStartTab } from "@/core/storage/useStartTab"

/** Where everybody starts who opens the app without a link. */
export function Index() {
  const [isAuthed] = useIsAuthed()
  const startTab = useStartTab()
  return <Redirect href={isAuthed ? `/(app)/${startTab}` : "/(auth)"} />
}
