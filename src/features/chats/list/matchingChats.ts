import type { ChatConversation } from "@/worker/records"
import { participantName } from "../chatRecords"

/** Returns the chats whose name, last message or participants contain the search term, most recently active first. */
export function matchingChats(chats: ChatConversation[], searchTerm: string): ChatConversation[] {
  const term = searchTerm.toLowerCase().trim()
  const matches = ({ name, lastMessage, participants }: ChatConversation) =>
    [name, lastMessage, ...participants.map(participantName)].some(text => text.toLowerCase().includes(term))
  return chats.filter(chat => !term || matches(chat)).sort((a, b) => b.lastMessageTimestamp - a.lastMessageTimestamp)
}
