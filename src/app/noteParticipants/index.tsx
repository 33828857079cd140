export { ParticipantsScreen as default } from "@/features/notes/participants/participantsScreen"
