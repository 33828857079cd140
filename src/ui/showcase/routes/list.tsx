/*
 * Exercises the list components: long lists of selectable files, awkward names, section headers,
 * and the empty, loading and failed cases. Selection lives in a store at module level, outside the
 * components, so it is shared by the lists and outlasts them. A counter on the global object tells
 * how often file rows were rendered, which makes a needless re-render measurable.
 */
import { memo, useState } from "react"
import { RefreshControl, View } from "react-native"
import { create } from "zustand"
import { Avatar } from "../../avatar"
import { Button } from "../../controls/button"
import { ColoredFolderSVGIcon, FileNameToSVGIcon } from "../../fileIcons/fileIcons"
import { LargeTitleHeader } from "../../headers/largeTitleHeader"
import { Icon } from "../../icon"
import { List, type RowInfo } from "../../lists/list"
import { ListEmpty } from "../../lists/listEmpty"
import { ListItem, useRowHeight } from "../../lists/listItem"
import { ListSectionHeader } from "../../lists/listSectionHeader"
import { OfflineListHeader } from "../../lists/offlineListHeader"
import { States } from "../samples"

/**
 * The id serves as the list key and, for file rows, as the key in the selection store.
 */
interface Row {
  id: string
  title: string
  subTitle?: string
}

/**
 * "Holiday" is the one name without a dot, and FileRow draws a title without a dot as a folder.
 */
const NAMES = ["Holiday", "report.pdf", "clip.mp4", "song.mp3", "photo.jpg", "notes.txt", "archive.zip", "main.ts"]
/**
 * Builds the same rows on each call, without randomness. Index 25 gives id "25", the title "26
 * report.pdf" since 25 % 8 is 1, and 25 KB since 925 % 900 is 25.
 */
const rows = (count: number): Row[] =>
  Array.from({ length: count }, (_, index) => ({
    id: String(index),
    title: `${index + 1} ${NAMES[index % NAMES.length]}`,
    subTitle: `${(index * 37) % 900} KB - 12/24/2026`
  }))

/** Each row reads its own selection state from this store, so that a change re-renders only one row. */
const useSelection = create<Record<string, boolean>>(() => ({}))
/**
 * Returns only the changed key, because zustand merges the result into the state and leaves the
 * other rows' entries as they are. A row that was never pressed has no entry, so its first press
 * turns undefined into true.
 */
const toggle = (id: string) => useSelection.setState(selected => ({ [id]: !selected[id] }))

/**
 * An object rather than a bare number, so that the global reference and this module see the same
 * count. Nothing here resets it; compare the values before and after an action.
 */
const draws = { count: 0 }
Object.assign(globalThis, { draws })

/**
 * `memo` skips the render while `info` is the same object; a change of the row's own selection
 * still gets through by the store's hook.
 */
const FileRow = memo(function FileRow({ info }: { info: RowInfo<Row> }) {
  const { id, title } = info.item
  const selected = useSelection(all => all[id])
  // Counted during render on purpose: it adds one for each run of this function, whatever caused
  // it.
  draws.count++
  return (
    <ListItem
      {...info}
      textNumberOfLines={1}
      titleEllipsizeMode="middle"
      subTitleNumberOfLines={1}
      removeSeparator
      onPress={() => toggle(id)}
      leftView={
        <View className="justify-center px-4">
          {selected ? (
            <Icon name="check-circle" size={36} />
          ) : title.includes(".") ? (
            <FileNameToSVGIcon name={title} width={36} height={36} />
          ) : (
            <ColoredFolderSVGIcon width={36} height={36} />
          )}
        </View>
      }
      rightView={
        <View className="px-4">
          <Button variant="plain" size="icon" aria-label={title}>
            <Icon name="dots-horizontal" />
          </Button>
        </View>
      }
    />
  )
})

