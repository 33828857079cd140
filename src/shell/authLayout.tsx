/*
 * Lays out the screens of the auth route: index uses the base options, while login and register
 * open as modals. The orientation hook runs before the stack renders.
 */
import { View } from "react-native"
import { screenLayout } from "@/ui/errorBoundary"
import { BASE_SCREEN, MODAL_SCREEN, Stack } from "@/ui/stack"
import { useLockOrientation } from "@/ui/useLockOrientation"

export function AuthLayout() {
  useLockOrientation()
  return (
    <View testID="screen.auth" className="flex-1 bg-background">
      <Stack screenOptions={BASE_SCREEN} screenLayout={screenLayout}>
        <Stack.Screen name="index" />
        <Stack.Screen name="login" options={MODAL_SCREEN} />
        <Stack.Screen name="register" options={MODAL_SCREEN} />
      </Stack>
    </View>
  )
}
