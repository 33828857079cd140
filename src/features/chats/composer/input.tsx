import { useEffect, useEffectEvent, useRef, useState } from "react"
import { TextInput, View } from "react-native"
import { eventBus } from "@/core/eventBus"
import { showError } from "@/core/prompts/alerts"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { appState } from "@/device/appState"
import { Button } from "@/ui/controls/button"
import { Touchable } from "@/ui/controls/touchable"
import { Icon } from "@/ui/icon"
import { growingFieldProps, keepsFocus } from "@/ui/keyboard"
import { OPENING_TIME } from "@/ui/overlays/layers"
import { useColorScheme } from "@/ui/useColorScheme"
import { useDimensions } from "@/ui/useDimensions"
import type { ChatMembers } from "../chatRecords"
import { useComposerText } from "../draft"
import { hasSuggestions, resetComposer, useChatsStore } from "../useChatsStore"
import { attaching, openAttachmentSheet } from "./attachmentSheet"
import { onComposerTextChange } from "./composerText"
import { sendComposerMessage } from "./sendComposerMessage"
import { cancelEmptyEdit } from "./targets"
import { createTypingNotifier } from "./typingNotifier"

/** The bar at the bottom of a chat in which messages are written. */
export function Input({ chat }: { chat: ChatMembers }) {
  const { uuid } = chat
  const { colors } = useColorScheme()
  const { height } = useDimensions().window
  const hasInternet = useHasInternet()
  const text = useComposerText(uuid)
  const [typing] = useState(() => createTypingNotifier(uuid))
  const field = useRef<TextInput>(null)

  // Leaving the chat ends a reply, but a screen that only covers the chat does not.
  useEffect(() => () => resetComposer(uuid), [uuid])

  const showSuggestions = () => {
    if (text) onComposerTextChange(chat, text)
  }
  const showSuggestionsOnMount = useEffectEvent(showSuggestions)
  useEffect(() => showSuggestionsOnMount(), [])

  // An edit without text looks like an empty draft, and a message written there later would replace the old one. The edit is
  // not cancelled at once, because a held backspace key would go on to delete the draft that comes back. This effect has to
  // run after the one above, which stores the rendered text again.
  useEffect(() => {
    cancelEmptyEdit(uuid)
    const unsubscribe = appState.subscribe(now => {
      // Android's pickers and camera put the app into the background too, and what is chosen there belongs to the edit.
      if (now === "background" && !attaching.has(uuid)) cancelEmptyEdit(uuid)
    })
    return () => {
      unsubscribe()
      cancelEmptyEdit(uuid)
    }
  }, [uuid])

  // The menu or sheet on top has to close first, because the field cannot be focused below it.
  const focusSoon = () => setTimeout(() => field.current?.focus(), OPENING_TIME)
  useEffect(() => {
    const subscription = eventBus.subscribe("chatTargetChosen", ({ conversation }) => {
      if (conversation === uuid) focusSoon()
    })
    return () => subscription.remove()
  }, [uuid])
  const isSuggesting = useChatsStore(state => hasSuggestions(state, uuid))
  useEffect(() => {
    if (!isSuggesting) return
    const timer = focusSoon()
    return () => clearTimeout(timer)
  }, [isSuggesting, text])

  const placeholder = translateMemoized("chats.input.placeholder")
  return (
    <View className="flex-row items-end gap-4 border-t border-separator bg-card px-4 py-2">
      {hasInternet ? (
        <Button
          testID="chat.input.attach"
          aria-label={translateMemoized("chats.input.attachment.options.addFiles")}
          variant="plain"
          size="icon"
          className="-mx-1 my-0.5"
          onPress={() => void openAttachmentSheet(chat).catch(showError)}
        >
          <Icon name="plus" color={colors.primary} />
        </Button>
      ) : null}
      <View className="min-h-12 flex-1 flex-row items-end rounded-3xl bg-input">
        <TextInput
          ref={field}
          {...growingFieldProps(showSuggestions)}
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColorClassName="accent-muted-foreground"
          value={text}
          // Otherwise the browser keeps unsent text in its session file, also after a sign-out.
          autoComplete="off"
          onChangeText={typed => onComposerTextChange(chat, typed)}
          onKeyPress={typing.onComposerKeyPress}
          className="min-w-0 flex-1 self-center py-3 pl-4 text-[1.0625rem]/[1.375rem] text-foreground"
          style={{ maxHeight: height / 5 }}
        />
        <View {...keepsFocus}>
          <Touchable
            role="button"
            aria-label={translateMemoized("chats.input.send")}
            disabled={text === "" || !hasInternet}
            className="h-12 w-12 items-center justify-center rounded-full disabled:opacity-40"
            onPress={() => void sendComposerMessage(uuid, typing).catch(showError)}
          >
            <View className="h-7 w-7 items-center justify-center rounded-full bg-primary">
              <Icon name="arrow-up" size={20} color={colors.background} />
            </View>
          </Touchable>
        </View>
      </View>
    </View>
  )
}
