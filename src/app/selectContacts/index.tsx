export { SelectContacts as default } from "@/features/chats/contacts/selectContacts"
