import { createPrompt } from "@/core/prompts/prompt"

/** Prompts the user for a folder colour. The promise never rejects. */
export const { ask: colorPicker, useRequest: useColorPickerRequest } = createPrompt<
  { currentColor?: string },
  { cancelled: false; color: string }
>()
