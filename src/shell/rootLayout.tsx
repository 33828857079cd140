import { Slot } from "expo-router"
import "../global.css"

export function RootLayout() {
  return <Slot />
}
