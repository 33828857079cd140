import { t, translateMemoized } from "../text/i18n"
import { pad2, simpleDate, simpleDateNoDate } from "../text/simpleDate"

const MINUTE = 60
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR
/** Messages older than this show the time of day instead of a relative time. */
const MAX_RELATIVE_AGE = 4 * HOUR
/** Timestamps below this value are treated as seconds. As milliseconds, it falls in April 1970. */
const FIRST_MILLISECONDS = 10_000_000_000

/** Not the SDK's function of this name, which compares both readings with the present time. */
export const convertTimestampToMs = (timestamp: number): number =>
  timestamp < FIRST_MILLISECONDS ? timestamp * 1000 : timestamp

/** Formats a time like "5 minutes ago" or "Yesterday at 13:45:10". */
export function formatMessageDate(timestamp: number): string {
  const passed = Date.now() - timestamp
  if (passed <= 0) return translateMemoized("chats.messages.time.now")
  const seconds = Math.trunc(passed / 1000)
  const minutes = Math.trunc(seconds / MINUTE)
  const hours = Math.trunc(seconds / HOUR)
  if (seconds < MINUTE) return t(`chats.messages.time.${seconds <= 1 ? "secondAgo" : "secondsAgo"}`, { seconds })
  if (seconds < HOUR) return t(`chats.messages.time.${minutes <= 1 ? "minuteAgo" : "minutesAgo"}`, { minutes })
  if (seconds < MAX_RELATIVE_AGE) return t(`chats.messages.time.${hours <= 1 ? "hourAgo" : "hoursAgo"}`, { hours })

  const today = new Date()
  const yesterday = new Date(today.getFullYear(), today.getMonth(), today.getDate() - 1)
  const date = simpleDateNoDate(new Date(timestamp))
  if (isTimestampSameDay(timestamp, today.getTime())) return t("chats.messages.time.todayAt", { date })
  if (isTimestampSameDay(timestamp, yesterday.getTime())) return t("chats.messages.time.yesterdayAt", { date })
  return simpleDate(new Date(timestamp))
}

/** Compares the calendar days in the device's time zone. */
export const isTimestampSameDay = (a: number, b: number): boolean =>
  new Date(a).toDateString() === new Date(b).toDateString()

/** Returns the time until `end`, split into units. They are negative if it has passed. */
export function getTimeRemaining(end: number) {
  const total = end - Date.now()
  const seconds = Math.trunc(total / 1000)
  return {
    total,
    days: Math.trunc(seconds / DAY),
    hours: Math.trunc((seconds % DAY) / HOUR),
    minutes: Math.trunc((seconds % HOUR) / MINUTE),
    seconds: seconds % MINUTE
  }
}

export const formatSecondsToMMSS = (seconds: number): string => formatTwoUnits(seconds, MINUTE, 1)
export const formatSecondsToHHMM = (seconds: number): string => formatTwoUnits(seconds, HOUR, MINUTE)

const formatTwoUnits = (seconds: number, large: number, small: number): string =>
  seconds >= 0 ? `${pad2(Math.trunc(seconds / large))}:${pad2(Math.trunc((seconds % large) / small))}` : "00:00"
