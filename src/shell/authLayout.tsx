import { Redirect } from "expo-router"
import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { useStartTab } from "@/core/storage/useStartTab"
import { BASE_SCREEN, Stack } from "@/ui/stack"

export function AuthLayout() {
  const [isAuthed] = useIsAuthed()
  const startTab = useStartTab()
  return isAuthed ? <Redirect href={`/(app)/${startTab}`} /> : <Stack screenOptions={BASE_SCREEN} />
}
