/*
 * Draws a horizontal row of chips, where a tap on a built-in filter selects it and a tap on the
 * last chip starts creating a tag. Filter names, tag records and the "plus" marker travel through
 * one list, and renderEntry tells them apart by value. The bar holds no selection itself: filter
 * chips read it from listFilter and write it back there.
 */
import { useMemo } from "react"
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { OfflineListHeader } from "@/ui/lists/offlineListHeader"
import { RecyclingList } from "@/ui/lists/recyclingList"
import { useTextScale } from "@/ui/useTextScale"
import type { NoteTag } from "@/worker/records"
import { setSelectedTag, useSelectedTag } from "../listFilter"
import { Chip } from "./chip"
import { Tag } from "./tag"
import { createTag } from "./tagActions"
import { useSortedTags } from "./useSortedTags"

/**
 * Each name is the selected value, the list key and part of a translation key. sortAndFilterNotes
 * has a predicate for each except "all", which matches every note because it is unknown there.
 */
const FILTERS = ["all", "favorited", "pinned", "archived", "shared", "trash"] as const

type Filter = (typeof FILTERS)[number]
type Entry = Filter | NoteTag | "plus"

const LINE_HEIGHT = 24
const PADDING = 20
const ESTIMATED_CHIP_WIDTH = 90
const MARGINS = { paddingLeft: 12, paddingRight: 12 }

/** The chips above the list: the built-in filters, the user's tags, and a button that creates a tag. */
export function NoteTagsBar() {
  const online = useHasInternet()
  const tags = useSortedTags()
  const entries = useMemo<Entry[]>(() => [...FILTERS, ...tags, ...(online ? ["plus" as const] : [])], [tags, online])
  // Only the line grows with the text scale, not the padding: a scale of 1.5 gives 24 * 1.5 + 20 =
  // 56.
  const height = LINE_HEIGHT * useTextScale() + PADDING
  return (
    <View>
      {online ? null : <OfflineListHeader />}
      <View testID="notes.tags" className="mb-1" style={{ height }}>
        <RecyclingList<Entry>
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          data={entries}
          keyExtractor={entry => (typeof entry === "string" ? entry : entry.uuid)}
          estimatedItemSize={ESTIMATED_CHIP_WIDTH}
          contentContainerStyle={MARGINS}
          renderItem={renderEntry}
        />
      </View>
    </View>
  )
}

/**
 * "plus" is a string too, so it has to be tested before the filter names.
 */
const renderEntry = ({ item }: { item: Entry }) => (
  <View className="px-1">
    {item === "plus" ? <CreateChip /> : typeof item === "string" ? <FilterChip filter={item} /> : <Tag tag={item} />}
  </View>
)

function FilterChip({ filter }: { filter: Filter }) {
  const selected = useSelectedTag() === filter
  const label = translateMemoized(`notes.tags.names.${filter}`)
  return <Chip label={label} selected={selected} onPress={() => setSelectedTag(filter)} />
}

/**
 * Chip spreads its other props after its own aria-label, so this one replaces the "+" for screen
 * readers.
 */
const CreateChip = () => (
  <Chip
    label="+"
    aria-label={translateMemoized("notes.prompts.createTag.title")}
    onPress={() => void createTag().catch(showError)}
  />
)
