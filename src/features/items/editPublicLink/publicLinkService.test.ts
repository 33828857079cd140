import { expect, test, vi } from "vitest"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { DriveFile } from "@/worker/records"
import { togglePublicLink } from "./publicLinkService"

const item = { type: "file", uuid: "file", key: "key" } as DriveFile

test.each([
  { onPlatform: { enabled: false }, created: 1 },
  { onPlatform: { enabled: true, uuid: "made elsewhere" }, created: 0 }
])("switching a link on creates $created when the platform has $onPlatform", async ({ onPlatform, created }) => {
  const proxy = vi.spyOn(nodeWorker, "proxy").mockClear().mockResolvedValue(onPlatform)
  await togglePublicLink({ item, enabled: false })
  expect(proxy.mock.calls.filter(([name]) => name === "toggleItemPublicLink")).toHaveLength(created)
})
