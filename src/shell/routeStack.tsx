import { screenLayout } from "@/ui/errorBoundary"
import { BASE_SCREEN, Stack } from "@/ui/stack"

/** The layout of a folder of routes. */
export function RouteStack() {
  return <Stack screenOptions={BASE_SCREEN} screenLayout={screenLayout} />
}
