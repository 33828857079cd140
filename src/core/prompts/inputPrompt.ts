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

/** Asks for a line of text and answers it as it was typed. Never fails. */
export const { ask: inputPrompt, useRequest: useInputPromptRequest } = createPrompt<
  InputPromptOptions,
  { cancelled: false; text: string }
>()
