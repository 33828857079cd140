/*
 * Lays out the app's main tabs, beginning with the one that the start tab setting gives. `TABS`
 * decides which tabs there are and in what order, and each name serves as route, translation key
 * and key of the icons. The unread count is polled here and appears as a badge on the chats tab.
 */
import { Tabs } from "expo-router"
import { Image, type ImageSourcePropType, View } from "react-native"
import { type Tab, TABS, useStartTab } from "@/core/storage/useStartTab"
import { translateMemoized } from "@/core/text/i18n"
import { useChatUnreadQuery } from "@/features/chats/queries/chatUnread"
import { TabsFrame } from "@/ui/tabsFrame"

/** The polling interval for the unread message count, which socket events also update. */
const UNREAD_INTERVAL = 15_000

/**
 * A tab that is added to `TABS` needs a pair here too, because the cast keeps the compiler from
 * reporting a missing one.
 */
const ICONS = {
  home: [require("../../assets/tabs/home_fill.png"), require("../../assets/tabs/home.png")],
  drive: [require("../../assets/tabs/folder_fill.png"), require("../../assets/tabs/folder.png")],
  photos: [require("../../assets/tabs/image_fill.png"), require("../../assets/tabs/image.png")],
  notes: [require("../../assets/tabs/notes_fill.png"), require("../../assets/tabs/notes.png")],
  chats: [require("../../assets/tabs/chat_fill.png"), require("../../assets/tabs/chat.png")]
} as Record<Tab, [selected: ImageSourcePropType, otherwise: ImageSourcePropType]>

export function TabsLayout() {
  const startTab = useStartTab()
  const unread = useChatUnreadQuery({ refetchInterval: UNREAD_INTERVAL })
  // While the count is loading or after it failed, it is taken as 0, which hides the badge.
  const count = unread.status === "success" ? unread.data : 0
  return (
    <View testID="screen.tabs" className="flex-1 bg-background">
      <TabsFrame initialRouteName={startTab}>
        {TABS.map(tab => (
          <Tabs.Screen
            key={tab}
            name={tab}
            options={{
              title: translateMemoized(`tabBar.${tab}`),
              tabBarBadge: tab === "chats" && count > 0 ? String(count) : undefined,
              tabBarIcon: ({ focused, color }) => (
                <Image
                  source={ICONS[tab][focused ? 0 : 1]}
                  tintColor={color as string}
                  style={{ width: 24, height: 24 }}
                />
              )
            }}
          />
        ))}
      </TabsFrame>
    </View>
  )
}
