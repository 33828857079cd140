import { selectContacts } from "@/features/items/pickerService"

/** Every action on the user's contacts. */
export class ContactsService {
  readonly selectContacts = selectContacts
}

export const contactsService = new ContactsService()
export default contactsService
