import { setHost } from "@/sdk/host"
import { settings } from "@/settings"
import { nodeHost } from "./host/node"
import { suspendableHttp } from "./host/suspendableHttp"

const { api, chunks, socket } = settings

// The app passes its documents folder to the worker as the last argument.
const host = nodeHost({ address: api, chunks, socket, folder: process.argv.at(-1) })

setHost({ ...host, http: suspendableHttp(host.http) })
