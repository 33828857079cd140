export { ChatsScreen as default } from "@/features/chats/list/chatsScreen"
