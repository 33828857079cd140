/*
 * Collects an email address and a password, each typed twice, and registers an account with them.
 * `FIELDS` drives the inputs, the type of the state and the validation. The button in the bar
 * submits if the last field counts as focused, and otherwise moves on to the next field.
 * `validationErrorOf` decides both whether that button is enabled and whether `register` sends
 * anything.
 */
import { useState } from "react"
import { router } from "expo-router"
import { Keyboard } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { authService } from "@/core/services/authService"
import { translateMemoized } from "@/core/text/i18n"
import { ratePasswordStrength } from "@/core/utils/ratePasswordStrength"
import { isConnectionError } from "@/core/worker/connectionError"
import { Button } from "@/ui/controls/button"
import { FormItem } from "@/ui/controls/form"
import { TextField } from "@/ui/controls/textField"
import { focusNextField } from "@/ui/keyboard"
import { Text } from "@/ui/text"
import { PasswordStrengthMeter } from "./passwordStrengthMeter"
import { SideButton, SignInForm } from "./signInForm"

/**
 * The order matters, because the inputs get their properties by index: the first two are for email
 * addresses, the last two are masked, and the last one submits with the done key.
 */
const FIELDS = ["email", "confirmEmail", "password", "confirmPassword"] as const
type Field = (typeof FIELDS)[number]

/**
 * `satisfies` makes the compiler reject a field that is added to `FIELDS` without an initial value
 * here.
 */
const EMPTY = { email: "", confirmEmail: "", password: "", confirmPassword: "" } satisfies Record<Field, string>

export function Register() {
  const [values, setValues] = useState<Record<Field, string>>(EMPTY)
  const [focused, setFocused] = useState<Field>()
  const { email, password } = values
  // `focused` is not always the real focus. After a connection error, `register` sets it to the
  // last field without focusing the input, so that the button still submits.
  const isLast = focused === "confirmPassword"

  // Failed checks and failed requests end in the same `catch`, so callers can discard the promise.
  async function register() {
    Keyboard.dismiss()
    try {
      // The button is disabled while there is a problem, but the keyboard's done key calls this
      // function regardless.
      const problem = validationErrorOf(values)
      if (problem) throw new Error(translateMemoized(`auth.register.errors.${problem}`))
      await authService.register({ email, password })
      // Returns to the welcome screen instead of pushing another one, so this form leaves the
      // stack.
      router.dismissTo("/(auth)")
    } catch (error) {
      showError(error)
      // After an outage the user only has to press the button again.
      if (isConnectionError(error)) return setFocused("confirmPassword")
      setFocused("email")
      // Only the first email field keeps its text. After `weakPassword`, for instance, the
      // repeated address and both passwords have to be typed again.
      setValues({ ...EMPTY, email })
    }
  }

  function resendConfirmation() {
    Keyboard.dismiss()
    authService.resendConfirmation().catch(showError)
  }

  return (
    <SignInForm
      title={translateMemoized("auth.register.hero.create")}
      subtitle={translateMemoized("auth.register.hero.description")}
      fields={FIELDS.map((field, index) => (
        <FormItem key={field}>
          <TextField
            label={translateMemoized(`auth.register.form.${field}.label`)}
            placeholder={translateMemoized(`auth.register.form.${field}.placeholder`)}
            value={values[field]}
            onChangeText={text => setValues(others => ({ ...others, [field]: text }))}
            onFocus={() => setFocused(field)}
            onBlur={() => setFocused(undefined)}
            autoFocus={index === 0}
            autoCapitalize="none"
            {...(index < 2
              ? { keyboardType: "email-address", autoComplete: "email" }
              : { secureTextEntry: true, autoComplete: "new-password" })}
            {...(index < 3
              ? { returnKeyType: "next" }
              : { returnKeyType: "done", onSubmitEditing: () => void register() })}
          />
        </FormItem>
      ))}
      below={password === "" ? null : <PasswordStrengthMeter password={password} />}
      bar={
        <>
          <SideButton text={translateMemoized("auth.register.resendConfirmationEmail")} onPress={resendConfirmation} />
          <Button
            size="small"
            className="ml-auto"
            disabled={validationErrorOf(values) !== undefined}
            onPress={isLast ? () => void register() : focusNextField}
          >
            <Text>{translateMemoized(isLast ? "auth.register.createAccount" : "auth.register.next")}</Text>
          </Button>
        </>
      }
    />
  )
}

/** Returns the form's first validation error, if any. The values are compared without trimming. */
function validationErrorOf(values: Record<Field, string>) {
  // The order decides which problem is reported, and each result is the last part of a translation
  // key.
  if (FIELDS.some(field => values[field] === "")) return "emptyFields"
  if (values.email !== values.confirmEmail) return "emailAddressesDoNotMatch"
  if (values.password !== values.confirmPassword) return "passwordsDoNotMatch"
  // The strength counts only once both passwords match: "abc" and "abd" give
  // `passwordsDoNotMatch`, however weak they are.
  return ratePasswordStrength(values.password).strength === "weak" ? "weakPassword" : undefined
}
