export { Playlist as default } from "@/features/player/screens/playlist"
