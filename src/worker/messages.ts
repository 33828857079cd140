import type { FollowUpReport } from "@/sdk/cloud/followUp"
import type { WorkerFunctionName } from "./functions"
import type { Transfers } from "./records"

/** An error as the worker sends it to the app, without its class. */
export interface SerializedError {
  name: string
  message: string
  stack?: string
  /** The error's own plain fields, a code for example, as JSON. */
  stringified: string
}

export interface RequestMessage {
  type: "request"
  id: string
  data: { function: WorkerFunctionName; params?: unknown }
}

type Failure = { success: false; error: SerializedError }

export type ResponseMessage = { type: "response"; id: string; data: { success: true; result?: unknown } | Failure }

export interface HTTPServerAddress {
  port: number
  authToken: string
}

export interface ItemsProgress {
  done: number
  total: number
}

/** What happens during the upload of a folder. All paths are relative to it. */
export type FolderUploadEvent =
  | { type: "folderExists"; uuid: string }
  | { type: "filesFound"; files: { path: string; size: number }[] }
  | { type: "fileEnded"; path: string; error?: SerializedError }

/** The messages that the worker sends to the app. */
export type WorkerMessage =
  | ResponseMessage
  | { type: "ready"; data: { success: true; httpPort: number; httpAuthToken: string } | Failure }
  | { type: "transfers"; data: Transfers }
  | { type: "httpServer"; data: HTTPServerAddress }
  | { type: "followUp"; data: FollowUpReport }
  | { type: "folderUpload"; data: { id: string; event: FolderUploadEvent } }
  | { type: "shareItemsProgress" | "toggleItemPublicLinkProgress"; data: ItemsProgress }
