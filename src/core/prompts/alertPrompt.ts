/*
 * Pairs the options of a confirmation dialog with an answer that carries just the `cancelled`
 * flag, which `confirm` turns into a boolean.
 */
import type { PromptIcon } from "./inputPrompt"
import { createPrompt } from "./prompt"

export interface AlertPromptOptions {
  title: string
  message?: string
  okText?: string
  cancelText?: string
  materialIcon?: PromptIcon
}

/** Shows a confirmation dialog. Never rejects. */
export const { ask: alertPrompt, useRequest: useAlertPromptRequest } = createPrompt<
  AlertPromptOptions,
  { cancelled: false }
>()
