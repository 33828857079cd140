export { TrackPlayerLayout as default } from "@/features/player/screens/trackPlayerLayout"
