export { SelectContacts as default } from "@/features/contacts/selectContacts"
