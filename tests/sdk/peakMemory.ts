import type { SDKConfig } from "@/sdk"
import type { CloudFile } from "@/sdk/cloud/records"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"

// Runs one transfer and prints the peak memory use in MiB. It needs a new process, because the peak cannot be reset.

export interface Job {
  direction: "upload" | "download" | "stream"
  address: string
  config: SDKConfig
  /** The local file that is uploaded. */
  source: string
  /** The stored file that is downloaded. */
  file: CloudFile
}

const { direction, address, config, source, file } = JSON.parse(process.argv[2] ?? "") as Job
setHost(nodeHost({ address }))
const { OrvexSDK } = await import("@/sdk")
const cloud = new OrvexSDK(config).cloud()

if (direction === "upload") await cloud.uploadLocalFile({ source, parent: config.baseFolderUUID, name: "again" })
else if (direction === "download") await cloud.downloadFileToLocal({ ...file, to: `${source}.copy` })
else for await (const piece of cloud.downloadFileToReadableStream(file)) piece.at(0)

process.stdout.write(String(process.resourceUsage().maxRSS / 1024))
// Exit explicitly, because the drive lock and open connections would keep the process alive.
process.exit()
