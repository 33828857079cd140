export { Events as default } from "@/features/settings/events/events"
