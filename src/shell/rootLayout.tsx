/*
 * Mounts the app's providers and frame, and keeps the splash screen in charge until start-up has
 * finished. `useStartUp` runs `start` once, and its result decides whether the screens, the
 * gallery and the lock are rendered at all. Prompts, notices and the loader are mounted
 * regardless, so that a start-up error can be shown. The result is also copied to `setupDone` in
 * the app state store, where the reminders, for example, wait for it. `./startUp` is imported
 * first so that its module body runs before those of the imports below it.
 */
import "./startUp"
import { useEffect, useState } from "react"
import { QueryClientProvider } from "@tanstack/react-query"
import { useKeepAwake } from "expo-keep-awake"
import { ThemeProvider } from "expo-router"
import { StatusBar } from "expo-status-bar"
import { showError } from "@/core/prompts/alerts"
import { errorText } from "@/core/prompts/errorText"
import { queryClient } from "@/core/query/queryClient"
import { restoreRemainingQueries } from "@/core/query/restoreQueries"
import { authService } from "@/core/services/authService"
import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { useAppStateStore } from "@/core/useAppStateStore"
import { ColorPickerSheet } from "@/features/drive/colorPickerSheet"
import { ItemInfoSheet } from "@/features/drive/info/itemInfoSheet"
import { GalleryModal } from "@/features/items/gallery/galleryModal"
import { resetListFilter } from "@/features/notes/listFilter"
import { ErrorBoundary } from "@/ui/errorBoundary"
import { FullScreenLoadingModal } from "@/ui/overlays/fullScreenLoadingModal"
import { Notices } from "@/ui/overlays/notices"
import { AlertPrompt, InputPrompt } from "@/ui/overlays/prompts"
import { RootFrame } from "@/ui/rootFrame"
import { useColorScheme } from "@/ui/useColorScheme"
import { Biometric, SwitcherCover } from "./appLock/biometric"
import { AuthedListeners } from "./authedListeners"
import { Listeners } from "./listeners"
import { NAV_THEME } from "./navTheme"
import { Reminders } from "./reminders"
import { RootStack } from "./rootStack"
import { ShareIntentListener } from "./shareIntentListener"
import { SocketEvents } from "./socket/socketEvents"
import { Splash } from "./splash"
import { storedDataLoaded } from "./storedData"

/** How long the first screen has the device to itself, before the stored data of all others is read. */
const FIRST_SCREEN_TIME_MS = 1000

export function RootLayout() {
  const { colorScheme, isDarkColorScheme } = useColorScheme()
  const { ready, failure } = useStartUp()
  // Read before start-up has finished, so the frame below uses it only together with `ready`.
  const [isAuthed] = useIsAuthed()
  // The tag changes with the app state to renew the wake lock, which browsers release when the page is hidden.
  useKeepAwake(
    useAppStateStore(({ appState }) => appState),
    { suppressDeactivateWarnings: true }
  )
  return (
    <QueryClientProvider client={queryClient}>
      <ThemeProvider value={NAV_THEME[colorScheme]}>
        <StatusBar key={colorScheme} style={isDarkColorScheme ? "light" : "auto"} />
        <ErrorBoundary>
          <RootFrame
            screens={
              <>
                {ready && <Content />}
                <Splash isStarted={ready} failure={failure} />
              </>
            }
            gallery={ready && <GalleryModal />}
            loader={<FullScreenLoadingModal />}
            cover={ready && isAuthed && <Biometric />}
            prompts={
              <>
                <InputPrompt />
                <AlertPrompt />
                {ready && isAuthed && <SwitcherCover />}
              </>
            }
            banner={<Notices />}
          />
        </ErrorBoundary>
      </ThemeProvider>
    </QueryClientProvider>
  )
}

function Content() {
  // Signing out unmounts the group that depends on this value, and the next sign-in mounts it
  // afresh. `Reminders` relies on that to begin with an empty list of shown reminders.
  const [isAuthed] = useIsAuthed()
  useEffect(() => {
    // The time counts from the end of start-up, because `Content` is not mounted earlier.
    // Unmounting within that second cancels the restore.
    const timer = setTimeout(() => void restoreRemainingQueries(), FIRST_SCREEN_TIME_MS)
    return () => clearTimeout(timer)
  }, [])
  return (
    <>
      <RootStack />
      <Listeners />
      <ShareIntentListener />
      {isAuthed && (
        <>
          <ItemInfoSheet />
          <AuthedListeners />
          <SocketEvents />
          <Reminders />
        </>
      )}
      <ColorPickerSheet />
    </>
  )
}

/** Initialises the app and returns whether it is ready. After a failure the splash screen stays and shows the error. */
function useStartUp(): { ready: boolean; failure?: string } {
  const [state, setState] = useState<{ ready: boolean; failure?: string }>({ ready: false })
  useEffect(() => {
    // The effect has no dependencies, so a failed start is not repeated while the layout stays
    // mounted.
    start().then(
      () => setState({ ready: true }),
      (error: unknown) => {
        showError(error)
        // Only an `Error` can be turned into a text for the splash screen. Any other thrown value
        // is passed to `showError` alone.
        setState({ ready: false, failure: error instanceof Error ? errorText(error) : undefined })
      }
    )
  }, [])
  // This also runs on mount, so the store holds `false` until start-up succeeds, and a failure
  // writes `false` again.
  useEffect(() => useAppStateStore.setState({ setupDone: state.ready }), [state])
  return state
}

async function start(): Promise<void> {
  resetListFilter()
  // Both are awaited side by side, and the first rejection ends the start without waiting for the
  // other. Since the function is async, an exception from `resetListFilter` would arrive as a
  // rejection too.
  await Promise.all([authService.setup(), storedDataLoaded])
}
