import { translateMemoized } from "../text/i18n"

const UNITS = ["b", "kib", "mib", "gib", "tib", "pib"] as const
/** Above it a speed is a mistake. */
const FASTEST = 1024 ** 4
const SLOWEST = 0.1

/** "1.5 KiB" */
export function formatBytes(bytes: number, decimals = 2): string {
  if (bytes === 0) return "0 Bytes"
  let step = UNITS.length - 1
  while (step > 0 && bytes < 1024 ** step) step--
  const places = 10 ** Math.max(0, decimals)
  const value = Math.round((bytes / 1024 ** step) * places) / places
  return `${value} ${translateMemoized(`formatBytes.${UNITS[step]!}`)}`
}

/** "1.5 KiB/s" */
export function bpsToReadable(bytesPerSecond: number): string {
  if (!(bytesPerSecond > 0 && bytesPerSecond < FASTEST)) return `${SLOWEST} B/s`
  let value = bytesPerSecond
  let step = 0
  for (; value >= 1024; step++) value /= 1024
  return `${Math.max(value, SLOWEST).toFixed(1)} ${translateMemoized(`bpsToReadable.${UNITS[step]!}`)}`
}

/** Whole per cent. 100 only when all is done. */
export function normalizeTransferProgress(total: number, done: number): number {
  if (total <= 0 || done <= 0) return 0
  return done >= total ? 100 : Math.trunc((done / total) * 100)
}
