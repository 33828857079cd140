import { useStoredString } from "@/core/storage/mmkvInstance"

export const CONTACT_TABS = ["all", "online", "offline", "requests", "pending", "blocked"] as const
export type ContactTab = (typeof CONTACT_TABS)[number]

/** The selected tab of the contacts screen, which survives a restart. */
export function useContactTab(): [tab: ContactTab, setTab: (tab: ContactTab) => void] {
  const [stored, setTab] = useStoredString("contactsActiveTab")
  return [CONTACT_TABS.find(tab => tab === stored) ?? "all", setTab]
}
