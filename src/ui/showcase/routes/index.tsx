/*
 * Builds the start page from the router's own sitemap, so a new page file gets its button without
 * a change here.
 */
import { router, useSitemap } from "expo-router"
import { Button } from "../../controls/button"
import { Text } from "../../text"
import { Samples } from "../samples"

/** Links to every other page in this folder. */
export default function Index() {
  // Turns a file name into a path: "./header.tsx" becomes "/header". Without a sitemap the page is
  // empty.
  const pages = useSitemap()?.children.map(page => `/${page.filename.replace(/^\.\/|\.tsx$/g, "")}`) ?? []
  // Leaves out this page and the router's own two. The sort works in place, but on the fresh array
  // made by filter.
  return (
    <Samples>
      {pages
        .filter(page => !/^\/(index|_sitemap|\+not-found)$/.test(page))
        .sort()
        .map(page => (
          <Button key={page} variant="tonal" onPress={() => router.push(page)}>
            <Text>{page.slice(1)}</Text>
          </Button>
        ))}
    </Samples>
  )
}
