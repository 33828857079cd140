import { setHost } from "@/sdk/host"
import { webHost } from "@/worker/host/web"

const { origin } = location
setHost(webHost({ api: origin, chunks: origin.replace("127.0.0.1", "localhost"), socket: origin }))
