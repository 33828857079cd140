/*
 * Draws the home screen from seven list queries, the account query and the connection state.
 * `Sections` turns each list that has data into a `HomeSection`, after `firstItems` has cut and
 * sorted it. The header and its menu read the connection state themselves and drop what they offer
 * only online. Pulling down reloads the lists and the account together, and the queries then feed
 * the new data back into the sections.
 */
import { router, useFocusEffect } from "expo-router"
import { ScrollView, View } from "react-native"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { accountQueryRefetch, useAccountQuery } from "@/features/account/queries/account"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { Avatar } from "@/ui/avatar"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { HeaderButton } from "@/ui/headers/headerButton"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { OfflineListHeader } from "@/ui/lists/offlineListHeader"
import { PullToRefresh } from "@/ui/lists/pullToRefresh"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import { Menu } from "@/ui/menus/menu"
import { createDropdownItem } from "@/ui/menus/menuItems"
import { useColorScheme } from "@/ui/useColorScheme"
import type { DriveItem } from "@/worker/records"
import { TransfersIndicator } from "../header/transfersIndicator"
import { orderItemsByType } from "../itemSorter"
import { refreshDirectorySizes } from "../queries/directorySize"
import { driveItemsQueryRefetch, useDriveItemsQuery } from "../queries/driveItems"
import { clearSelectionOnFocusChange } from "../selection"
import { HOME_LISTS, type HomeListKind } from "./homeLists"
import { HomeSection } from "./homeSection"

/** The number of items shown per section. Pressing the section's title opens the full list. */
const MAX_SECTION_ITEMS = 12

/** The home screen, with a short preview of each special list of the drive. */
export function Home() {
  // The imported callback keeps its identity between renders, so the effect follows focus changes
  // and does not run again after each render.
  useFocusEffect(clearSelectionOnFocusChange)
  return (
    <>
      <HomeHeader />
      <Container>
        <Sections />
      </Container>
    </>
  )
}

function Sections() {
  const { colors } = useColorScheme()
  const online = useHasInternet()
  // These are seven hook calls written out in a fixed order. React needs the same calls on each
  // render, so none of them may be made conditional, not even the one for the trash, which is
  // hidden later.
  const lists: [kind: HomeListKind, items: DriveItem[] | undefined][] = [
    ["recents", useDriveItemsQuery(HOME_LISTS.recents).data],
    ["favorites", useDriveItemsQuery(HOME_LISTS.favorites).data],
    ["links", useDriveItemsQuery(HOME_LISTS.links).data],
    ["sharedIn", useDriveItemsQuery(HOME_LISTS.sharedIn).data],
    ["sharedOut", useDriveItemsQuery(HOME_LISTS.sharedOut).data],
    ["offline", useDriveItemsQuery(HOME_LISTS.offline).data],
    ["trash", useDriveItemsQuery(HOME_LISTS.trash).data]
  ]
  // A list without data is left out, but an empty array still gets a section, which then shows its
  // own empty text. The trash is dropped while offline, even when its items are known.
  const sections = lists.flatMap(([kind, items]) =>
    items && (online || kind !== "trash")
      ? [<HomeSection key={kind} kind={kind} items={firstItems(kind, items)} />]
      : []
  )
  // The refresh ends when all lists and the account have been fetched again, and it fails as soon
  // as one of them fails. The directory sizes are started first and not waited for.
  const refreshControl = useRefreshControl(() => {
    refreshDirectorySizes()
    return Promise.all([...Object.values(HOME_LISTS).map(list => driveItemsQueryRefetch(list)), accountQueryRefetch()])
  })
  // The spinner stands in until at least one section can be shown. One loaded list is enough to
  // replace it, and the others appear as their data arrives.
  return (
    <PullToRefresh control={refreshControl}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerClassName="grow gap-4 pb-[100px]">
        {online ? null : <OfflineListHeader />}
        {sections.length > 0 ? (
          sections
        ) : (
          <View className="flex-1 items-center justify-center">
            <ActivityIndicator size="small" color={colors.foreground} />
          </View>
        )}
      </ScrollView>
    </PullToRefresh>
  )
}

/** Takes the first items that the platform returned and sorts them newest first. */
function firstItems(kind: HomeListKind, items: DriveItem[]): DriveItem[] {
  // The cut comes before the sort, so the order of the query decides which items are shown and the
  // sort only arranges those. Of 30 favorites, the first 12 are taken and then ordered by
  // modification date.
  if (kind !== "recents")
    return orderItemsByType({ items: items.slice(0, MAX_SECTION_ITEMS), type: "lastModifiedDesc" })
  // Folders are removed before the cut so that they take up no places: 20 recent items with 5
  // folders leave 15 files, of which 12 are shown.
  const files = items.filter(({ type }) => type === "file")
  return orderItemsByType({ items: files.slice(0, MAX_SECTION_ITEMS), type: "uploadDateDesc" })
}

function HomeHeader() {
  const online = useHasInternet()
  // Undefined until the account has loaded, and the avatar button is left out until then.
  const account = useAccountQuery().data?.account
  return (
    <LargeTitleHeader
      title={translateMemoized("home.title")}
      materialPreset="stack"
      backVisible={false}
      leftView={() =>
        account && online ? (
          <Button
            testID="home.avatar"
            aria-label={translateMemoized("photos.menu.settings")}
            variant="plain"
            size="icon"
            onPress={() => router.push("/settings")}
          >
            <Avatar
              source={{ uri: account.avatarURL.startsWith("https://") ? account.avatarURL : undefined }}
              style={{ width: 24, height: 24 }}
            />
          </Button>
        ) : null
      }
      rightView={() => (
        <View className="flex-row items-center gap-5">
          {online ? <TransfersIndicator /> : null}
          {online ? (
            <HeaderButton
              icon="music-note"
              aria-label={translateMemoized("trackPlayer.header.title")}
              onPress={() => router.push("/trackPlayer")}
            />
          ) : null}
          <HomeMenu />
        </View>
      )}
    />
  )
}

function HomeMenu() {
  const online = useHasInternet()
  // The action key doubles as the route, because the press handler passes it straight to the
  // router. It must therefore be a valid path.
  const transfers = createDropdownItem({
    actionKey: "/transfers",
    title: translateMemoized("drive.header.rightView.dropdown.transfers"),
    icon: { name: "wifi" }
  })
  const settings = createDropdownItem({
    actionKey: "/settings",
    title: translateMemoized("photos.menu.settings"),
    icon: { name: "cog-outline" }
  })
  return (
    <Menu
      type="dropdown"
      items={online ? [transfers, settings] : [settings]}
      onItemPress={({ actionKey }) => router.push(actionKey)}
    >
      <HeaderButton
        icon="ellipsis"
        testID="home.header.rightView.dropdown"
        aria-label={translateMemoized("home.title")}
      />
    </Menu>
  )
}
