import { router } from "expo-router"
import { View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { Logo } from "@/ui/logo"
import { Text } from "@/ui/text"

/** The welcome screen for users who are not signed in. */
export function Index() {
  return (
    <Container edges={["top", "bottom", "left", "right"]}>
      <View className="flex-1 items-center justify-center gap-10 px-6">
        <Logo size={56} />
        <View role="heading" aria-level={1}>
          {(["first", "second"] as const).map(line => (
            // Font scaling is off, because the headline already fills the screen's width and would be cut off.
            <Text key={line} allowFontScaling={false} className="text-center text-[30px]/[36px] font-semibold">
              {translateMemoized(`auth.index.hero.${line}`)}
            </Text>
          ))}
        </View>
        <View className="w-full max-w-80 gap-2">
          <Button testID="signup_button" onPress={() => router.navigate("/(auth)/register")}>
            <Text>{translateMemoized("auth.index.signUp")}</Text>
          </Button>
          <Button testID="login_button" variant="plain" onPress={() => router.navigate("/(auth)/login")}>
            <Text>{translateMemoized("auth.index.login")}</Text>
          </Button>
        </View>
      </View>
    </Container>
  )
}
