/*
 * Draws a modal dialog with an optional text field and turns every way of leaving it into a single
 * answer. The backdrop, the cancel button and the back key go through `cancel`, while the OK
 * button and submitting the field go through `confirm`; both end in `answer`, which lets only the
 * first one out. Answering does not hide the dialog: it stays on screen until the parent stops
 * rendering it.
 */
import { useEffect, useRef, useState } from "react"
import { type KeyboardTypeOptions, Pressable, ScrollView, TextInput, useWindowDimensions, View } from "react-native"
import Animated, { FadeIn, FadeOut, ZoomIn } from "react-native-reanimated"
import { useBackKey } from "@/device/backKey"
import { Button } from "../controls/button"
import { Icon, type IconName } from "../icon"
import { KeyboardAvoidingView } from "../keyboard"
import { Text } from "../text"
import { OPENING_TIME, useBlocksLayersBelow } from "./layers"

/**
 * A confirmed answer carries `text` even when the dialog has no field.
 */
type PromptAnswer = { cancelled: true } | { cancelled: false; text: string }

/**
 * The dialog for `alertPrompt` and `inputPrompt`, keyed by the request's id. It calls `onAnswer` at most once. If it is
 * unmounted before that, its host is responsible for cancelling the request.
 */
export function PromptDialog({
  title,
  message,
  icon,
  width = 370,
  field,
  okText,
  cancelText,
  onAnswer
}: {
  title: string
  message?: string
  icon?: IconName
  /**
   * The preferred width. In a window 360 wide, the dialog shrinks to 360 - 32 = 328.
   */
  width?: number
  /**
   * The placeholder doubles as the field's label for screen readers, with the title as the
   * fallback.
   */
  field?: { secure: boolean; keyboardType?: KeyboardTypeOptions; defaultValue?: string; placeholder?: string }
  okText: string
  cancelText: string
  onAnswer: (answer: PromptAnswer) => void
}) {
  const window = useWindowDimensions()
  // The default is read only on mount, so another request needs a new key to get its own text.
  const [text, setText] = useState(field?.defaultValue ?? "")
  const input = useRef<TextInput>(null)
  // A ref changes at once, whereas state would still read false in a second press handled before
  // the next render.
  const answered = useRef(false)

  const answer = (value: PromptAnswer) => {
    if (answered.current) return
    answered.current = true
    onAnswer(value)
  }
  const cancel = () => answer({ cancelled: true })
  const confirm = () => answer({ cancelled: false, text })

  // The dialog blocks the layers up to the cover (900) for as long as it is mounted, while notices
  // (1000) stay reachable.
  const overlay = useBlocksLayersBelow("prompt")
  useBackKey(true, cancel)

  useEffect(() => {
    // The overlay's focus timer has the same delay but starts earlier, in a layout effect, so the
    // field takes the focus over from the dialog. Without a field the ref is null and the dialog
    // keeps it.
    const timer = setTimeout(() => input.current?.focus(), OPENING_TIME)
    return () => clearTimeout(timer)
  }, [])

  return (
    <Animated.View entering={FadeIn.duration(120)} exiting={FadeOut.duration(100)} className="absolute inset-0">
      <KeyboardAvoidingView behavior="padding" className="flex-1">
        <View className="flex-1 items-center justify-center px-4 py-safe-or-4">
          <Pressable className="absolute inset-0 bg-black/40" onPress={cancel} tabIndex={-1} aria-hidden />
          <Animated.View
            ref={overlay}
            entering={ZoomIn.duration(150)}
            tabIndex={-1}
            role="alertdialog"
            aria-label={title}
            aria-modal
            className="max-h-full gap-4 rounded-3xl bg-popover px-6 pt-6 pb-3 shadow-lg"
            style={{ width: Math.min(width, window.width - 32) }}
          >
            {icon ? (
              <View className="items-center">
                <Icon name={icon} />
              </View>
            ) : null}
            <ScrollView className="shrink grow-0" contentContainerClassName="gap-2">
              <Text variant="title3" className={icon ? "text-center" : ""}>
                {title}
              </Text>
              {message ? (
                <Text variant="subhead" color="tertiary">
                  {message}
                </Text>
              ) : null}
            </ScrollView>
            {field ? (
              <TextInput
                ref={input}
                value={text}
                onChangeText={setText}
                onSubmitEditing={confirm}
                secureTextEntry={field.secure}
                keyboardType={field.keyboardType}
                autoComplete="off"
                placeholder={field.placeholder}
                placeholderTextColorClassName="accent-muted-foreground"
                aria-label={field.placeholder ?? title}
                selectTextOnFocus
                className="min-h-12 rounded-xl border border-border bg-background px-4 text-[1.0625rem] text-foreground"
              />
            ) : null}
            <View className="flex-row flex-wrap justify-end gap-2">
              <Button variant="plain" size="small" onPress={cancel}>
                <Text>{cancelText}</Text>
              </Button>
              <Button variant="plain" size="small" onPress={confirm}>
                <Text className="font-semibold">{okText}</Text>
              </Button>
            </View>
          </Animated.View>
        </View>
      </KeyboardAvoidingView>
    </Animated.View>
  )
}
