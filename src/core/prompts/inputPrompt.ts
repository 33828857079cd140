import { createPrompt } from "./prompt"

export interface PromptIcon {
  name:
    "lock-outline" | "email-outline" | "email" | "pencil" | "folder-plus-outline" | "file-plus-outline" | "tag-outline"
}

export interface InputPromptOptions {
  title: string
  message?: string
  materialIcon?: PromptIcon
  prompt: {
    type: "plain-text" | "secure-text"
    keyboardType: "default" | "email-address"
    defaultValue: string
    placeholder: string
  }
}

/** Shows a text input dialog and returns the text as it was typed. Never rejects. */
export const { ask: inputPrompt, useRequest: useInputPromptRequest } = createPrompt<
  InputPromptOptions,
  { cancelled: false; text: string }
>()
