import { createPrompt } from "@/core/prompts/prompt"

/** Asks for a folder's colour. Never fails. */
export const { ask: colorPicker, useRequest: useColorPickerRequest } = createPrompt<
  { currentColor?: string },
  { cancelled: false; color: string }
>()
