export { Appearance as default } from "@/features/settings/appearance"
