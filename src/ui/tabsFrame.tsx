import type { ReactNode } from "react"
import { Tabs } from "expo-router"
import { PlatformPressable } from "expo-router/react-navigation"
import { Platform } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { useCSSVariable } from "uniwind"

// The router has fonts of its own. In a browser these are not the ones that all other text is drawn in.
const TEXT_FONT = Platform.select({
  web: '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif'
})

/** The router's own 49 cut off what hangs below the line of a label. */
const BAR_HEIGHT = 56

/** The tab bar, still without its five tabs. Each tab's own layout is a stack inside FreezeHidden. */
export function TabsFrame({ children, initialRouteName }: { children: ReactNode; initialRouteName?: string }) {
  const { bottom } = useSafeAreaInsets()
  const [bar, border, active, inactive] = useCSSVariable([
    "--color-popover", // as the card colour of NAV_THEME
    "--color-grey5",
    "--color-primary",
    "--color-muted-foreground"
  ]) as string[]
  return (
    <Tabs
      initialRouteName={initialRouteName}
      backBehavior="initialRoute"
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: active,
        tabBarInactiveTintColor: inactive,
        tabBarStyle: { backgroundColor: bar, borderTopColor: border, height: BAR_HEIGHT + bottom },
        // Its own button doesn't show a press, and leaves long labels less room than a narrow phone has.
        tabBarButton: ({ style, ...props }) => (
          <PlatformPressable {...props} style={[style, { paddingHorizontal: 1 }]} pressOpacity={0.5} />
        ),
        tabBarLabelStyle: { fontSize: 11, lineHeight: 15, fontFamily: TEXT_FONT }
      }}
    >
      {children}
    </Tabs>
  )
}
