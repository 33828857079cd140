import { temporaryFolder } from "../sdk/accounts"
import { newAccount } from "../sdk/platform"
import { caller } from "./caller"
import { Engine } from "@/worker/engine"
import { nodeServer } from "@/worker/host/nodeServer"

export type SignedInWorker = Awaited<ReturnType<typeof signedInWorker>>

/** Starts the app's worker in this process. Messages are cloned, as they would be on a real channel. */
export async function startWorker() {
  const app = caller(request => engine.receive(structuredClone(request)))
  const engine = new Engine({ post: message => app.receive(structuredClone(message)), listen: nodeServer() })
  await engine.start()
  return app
}

/** Starts a worker that is signed in as a new user. */
export async function signedInWorker() {
  const worker = await startWorker()
  const credentials = await newAccount()
  const sdkConfig = await worker.ask("login", { ...credentials, twoFactorCode: "ZZZZZZ" })
  const folder = await temporaryFolder()
  await worker.ask("reinitSDK", { sdkConfig, tmpPath: folder })
  return { ...worker, ...credentials, sdkConfig, folder }
}
