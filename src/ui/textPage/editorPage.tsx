/*
 * Shows an editor's page with a spinner over it until `isShown` becomes true, or an error view in
 * its place when `hasFailed` is set.
 */
import { View } from "react-native"
import { Page } from "@/device/pages/page"
import type { PageProps } from "@/device/pages/usePage"
import { ActivityIndicator } from "../activityIndicator"
import { ListEmpty } from "../lists/listEmpty"
import type { useEditorPage } from "./useEditorPage"

type EditorPageProps = Pick<PageProps, "ref" | "source" | "data" | "title" | "isLeavingGuarded" | "autoFocus"> &
  ReturnType<typeof useEditorPage>["pageProps"]

/** Shows the built-in page of an editor, and a spinner until its text is visible. */
export function EditorPage({ hasFailed, isShown, ...page }: EditorPageProps) {
  if (hasFailed) return <ListEmpty queryStatus="error" />
  // The page is mounted beneath the spinner from the start, so that it can load meanwhile. The
  // overlay lets touches pass through.
  return (
    <View className="flex-1">
      <Page {...page} />
      {!isShown && (
        <View className="pointer-events-none absolute inset-0 items-center justify-center">
          <ActivityIndicator />
        </View>
      )}
    </View>
  )
}
