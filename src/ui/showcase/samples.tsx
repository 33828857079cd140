/*
 * Two page layouts for looking at UI components: one scrolls through titled samples, the other
 * shows a single full-screen state. The second takes the state's name from the URL. Without one,
 * it reuses the first as a list of buttons, each of which pushes the same path with its own
 * `state` parameter, so going back returns to the list.
 */
import type { ComponentType, ReactNode } from "react"
import { type Href, router, useLocalSearchParams, usePathname } from "expo-router"
import { ScrollView, View } from "react-native"
import { Button } from "../controls/button"
import { Text } from "../text"

/** A scrolling page that shows small components one below the other. */
export const Samples = ({ children }: { children: ReactNode }) => (
  <ScrollView className="flex-1 bg-background" contentContainerClassName="gap-6 px-4 py-safe-or-6">
    {children}
  </ScrollView>
)

export const Sample = ({ title, children }: { title: string; children: ReactNode }) => (
  <View className="gap-2">
    <Text variant="footnote" className="text-muted-foreground">
      {title}
    </Text>
    {children}
  </View>
)

/** A page for full-screen components: "/header?state=search" shows one state, and "/header" lists them all. */
export function States({ states }: { states: Record<string, ComponentType> }) {
  const { state } = useLocalSearchParams<{ state?: string }>()
  const path = usePathname()
  // An unknown name, as in "/header?state=foo", finds no component, so the list appears instead of
  // an error.
  const Chosen = state === undefined ? undefined : states[state]
  if (Chosen) {
    return (
      <View className="flex-1 bg-background">
        <Chosen />
      </View>
    )
  }
  return (
    <Samples>
      {Object.keys(states).map(name => (
        <Button key={name} variant="tonal" onPress={() => router.push(`${path}?state=${name}` as Href)}>
          <Text>{name}</Text>
        </Button>
      ))}
    </Samples>
  )
}
