import { temporaryFolder } from "../sdk/accounts"
import { newAccount } from "../sdk/platform"
import { caller } from "./caller"
import { Engine } from "@/worker/engine"
import { nodeServer } from "@/worker/host/nodeServer"

export type SignedInWorker = Awaited<ReturnType<typeof signedInWorker>>

/** The app's worker in Node. Messages are copied on their way, as every channel does. */
export async function startWorker() {
  const app = caller(request => engine.receive(structuredClone(request)))
  const engine = new Engine({ post: message => app.receive(structuredClone(message)), listen: nodeServer() })
  await engine.start()
  return app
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
