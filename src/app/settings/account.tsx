export { Account as default } from "@/features/settings/account/account"
