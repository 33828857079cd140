/*
 * Turns the item into a source URL, has the query download it to a temporary file, and gives that
 * file's path to the PDF view. The placeholder stands in until the path is ready, and again if the
 * download or the reading fails.
 */
import { useState } from "react"
import { alerts } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { PDF } from "@/device/pdf"
import { nameOfPreviewItem, type PreviewItem } from "@/features/drive/previewItem"
import { Container } from "@/ui/container"
import { useColorScheme } from "@/ui/useColorScheme"
import { ContentPlaceholder } from "../content/contentPlaceholder"
import { DocumentScreen } from "../content/documentScreen"
import { useSourceURL } from "../content/useSourceURL"
import { useDownloadFileTemporaryLocalQuery } from "./downloadFileTemporaryLocal"

export const PDFPreview = () => <DocumentScreen preview={Preview} />

function Preview({ item }: { item: PreviewItem }) {
  const { colors } = useColorScheme()
  const url = useSourceURL(item)
  const {
    data: path,
    error,
    isFetchedAfterMount
  } = useDownloadFileTemporaryLocalQuery({ url }, { enabled: url !== "" })
  // Set only when the PDF view reports an error. Nothing clears it, so the view stays away until
  // this component is mounted again.
  const [unreadable, setUnreadable] = useState<string>()

  return (
    <Container className="bg-background">
      {/* Wait for a fresh query result, because the copy from an earlier visit may have been deleted. */}
      {path !== undefined && isFetchedAfterMount && unreadable === undefined && !error ? (
        <PDF
          path={path}
          title={nameOfPreviewItem(item)}
          style={{ flex: 1, backgroundColor: colors.background }}
          onError={reason => {
            // A password-protected file gets its own message, and every other reason shares the
            // general one.
            const message = translateMemoized(
              reason === "password" ? "errors.passwordProtected" : "gallery.noPreviewAvailable"
            )
            // Storing the message also unmounts the PDF view, and the placeholder receives the
            // same text that the alert shows.
            setUnreadable(message)
            alerts.error(message)
          }}
        />
      ) : (
        <ContentPlaceholder unreadable={unreadable} error={error} />
      )}
    </Container>
  )
}
