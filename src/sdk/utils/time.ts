/** The platform sends some times in seconds and some in milliseconds: whichever lies nearer to now is meant. */
export function convertTimestampToMs(timestamp: number): number {
  const now = Date.now()
  const isMilliseconds = Math.abs(timestamp - now) < Math.abs(timestamp * 1000 - now)
  return isMilliseconds ? timestamp : Math.floor(timestamp * 1000)
}

/** Weekday, month, day, year and time, such as "Tue Mar 05 2024 10:00:00"; the present for a time that is none. */
export function simpleDate(timestamp: number): string {
  const date = new Date(convertTimestampToMs(timestamp))
  const text = (Number.isNaN(date.getTime()) ? new Date() : date).toString()
  return text.split(" ").slice(0, 5).join(" ")
}
