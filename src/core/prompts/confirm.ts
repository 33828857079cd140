import { alertPrompt, type AlertPromptOptions } from "./alertPrompt"

/** Asks the user to confirm an action and returns whether to go ahead. With `disableAlertPrompt` it does not ask. */
export const confirm = async (
  prompt: AlertPromptOptions,
  { disableAlertPrompt }: { disableAlertPrompt?: boolean } = {}
): Promise<boolean> => disableAlertPrompt === true || !(await alertPrompt(prompt)).cancelled
