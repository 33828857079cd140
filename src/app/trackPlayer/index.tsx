export { TrackPlayerScreen as default } from "@/features/player/screens/trackPlayerScreen"
