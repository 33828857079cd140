import { randomUUID } from "node:crypto"
import { newAccount } from "../sdk/platform"
import { temporaryFolder } from "../sdk/accounts"
import { Engine } from "@/worker/engine"
import type { WorkerFunctionName, WorkerParams, WorkerResult } from "@/worker/functions"
import { nodeServer } from "@/worker/host/nodeServer"
import type { ResponseMessage, WorkerMessage } from "@/worker/messages"

type Params<Name extends WorkerFunctionName> = [WorkerParams<Name>] extends [undefined] ? [] : [WorkerParams<Name>]

export type SignedInWorker = Awaited<ReturnType<typeof signedInWorker>>

/** The app's worker in Node. Messages are copied on their way, as every channel does. */
export async function startWorker() {
  const messages: WorkerMessage[] = []
  const asked = new Set<WorkerFunctionName>()
  const calls = new Map<string, (answer: ResponseMessage["data"]) => void>()
  const engine = new Engine({
    post(message) {
      const copy = structuredClone(message)
      if (copy.type === "response") calls.get(copy.id)?.(copy.data)
      else messages.push(copy)
    },
    listen: nodeServer()
  })
  await engine.start()

  async function ask<Name extends WorkerFunctionName>(
    name: Name,
    ...[params]: Params<Name>
  ): Promise<WorkerResult<Name>> {
    asked.add(name)
    const id = randomUUID()
    const answered = new Promise<ResponseMessage["data"]>(resolve => calls.set(id, resolve))
    engine.receive(structuredClone({ id, type: "request", data: { function: name, params } }))
    const answer = await answered
    calls.delete(id)
    if (answer.success) return answer.result
    const { name: kind, message, stringified } = answer.error
    throw Object.assign(new Error(message), { name: kind, stringified })
  }
  return { ask, asked, messages }
}

/** Somebody new, who signs in. */
export async function signedInWorker() {
  const worker = await startWorker()
  const credentials = await newAccount()
  const sdkConfig = await worker.ask("login", { ...credentials, twoFactorCode: "ZZZZZZ" })
  const folder = await temporaryFolder()
  await worker.ask("reinitSDK", { sdkConfig, tmpPath: folder })
  return { ...worker, ...credentials, sdkConfig, folder }
}