function Files({ count }: { count: number }) {
  // The function form builds the rows once, at mount, instead of on each render; with 10,000 rows
  // that matters. A later change of `count` would not be picked up.
  const [data, setData] = useState(() => rows(count))
  const [refreshing, setRefreshing] = useState(false)
  const rowHeight = useRowHeight()
  // Only imitates a reload: the spinner shows for one second and the data stays the same.
  const refresh = () => {
    setRefreshing(true)
    setTimeout(() => setRefreshing(false), 1000)
  }
  // Replaces the third row alone, "3 clip.mp4", by a new object and keeps the other row objects as
  // they are. Its id stays "2", so its key and its selection survive the new title.
  const rename = () => setData(old => old.map((row, index) => (index === 2 ? { ...row, title: "Renamed.txt" } : row)))
  return (
    <>
      <LargeTitleHeader
        title="Drive"
        rightView={() => (
          <Button variant="plain" size="icon" aria-label="Rename" onPress={rename}>
            <Icon name="pencil" />
          </Button>
        )}
      />
      <List
        data={data}
        keyExtractor={row => row.id}
        renderItem={info => <FileRow info={info} />}
        getFixedItemSize={rowHeight}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      />
    </>
  )
}

const LONG = "A very long name of a file that somebody got from a scanner at work on 2026-12-24 (copy 2).pdf"
/**
 * Covers a title and second line that are both too long, text written from right to left, and rows
 * without a second line.
 */
const NAMED: Row[] = [
  { id: "a", title: LONG, subTitle: LONG },
  { id: "b", title: "חוזה שכירות חתום סופי.pdf", subTitle: "שלום עולם" },
  { id: "c", title: "کرایہ نامہ دستخط شدہ.docx" },
  { id: "d", title: "Title only" },
  { id: "e", title: "With a second line", subTitle: "me@example.com" }
]

const Names = () => (
  <>
    <LargeTitleHeader title={LONG} materialPreset="inline" backVisible />
    <OfflineListHeader />
    <List
      data={NAMED}
      keyExtractor={row => row.id}
      renderItem={info => (
        <ListItem
          {...info}
          textNumberOfLines={1}
          subTitleNumberOfLines={1}
          onPress={() => {}}
          leftView={
            <View className="justify-center px-4">
              <Avatar />
            </View>
          }
        />
      )}
    />
  </>
)

/**
 * A string is a section header, an object is a row. The slice drops the first two names and keeps
 * c, d and e under "People". Headers use their own text as key, so it must differ from the row ids
 * and from other headers.
 */
const SECTIONS = ["People", ...NAMED.slice(2), "Groups", { id: "f", title: "Off" }, { id: "g", title: "Last" }]

/**
 * `item` is passed again after the spread because the check narrows `info.item` but not `info`
 * itself, whose item may still be a string to the compiler. The row titled "Off" is the disabled
 * one.
 */
function Sections({ variant, gaps }: { variant: "insets" | "full-width"; gaps?: boolean }) {
  return (
    <>
      <LargeTitleHeader title="Sections" />
      <List
        data={SECTIONS}
        variant={variant}
        sectionHeaderAsGap={gaps}
        keyExtractor={row => (typeof row === "string" ? row : row.id)}
        renderItem={info =>
          typeof info.item === "string" ? (
            <ListSectionHeader {...info} />
          ) : (
            <ListItem {...info} item={info.item} onPress={() => {}} disabled={info.item.title === "Off"} />
          )
        }
      />
    </>
  )
}

/**
 * `term` is the length of a search text, not the text itself; 0 stands for no search.
 */
const Empty = ({ status, term = 0 }: { status: "pending" | "error" | "success"; term?: number }) => (
  <>
    <LargeTitleHeader title="Chats" materialPreset="inline" />
    <List
      data={[]}
      ListEmptyComponent={
        <ListEmpty
          queryStatus={status}
          itemCount={0}
          searchTermLength={term}
          icons={{
            error: { name: "wifi-alert" },
            empty: { name: "message-outline" },
            emptySearch: { name: "magnify" }
          }}
        />
      }
    />
  </>
)

/**
 * Maps each state's name to its component. The last two differ only in the search length, 0
 * against 3, which tells an empty list apart from a search without results.
 */
const STATES = {
  hundred: () => <Files count={100} />,
  "ten-thousand": () => <Files count={10_000} />,
  names: Names,
  insets: () => <Sections variant="insets" />,
  "full-width": () => <Sections variant="full-width" />,
  gaps: () => <Sections variant="full-width" gaps />,
  loading: () => <Empty status="pending" />,
  failed: () => <Empty status="error" />,
  empty: () => <Empty status="success" />,
  "nothing-found": () => <Empty status="success" term={3} />
}

export default function ListPage() {
  return <States states={STATES} />
}
