/*
 * Shows a menu of options at the bottom of the screen and gives the choice back as a promise. The
 * request passes through a small store, so code outside React can open a sheet, while the host
 * draws whatever the store holds. There is room for one request at a time. Choosing, cancelling or
 * opening another sheet settles the promise of the current one.
 */
import { useRef } from "react"
import { Pressable, ScrollView } from "react-native"
import Animated, { FadeIn, FadeOut, SlideInDown } from "react-native-reanimated"
import { create } from "zustand"
import { useBackKey } from "@/device/backKey"
import { useBlocksLayersBelow } from "./layers"
import { Text } from "./text"
import { Touchable } from "./touchable"

/**
 * Both indexes refer to `options`. Without `destructiveIndex` no option is drawn in the
 * destructive colour.
 */
type Request = { options: string[]; cancelIndex: number; destructiveIndex?: number; onAnswer: (index: number) => void }

const useRequest = create<{ current: Request | null }>(() => ({ current: null }))

/** Resolves once with the index of the chosen option. Outside press, back key and a newer sheet count as cancel. */
export function showActionSheet(options: Omit<Request, "onAnswer">): Promise<number> {
  return new Promise(resolve => {
    const displaced = useRequest.getState().current
    useRequest.setState({ current: { ...options, onAnswer: resolve } })
    // The displaced sheet can no longer be answered on screen, so its promise would stay pending.
    // If its `cancelIndex` is 2, its caller now receives 2.
    displaced?.onAnswer(displaced.cancelIndex)
  })
}

/** Mounted once, in the menu layer. */
export function ActionSheetHost() {
  const request = useRequest(state => state.current)
  return request ? <ActionSheet request={request} /> : null
}

function ActionSheet({ request }: { request: Request }) {
  // A ref changes at once, unlike state, so a second press before the next render is ignored.
  // Otherwise that press would clear the store again and could close a sheet that was opened in
  // between.
  const answered = useRef(false)
  const answer = (index: number) => {
    if (answered.current) return
    answered.current = true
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
        className="max-h-[80%] overflow-hidden rounded-t-2xl bg-popover pt-2 pb-safe-or-2"
      >
        <ScrollView bounces={false} className="grow-0">
          {request.options.map((option, index) => (
            <Touchable
              key={index}
              role="menuitem"
              className="min-h-14 justify-center px-4 py-2"
              onPress={() => answer(index)}
            >
              <Text className={index === request.destructiveIndex ? "text-destructive" : ""}>{option}</Text>
            </Touchable>
          ))}
        </ScrollView>
      </Animated.View>
    </Animated.View>
  )
}
