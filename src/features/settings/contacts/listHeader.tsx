/*
 * Draws the tabs in a row that scrolls sideways, with a badge for the number of open requests. The
 * active tab is read from and written to storage, which is how a press here changes the rows on
 * the contacts screen. Each tab reports its position once it is laid out, and the active one then
 * scrolls the row to itself.
 */
import { useRef } from "react"
import { ScrollView, View } from "react-native"
import { twMerge } from "tailwind-merge"
import { translateMemoized } from "@/core/text/i18n"
import { useContactsRequestsQuery } from "@/features/contacts/queries/contactsRequests"
import { Touchable } from "@/ui/controls/touchable"
import { Text } from "@/ui/text"
import { CONTACT_TABS, type ContactTab, useContactTab } from "./contactTabs"

/** The highest number on a badge, which has room for one digit. */
const MAX_BADGE_COUNT = 9

/**
 * The space kept to the left of the active tab when the row scrolls to it. A tab at x = 300
 * scrolls the row to 284.
 */
const MARGIN = 16

/** The row of tabs above the contacts. */
export function ListHeader() {
  const [activeTab, setTab] = useContactTab()
  // Disabled, so the header starts no request of its own. The contacts screen runs the same query,
  // and the badges follow its data.
  const { data: requests } = useContactsRequestsQuery({ enabled: false })
  // Tabs without an entry, and both of these before the data arrives, fall back to 0 below, which
  // hides the badge.
  const counts: Partial<Record<ContactTab, number>> = {
    requests: requests?.incoming.length,
    pending: requests?.outgoing.length
  }
  const list = useRef<ScrollView>(null)
  return (
    <ScrollView
      ref={list}
      horizontal
      directionalLockEnabled
      showsHorizontalScrollIndicator={false}
      role="tablist"
      contentContainerClassName="gap-2 px-4 pb-2"
    >
      {CONTACT_TABS.map(tab => (
        <Tab
          key={tab}
          tab={tab}
          count={counts[tab] ?? 0}
          isActive={tab === activeTab}
          onSelect={() => setTab(tab)}
          scrollTo={x => list.current?.scrollTo({ x, animated: false })}
        />
      ))}
    </ScrollView>
  )
}

/**
 * Draws one tab. A long press selects it just as a short one does. The badge is capped, so 12
 * requests show as 9.
 */
function Tab({
  tab,
  count,
  isActive,
  onSelect,
  scrollTo
}: {
  tab: ContactTab
  count: number
  isActive: boolean
  onSelect: () => void
  scrollTo: (x: number) => void
}) {
  return (
    <Touchable
      role="tab"
      aria-selected={isActive}
      onPress={onSelect}
      onLongPress={onSelect}
      // The screen opens on the tab that was used last, which may lie outside the visible part of the row.
      onLayout={({ nativeEvent: { layout } }) => isActive && scrollTo(layout.x - MARGIN)}
      className="min-h-11 min-w-11 justify-center rounded-full"
    >
      <View
        className={twMerge(
          "flex-row items-center justify-center gap-2 rounded-full border px-3 py-1",
          isActive ? "border-primary bg-primary/15" : "border-transparent bg-grey6"
        )}
      >
        <Text variant="subhead" className={isActive ? "" : "text-muted-foreground"}>
          {translateMemoized(`settings.contacts.tabs.${tab}`)}
        </Text>
        {count > 0 ? (
          <View className="aspect-square min-w-5 items-center justify-center rounded-full bg-alert px-1">
            <Text variant="caption1" className="font-semibold text-white">
              {Math.min(count, MAX_BADGE_COUNT)}
            </Text>
          </View>
        ) : null}
      </View>
    </Touchable>
  )
}
