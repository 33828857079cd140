import { useEffect, useState } from "react"
import { usePathname } from "expo-router"
import { useAlertPromptRequest } from "@/core/prompts/alertPrompt"
import { showError } from "@/core/prompts/alerts"
import { useInputPromptRequest } from "@/core/prompts/inputPrompt"
import { useHasInternet } from "@/core/query/netInfo"
import { openURL } from "@/core/services/openURL"
import { TABS } from "@/core/storage/useStartTab"
import { useAppStateStore } from "@/core/useAppStateStore"
import { confirmAccountPrompt } from "@/features/account/confirmAccountPrompt"
import { exportMasterKeys } from "@/features/account/exportMasterKeys"
import { useAccountQuery } from "@/features/account/queries/account"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { settings } from "@/settings"
import type { AccountData } from "@/worker/records"

const PLANS_URL = `https://${settings.hosts.site}/pricing`
/** Reminders are delayed so that they do not interrupt a user who has just opened a tab. */
const REMINDER_DELAY_MS = 3000

interface Reminder {
  isDue: (account: AccountData["account"]) => boolean
  remind: () => Promise<void>
}

const REMINDERS: Reminder[] = [
  {
    isDue: ({ didExportMasterKeys }) => !didExportMasterKeys,
    async remind() {
      if (await confirmAccountPrompt("exportMasterKeys")) await exportMasterKeys()
    }
  },
  {
    // The limit is 0 if the platform does not state one.
    isDue: ({ storage, maxStorage }) => maxStorage > 0 && storage >= maxStorage,
    async remind() {
      if (await confirmAccountPrompt("storageUsageOverLimit")) await openURL(PLANS_URL)
    }
  }
]

/** Reminds the user to export their master keys or that their storage is full, once each per launch or sign-in. */
export function Reminders() {
  const { data, status } = useAccountQuery({ enabled: false })
  const [current, setCurrent] = useState<Reminder>()
  const [shown, setShown] = useState<Reminder[]>([])
  const isIdle = useIsIdle() && status === "success" && !current

  useEffect(() => {
    const due = isIdle && data && REMINDERS.find(each => !shown.includes(each) && each.isDue(data.account))
    if (!due) return
    const timer = setTimeout(() => {
      setShown([...shown, due])
      setCurrent(due)
      void due
        .remind()
        .catch(showError)
        .finally(() => setCurrent(undefined))
    }, REMINDER_DELAY_MS)
    return () => clearTimeout(timer)
  }, [isIdle, data, shown])

  return null
}

/** Returns whether the user is online on one of the tabs, with no prompt or lock screen open. */
function useIsIdle(): boolean {
  const pathname = usePathname()
  const [{ baseFolderUUID }] = useSDKConfig()
  const hasInternet = useHasInternet()
  const isReady = useAppStateStore(state => state.setupDone && state.appState === "active" && !state.biometricVisible)
  const isPromptOpen = [useAlertPromptRequest(isOpen), useInputPromptRequest(isOpen)].includes(true)
  return hasInternet && isReady && !isPromptOpen && [...TABS, `drive/${baseFolderUUID}`].includes(pathname.slice(1))
}

const isOpen = ({ request }: { request?: unknown }): boolean => request !== undefined
