export { Personal as default } from "@/features/settings/account/personal"
