/**
 * The platform sends timestamps in seconds or milliseconds. This picks the reading that is closer to now. The app's
 * function of the same name (`core/utils/times.ts`) has a fixed limit instead.
 */
export function convertTimestampToMs(timestamp: number): number {
  const now = Date.now()
  const isMilliseconds = Math.abs(timestamp - now) < Math.abs(timestamp * 1000 - now)
  return isMilliseconds ? timestamp : Math.floor(timestamp * 1000)
}

/**
 * Formats a timestamp like "Tue Mar 05 2024 10:00:00". An invalid timestamp gives the current time. Screens format
 * dates with the function of the same name in `core/text/simpleDate.ts`, which follows the device's region.
 */
export function simpleDate(timestamp: number): string {
  const date = new Date(convertTimestampToMs(timestamp))
  const text = (Number.isNaN(date.getTime()) ? new Date() : date).toString()
  return text.split(" ").slice(0, 5).join(" ")
}
