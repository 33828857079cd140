/*
 * Draws the header of the chat list, hands every change of the search text to the setter it was
 * given, and shows the button for a new chat only while online. The new chat is created without
 * any details.
 */
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { AddContactsButton } from "../addContactsButton"
import { chatsService } from "../chatsService"

export function ChatsHeader({ setSearchTerm }: { setSearchTerm: (term: string) => void }) {
  const hasInternet = useHasInternet()
  return (
    <LargeTitleHeader
      title={translateMemoized("chats.header.title")}
      materialPreset="inline"
      backVisible={false}
      searchBar={{
        placeholder: translateMemoized("chats.header.search"),
        onChangeText: setSearchTerm,
        contentTransparent: true,
        materialBlurOnSubmit: false
      }}
      rightView={() => (hasInternet ? <AddContactsButton action={() => chatsService.createChat({})} /> : null)}
    />
  )
}
