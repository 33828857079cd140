import { router } from "expo-router"
import { View } from "react-native"
import { alerts } from "@/core/prompts/alerts"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { Logo } from "@/ui/logo"
import { Text } from "@/ui/text"

/** The welcome screen for users who are not signed in. */
export function Index() {
  const hasInternet = useHasInternet()

  // Both forms close immediately while offline, so show an error instead of opening them.
  const open = (form: "login" | "register") =>
    hasInternet ? router.navigate(`/(auth)/${form}`) : alerts.error(translateMemoized("errors.youAreOffline"))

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
          <Button testID="signup_button" onPress={() => open("register")}>
            <Text>{translateMemoized("auth.index.signUp")}</Text>
          </Button>
          <Button testID="login_button" variant="plain" onPress={() => open("login")}>
            <Text>{translateMemoized("auth.index.login")}</Text>
          </Button>
        </View>
      </View>
    </Container>
  )
}
