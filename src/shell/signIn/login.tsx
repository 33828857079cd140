/*
 * Shows the login form and hands the entered credentials to `authService.login`. The button in the
 * bar and the keyboard's done key both lead to `login`, which does not navigate itself: after a
 * success it just returns, and otherwise it clears the password and restores the focus.
 * `SignInForm` provides the layout, and this component fills its slots.
 */
import { useRef, useState } from "react"
import { router } from "expo-router"
import { Keyboard, type TextInput } from "react-native"
import { alerts, showError } from "@/core/prompts/alerts"
import { errorText } from "@/core/prompts/errorText"
import { authService } from "@/core/services/authService"
import { translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/controls/button"
import { FormItem } from "@/ui/controls/form"
import { TextField } from "@/ui/controls/textField"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import { SideButton, SignInForm } from "./signInForm"

/** Focus is restored after this delay, because fields cannot be focused until the loader has closed. */
const REFOCUS_DELAY = 150

export function Login() {
  const [email, setEmail] = useState("")
  const [password, setPassword] = useState("")
  // Controls the masking, the icon and the switch state together. The switch counts as checked
  // while the password is visible, which is the inverse of this value.
  const [isHidden, setIsHidden] = useState(true)
  const emailField = useRef<TextInput>(null)
  const passwordField = useRef<TextInput>(null)
  // Nothing is trimmed, so an email that consists of a single space counts as filled in.
  const isIncomplete = email === "" || password === ""

  // A login that resolves to a falsy value continues after the branches, where the form is reset.
  // If it rejects, those lines are skipped: the password stays in its field, and the callers pass
  // the error to `showError`.
  async function login() {
    // This has to be looked up before the keyboard is dismissed, because that takes the focus from
    // the field. If neither field has the focus, the result is undefined and nothing is focused
    // later.
    const focused = [emailField, passwordField].find(({ current }) => current?.isFocused())
    Keyboard.dismiss()
    if (isIncomplete) alerts.error(translateMemoized("auth.login.errors.emptyFields"))
    // After a successful login, the root stack replaces this screen with the signed-in ones.
    else if (await authService.login({ email, password })) return
    // The email is kept. The empty password makes the form incomplete again, which disables the
    // button until something is typed.
    setPassword("")
    // The ref is read when the timer fires, not when it is set, so a field that has been unmounted
    // in the meantime is skipped.
    setTimeout(() => focused?.current?.focus(), REFOCUS_DELAY)
  }

  function forgotPassword() {
    Keyboard.dismiss()
    // The promise is not awaited, so its errors have to be handled here; the button's handler
    // would not see them.
    authService
      .forgotPassword()
      .catch((error: unknown) => error instanceof Error && alerts.nativeError(errorText(error)))
  }

  // The done key checks `isIncomplete` itself, because the disabled button does not stop it. With
  // an email but no password, it only closes the keyboard.
  return (
    <SignInForm
      title={translateMemoized("auth.login.welcome")}
      subtitle={translateMemoized("auth.login.loginUsingCreds")}
      fields={
        <>
          <FormItem>
            <TextField
              ref={emailField}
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
              ref={passwordField}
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
                  role="switch"
                  aria-label={translateMemoized("auth.login.form.password.label")}
                  aria-checked={!isHidden}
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
        <SideButton
          testID="forgotPassword"
          text={translateMemoized("auth.login.forgotPassword")}
          onPress={forgotPassword}
        />
      }
      bar={
        <>
          <SideButton text={translateMemoized("auth.login.signUp")} onPress={() => router.push("/(auth)/register")} />
          <Button
            testID="login"
            size="small"
            className="ml-auto"
            disabled={isIncomplete}
            onPress={() => void login().catch(showError)}
          >
            <Text>{translateMemoized("auth.login.submit")}</Text>
          </Button>
        </>
      }
    />
  )
}
