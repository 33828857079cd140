// This import must come first, because the SDK reads the host while it loads.
import "./setHost.web"
import { httpPort } from "@/device/worker/http"
import { connectPage } from "@/device/worker/workerSide.web"
import { Engine } from "./engine"

/** Connect only once: requests arrive through the Service Worker, which the browser restarts on demand. */
let connected: Promise<void> | undefined

const engine = new Engine({
  post: message => self.postMessage(message),
  async listen({ answer }) {
    await (connected ??= connectPage(answer))
    return httpPort
  }
})
self.addEventListener("message", ({ data }) => engine.receive(data))
void engine.start()
