import { askForText } from "@/core/prompts/askForText"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { accountQueryGet, accountQueryUpdate } from "@/features/account/queries/account"
import type { PersonalInformation } from "@/worker/records"
import { changeAccount } from "../changeAccount"

type Field = keyof PersonalInformation

export async function editPersonalField(field: Field): Promise<void> {
  const defaultValue = accountQueryGet()?.account.personal[field] ?? ""
  const value = await askForText({ title: "settings.personal.prompts.edit.title", icon: "pencil", defaultValue })
  if (value) await setPersonalField(field, value)
}

/** Sends all fields, because the platform clears every field that a request leaves out. */
export async function setPersonalField(field: Field, value: string): Promise<void> {
  const current = accountQueryGet()?.account.personal
  if (!current || current[field] === value) return
  const personal = { ...current, [field]: value }
  await changeAccount(async () => {
    await nodeWorker.proxy("updatePersonalInformation", personal)
    // Update the cache now, so that the next edit does not send this field's old value back if the refetch fails.
    accountQueryUpdate({ updater: data => ({ ...data, account: { ...data.account, personal } }) })
  })
}
