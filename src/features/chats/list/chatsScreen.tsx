/*
 * Shows the chats tab: a header with a search field above a recycled list of rows. The search term
 * lives here because the header writes it and the list reads it. Each change of the term or of the
 * queried chats runs `matchingChats` again, and its result feeds the rows, the footer's count and
 * the choice of the empty state. Offline, a notice is put on top of the list.
 */
import { useCallback, useMemo, useState } from "react"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { Container } from "@/ui/container"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListFooter } from "@/ui/lists/listFooter"
import { OfflineListHeader } from "@/ui/lists/offlineListHeader"
import { RecyclingList } from "@/ui/lists/recyclingList"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import { useTextScale } from "@/ui/useTextScale"
import { useChatsQuery } from "../queries/chats"
import { ChatListItem, chatRowHeight } from "./chatListItem"
import { ChatsHeader } from "./chatsHeader"
import { matchingChats } from "./matchingChats"

const CONTENT_PADDING = { paddingBottom: 100 }

/** The screen of the chats tab, which lists the user's conversations. */
export function ChatsScreen() {
  const { data, status, refetch } = useChatsQuery()
  const hasInternet = useHasInternet()
  const [searchTerm, setSearchTerm] = useState("")
  // The fallback array is created inside the callback, so it does not upset the dependencies while
  // there is no data. `matchingChats` filters before it sorts, so the sort works on a copy and
  // leaves the query's own array in order.
  const chats = useMemo(() => matchingChats(data ?? [], searchTerm), [data, searchTerm])
  const refreshControl = useRefreshControl(refetch)
  const textScale = useTextScale()
  // The function changes only with the text scale, which is the only thing the height of a row
  // depends on.
  const rowHeight = useCallback(() => chatRowHeight(textScale), [textScale])

  // Counts the chats that match the search, not all chats. One match takes the singular text, and
  // with none the footer is left out.
  const footer = `${chats.length} ${translateMemoized(chats.length === 1 ? "chats.chat" : "chats.chats")}`
  // The empty state is told "success" as soon as there is data, whatever the query's status. A
  // failed refetch therefore does not turn an empty list or a search without matches into an
  // error; that text is left for the case in which no chats were ever loaded.
  return (
    <>
      <ChatsHeader setSearchTerm={setSearchTerm} />
      <Container>
        <RecyclingList
          data={chats}
          keyExtractor={chat => chat.uuid}
          renderItem={({ item }) => <ChatListItem chat={item} />}
          getFixedItemSize={rowHeight}
          refreshControl={refreshControl}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={CONTENT_PADDING}
          ListHeaderComponent={hasInternet ? undefined : <OfflineListHeader />}
          ListFooterComponent={chats.length > 0 ? <ListFooter text={footer} /> : undefined}
          ListEmptyComponent={
            <ListEmpty
              queryStatus={data ? "success" : status}
              itemCount={chats.length}
              searchTermLength={searchTerm.length}
              texts={{
                error: translateMemoized("chats.list.error"),
                empty: translateMemoized("chats.list.empty"),
                emptySearch: translateMemoized("chats.list.emptySearch")
              }}
              icons={{
                error: { name: "wifi-alert" },
                empty: { name: "message-outline" },
                emptySearch: { name: "magnify" }
              }}
            />
          }
        />
      </Container>
    </>
  )
}
