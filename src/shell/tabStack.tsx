import type { ReactNode } from "react"
import { View } from "react-native"
import { Bottom, RoomForBottom } from "@/features/player/nowPlaying/bottom"
import { screenLayout } from "@/ui/errorBoundary"
import { FreezeHidden } from "@/ui/freezeHidden"
import { BASE_SCREEN, Stack } from "@/ui/stack"

/** The stack of one tab, with the mini player. `children` are drawn over its screens. */
export function TabStack({ children }: { children?: ReactNode }) {
  return (
    <FreezeHidden>
      <View className="flex-1 bg-background">
        <RoomForBottom>
          <Stack screenOptions={BASE_SCREEN} screenLayout={screenLayout} />
          {children}
        </RoomForBottom>
        <Bottom />
      </View>
    </FreezeHidden>
  )
}
