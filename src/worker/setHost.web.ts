/*
 * Importing this module registers the web host with the SDK.
 */
import { setHost } from "@/sdk/host"
import { settings } from "@/settings"
import { webHost } from "./host/web"

const { api, chunks, socket } = settings

setHost(webHost({ api, chunks, socket }))
