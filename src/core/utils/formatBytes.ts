import { translateMemoized } from "../text/i18n"

const UNITS = ["b", "kib", "mib", "gib", "tib", "pib"] as const
/** Speeds from this value up are treated as measuring errors. */
const MAX_SPEED = 1024 ** 4
const MIN_SPEED = 0.1

/** Formats a size, such as "1.5 KiB". */
export function formatBytes(bytes: number, decimals = 2): string {
  if (bytes === 0) return "0 Bytes"
  let step = UNITS.length - 1
  while (step > 0 && bytes < 1024 ** step) step--
  const places = 10 ** Math.max(0, decimals)
  const value = Math.round((bytes / 1024 ** step) * places) / places
  return `${value} ${translateMemoized(`formatBytes.${UNITS[step]!}`)}`
}

/** Formats a speed, such as "1.5 KiB/s". */
export function bpsToReadable(bytesPerSecond: number): string {
  if (!(bytesPerSecond > 0 && bytesPerSecond < MAX_SPEED)) return `${MIN_SPEED} B/s`
  let value = bytesPerSecond
  let step = 0
  for (; value >= 1024; step++) value /= 1024
  return `${Math.max(value, MIN_SPEED).toFixed(1)} ${translateMemoized(`bpsToReadable.${UNITS[step]!}`)}`
}

/** Returns a whole percentage, which is 100 only when the transfer is complete. */
export function normalizeTransferProgress(total: number, done: number): number {
  if (total <= 0 || done <= 0) return 0
  return done >= total ? 100 : Math.trunc((done / total) * 100)
}
