export { Albums as default } from "@/features/photos/settings/albums"
