import { onTestFinished } from "vitest"
import { useAlertPromptRequest } from "@/core/prompts/alertPrompt"
import { useInputPromptRequest } from "@/core/prompts/inputPrompt"

/**
 * Answers the prompts of a unit test in order: a string is typed, true presses OK and false cancels. Further prompts are
 * cancelled. Returns the list that collects the options of every prompt shown.
 */
export function answerPrompts(...answers: (string | boolean)[]): { title: string; message?: string }[] {
  const shown: { title: string; message?: string }[] = []
  for (const store of [useAlertPromptRequest, useInputPromptRequest]) {
    const unsubscribe = store.subscribe(() => {
      const { request } = store.getState()
      if (!request) return
      shown.push(request.options)
      const answer = answers.shift() ?? false
      request.answer(answer === false ? { cancelled: true } : { cancelled: false, text: String(answer) })
    })
    onTestFinished(unsubscribe)
  }
  return shown
}
