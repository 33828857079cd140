/*
 * Turns a message channel into awaitable calls: `ask` stores a resolver under a fresh id and sends
 * the request, and `receive` settles it once a response with that id arrives.
 */
import { randomUUID } from "node:crypto"
import type { WorkerFunctionName, WorkerParams, WorkerResult } from "@/worker/functions"
import type { RequestMessage, ResponseMessage, WorkerMessage } from "@/worker/messages"

/**
 * The tuples keep a union from being distributed. A function without parameters takes no second
 * argument.
 */
type Params<Name extends WorkerFunctionName> = [WorkerParams<Name>] extends [undefined] ? [] : [WorkerParams<Name>]

/** Plays the app's side of the worker channel: sends requests and matches the responses to them. */
export function caller(send: (request: RequestMessage) => void) {
  const calls = new Map<string, (answer: ResponseMessage["data"]) => void>()
  /** Every message from the worker that is not a response. */
  const messages: WorkerMessage[] = []
  const asked = new Set<WorkerFunctionName>()

  async function ask<Name extends WorkerFunctionName>(
    name: Name,
    ...[params]: Params<Name>
  ): Promise<WorkerResult<Name>> {
    asked.add(name)
    const id = randomUUID()
    // The resolver is stored before sending, because an answer may arrive while `send` is still
    // running.
    const answered = new Promise<ResponseMessage["data"]>(resolve => calls.set(id, resolve))
    send({ id, type: "request", data: { function: name, params } })
    const answer = await answered
    calls.delete(id)
    if (answer.success) return answer.result
    const { name: kind, message, stringified } = answer.error
    // `kind` comes last, so it wins over a name inside `stringified`.
    throw Object.assign(new Error(message), JSON.parse(stringified), { name: kind })
  }

  function receive(message: WorkerMessage): void {
    if (message.type === "response") calls.get(message.id)?.(message.data)
    else messages.push(message)
  }
  return { ask, asked, messages, receive }
}
