export { Contacts as default } from "@/features/settings/contacts/contacts"
