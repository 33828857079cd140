/*
 * Loads contacts, blocked people and requests through three queries and shows the rows of one tab
 * at a time. The selected tab picks and sorts the rows, a search built from those rows narrows
 * them by the typed text, and the list renders what is left. The tab comes from storage through
 * the same hook that the list header uses to change it, so nothing is passed between the two.
 * Pulling down reloads all three queries, whichever tab is open.
 */
import { useMemo, useState } from "react"
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { Contact } from "@/features/contacts/contact"
import type { ContactListItem } from "@/features/contacts/contactListItem"
import { contactsService } from "@/features/contacts/contactsService"
import { useContactsQuery } from "@/features/contacts/queries/contacts"
import { useContactsRequestsQuery } from "@/features/contacts/queries/contactsRequests"
import { HeaderButton } from "@/ui/headers/headerButton"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { List, type RowInfo } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { useRowHeight } from "@/ui/lists/listItem"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import { usePlaceholderStatus } from "../usePlaceholderStatus"
import { contactRows, createRowSearch } from "./contactRows"
import { useContactTab } from "./contactTabs"
import { ListHeader } from "./listHeader"

/** The user's contacts, contact requests and blocked people, in tabs. */
export function Contacts() {
  const [tab] = useContactTab()
  const [searchText, setSearchText] = useState("")
  const contacts = useContactsQuery({ type: "all" })
  const blocked = useContactsQuery({ type: "blocked" })
  const requests = useContactsRequestsQuery()

  // Depends on the data of each query and not on the query objects, so typing in the search bar
  // does not filter and sort the contacts again.
  const tabRows = useMemo(
    () => contactRows(tab, { contacts: contacts.data, blocked: blocked.data, requests: requests.data }),
    [tab, contacts.data, blocked.data, requests.data]
  )
  // Separate from the rows below, because building the search lowercases every row. That happens
  // when the tab's rows change, while a key press runs just the finished function.
  const search = useMemo(() => createRowSearch(tabRows), [tabRows])
  const rows = useMemo(() => search(searchText), [search, searchText])

  // The three contact tabs share one query, and so do the two request tabs. A failed request query
  // thus shows its error under "requests" and "pending" but leaves the other tabs alone.
  const tabQuery = { all: contacts, online: contacts, offline: contacts, requests, pending: requests, blocked }[tab]
  // Counts just while the tab has no rows. With rows present the placeholder is told "success", so
  // a search without a match shows the empty search text and not an error from a failed reload.
  const status = usePlaceholderStatus(tabQuery.status)
  const refreshControl = useRefreshControl(() =>
    Promise.all([contacts.refetch(), blocked.refetch(), requests.refetch()])
  )
  const rowHeight = useRowHeight()

  return (
    <View className="flex-1 bg-background">
      <LargeTitleHeader
        title={translateMemoized("settings.contacts.title")}
        searchBar={{ onChangeText: setSearchText, contentTransparent: true, iosHideWhenScrolling: false }}
        rightView={() => <SendRequestButton />}
      />
      <List
        data={rows}
        keyExtractor={row => row.id}
        getFixedItemSize={rowHeight}
        renderItem={renderContact}
        contentContainerClassName="pb-25"
        refreshControl={refreshControl}
        ListHeaderComponent={<ListHeader />}
        ListEmptyComponent={
          <ListEmpty
            queryStatus={tabRows.length > 0 ? "success" : status}
            itemCount={rows.length}
            searchTermLength={searchText.length}
            texts={{
              error: translateMemoized(`settings.contacts.listEmpty.${tab}.error`),
              empty: translateMemoized(`settings.contacts.listEmpty.${tab}.empty`),
              emptySearch: translateMemoized(`settings.contacts.listEmpty.${tab}.emptySearch`)
            }}
            icons={{
              error: { name: "wifi-alert" },
              empty: { name: "account-multiple-outline" },
              emptySearch: { name: "magnify" }
            }}
          />
        }
      />
    </View>
  )
}

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const renderContact = (info: RowInfo<ContactListItem>) => <Contact info={info} />

function SendRequestButton() {
  return (
    <HeaderButton
      icon="plus"
      aria-label={translateMemoized("settings.contacts.prompts.sendRequest.title")}
      onPress={() => void contactsService.sendRequest({}).catch(showError)}
    />
  )
}
