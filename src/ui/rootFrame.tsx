import "../global.css"
import type { ReactNode } from "react"
import { GestureHandlerRootView } from "react-native-gesture-handler"
import { FadeInDown, FadeOutDown } from "react-native-reanimated"
import { KeyboardProvider } from "react-native-keyboard-controller"
import { SafeAreaListener } from "react-native-safe-area-context"
import { BottomSheetModalProvider } from "@gorhom/bottom-sheet"
import { PortalHost } from "@rn-primitives/portal"
import { Toaster } from "sonner-native"
import { Uniwind, useCSSVariable } from "uniwind"
import { ActionSheetHost } from "./actionSheet"
import { Layer } from "./layers"

/** The visual frame of the root layout: providers, then one host a layer. */
export function RootFrame({
  screens,
  gallery,
  loader,
  cover,
  prompts,
  banner
}: Record<"screens" | "gallery" | "loader" | "cover" | "prompts" | "banner", ReactNode>) {
  const [card, border, foreground] = useCSSVariable([
    "--color-card",
    "--color-border",
    "--color-foreground"
  ]) as string[]
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      {/* Without this the "safe" classes are 0 on phones. */}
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
                offset={72} // above the tab bar
                duration={3000}
                fullWindowOverlay={false} // on iPhones it would lie outside our layers
                animation={{ enter: FadeInDown.duration(200), exit: FadeOutDown.duration(200) }} // its own don't run in a browser
                toastOptions={{
                  style: { backgroundColor: card, borderColor: border },
                  titleStyle: { color: foreground }
                }}
              />
              {banner}
            </Layer>
          </BottomSheetModalProvider>
        </KeyboardProvider>
      </SafeAreaListener>
    </GestureHandlerRootView>
  )
}
