import { useRef } from "react"
import { type Href, router } from "expo-router"
import { ScrollView, View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { chunkArray } from "@/core/utils/lists"
import { Touchable } from "@/ui/controls/touchable"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import { useViewLayout } from "@/ui/useViewLayout"
import type { DriveItem } from "@/worker/records"
import { HomeItem } from "./homeItem"
import { HOME_LISTS, type HomeListKind } from "./homeLists"

const ITEMS_ON_PAGE = 3
/** The width of the strip of the next page that stays visible. */
const NEXT_PAGE_PEEK_WIDTH = 32
/** The indices of a section's pages. It has at most twelve items, which fill four pages. */
const PAGES = [0, 1, 2, 3]

/** Shows a few items of one list in horizontal pages. Pressing the title opens the full list. */
export function HomeSection({ kind, items }: { kind: HomeListKind; items: DriveItem[] }) {
  const { colors } = useColorScheme()
  const view = useRef<View>(null)
  const { layout, onLayout } = useViewLayout(view)
  const pageWidth = Math.floor(layout.width - NEXT_PAGE_PEEK_WIDTH)
  return (
    <View ref={view} onLayout={onLayout}>
      <Touchable
        testID={`home.section.${kind}`}
        role="button"
        className="min-h-11 flex-row items-center gap-1 px-4"
        onPress={() => router.push(fullList(kind))}
      >
        <Text variant="heading" numberOfLines={1}>
          {translateMemoized(`home.container.${kind}.title`)}
        </Text>
        <Icon name="chevron-right" size={26} color={colors.grey2} />
      </Touchable>
      {items.length === 0 ? (
        <Text variant="subhead" className="self-start px-4 py-2 text-muted-foreground">
          {translateMemoized(`home.listEmpty.${kind}`)}
        </Text>
      ) : (
        <ScrollView
          horizontal
          pagingEnabled
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          overScrollMode="never"
          // The padding lets the last page snap to the same position as the others.
          contentContainerStyle={{ paddingRight: NEXT_PAGE_PEEK_WIDTH }}
          snapToOffsets={PAGES.map(page => page * pageWidth)}
        >
          {chunkArray(items, ITEMS_ON_PAGE).map(page => (
            <View key={page[0]?.uuid} style={{ width: pageWidth }}>
              {page.map(item => (
                <HomeItem key={item.uuid} item={item} kind={kind} queryParams={HOME_LISTS[kind]} neighbours={items} />
              ))}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  )
}

function fullList(kind: HomeListKind): Href {
  if (kind === "recents" || kind === "trash") return `/home/${kind}`
  return { pathname: `/home/${kind}/[uuid]`, params: { uuid: HOME_LISTS[kind].parent } }
}
