export { Advanced as default } from "@/features/settings/advanced/advanced"
