import { preferredLocales } from "@/device/locale"

export interface LocaleFormat {
  locale: string
  /** The order of year, month and day: "YMD", "DMY" or "MDY". Any other value is treated as "MDY". */
  dateFormat: string
  dateSeparator: string
  timeSeparator: string
  use24Hour: boolean
}

const UNKNOWN_LOCALE = "de-DE"
/** The start of the year 2100 in seconds. Smaller timestamps are treated as seconds, others as milliseconds. */
const FIRST_MILLISECONDS = 4_102_444_800

const REGIONS: { prefixes: string[]; format: Omit<LocaleFormat, "locale" | "timeSeparator"> }[] = [
  {
    prefixes: ["zh", "ja", "ko", "fa", "hu", "lt", "mn"],
    format: { dateFormat: "YMD", dateSeparator: "-", use24Hour: true }
  },
  { prefixes: ["en-us", "en-ph", "en-ca"], format: { dateFormat: "MDY", dateSeparator: "/", use24Hour: false } },
  {
    prefixes: ["de", "da", "no", "fi", "ru", "cs", "sk", "sl"],
    format: { dateFormat: "DMY", dateSeparator: ".", use24Hour: true }
  },
  { prefixes: [""], format: { dateFormat: "DMY", dateSeparator: "/", use24Hour: true } }
]

// The detected date format is cached, because long lists format a date in every row.
let format: LocaleFormat | undefined

/**
 * Formats a date and time for the device's region, whatever the app's language: "01.05.2024, 13:45:10". The SDK has a
 * function of the same name with another format, which titles new notes.
 */
export function simpleDate(timestamp: number | Date): string {
  return `${simpleDateNoTime(timestamp)}, ${simpleDateNoDate(timestamp)}`
}

export function simpleDateNoTime(timestamp: number | Date): string {
  const date = toDate(timestamp)
  return formatDatePart(date.getFullYear(), pad2(date.getMonth() + 1), pad2(date.getDate()))
}

export function simpleDateNoDate(timestamp: number | Date): string {
  const date = toDate(timestamp)
  return formatTimePart(date.getHours(), pad2(date.getMinutes()), pad2(date.getSeconds()))
}

/** Overrides the detected format. Omitted options keep their current values. */
export function setLocaleFormat(dateFormat: string, options: Partial<Omit<LocaleFormat, "dateFormat">> = {}): void {
  const present = localeFormat()
  format = {
    dateFormat,
    locale: options.locale || present.locale,
    dateSeparator: options.dateSeparator || present.dateSeparator,
    timeSeparator: options.timeSeparator || present.timeSeparator,
    use24Hour: options.use24Hour ?? present.use24Hour
  }
}

/** Accepts a date, or a Unix timestamp in seconds or milliseconds. */
export function toDate(timestamp: number | Date): Date {
  if (timestamp instanceof Date) return timestamp
  return new Date(timestamp < FIRST_MILLISECONDS ? timestamp * 1000 : timestamp)
}

export const pad2 = (value: number): string => (value < 10 ? `0${value}` : String(value))

export function formatDatePart(year: number, month: string, day: string): string {
  const { dateFormat, dateSeparator } = localeFormat()
  const parts =
    dateFormat === "YMD" ? [year, month, day] : dateFormat === "DMY" ? [day, month, year] : [month, day, year]
  return parts.join(dateSeparator)
}

export function formatTimePart(hours: number, minutes: string, seconds: string): string {
  const { timeSeparator, use24Hour } = localeFormat()
  const time = [pad2(use24Hour ? hours : hours % 12 || 12), minutes, seconds].join(timeSeparator)
  return use24Hour ? time : `${time} ${hours < 12 ? "AM" : "PM"}`
}

function localeFormat(): LocaleFormat {
  return (format ??= detectFormat())
}

function detectFormat(): LocaleFormat {
  const locale = localeTag()
  const region = REGIONS.find(({ prefixes }) => prefixes.some(prefix => locale.toLowerCase().startsWith(prefix)))
  return { locale, timeSeparator: ":", ...region!.format }
}

function localeTag(): string {
  try {
    return preferredLocales().find(Boolean) ?? UNKNOWN_LOCALE
  } catch {
    return UNKNOWN_LOCALE
  }
}
