import { selectContacts } from "@/features/items/selectItems"

/** Every action on the user's contacts. */
export class ContactsService {
  readonly selectContacts = selectContacts
}

export const contactsService = new ContactsService()
export default contactsService
