import type { ReactNode } from "react"
import { Tabs } from "expo-router"
import { PlatformPressable } from "expo-router/react-navigation"
import { Platform } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { useCSSVariable } from "uniwind"
import { screenLayout } from "./errorBoundary"

// In a browser the router's default font differs from that of all other text, so it is overridden.
const TEXT_FONT = Platform.select({
  web: '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif'
})

/** The tab bar's height. The router's default of 49 cuts off the descenders of the labels. */
const BAR_HEIGHT = 56

/** The tab navigator, which takes the tabs as children. Each tab's layout is a stack inside FreezeHidden. */
export function TabsFrame({ children, initialRouteName }: { children: ReactNode; initialRouteName?: string }) {
  const { bottom } = useSafeAreaInsets()
  const [bar, border, active, inactive, alert] = useCSSVariable([
    "--color-popover", // The tab bar's background matches the card colour of NAV_THEME.
    "--color-grey5",
    "--color-primary",
    "--color-muted-foreground",
    "--color-alert"
  ]) as string[]
  return (
    <Tabs
      initialRouteName={initialRouteName}
      backBehavior="initialRoute"
      screenLayout={screenLayout}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: active,
        tabBarInactiveTintColor: inactive,
        tabBarStyle: { backgroundColor: bar, borderTopColor: border, height: BAR_HEIGHT + bottom },
        // Replace the default tab button, which has no pressed state and whose padding cuts off long labels on narrow
        // phones.
        tabBarButton: ({ style, ...props }) => (
          <PlatformPressable {...props} style={[style, { paddingHorizontal: 1 }]} pressOpacity={0.5} />
        ),
        tabBarLabelStyle: { fontSize: 11, lineHeight: 15, fontFamily: TEXT_FONT },
        // Without a maximum, a browser makes the badge no wider than the icon, which cuts off a third digit.
        tabBarBadgeStyle: { maxWidth: 48, backgroundColor: alert, color: "white", fontSize: 11, fontFamily: TEXT_FONT }
      }}
    >
      {children}
    </Tabs>
  )
}
