import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { shortHash } from "./assetNames"
import type { CameraUploadDelta } from "./deltas"

/** The assets that background runs have tried are stored under this key, because each run may be a new process. */
const STORAGE_KEY = "cameraUploadPostponed"

/**
 * Yields the deltas in the order in which background runs try them: untried ones first, then the longest untried. Each
 * is recorded as it is handed out, since a run that is cut off or killed cannot record its failure afterwards.
 */
export function* orderUntriedFirst(deltas: CameraUploadDelta[]): Generator<CameraUploadDelta, void> {
  const keyed = deltas.map(delta => ({ delta, key: shortHash(delta.item.asset.id) }))
  const missing = new Set(keyed.map(({ key }) => key))
  const tried = new Set((mmkvInstance.getString(STORAGE_KEY) ?? "").split(" ").filter(key => missing.has(key)))
  const ranks = new Map([...tried].map((key, rank) => [key, rank]))
  keyed.sort((a, b) => (ranks.get(a.key) ?? -1) - (ranks.get(b.key) ?? -1))
  for (const { delta, key } of keyed) {
    tried.delete(key)
    tried.add(key)
    mmkvInstance.set(STORAGE_KEY, [...tried].join(" "))
    yield delta
  }
}

/** Moves refused assets to the end, in the order of `refused`, so that they cannot end every pass before the others. */
export function orderRefusedLast(deltas: CameraUploadDelta[], refused: Set<string>): CameraUploadDelta[] {
  const ranks = new Map([...refused].map((id, rank) => [id, rank]))
  const rankOf = ({ item }: CameraUploadDelta) => ranks.get(item.asset.id) ?? -1
  return [...deltas].sort((a, b) => rankOf(a) - rankOf(b))
}
