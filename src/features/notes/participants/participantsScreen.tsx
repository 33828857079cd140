/*
 * Lists the other participants of the note given by the route, with a header button for adding
 * more. The note is the single source: `useOtherParticipants` derives the list from it, and each
 * row gets the whole note, because its menu depends on `isOwner` and its actions on `uuid`. If
 * adding fails, the error goes to `showError`, while cancelling the picker ends quietly.
 */
import { showError } from "@/core/prompts/alerts"
import { t, translateMemoized } from "@/core/text/i18n"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { Icon } from "@/ui/icon"
import { List } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListFooter } from "@/ui/lists/listFooter"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import { RequireInternet } from "@/ui/requireInternet"
import { useColorScheme } from "@/ui/useColorScheme"
import { notesQueryRefetch } from "../queries/notes"
import { withRouteNote } from "../withRouteNote"
import { NoteParticipantRow } from "./noteParticipantRow"
import { addParticipants } from "./participantActions"
import { useOtherParticipants } from "./useOtherParticipants"

/** The people that a note is shared with. */
export const ParticipantsScreen = withRouteNote(function Participants({ note }) {
  const { colors } = useColorScheme()
  const participants = useOtherParticipants(note)
  // Participants are part of the note records and have no query of their own here, so pulling down
  // refetches the notes.
  const refreshControl = useRefreshControl(notesQueryRefetch)
  // The signed-in user is not counted: with three participants including that user, the footer
  // gets 2. At 0 the footer is left out and the empty text stands alone.
  const count = participants.length
  // Rows are keyed by user id, or by email for participants whose id is unknown. The empty state
  // has a fixed "success" status because the note is already there when this renders.
  return (
    <RequireInternet>
      <LargeTitleHeader
        title={translateMemoized("notes.participants.title")}
        materialPreset="inline"
        backgroundColor={colors.card}
        rightView={() => (
          <Button
            testID="notes.participants.add"
            variant="plain"
            size="icon"
            aria-label={translateMemoized("selectContacts.header.selectContacts")}
            onPress={() => void addParticipants(note).catch(showError)}
          >
            <Icon name="plus" color={colors.primary} />
          </Button>
        )}
      />
      <Container>
        <List
          data={participants}
          keyExtractor={({ userId, email }) => String(userId ?? email)}
          renderItem={info => <NoteParticipantRow info={info} note={note} />}
          contentContainerClassName="pb-20"
          refreshControl={refreshControl}
          ListFooterComponent={
            count > 0 ? <ListFooter text={t("notes.participants.list.footer", { count })} /> : undefined
          }
          ListEmptyComponent={
            <ListEmpty
              queryStatus="success"
              texts={{ empty: translateMemoized("notes.participants.list.empty") }}
              icons={{ empty: { name: "account-multiple-outline" } }}
            />
          }
        />
      </Container>
    </RequireInternet>
  )
})
