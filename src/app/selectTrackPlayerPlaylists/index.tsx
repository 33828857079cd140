export { SelectTrackPlayerPlaylists as default } from "@/features/player/picker/selectTrackPlayerPlaylists"
