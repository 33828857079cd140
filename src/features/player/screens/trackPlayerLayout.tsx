/*
 * Renders the player's toolbar next to the navigation stack and not within a screen, so it stays
 * mounted while screens change.
 */
import { View } from "react-native"
import { BASE_SCREEN, Stack } from "@/ui/stack"
import { TrackPlayerToolbar } from "../nowPlaying/trackPlayerToolbar"

export const TrackPlayerLayout = () => (
  <View className="flex-1 bg-background">
    <Stack screenOptions={BASE_SCREEN} />
    <TrackPlayerToolbar />
  </View>
)
