import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { BASE_SCREEN, MODAL_SCREEN, Stack } from "@/ui/stack"
import { MODALS, SCREENS } from "./rootRoutes"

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
