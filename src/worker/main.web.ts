import { httpPort } from "@/device/http"
import { fileAt } from "@/device/opfs"
import { streamServer, type LoadChunk } from "@/device/streamServer"
import { connectPage } from "@/device/workerSide.web"

const CHUNK_SIZE = 1_048_576

/** Until the platform's client is here: a local file, its path in place of the id. */
const load: LoadChunk = async ({ uuid }, index) => {
  const file = await fileAt(uuid)
  return new Uint8Array(await file.slice(index * CHUNK_SIZE, (index + 1) * CHUNK_SIZE).arrayBuffer())
}

async function start(): Promise<void> {
  const token = Array.from(crypto.getRandomValues(new Uint8Array(32)), byte => byte.toString(16).padStart(2, "0")).join(
    ""
  )
  await connectPage(streamServer(token, load))
  self.postMessage({ type: "ready", data: { success: true, httpPort, httpAuthToken: token } })
}

void start()
