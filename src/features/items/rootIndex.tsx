import { Redirect } from "expo-router"
import { useStartTab } from "@/core/storage/useStartTab"
import { useIsAuthed } from "@/core/storage/useIsAuthed"

/** Where everybody starts who opens the app without a link. */
export function Index() {
  const [isAuthed] = useIsAuthed()
  const startTab = useStartTab()
  return <Redirect href={isAuthed ? `/(app)/${startTab}` : "/(auth)"} />
}
