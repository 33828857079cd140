import { memo, useEffect, useLayoutEffect, useRef, useState } from "react"
import { Platform, TextInput, type TextInputChangeEvent, type TextInputKeyPressEvent, View } from "react-native"
import { twMerge } from "tailwind-merge"
import { eventBus } from "@/core/eventBus"
import { translateMemoized } from "@/core/text/i18n"
import { lightImpact } from "@/device/haptics"
import type { ChecklistItem } from "@/sdk/notes/markup/checklist"
import { Touchable } from "@/ui/controls/touchable"
import { Icon } from "@/ui/icon"
import { keepsFocus } from "@/ui/keyboard"
import { changesBetween, moveCursor } from "@/ui/textPage/textFormat"
import { useColorScheme } from "@/ui/useColorScheme"
import { useTextScale } from "@/ui/useTextScale"
import { pressBackspace, pressEnter, setContent, splitRows, type Step, toggleChecked } from "./checklistRows"

declare module "@/core/eventBus" {
  interface AppEvents {
    /** Puts the cursor at the end of a checklist row. */
    focusNotesChecklistItem: { id: string }
  }
}

export type Edit = (change: (rows: ChecklistItem[]) => Step) => void

/**
 * In a browser, soft keyboards may send no key event for Backspace. An empty row with the focus therefore holds this
 * invisible character, whose deletion is reported as a change. On phones React Native reports the key itself.
 */
const FILLER = Platform.OS === "web" ? "\u200B" : ""

/** Half the height of a line at the default text size. */
const HALF_LINE = 12

interface ChecklistRowProps {
  row: ChecklistItem
  readOnly: boolean
  autoFocus: boolean
  edit: Edit
  /** Called with the row's id when it gets the cursor, and with nothing when it loses it. */
  onFocusChange: (id?: string) => void
}

export const ChecklistRow = memo(function ChecklistRow(props: ChecklistRowProps) {
  const { row, readOnly, autoFocus, edit, onFocusChange } = props
  const { id, checked, content } = row
  const { colors } = useColorScheme()
  const textScale = useTextScale()
  const field = useRef<Field>(null)
  const [focused, setFocused] = useState(false)
  // Keep the invisible filler character while a word is being composed, because removing it would interrupt the
  // keyboard.
  const [composingAfterFiller, setComposingAfterFiller] = useState(false)
  const value = focused && (content === "" || composingAfterFiller) ? FILLER + content : content
  const label = content || translateMemoized("notes.menu.types.checklist")

  useEffect(() => {
    const subscription = eventBus.subscribe("focusNotesChecklistItem", target => {
      if (target.id === id && field.current) focusAt(field.current, value.length)
    })
    return () => subscription.remove()
  }, [id, value.length])

  // Replacing a field's text moves its cursor to the end, so it is moved back to its word if somebody else changed the row.
  const cursor = useRef(0)
  const shown = useRef(content)
  useLayoutEffect(() => {
    const changes = changesBetween(shown.current, content)
    shown.current = content
    if (changes.length > 0 && focused && field.current) {
      focusAt(field.current, moveCursor(cursor.current, changes) + value.length - content.length)
    }
  }, [content, value.length, focused])

  const enter = () => edit(rows => pressEnter(rows, id))
  const backspace = () => edit(rows => pressBackspace(rows, id))

  const onChange = ({ nativeEvent }: TextInputChangeEvent) => {
    const { text } = nativeEvent
    const hasFiller = value !== content
    if (hasFiller && content === "" && text === "") return backspace()
    // Some soft keyboards insert a line break instead of sending the return key.
    if (text.replace("\n", "") === value && text !== value) return enter()
    setComposingAfterFiller(hasFiller && text.startsWith(FILLER) && isComposing(nativeEvent))
    const typed = hasFiller ? text.replace(FILLER, "") : text
    shown.current = splitRows(typed)[0] ?? ""
    // Browsers report the new selection later, and somebody else's change can arrive before that.
    const { selectionEnd } = field.current ?? {}
    if (typeof selectionEnd === "number") cursor.current = selectionEnd - (text.length - typed.length)
    edit(rows => setContent(rows, id, typed))
  }

  const onKeyPress = (event: TextInputKeyPressEvent) => {
    const { key } = event.nativeEvent
    if (readOnly || isComposing(event.nativeEvent)) return
    if (key === "Enter" || (key === "Backspace" && content === "")) {
      // Prevent the default, or the browser would apply the key to the row that receives the focus.
      event.preventDefault()
      if (key === "Enter") enter()
      else backspace()
    }
  }

  return (
    <View className="flex-row items-start">
      <View className="-ml-3" style={{ marginTop: HALF_LINE * (textScale - 1) }} {...keepsFocus}>
        <Touchable
          role="checkbox"
          aria-checked={checked}
          aria-label={label}
          disabled={readOnly}
          className="h-11 w-11 items-center justify-center rounded-full"
          onPress={() => {
            lightImpact()
            edit(rows => toggleChecked(rows, id))
          }}
        >
          <View
            className={twMerge(
              "h-5 w-5 items-center justify-center rounded-full",
              checked ? "bg-primary" : "border border-grey3"
            )}
          >
            {checked ? <Icon name="check" size={16} color={colors.background} /> : null}
          </View>
        </Touchable>
      </View>
      <TextInput
        ref={field}
        testID="notes.checklist.field"
        aria-label={translateMemoized("notes.menu.types.checklist")}
        value={value}
        multiline
        numberOfLines={Platform.OS === "web" ? 1 : undefined}
        scrollEnabled={false}
        readOnly={readOnly}
        autoComplete="off"
        autoFocus={autoFocus}
        returnKeyType="next"
        submitBehavior="submit"
        onChange={onChange}
        onKeyPress={onKeyPress}
        onSubmitEditing={enter}
        onSelectionChange={({ nativeEvent }) => {
          cursor.current = nativeEvent.selection.end - (value.length - content.length)
        }}
        onFocus={() => {
          setFocused(true)
          onFocusChange(id)
        }}
        onBlur={() => {
          setFocused(false)
          // A browser window that is left keeps the cursor where it was.
          if (TextInput.State.currentlyFocusedInput() !== field.current) onFocusChange()
        }}
        className="min-w-0 flex-1 px-0 py-2.5 text-[1.0625rem] leading-6 text-foreground"
      />
    </View>
  )
})

const isComposing = (event: object): boolean => "isComposing" in event && event.isComposing === true

/** In a browser, the ref is the DOM element. */
type Field = TextInput & Partial<Pick<HTMLTextAreaElement, "setSelectionRange" | "selectionEnd">>

/** Focuses a field and places the cursor. */
function focusAt(field: Field, position: number): void {
  field.focus()
  if (field.setSelectionRange) field.setSelectionRange(position, position)
  else field.setSelection(position, position)
}
