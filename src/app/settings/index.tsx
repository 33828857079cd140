export { SettingsIndex as default } from "@/shell/settingsIndex"
