import "../global.css"
import "./desktop/column"
import type { ReactNode } from "react"
import { BottomSheetModalProvider } from "@gorhom/bottom-sheet"
import { PortalHost } from "@rn-primitives/portal"
import { Platform } from "react-native"
import { GestureHandlerRootView } from "react-native-gesture-handler"
import { FadeInDown, FadeOutDown } from "react-native-reanimated"
import { SafeAreaListener, useSafeAreaInsets } from "react-native-safe-area-context"
import { Toaster } from "sonner-native"
import { Uniwind } from "uniwind"
import { getLocale } from "@/core/text/i18n"
import { enableDragToScroll } from "./desktop/dragToScroll"
import { enableControlKeys } from "./desktop/keys"
import { KeyboardProvider } from "./keyboard"
import { ActionSheetHost } from "./menus/actionSheet"
import { Layer } from "./overlays/layers"

if (Platform.OS === "web") {
  // Line breaking, glyph selection and screen reader voices depend on the document's language.
  document.documentElement.lang = getLocale()
  enableDragToScroll()
  enableControlKeys()
  // Suppress the browser's context menu on a long press of an image or link, but keep it for selectable text.
  document.addEventListener("contextmenu", event => {
    if (event.target instanceof Element && getComputedStyle(event.target).userSelect === "none") event.preventDefault()
  })
}

/** The visual frame of the root layout: the UI providers and one host for each layer. */
export function RootFrame({
  screens,
  gallery,
  loader,
  cover,
  prompts,
  banner
}: Record<"screens" | "gallery" | "loader" | "cover" | "prompts" | "banner", ReactNode>) {
  const insets = useSafeAreaInsets()
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      {/* Pass the safe area insets to Uniwind, or its "safe" classes are 0 on phones. */}
      <SafeAreaListener style={{ flex: 1 }} onChange={({ insets }) => Uniwind.updateInsets(insets)}>
        <KeyboardProvider>
          <BottomSheetModalProvider>
            <Layer name="screens">{screens}</Layer>
            <Layer name="search">
              <PortalHost name="search" />
            </Layer>
            <Layer name="gallery">{gallery}</Layer>
            <Layer name="menu">
              <PortalHost />
              <ActionSheetHost />
            </Layer>
            <Layer name="loader">{loader}</Layer>
            <Layer name="cover">{cover}</Layer>
            <Layer name="prompt">{prompts}</Layer>
            <Layer name="notice">
              <Toaster
                position="bottom-center"
                offset={72 + insets.bottom} // Toasts appear above the tab bar.
                duration={3000}
                // On iOS, a full-window overlay would put the toasts outside the app's own layers.
                fullWindowOverlay={false}
                // The toaster's default animations do not run in a browser.
                animation={{ enter: FadeInDown.duration(200), exit: FadeOutDown.duration(200) }}
              />
              {banner}
            </Layer>
          </BottomSheetModalProvider>
        </KeyboardProvider>
      </SafeAreaListener>
    </GestureHandlerRootView>
  )
}
