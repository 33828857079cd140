import type { ReactNode } from "react"
import { View } from "react-native"
import { FreezeHidden } from "@/ui/freezeHidden"
import { BASE_SCREEN, Stack } from "@/ui/stack"

/** The stack of one tab. `children` are drawn over its screens. */
export function TabStack({ children }: { children?: ReactNode }) {
  return (
    <FreezeHidden>
      <View className="flex-1 bg-background">
        <Stack screenOptions={BASE_SCREEN} />
        {children}
      </View>
    </FreezeHidden>
  )
}
