export { Transfers as default } from "@/features/items/transfers/transfers"
