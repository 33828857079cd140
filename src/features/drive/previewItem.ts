import type { DriveItem } from "@/worker/records"

/** What the screens for texts, PDF files and documents open. It travels as a route record under the name "item". */
export type PreviewItem = { type: "cloud"; driveItem: DriveItem } | { type: "remote"; uri: string; name: string }
