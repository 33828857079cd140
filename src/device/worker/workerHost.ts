import { AppState, type AppStateStatus } from "react-native"
import { files } from "../files"
import { type ByteStream, lineChannel } from "./lineChannel"
import { sleepWithApp } from "./sleep"

export interface WorkerHost {
  /** Resolves when the worker's script runs and its HTTP addresses reach it. After `onExit` it can be called again. */
  start(onMessage: (message: unknown) => void, onExit: () => void): Promise<void>
  post(message: unknown): void
}

/** A separate JavaScript runtime. */
interface Worklet {
  suspend(afterMs?: number): void
  resume(): void
  /** The runtime's package calls this after the start and with each new state of the app. */
  update(state?: AppStateStatus): void
  IPC: ByteStream & { on(event: "close", closed: () => void): unknown }
  start(name: string, script: string, parameters: string[]): void
}

let post: ((message: unknown) => void) | undefined

export const workerHost: WorkerHost = {
  async start(onMessage, onExit) {
    const { Worklet, script } = runtime()
    const worklet = new Worklet()
    const follow = sleepWithApp(worklet, AppState.currentState)
    worklet.update = (state = AppState.currentState) => follow(state)
    await new Promise<void>(resolve => {
      post = lineChannel(worklet.IPC, message => {
        resolve()
        onMessage(message)
      })
      worklet.IPC.on("close", () => {
        post = undefined
        onExit()
      })
      worklet.start("/worker.bundle", script, [files.documents])
    })
  },
  post(message) {
    if (!post) throw new Error("The worker is not running.")
    post(message)
  }
}

/**
 * Loads the worker's runtime and script. They come from phone/, which only phone builds install, so they are required
 * without types.
 */
const runtime = () => ({
  ...(require("react-native-bare-kit") as { Worklet: new () => Worklet }),
  script: require("../../../phone/build/worker.bundle.json") as string
})
