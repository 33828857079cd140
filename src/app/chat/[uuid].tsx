export { Chat as default } from "@/features/chats/chat"
