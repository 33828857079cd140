import { isTimestampSameDay } from "@/core/utils/times"

const MAX_GROUP_GAP_MS = 2 * 60 * 1000

/** Whether two messages are grouped: at most two minutes apart and within the same hour of the day. */
export function isTimestampSameMinute(a: number, b: number): boolean {
  const [first, second] = [new Date(a), new Date(b)]
  return (
    Math.abs(a - b) <= MAX_GROUP_GAP_MS &&
    isTimestampSameDay(a, b) &&
    first.getHours() === second.getHours() &&
    Math.abs(first.getMinutes() - second.getMinutes()) <= 2
  )
}
