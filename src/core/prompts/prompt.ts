import { create } from "zustand"
import { random } from "@/device/random"

type Cancelled = { cancelled: true }

interface PromptRequest<Options, Answer> {
  id: string
  options: Options
  /** Resolves the prompt. Only the first call has an effect. */
  answer: (answer: Answer | Cancelled) => void
}

/**
 * True while the app lock covers the screen. Only the lock's own prompts are shown then, so that a stranger cannot
 * answer one that was left open.
 */
export const usePromptsLocked = create(() => false)

/**
 * Creates one kind of dialog: a function that opens it, and a store with the request for its component to render. Every
 * request resolves exactly once, and a new request cancels the open one.
 */
export function createPrompt<Options, Answer>() {
  const useRequest = create<{ request?: PromptRequest<Options, Answer> }>(() => ({}))

  usePromptsLocked.subscribe(() => useRequest.getState().request?.answer({ cancelled: true }))

  const ask = (options: Options, { byLock = false } = {}): Promise<Answer | Cancelled> =>
    new Promise(resolve => {
      if (usePromptsLocked.getState() && !byLock) return resolve({ cancelled: true })
      const displaced = useRequest.getState().request
      const request: PromptRequest<Options, Answer> = {
        id: random.uuid(),
        options,
        answer(answer) {
          if (useRequest.getState().request === request) useRequest.setState({ request: undefined })
          resolve(answer)
        }
      }
      useRequest.setState({ request })
      displaced?.answer({ cancelled: true })
    })

  return { ask, useRequest }
}
