/*
 * Shows the large title header and the search header in several configurations, each above or
 * around the same list of towns. Typing in a search bar sets a term in the page that owns it, and
 * the term comes back down as the filter of a Towns list. Pressing a town hides the search bar
 * first and then pushes this same route again with the town's name in its params, which the town
 * state reads back.
 */
import { useState } from "react"
import { router, useLocalSearchParams } from "expo-router"
import { hideSearchBarWithDelay } from "@/core/utils/hideSearchBarWithDelay"
import { Button } from "../../controls/button"
import { AdaptiveSearchHeader } from "../../headers/adaptiveSearchHeader"
import { LargeTitleHeader, type LargeTitleHeaderProps } from "../../headers/largeTitleHeader"
import { Icon } from "../../icon"
import { List } from "../../lists/list"
import { ListEmpty } from "../../lists/listEmpty"
import { ListItem } from "../../lists/listItem"
import { useColorScheme } from "../../useColorScheme"
import { States } from "../samples"

/**
 * The name doubles as the id and so as the list key, which means that a name may appear only once.
 */
const TOWNS = ["Amsterdam", "Bern", "Kraków", "Lisboa", "Malmö", "Praha", "Roma", "Székesfehérvár", "Wien"].map(
  title => ({ id: title, title })
)

function Towns({ term }: { term: string }) {
  // Matches any part of the name without regard to case: "MA" finds Malmö and Roma. Accents are
  // not folded, so "krakow" finds nothing. An empty term is contained in each name and leaves the
  // list whole.
  const found = TOWNS.filter(({ title }) => title.toLowerCase().includes(term.toLowerCase()))
  return (
    <List
      data={found}
      keyExtractor={town => town.id}
      renderItem={info => <ListItem {...info} onPress={() => void open(info.item.title)} />}
      ListEmptyComponent={<ListEmpty queryStatus="success" itemCount={found.length} searchTermLength={term.length} />}
    />
  )
}

/**
 * Waits for the search bar to be hidden before it navigates. The `state` sent here has to stay
 * equal to the `town` key of STATES, and `title` is the param that Town reads. Because it pushes,
 * going back returns to the page the town was pressed on.
 */
async function open(title: string) {
  await hideSearchBarWithDelay(true)
  router.push({ pathname: "/header", params: { state: "town", title } })
}

/**
 * The name is both the header's title and the filter, so the page for Bern lists just Bern, and
 * pressing that row pushes one more page.
 */
function Town() {
  // The type argument is a promise to the compiler, not a check: this state has to be opened with
  // a title, since Towns lowercases it.
  const { title } = useLocalSearchParams<{ title: string }>()
  return (
    <>
      <LargeTitleHeader title={title} materialPreset="inline" />
      <Towns term={title} />
    </>
  )
}

/**
 * The results inside the search bar follow the term. The list below the header follows it only
 * when `transparent` is set; otherwise it gets an empty term and stays complete. The caller's
 * props are spread first, so rightView and searchBar from here win over any that are passed in.
 */
function Page({ transparent = false, ...props }: LargeTitleHeaderProps & { transparent?: boolean }) {
  const [term, setTerm] = useState("")
  return (
    <>
      <LargeTitleHeader
        {...props}
        rightView={() => (
          <Button variant="plain" size="icon" aria-label="Add">
            <Icon name="plus" />
          </Button>
        )}
        searchBar={{ onChangeText: setTerm, contentTransparent: transparent, content: <Towns term={term} /> }}
      />
      <Towns term={transparent ? term : ""} />
    </>
  )
}

function OnCard() {
  // The hook makes the header's background follow the current colour scheme.
  const { colors } = useColorScheme()
  return (
    <Page title="On the card colour" materialPreset="inline" backVisible backgroundColor={colors.card} shadowVisible />
  )
}

function SearchFirst() {
  // Reaches only the results in the search bar; the list beneath is given a constant empty term.
  const [term, setTerm] = useState("")
  return (
    <>
      <AdaptiveSearchHeader
        rightView={() => (
          <Button variant="plain" size="icon" aria-label="Add">
            <Icon name="plus" />
          </Button>
        )}
        searchBar={{ onChangeText: setTerm, content: <Towns term={term} /> }}
      />
      <Towns term="" />
    </>
  )
}

/**
 * One component for each state, under the name it is chosen by. Renaming `town` also means
 * changing the params that `open` pushes.
 */
const STATES = {
  adaptive: SearchFirst,
  large: () => <Page title="Towns" />,
  inline: () => <Page title="Towns" materialPreset="inline" backVisible transparent />,
  card: OnCard,
  root: () => <Page title="Home" backVisible={false} materialPreset="stack" />,
  long: () => <Page title="A title that is much longer than any telephone is wide" backVisible />,
  town: Town,
  // A back button with an empty title and no list.
  bare: () => <LargeTitleHeader title="" backVisible />
}

export default function HeaderPage() {
  return <States states={STATES} />
}
