import { type TextKey, translateMemoized } from "../text/i18n"
import { inputPrompt, type PromptIcon } from "./inputPrompt"

interface Question {
  title: TextKey
  message?: TextKey
  placeholder?: TextKey
}

/** Asks for one line of text and returns it trimmed. Returns an empty string when the user cancels. */
export const askForText = async (
  question: Question & { icon: PromptIcon["name"]; defaultValue?: string }
): Promise<string> => (await ask("plain-text", question)).trim()

/** Asks for a PIN or a two-factor code with masked input and returns it trimmed. */
export const askForCode = async (question: Question): Promise<string> => (await askForPassword(question)).trim()

/** Returns the password exactly as typed, because spaces may be part of it. */
export const askForPassword = (question: Question): Promise<string> =>
  ask("secure-text", { ...question, icon: "lock-outline" })

async function ask(
  type: "plain-text" | "secure-text",
  { title, message, placeholder, icon, defaultValue = "" }: Parameters<typeof askForText>[0]
): Promise<string> {
  const answer = await inputPrompt({
    title: translateMemoized(title),
    message: message && translateMemoized(message),
    materialIcon: { name: icon },
    prompt: {
      type,
      keyboardType: "default",
      defaultValue,
      placeholder: placeholder ? translateMemoized(placeholder) : ""
    }
  })
  return answer.cancelled ? "" : answer.text
}
