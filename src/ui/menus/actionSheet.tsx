/*
 * Shows a list of actions at the bottom of the screen and hands the answer back as a promise. A
 * call places its request in a store with room for one, the mounted host draws whatever is there,
 * and an answer empties the store and resolves the promise. The host must be mounted for a sheet
 * to appear.
 */
import { useRef } from "react"
import { Pressable, ScrollView } from "react-native"
import Animated, { FadeIn, FadeOut, SlideInDown } from "react-native-reanimated"
import { create } from "zustand"
import { useBackKey } from "@/device/backKey"
import { Touchable } from "../controls/touchable"
import { Icon, type IconName } from "../icon"
import { useBlocksLayersBelow } from "../overlays/layers"
import { Text } from "../text"
import { useColorScheme } from "../useColorScheme"

export interface ActionSheetOption {
  title: string
  icon?: IconName
  destructive?: boolean
}

interface Request {
  /** Names the item that the actions apply to. */
  title?: string
  options: ActionSheetOption[]
  /**
   * The answer given when the sheet is dismissed. The sheet draws every option alike and does not
   * treat this index specially.
   */
  cancelIndex: number
  onAnswer: (index: number) => void
}

/**
 * Null means that no sheet is open.
 */
const useRequest = create<{ current: Request | null }>(() => ({ current: null }))

/** Resolves once with the index of the chosen option. Outside press, back key and a newer sheet count as cancel. */
export function showActionSheet(options: Omit<Request, "onAnswer">): Promise<number> {
  return new Promise(resolve => {
    // Must be read before the store is overwritten, or the promise of the older sheet would never
    // resolve.
    const displaced = useRequest.getState().current
    useRequest.setState({ current: { ...options, onAnswer: resolve } })
    displaced?.onAnswer(displaced.cancelIndex)
  })
}

/** Renders the current action sheet. It is mounted once, in the menu layer. */
export function ActionSheetHost() {
  const request = useRequest(state => state.current)
  return request ? <ActionSheet request={request} /> : null
}

function ActionSheet({ request }: { request: Request }) {
  const { colors } = useColorScheme()
  const answered = useRef(false)
  const answer = (index: number) => {
    // Only the first answer counts. A second one, for instance from a double press, would empty
    // the store again and could remove a sheet opened since.
    if (answered.current) return
    answered.current = true
    // Emptied before the promise resolves, so that a caller who opens another sheet next finds the
    // place free and displaces nothing.
    useRequest.setState({ current: null })
    request.onAnswer(index)
  }
  const cancel = () => answer(request.cancelIndex)

  const overlay = useBlocksLayersBelow("menu")
  useBackKey(true, cancel)

  return (
    <Animated.View
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(150)}
      className="absolute inset-0 justify-end"
    >
      <Pressable className="absolute inset-0 bg-black/40" onPress={cancel} tabIndex={-1} aria-hidden />
      <Animated.View
        ref={overlay}
        entering={SlideInDown.duration(200)}
        tabIndex={-1}
        role="menu"
        aria-label={request.title}
        className="max-h-[80%] overflow-hidden rounded-t-2xl bg-popover pt-2 pb-safe-or-2"
      >
        {request.title !== undefined && (
          <Text variant="subhead" numberOfLines={2} className="px-4 py-3 text-left text-muted-foreground" aria-hidden>
            {request.title}
          </Text>
        )}
        <ScrollView bounces={false} className="grow-0">
          {request.options.map(({ title, icon, destructive }, index) => (
            <Touchable
              key={index}
              role="menuitem"
              className="min-h-14 flex-row items-center gap-4 px-4 py-2"
              onPress={() => answer(index)}
            >
              {icon && <Icon name={icon} color={destructive ? colors.destructive : colors.grey2} />}
              <Text className={destructive ? "flex-1 text-left text-destructive" : "flex-1 text-left"}>{title}</Text>
            </Touchable>
          ))}
        </ScrollView>
      </Animated.View>
    </Animated.View>
  )
}
