/*
 * Builds the menu of a contact row and runs the entry that is pressed. `actionsOn` turns the row's
 * type into actions, each of which pairs a text key with a call to `contactsService`. The key
 * chooses the label and also serves as `actionKey`, which leads from the pressed entry back to its
 * action, so it must be unique within a row.
 */
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { createContextItem, type MenuItem } from "@/ui/menus/menuItems"
import type { ContactListItem } from "./contactListItem"
import { contactsService } from "./contactsService"

/** Returns the entries and the press handler for the menu of a contact row. */
export function useContactMenu(row: ContactListItem): {
  items: MenuItem[]
  onItemPress: (entry: MenuItem) => void
} {
  const actions = actionsOn(row)
  return {
    items: actions.map(({ text, accepts }) =>
      createContextItem({
        actionKey: text,
        title: translateMemoized(`contacts.menu.${text}`),
        icon: { name: accepts ? "check-circle-outline" : "delete-off-outline" },
        destructive: !accepts
      })
    ),
    // An entry with an unknown key does nothing. The service leaves errors to its caller, so they
    // are shown here.
    onItemPress: ({ actionKey }) =>
      void actions
        .find(({ text }) => text === actionKey)
        ?.run()
        .catch(showError)
  }
}

interface Action {
  text: "remove" | "block" | "unblock" | "accept" | "decline"
  /**
   * Gives the entry the check icon. Entries without it are marked as destructive.
   */
  accepts?: boolean
  run: () => Promise<void>
}

function actionsOn(row: ContactListItem): Action[] {
  const { id: uuid, subTitle: email } = row
  switch (row.type) {
    case "contact":
      return [
        { text: "remove", run: () => contactsService.removeContact({ uuid }) },
        { text: "block", run: () => contactsService.blockContact({ email }) }
      ]
    case "blocked":
      return [{ text: "unblock", run: () => contactsService.unblockContact({ uuid }) }]
    // Shares its label with removing a contact, but withdraws the request that was sent.
    case "outgoingRequest":
      return [{ text: "remove", run: () => contactsService.deleteRequest({ uuid }) }]
    case "incomingRequest":
      return [
        { text: "accept", accepts: true, run: () => contactsService.acceptRequest({ uuid }) },
        { text: "decline", run: () => contactsService.denyRequest({ uuid }) }
      ]
  }
}
