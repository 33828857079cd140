/*
 * Feeds pending requests from two stores into the shared dialog and hands its answer back to the
 * request. A request is rendered only after it has been pending for the opening delay, but
 * disappears as soon as the store drops it. The alert passes on nothing but `cancelled`, while the
 * input prompt passes on the whole answer, including the text.
 */
import { useEffect, useState } from "react"
import { useAlertPromptRequest } from "@/core/prompts/alertPrompt"
import { useInputPromptRequest } from "@/core/prompts/inputPrompt"
import { translateMemoized } from "@/core/text/i18n"
import { PromptDialog } from "./promptDialog"

/** The delay lets the menu that triggered the prompt close first. */
const OPENING_DELAY = 100

export function AlertPrompt() {
  const request = useDelayedRequest(useAlertPromptRequest(state => state.request))
  if (!request) return null
  const { title, message, materialIcon, okText, cancelText } = request.options
  return (
    <PromptDialog
      key={request.id}
      title={title}
      message={message}
      icon={materialIcon?.name}
      okText={okText ?? translateMemoized("alertPrompt.defaults.okText")}
      cancelText={cancelText ?? translateMemoized("alertPrompt.defaults.cancelText")}
      onAnswer={({ cancelled }) => request.answer({ cancelled })}
    />
  )
}

export function InputPrompt() {
  const request = useDelayedRequest(useInputPromptRequest(state => state.request))
  if (!request) return null
  const { title, message, materialIcon, prompt } = request.options
  return (
    <PromptDialog
      key={request.id}
      title={title}
      message={message}
      icon={materialIcon?.name}
      field={{ ...prompt, secure: prompt.type === "secure-text" }}
      okText={translateMemoized("inputPrompt.defaults.okText")}
      cancelText={translateMemoized("inputPrompt.defaults.cancelText")}
      onAnswer={request.answer}
    />
  )
}

/** Returns the request only after the opening delay has passed. */
function useDelayedRequest<Request extends { id: string }>(request: Request | undefined): Request | undefined {
  const [open, setOpen] = useState<string>()
  const id = request?.id
  // Depending on the id keeps a new object for the same request from restarting the delay.
  useEffect(() => {
    const timer = setTimeout(() => setOpen(id), OPENING_DELAY)
    return () => clearTimeout(timer)
  }, [id])
  // Comparing ids hides a replacement from its first render: if "b" follows "a", `open` is still
  // "a" until b's own 100 ms have passed.
  return open === id ? request : undefined
}
