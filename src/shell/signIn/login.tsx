import { useState } from "react"
import { Keyboard } from "react-native"
import { router } from "expo-router"
import { alerts, showError } from "@/core/prompts/alerts"
import { authService } from "@/core/services/authService"
import { translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/button"
import { FormItem } from "@/ui/form"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import { TextField } from "@/ui/textField"
import { SignInForm } from "./signInForm"

export function Login() {
  const [email, setEmail] = useState("")
  const [password, setPassword] = useState("")
  const [isHidden, setIsHidden] = useState(true)
  const isIncomplete = email === "" || password === ""

  async function login() {
    Keyboard.dismiss()
    if (isIncomplete) alerts.error(translateMemoized("auth.login.errors.emptyFields"))
    // The login flag brings up the signed-in screens in place of this one.
    else if (await authService.login({ email, password })) return
    setPassword("")
  }

  function forgotPassword() {
    Keyboard.dismiss()
    authService.forgotPassword().catch((error: unknown) => error instanceof Error && alerts.nativeError(error.message))
  }

  return (
    <SignInForm
      title={translateMemoized("auth.login.welcome")}
      subtitle={translateMemoized("auth.login.loginUsingCreds")}
      fields={
        <>
          <FormItem>
            <TextField
              label={translateMemoized("auth.login.form.email.label")}
              placeholder={translateMemoized("auth.login.form.email.placeholder")}
              value={email}
              onChangeText={setEmail}
              autoFocus
              autoCapitalize="none"
              autoComplete="email"
              keyboardType="email-address"
              returnKeyType="next"
            />
          </FormItem>
          <FormItem>
            <TextField
              label={translateMemoized("auth.login.form.password.label")}
              placeholder={translateMemoized("auth.login.form.password.placeholder")}
              value={password}
              onChangeText={setPassword}
              secureTextEntry={isHidden}
              autoCapitalize="none"
              autoComplete="current-password"
              returnKeyType="done"
              onSubmitEditing={() => (isIncomplete ? Keyboard.dismiss() : void login().catch(showError))}
              rightView={
                <Button
                  testID="toggleHidePassword"
                  variant="plain"
                  size="icon"
                  className="m-0"
                  onPress={() => setIsHidden(!isHidden)}
                >
                  <Icon name={isHidden ? "eye-outline" : "eye-off-outline"} />
                </Button>
              }
            />
          </FormItem>
        </>
      }
      below={
        <Button testID="forgotPassword" variant="plain" size="small" className="self-start" onPress={forgotPassword}>
          <Text>{translateMemoized("auth.login.forgotPassword")}</Text>
        </Button>
      }
      bar={
        <>
          <Button variant="plain" onPress={() => router.push("/(auth)/register")}>
            <Text>{translateMemoized("auth.login.signUp")}</Text>
          </Button>
          <Button testID="login" disabled={isIncomplete} onPress={() => void login().catch(showError)}>
            <Text>{translateMemoized("auth.login.submit")}</Text>
          </Button>
        </>
      }
    />
  )
}
