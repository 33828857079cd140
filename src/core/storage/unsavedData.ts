import { t } from "../text/i18n"

/** What the user has entered in one feature, and the platform may not have yet. */
interface UnsavedData {
  /** Makes a last attempt to save everything. Left out for what a sign-out cannot save. */
  save?: () => Promise<unknown>
  /** Returns what is still unsaved, under names that the user knows, such as the titles of notes. */
  names: () => string[]
  /** Whether it stays on the device if the user is expected to sign in again. */
  isKeptForReturn?: boolean
}

const sources = new Set<UnsavedData>()

/** The longest time that a sign-out waits for the last attempts, for example on a hanging connection. */
const MAX_SAVE_MS = 5000
const MAX_NAMES = 10

/**
 * Registers data that a sign-out saves first, and names in its question if that fails. Returns a function that removes it
 * again.
 */
export function registerUnsavedData(source: UnsavedData): () => void {
  sources.add(source)
  return () => void sources.delete(source)
}

/** Resolves once every attempt has succeeded or failed, or taken too long. */
export async function saveUnsavedData(): Promise<void> {
  const timeout = new Promise(resolve => setTimeout(resolve, MAX_SAVE_MS))
  await Promise.race([Promise.allSettled([...sources].map(async ({ save }) => save?.())), timeout])
}

/**
 * Appends to a question what a sign-out would delete, after a last attempt to save it. `willReturn` means that the user is
 * expected to sign in again.
 */
export async function warnOfUnsavedData(question: string, willReturn = false): Promise<string> {
  await saveUnsavedData()
  const names = [...sources]
    .map(source => (willReturn && source.isKeptForReturn ? [] : source.names()))
    // A long list, such as that of many uploads, must not push out the only name of another.
    .sort((one, other) => one.length - other.length)
    .flat()
  if (names.length === 0) return question
  const shown = names.length > MAX_NAMES ? [...names.slice(0, MAX_NAMES), "…"] : names
  return `${question}\n\n${t("settings.account.prompts.logout.unsaved", { names: shown.join(", ") })}`
}
