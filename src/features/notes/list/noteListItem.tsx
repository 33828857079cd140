/*
 * Draws one row of the notes list and decides what a press on it does. The shared selection store
 * tells whether any note is selected and whether this one is, so rows switch between opening and
 * toggling without being told by the list. The row sits inside the note's menu and leaves its
 * texts, icons, tags and avatars to `RowContent`. Before navigating, `openNote` makes sure that
 * there is a connection or some local text to show.
 */
import { memo, useMemo } from "react"
import { router } from "expo-router"
import { View } from "react-native"
import Animated, { LinearTransition, SlideInLeft, SlideOutLeft } from "react-native-reanimated"
import { alerts } from "@/core/prompts/alerts"
import { useNetInfoStore } from "@/core/query/netInfo"
import { singleLine } from "@/core/text/direction"
import { t } from "@/core/text/i18n"
import { simpleDate } from "@/core/text/simpleDate"
import { hideSearchBarWithDelay } from "@/core/utils/hideSearchBarWithDelay"
import { isSelected } from "@/core/utils/selection"
import { Checkbox } from "@/ui/controls/checkbox"
import { Touchable } from "@/ui/controls/touchable"
import { Icon } from "@/ui/icon"
import { rowRole } from "@/ui/lists/rowRole"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import type { NoteRecord } from "@/worker/records"
import { NoteMenu } from "../noteMenu"
import { ParticipantAvatar } from "../participants/participantAvatar"
import { useOtherParticipants } from "../participants/useOtherParticipants"
import { noteContentQueryRead } from "../queries/noteContent"
import { noteSaver } from "../saver/noteSaver"
import { UnsavedMark } from "../saver/unsavedMark"
import { HEART_COLOR } from "../tags/chip"
import { Tag } from "../tags/tag"
import { sortTags } from "../tags/useSortedTags"
import { toggleSelected, useNotesStore } from "../useNotesStore"
import { NoteIcon } from "./noteIcon"

/** The delay before a press is highlighted, so that rows do not flash while the user scrolls. */
const PRESS_DELAY_MS = 100
/**
 * Shared by the checkbox and the content beside it, so that both move in step when selecting
 * starts or ends.
 */
const SLIDE_MS = 150
/**
 * Of five other participants, only the first three get an avatar.
 */
const MAX_AVATARS = 3

/** One note in the list. A press opens it, or toggles it while notes are being selected. */
export const NoteListItem = memo(function NoteListItem({ note }: { note: NoteRecord }) {
  // This selector returns a boolean, so going from one selected note to two does not re-render
  // every row through it. Only the start and the end of selecting change its value.
  const selecting = useNotesStore(({ selectedNotes }) => selectedNotes.length > 0)
  const selected = useNotesStore(({ selectedNotes }) => isSelected(selectedNotes, note))
  const title = singleLine(note.title)
  // Used by both the row and its checkbox, so pressing either has the same effect.
  const toggle = () => toggleSelected(note)
  return (
    <NoteMenu note={note} insideNote={false} selected={selected}>
      <Touchable
        testID={`notes.list.item.${title}`}
        {...rowRole(true, title)}
        pressDelay={PRESS_DELAY_MS}
        className="flex-row items-center px-4 py-3"
        onPress={selecting ? toggle : () => void openNote(note)}
      >
        {selecting ? (
          <Animated.View
            entering={SlideInLeft.duration(SLIDE_MS)}
            exiting={SlideOutLeft.duration(SLIDE_MS)}
            className="mr-4"
          >
            <Checkbox checked={selected} onPress={toggle} aria-label={title} />
          </Animated.View>
        ) : null}
        <Animated.View layout={LinearTransition.duration(SLIDE_MS)} className="flex-1">
          <RowContent note={note} title={title} selecting={selecting} />
        </Animated.View>
      </Touchable>
    </NoteMenu>
  )
})

/**
 * An empty preview leaves out its line altogether rather than keeping a gap. Avatars after the
 * first have a negative margin and so overlap the one before. Their key falls back to the email
 * address for participants without a user id.
 */
function RowContent({ note, title, selecting }: { note: NoteRecord; title: string; selecting: boolean }) {
  const { colors } = useColorScheme()
  const others = useOtherParticipants(note)
  // Sorted again only when the note's tag array changes, not when selecting starts or ends.
  const tags = useMemo(() => sortTags(note.tags), [note.tags])
  return (
    <View testID="notes.list.content" className="flex-row gap-4">
      <View className="gap-1">
        <NoteIcon note={note} iconSize={24} />
        <UnsavedMark uuid={note.uuid} />
        {note.pinned ? <Icon name="pin-outline" color={colors.grey3} /> : null}
        {note.favorite ? <Icon name="heart" color={HEART_COLOR} /> : null}
      </View>
      {/* Right-to-left titles start at the same edge as all others. */}
      <View className="flex-1 items-start gap-0.5">
        <Text numberOfLines={1} ellipsizeMode="middle" className="max-w-full">
          {title}
        </Text>
        {note.preview === "" ? null : (
          <Text variant="subhead" numberOfLines={2} className="max-w-full leading-5 text-muted-foreground">
            {note.preview}
          </Text>
        )}
        <Text variant="caption1" numberOfLines={1} className="text-muted-foreground">
          {simpleDate(note.editedTimestamp)}
        </Text>
        {tags.length > 0 ? (
          <View className="mt-1 max-w-full flex-row flex-wrap gap-1">
            {tags.map(tag => (
              <Tag key={tag.uuid} tag={tag} compact passive={!selecting} />
            ))}
          </View>
        ) : null}
      </View>
      {others.length > 0 ? (
        <View className="flex-row self-center">
          {others.slice(0, MAX_AVATARS).map((participant, index) => (
            <View key={participant.userId ?? participant.email} className={index > 0 ? "-ml-3" : undefined}>
              <ParticipantAvatar participant={participant} size={28} />
            </View>
          ))}
        </View>
      ) : null}
    </View>
  )
}

async function openNote({ uuid }: NoteRecord): Promise<void> {
  await hideSearchBarWithDelay(true)
  // The checks stop at the first that holds, so the stored content is read only when offline.
  // Without a connection, a note still opens if that read yields something or the saver holds
  // unsaved text. Otherwise the user gets an error and stays on the list.
  if (useNetInfoStore.getState().hasInternet || (await noteContentQueryRead({ uuid })) || noteSaver.unsavedText(uuid)) {
    // Unlike `push`, `navigate` opens the note only once after a double tap.
    router.navigate({ pathname: "/notes/[uuid]", params: { uuid } })
  } else alerts.error(t("errors.youAreOffline"))
}
