export { ChatParticipants as default } from "@/features/chats/participants/chatParticipants"
