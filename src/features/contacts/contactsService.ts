/*
 * Carries out the actions on contacts and contact requests and keeps the cached lists in step with
 * them. An action first settles its argument, from its caller or a prompt, and asks for
 * confirmation before removing, blocking or unblocking. It then calls the worker inside the
 * loader, and touches the cache only after that call has succeeded. A list that gains an entry is
 * refetched, while one that loses an entry is filtered in place of a fetch.
 */
import { alerts } from "@/core/prompts/alerts"
import { askForText } from "@/core/prompts/askForText"
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { t, translateMemoized } from "@/core/text/i18n"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { ContactRecord } from "@/worker/records"
import { selectContacts } from "./pickerService"
import { contactsQueryPatch, contactsQueryRefetch } from "./queries/contacts"
import { contactsRequestsQueryPatch, contactsRequestsQueryRefetch } from "./queries/contactsRequests"

interface Options {
  disableLoader?: boolean
}

/**
 * The actions do not read `disableAlertPrompt` themselves. It reaches `confirm` with the rest of
 * the options.
 */
interface ConfirmedOptions extends Options {
  disableAlertPrompt?: boolean
}

interface RequestAction extends Options {
  /** The UUID of the contact request. */
  uuid: string
}

/**
 * All actions on the user's contacts. Each prompts for the arguments that its caller omits. Errors are thrown for the
 * caller to show, and an action that the user cancels returns without one.
 */
export const contactsService = {
  selectContacts,

  async removeContact({ uuid: given, ...options }: ConfirmedOptions & { uuid?: string }): Promise<void> {
    // The picker opens only if no UUID was given. Cancelling it leaves `uuid` undefined, which
    // ends the action before any confirmation is asked.
    const uuid = given ?? (await chooseContact("all"))?.uuid
    if (!uuid || !(await isConfirmed("removeContact", options))) return
    await withLoader(options.disableLoader, async () => {
      await nodeWorker.proxy("removeContact", { uuid })
      // If the worker call throws, this is not reached and the contact stays listed.
      dropContacts("all", contact => contact.uuid === uuid)
    })
  },

  // Blocking identifies the person by email, unlike removing and unblocking, which go by UUID.
  async blockContact({ email: given, ...options }: ConfirmedOptions & { email?: string }): Promise<void> {
    const email = given ?? (await chooseContact("all"))?.email
    if (!email || !(await isConfirmed("blockContact", options))) return
    await withLoader(options.disableLoader, async () => {
      await nodeWorker.proxy("blockContact", { email })
      // A refetch that fails does not reject, so the contact is still dropped below once the
      // server has blocked it.
      await contactsQueryRefetch({ type: "blocked" })
      dropContacts("all", contact => contact.email === email)
    })
  },

  /** Unblocks a user. `uuid` identifies the entry in the list of blocked users. */
  async unblockContact({ uuid: given, ...options }: ConfirmedOptions & { uuid?: string }): Promise<void> {
    const uuid = given ?? (await chooseContact("blocked"))?.uuid
    if (!uuid || !(await isConfirmed("unblockContact", options))) return
    await withLoader(options.disableLoader, async () => {
      await nodeWorker.proxy("unblockContact", { uuid })
      await contactsQueryRefetch({ type: "all" })
      dropContacts("blocked", contact => contact.uuid === uuid)
    })
  },

  acceptRequest: ({ uuid, disableLoader }: RequestAction): Promise<void> =>
    withLoader(disableLoader, async () => {
      await nodeWorker.proxy("acceptContactRequest", { uuid })
      // Accepting is the only request action that creates a contact, so it alone refetches the
      // contacts too.
      await contactsQueryRefetch({ type: "all" })
      dropRequest("incoming", uuid)
    }),

  denyRequest: ({ uuid, disableLoader }: RequestAction): Promise<void> =>
    withLoader(disableLoader, async () => {
      await nodeWorker.proxy("denyContactRequest", { uuid })
      dropRequest("incoming", uuid)
    }),

  /** Withdraws a contact request that the user has sent. */
  deleteRequest: ({ uuid, disableLoader }: RequestAction): Promise<void> =>
    withLoader(disableLoader, async () => {
      await nodeWorker.proxy("deleteOutgoingContactRequest", { uuid })
      dropRequest("outgoing", uuid)
    }),

  async sendRequest({
    email: given,
    disableLoader,
    disableAlert
  }: Options & { email?: string; disableAlert?: boolean }): Promise<void> {
    const email = given ?? (await askForEmail())
    // An empty answer ends the action like a cancelled prompt, without a request or an alert.
    if (!email) return
    await withLoader(disableLoader, async () => {
      await nodeWorker.proxy("sendContactRequest", { email })
      await contactsRequestsQueryRefetch()
    })
    // Placed after the loader, so that the alert does not appear beneath it. An error above skips
    // the alert and reaches the caller.
    if (!disableAlert) alerts.normal(t("settings.contacts.prompts.sendRequest.success", { email }))
  }
}
export default contactsService

/**
 * Asks for a single contact, so the first entry is the whole answer. A cancellation becomes
 * undefined, which the callers take as the signal to stop.
 */
async function chooseContact(type: "all" | "blocked"): Promise<ContactRecord | undefined> {
  const answer = await selectContacts({ type, max: 1 })
  return answer.cancelled ? undefined : answer.contacts[0]
}

/**
 * The texts are looked up by the action's name, so a new question needs a title and a message
 * under that key.
 */
const isConfirmed = (
  question: "removeContact" | "blockContact" | "unblockContact",
  options: ConfirmedOptions
): Promise<boolean> =>
  confirm(
    {
      title: translateMemoized(`settings.contacts.prompts.${question}.title`),
      message: translateMemoized(`settings.contacts.prompts.${question}.message`)
    },
    options
  )

const askForEmail = (): Promise<string> =>
  askForText({
    title: "settings.contacts.prompts.sendRequest.title",
    placeholder: "settings.contacts.prompts.sendRequest.placeholder",
    icon: "email"
  })

/**
 * Callers match by UUID or by email, whichever they sent to the worker. A contact that is not in
 * the list changes nothing.
 */
const dropContacts = (type: "all" | "blocked", isGone: (contact: ContactRecord) => boolean): void =>
  contactsQueryPatch({ params: { type }, updater: contacts => contacts.filter(contact => !isGone(contact)) })

const dropRequest = (list: "incoming" | "outgoing", uuid: string): void =>
  contactsRequestsQueryPatch({
    // Both lists live in one cached object, so the other one has to be carried over. Dropping from
    // `incoming` leaves `outgoing` as it was.
    updater: requests => ({ ...requests, [list]: requests[list].filter(request => request.uuid !== uuid) })
  })
