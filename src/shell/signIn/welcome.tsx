import { View } from "react-native"
import { router } from "expo-router"
import { translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/button"
import { Container } from "@/ui/container"
import { Text } from "@/ui/text"
import { Logo } from "../logo"

/** Where everybody starts who is not signed in. */
export function Index() {
  return (
    <Container edges={["top", "bottom", "left", "right"]} className="items-center justify-center gap-8 px-6">
      <View className="items-center gap-6">
        <Logo size={56} />
        <View>
          <Text variant="largeTitle" className="text-center">
            {translateMemoized("auth.index.hero.first")}
          </Text>
          <Text variant="largeTitle" className="text-center">
            {translateMemoized("auth.index.hero.second")}
          </Text>
        </View>
      </View>
      <View className="w-full max-w-96 gap-3">
        <Button testID="signup_button" onPress={() => router.navigate("/(auth)/register")}>
          <Text>{translateMemoized("auth.index.signUp")}</Text>
        </Button>
        <Button testID="login_button" variant="plain" onPress={() => router.navigate("/(auth)/login")}>
          <Text>{translateMemoized("auth.index.login")}</Text>
        </Button>
      </View>
    </Container>
  )
}
