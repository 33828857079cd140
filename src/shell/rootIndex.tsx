import { Redirect } from "expo-router"
import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { useStartTab } from "@/core/storage/useStartTab"

/** The entry route, which redirects to the start tab or to the welcome screen. */
export function Index() {
  const [isAuthed] = useIsAuthed()
  const startTab = useStartTab()
  return <Redirect href={isAuthed ? `/(app)/${startTab}` : "/(auth)"} />
}
