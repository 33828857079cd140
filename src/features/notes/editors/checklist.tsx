import { useCallback, useEffect, useLayoutEffect, useRef, useState } from "react"
import type { NativeScrollEvent } from "react-native"
import { eventBus } from "@/core/eventBus"
import { parser } from "@/sdk/notes/markup/checklist"
import { KeyboardScrollView } from "@/ui/keyboard"
import { ChecklistRow, type Edit } from "./checklistRow"
import { loadRows } from "./checklistRows"
import type { EditorProps } from "./editorProps"

/**
 * Text fields are slow to mount, so a long checklist mounts this many more rows whenever the user scrolls near its end.
 */
const ROWS_PER_BATCH = 100
const NEAR_END = 2000

/** The editor of checklist notes. It is not a recycling list, because unmounting a focused field closes the keyboard. */
export function Checklist({ loaded, readOnly, onDidType }: EditorProps) {
  const [rows, setRows] = useState(() => loadRows(loaded.content))
  const [mounted, setMounted] = useState(ROWS_PER_BATCH)
  // A new checklist can be typed into at once.
  const [addedId, setAddedId] = useState(() =>
    !readOnly && rows.every(({ content }) => content === "") ? rows[0]?.id : undefined
  )

  const [focusedId, setFocusedId] = useState<string>()
  const [shown, setShown] = useState(loaded)
  if (loaded.revision !== shown.revision) {
    const content = loaded.latest()
    setShown({ ...loaded, content })
    setRows(loadRows(content, rows, focusedId))
  }

  // The rows are kept in a ref, because two key events can arrive between renders and the second must see the result of
  // the first.
  const latest = useRef({ rows, onDidType })
  useLayoutEffect(() => {
    latest.current = { rows, onDidType }
  })
  const content = useRef(loaded.content)
  useLayoutEffect(() => {
    content.current = shown.content
  }, [shown])

  const edit = useCallback<Edit>(change => {
    const before = latest.current.rows
    const { rows: after, focus } = change(before)
    if (after.length > before.length) {
      setAddedId(focus)
      setMounted(count => count + after.length - before.length)
    } else if (focus) {
      // The focus moves before a removed row unmounts, so that the keyboard stays open.
      eventBus.emit("focusNotesChecklistItem", { id: focus })
    }
    if (after === before) return
    latest.current.rows = after
    setRows(after)
    const previous = content.current
    content.current = parser.stringify(after)
    latest.current.onDidType(content.current, previous)
  }, [])

  // A new row has the focus already, but browsers put the cursor in front of pasted text.
  useEffect(() => {
    if (addedId) eventBus.emit("focusNotesChecklistItem", { id: addedId })
  }, [addedId])

  const mountMore = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    const remaining = contentSize.height - contentOffset.y - layoutMeasurement.height
    if (remaining < NEAR_END && mounted < rows.length) setMounted(mounted + ROWS_PER_BATCH)
  }

  return (
    <KeyboardScrollView
      className="flex-1"
      contentContainerClassName="px-4 pt-2 pb-[500px]"
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => mountMore(nativeEvent)}
    >
      {rows.slice(0, mounted).map(row => (
        <ChecklistRow
          key={row.id}
          row={row}
          readOnly={readOnly}
          autoFocus={row.id === addedId}
          edit={edit}
          onFocusChange={setFocusedId}
        />
      ))}
    </KeyboardScrollView>
  )
}
