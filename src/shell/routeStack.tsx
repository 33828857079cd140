import { Redirect } from "expo-router"
import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { BASE_SCREEN, Stack } from "@/ui/stack"

/** The layout of each folder of routes that only a signed-in user may see. */
export function AuthedStack() {
  const [isAuthed] = useIsAuthed()
  return isAuthed ? <Stack screenOptions={BASE_SCREEN} /> : <Redirect href="/(auth)" />
}
