import { create } from "zustand"
import { random } from "@/device/random"

type Cancelled = { cancelled: true }

export interface PromptRequest<Options, Answer> {
  id: string
  options: Options
  /** Counts once. */
  answer: (answer: Answer | Cancelled) => void
}

/** Set while the app lock covers the screen: a question that was left open must not be answered by somebody else. */
export const useOnlyLockAsks = create(() => false)

/**
 * One kind of dialog: the function that asks and the request that the dialog's host shows. Every request gets exactly one
 * answer; one that makes room for a newer one is cancelled.
 */
export function createPrompt<Options, Answer>() {
  const useRequest = create<{ request?: PromptRequest<Options, Answer> }>(() => ({}))

  useOnlyLockAsks.subscribe(() => useRequest.getState().request?.answer({ cancelled: true }))

  const ask = (options: Options, { byLock = false } = {}): Promise<Answer | Cancelled> =>
    new Promise(resolve => {
      if (useOnlyLockAsks.getState() && !byLock) return resolve({ cancelled: true })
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
