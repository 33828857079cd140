import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { screenLayout } from "@/ui/errorBoundary"
import { BASE_SCREEN, MODAL_SCREEN, Stack } from "@/ui/stack"
import { MODALS, SCREENS } from "./rootRoutes"

/**
 * The root navigator. Its routes depend on whether a user is signed in, and it returns to the index when that changes.
 */
export function RootStack() {
  const [isAuthed] = useIsAuthed()
  return (
    <Stack screenOptions={BASE_SCREEN} screenLayout={screenLayout}>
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
