import { type RefObject, useCallback, useEffect, useMemo, useRef, useState } from "react"
import { useFocusEffect } from "expo-router"
import { useLoader } from "@/core/prompts/fullScreenLoadingModal"
import { useTransfersStore } from "@/core/worker/useTransfersStore"
import type { ListRef } from "@/ui/lists/list"
import type { DriveItem } from "@/worker/records"

type Rows = readonly DriveItem[]

/** How long after the list was covered or hidden its rows may still move, because nobody has aimed at one yet. */
const SETTLING_MS = 700
/** New rows are sorted in when none has arrived for this long. During an upload, more files are to be expected. */
const PAUSE_MS = { usual: 1000, uploading: 10_000 }

/**
 * Keeps the rows on the screen in their places while files arrive, because a touch would otherwise hit another file. What
 * can be added outside the screen is added at once. The rest is put below the other rows, until nothing more arrives or
 * the user scrolls to where sorting it in no longer moves anything. A list at its top then shows what is new, unless it
 * was touched meanwhile.
 *
 * `view` identifies the sort order and the search. When it changes, all rows may move.
 */
export function useSteadyRows(
  latest: Rows,
  { list, view, columns }: { list: RefObject<ListRef | null>; view: string; columns: number }
) {
  const settlesAt = useRef(0)
  const touched = useRef(false)
  const [state, setState] = useState({ latest, view, rows: latest, hasNewFiles: false, keepsPosition: false })

  let current = state
  if (state.latest !== latest || state.view !== view) {
    const onScreen = list.current?.getState()
    const keepsPosition = onScreen !== undefined && onScreen.scroll > 0
    const former = withCurrentRecords(state.rows, latest)
    const known = new Set(former)
    const added = latest.filter(item => !known.has(item))
    const mayMove =
      state.view !== view ||
      !onScreen ||
      Date.now() < settlesAt.current ||
      keepsPlaces(former, latest, onScreen, columns)
    current = {
      latest,
      view,
      rows: mayMove ? latest : [...former, ...added],
      hasNewFiles: !mayMove && (state.hasNewFiles || added.some(({ type }) => type === "file")),
      keepsPosition
    }
    setState(current)
  }
  const isWaiting = current.rows !== latest

  const showAll = useCallback(
    () =>
      setState(state =>
        state.rows === state.latest
          ? state
          : {
              ...state,
              rows: state.latest,
              hasNewFiles: false,
              keepsPosition: touched.current || (list.current?.getState().scroll ?? 0) > 0
            }
      ),
    [list]
  )
  const settle = useCallback(() => {
    settlesAt.current = Date.now() + SETTLING_MS
    showAll()
  }, [showAll])

  useFocusEffect(settle)
  useEffect(() => useLoader.subscribe(settle), [settle])
  useEffect(() => {
    if (isWaiting) touched.current = false
  }, [isWaiting])
  const isUploading = useTransfersStore(({ busyActions }) => busyActions > 0)
  useEffect(() => {
    if (!isWaiting) return
    // A folder is listed once, however many files are uploaded into it.
    const timer = setTimeout(showAll, isUploading && current.hasNewFiles ? PAUSE_MS.uploading : PAUSE_MS.usual)
    return () => clearTimeout(timer)
  }, [latest, isWaiting, current.hasNewFiles, isUploading, showAll])

  const onScroll = () => {
    const onScreen = list.current?.getState()
    if (isWaiting && onScreen && keepsPlaces(current.rows, latest, onScreen, columns)) showAll()
  }
  return {
    rows: current.rows,
    /** Shows what is new at once, now and for a moment. */
    settle,
    onTouchStart: () => void (touched.current = true),
    listProps: {
      onScroll,
      maintainVisibleContentPosition: useMemo(
        () => ({ size: true, data: current.keepsPosition }),
        [current.keepsPosition]
      )
    }
  }
}

/** Returns the rows in their former order, without those that were removed. A new version takes its file's place. */
function withCurrentRecords(rows: Rows, latest: Rows): Rows {
  const byUUID = new Map(latest.map(item => [item.uuid, item]))
  const placeOf = ({ type, parent, name }: DriveItem) => `${type} ${parent}/${name}`
  let byPlace: Map<string, DriveItem> | undefined
  const successorOf = (item: DriveItem) =>
    (byPlace ??= new Map(latest.map(item => [placeOf(item), item]))).get(placeOf(item))
  return [...new Set(rows.flatMap(item => byUUID.get(item.uuid) ?? successorOf(item) ?? []))]
}

/** Returns whether the rows on the screen stay where they are if `next` replaces `rows`. */
function keepsPlaces(
  rows: Rows,
  next: Rows,
  { start, end, scroll }: { start: number; end: number; scroll: number },
  columns: number
): boolean {
  const visible = rows.slice(Math.max(0, start), end + 1)
  const [first] = visible
  if (!first) return true
  const shift = next.indexOf(first) - start
  // Only a scrolled list can make up for rows that are added above, and a grid only for full ones.
  const canShift = scroll > 0 && shift % columns === 0
  return (shift === 0 || canShift) && visible.every((item, index) => next[start + shift + index] === item)
}
