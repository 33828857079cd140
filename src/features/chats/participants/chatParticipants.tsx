/*
 * Shows the member list of the chat that the current route names. The outer component resolves the
 * chat and puts the list behind the internet requirement; the inner one turns the participants
 * into rows, which carry the participant along so that a row can remove it. Adding members starts
 * from the header.
 */
import { useMemo } from "react"
import { t, translateMemoized } from "@/core/text/i18n"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { Container } from "@/ui/container"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { List } from "@/ui/lists/list"
import { ListFooter } from "@/ui/lists/listFooter"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import { RequireInternet } from "@/ui/requireInternet"
import type { ChatConversation } from "@/worker/records"
import { AddContactsButton } from "../addContactsButton"
import { otherParticipants, participantName } from "../chatRecords"
import { chatsService } from "../chatsService"
import { chatsQueryRefetch } from "../queries/chats"
import { useRouteChat } from "../useRouteChat"
import { ChatParticipantRow } from "./chatParticipantRow"

/** Lists the other members of a chat. Every member can add contacts, and the owner can remove members. */
export function ChatParticipants() {
  // Without a chat the screen renders nothing. Splitting the component here lets `Participants`
  // call its hooks with a chat that is certain to exist.
  const chat = useRouteChat()
  return chat ? (
    <RequireInternet>
      <Participants chat={chat} />
    </RequireInternet>
  ) : null
}

function Participants({ chat }: { chat: ChatConversation }) {
  // The signed-in user's id serves two purposes: it leaves the user out of the rows, and compared
  // with `ownerId` it decides whether rows offer removal.
  const [{ userId }] = useSDKConfig()
  // The rows derive from the chat itself, so pulling down refetches the chats.
  const refreshControl = useRefreshControl(chatsQueryRefetch)
  const rows = useMemo(
    () =>
      otherParticipants(chat, userId).map(participant => ({
        title: participantName(participant),
        subTitle: participant.email,
        participant
      })),
    [chat, userId]
  )
  // One row takes the singular text, "1" plus the noun. Zero or several rows go through the
  // counted translation.
  const footer =
    rows.length === 1
      ? `1 ${translateMemoized("chats.participants.participant")}`
      : t("notes.participants.list.footer", { count: rows.length })

  return (
    <>
      <LargeTitleHeader
        title={translateMemoized("chats.participants.participants")}
        rightView={() => <AddContactsButton action={() => chatsService.addChatParticipants({ chat })} />}
      />
      <Container>
        <List
          data={rows}
          keyExtractor={row => String(row.participant.userId ?? row.participant.email)}
          renderItem={info => <ChatParticipantRow info={info} chat={chat} isOwner={chat.ownerId === userId} />}
          refreshControl={refreshControl}
          contentContainerClassName="pb-20"
          ListFooterComponent={<ListFooter text={footer} />}
        />
      </Container>
    </>
  )
}
