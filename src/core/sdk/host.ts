/*
 * Hands the SDK its host as a side effect of being imported: the platform's runtime plus requests,
 * a temporary folder and server addresses.
 */
import { files } from "@/device/files"
import { sendRequest } from "@/device/sendRequest"
import { setHost } from "@/sdk/host"
import { settings } from "@/settings"
import { runtime } from "./runtime"

const { api, chunks, socket } = settings

setHost({ ...runtime, http: sendRequest, tmpPath: files.cache, variables: {}, addresses: { api, chunks, socket } })
