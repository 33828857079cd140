/*
 * Shows the picker that answers a `selectContacts` request. The route parameters carry the
 * request's ID, type and limit. Rows write to the shared selection store, from which the check
 * button takes the contacts that it sends. The cancel button sends a cancellation, and so does
 * unmounting, which covers the remaining ways to leave. `SelectContacts` owns this cleanup, while
 * `Contacts` holds the list, the search and the toolbar.
 */
import { useEffect, useMemo, useState } from "react"
import { useLocalSearchParams } from "expo-router"
import { eventBus } from "@/core/eventBus"
import { showError } from "@/core/prompts/alerts"
import { t, translateMemoized } from "@/core/text/i18n"
import { fastLocaleCompare } from "@/core/utils/fastLocaleCompare"
import { isSelected } from "@/core/utils/selection"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { Toolbar, ToolbarCTA, ToolbarIcon } from "@/ui/controls/toolbar"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { List } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListFooter } from "@/ui/lists/listFooter"
import { useRowHeight } from "@/ui/lists/listItem"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import { RequireInternet } from "@/ui/requireInternet"
import { Text } from "@/ui/text"
import { useClosePicker } from "@/ui/useClosePicker"
import { useColorScheme } from "@/ui/useColorScheme"
import type { ContactRecord } from "@/worker/records"
import { Contact } from "./contact"
import { toContactRow } from "./contactListItem"
import { contactsService } from "./contactsService"
import { useContactsQuery } from "./queries/contacts"
import { useSelectContactsStore } from "./useSelectContactsStore"

/** No event tells the sender of a contact request that it was accepted, so an open picker keeps fetching. */
const REFETCH_INTERVAL_MS = 5000

/** The picker screen for selecting contacts or blocked users. */
export function SelectContacts() {
  // The ID is missing if the screen was opened without a request. `answer` then sends "none" in
  // its place.
  const { id } = useLocalSearchParams<{ id?: string }>()
  const { close } = useClosePicker()

  // Report a cancellation on unmount, so that the caller never waits forever. It is ignored after an earlier response.
  useEffect(
    () => () => {
      // The store outlives the screen. Without this reset, the next picker would open with the old
      // selection.
      useSelectContactsStore.setState({ selectedContacts: [] })
      answer(id)
    },
    [id]
  )
  // The cleanup effect sits outside `RequireInternet`, so it depends on the screen being unmounted
  // and not on whether `Contacts` is currently shown.
  return (
    <RequireInternet leave={close}>
      <Contacts />
    </RequireInternet>
  )
}

function Contacts() {
  const { colors } = useColorScheme()
  const params = useLocalSearchParams<{ id?: string; type?: string; max?: string }>()
  const { id } = params
  // A missing or unknown type falls back to the contacts.
  const type = params.type === "blocked" ? "blocked" : "all"
  // Route parameters are strings. "5" gives 5, while a missing value or text gives NaN and "0"
  // gives 0, both of which become 1.
  const max = parseInt(params.max ?? "") || 1
  const { data, status, refetch } = useContactsQuery({ type }, { refetchInterval: REFETCH_INTERVAL_MS })
  const [searchTerm, setSearchTerm] = useState("")
  // Filtering and sorting are repeated only for new data, another type or another search term, not
  // each time a row is selected.
  const rows = useMemo(() => toRows(data ?? [], type, searchTerm), [data, type, searchTerm])
  // Subscribes to the whole store, because the check button must follow each change of the
  // selection.
  const { selectedContacts, setSelectedContacts } = useSelectContactsStore()
  const rowHeight = useRowHeight()
  const refreshControl = useRefreshControl(refetch)
  const { hasCaller, close } = useClosePicker()

  // Deselect contacts that are no longer listed, for example because they were removed through their menu.
  useEffect(() => {
    // Until the data has loaded there is nothing to compare with, so the selection is left alone.
    // The comparison uses the full data and not `rows`, so contacts hidden by the search stay
    // selected.
    if (data) setSelectedContacts(selected => selected.filter(contact => isSelected(data, contact)))
  }, [data, setSelectedContacts])

  // The answer must go out before the screen closes. Closing unmounts the screen, whose cleanup
  // sends a cancellation, and the caller takes whichever response comes first. Calling this
  // without contacts cancels.
  const finish = (contacts?: ContactRecord[]) => {
    answer(id, contacts)
    close()
  }
  return (
    <>
      <LargeTitleHeader
        title={translateMemoized(`selectContacts.header.${max === 1 ? "selectContact" : "selectContacts"}`)}
        materialPreset="inline"
        backgroundColor={colors.card}
        searchBar={{ onChangeText: setSearchTerm, contentTransparent: true }}
        rightView={() => (
          <Button variant="plain" size="small" className="-mx-4 -my-1" onPress={() => finish()}>
            <Text>{translateMemoized("selectContacts.header.cancel")}</Text>
          </Button>
        )}
      />
      <Container>
        <List
          data={rows}
          keyExtractor={row => row.id}
          getFixedItemSize={rowHeight}
          renderItem={info => <Contact info={info} fromSelect={{ max }} />}
          // The list needs no bottom padding, because the toolbar already pads for the safe area.
          contentContainerClassName="pb-0"
          refreshControl={refreshControl}
          ListEmptyComponent={
            <ListEmpty
              queryStatus={data ? "success" : status}
              itemCount={rows.length}
              searchTermLength={searchTerm.length}
              texts={{
                error: translateMemoized("selectContacts.list.error"),
                empty: translateMemoized("selectContacts.list.empty"),
                emptySearch: translateMemoized("selectContacts.list.emptySearch")
              }}
              icons={{
                error: { name: "wifi-alert" },
                empty: { name: "account-multiple-outline" },
                emptySearch: { name: "magnify" }
              }}
            />
          }
          ListFooterComponent={
            rows.length > 0 ? <ListFooter text={t("selectContacts.list.footer", { count: rows.length })} /> : undefined
          }
        />
      </Container>
      <Toolbar
        leftView={
          <ToolbarIcon
            icon={{ name: "plus" }}
            aria-label={translateMemoized("settings.contacts.prompts.sendRequest.title")}
            onPress={() => void contactsService.sendRequest({}).catch(showError)}
          />
        }
        rightView={
          <ToolbarCTA
            icon={{ name: "check" }}
            aria-label={translateMemoized("selectContacts.header.done")}
            disabled={!hasCaller || id === undefined || selectedContacts.length === 0}
            onPress={() => finish(selectedContacts)}
          />
        }
      />
    </>
  )
}

/** Sends the picker's response, which is a cancellation if `contacts` is omitted. Only the first response counts. */
const answer = (id = "none", contacts?: ContactRecord[]): void =>
  eventBus.emit("selectContacts", {
    type: "response",
    data: contacts ? { id, cancelled: false, contacts } : { id, cancelled: true }
  })

const toRows = (contacts: ContactRecord[], type: "all" | "blocked", searchTerm: string) =>
  contacts
    .map(contact => toContactRow(contact, type === "blocked" ? "blocked" : "contact"))
    .filter(({ title, subTitle }) =>
      [title, subTitle].some(text => text.toLowerCase().includes(searchTerm.toLowerCase()))
    )
    .sort((a, b) => fastLocaleCompare(a.title, b.title))
