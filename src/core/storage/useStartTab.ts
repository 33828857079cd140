/*
 * Reads the stored name of the start tab and falls back to "home" if there is none or it is not in
 * `TABS`.
 */
import { useStoredString } from "./mmkvInstance"

export const START_TAB_KEY = "initialRouteName"

export const TABS = ["home", "drive", "photos", "notes", "chats"] as const
export type Tab = (typeof TABS)[number]

const isTab = (name: string | undefined): name is Tab => TABS.some(tab => tab === name)

/** The tab on which the app opens. */
export function useStartTab(): Tab {
  const [name] = useStoredString(START_TAB_KEY)
  return isTab(name) ? name : "home"
}
