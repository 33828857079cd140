import { setHost } from "@/sdk/host"
import { settings } from "@/settings"
import { nodeHost } from "./host/node"

const { api, chunks, socket } = settings

// The app names its document folder as the last argument.
setHost(nodeHost({ address: api, chunks, socket, folder: process.argv.at(-1) }))
