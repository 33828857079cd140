/*
 * Shows a DOCX file by passing its content as base64 to an embedded HTML page that renders it. The
 * content is loaded once the source address is known, and a placeholder stands in until then or
 * when something fails. Failures arrive in two ways: as the query's error, or as a report from the
 * page.
 */
import { useState } from "react"
import { openURL } from "@/core/services/openURL"
import { translateMemoized } from "@/core/text/i18n"
import { Page } from "@/device/pages/page"
import { nameOfPreviewItem, type PreviewItem } from "@/features/drive/previewItem"
import { Container } from "@/ui/container"
import source from "../../../../assets/pages/docx.page.html"
import { ContentPlaceholder } from "../content/contentPlaceholder"
import { DocumentScreen } from "../content/documentScreen"
import { useSourceURL } from "../content/useSourceURL"
import { useFileBase64Query } from "./fileBase64"

/**
 * 20 MiB, or 20,971,520 bytes. The limit applies to the file itself.
 */
const MAX_DOCUMENT_SIZE = 20 * 1024 * 1024
/**
 * Defined outside the component so that each render passes the same object.
 */
const FILL = { flex: 1 }

export const DOCXPreview = () => <DocumentScreen preview={Preview} />

function Preview({ item }: { item: PreviewItem }) {
  const url = useSourceURL(item)
  // The address is empty at first, and the query stays disabled until there is one to load.
  const { data: base64, error } = useFileBase64Query({ url, maxSize: MAX_DOCUMENT_SIZE }, { enabled: url !== "" })
  // Set when the page sends "failed" or cannot be loaded itself. The placeholder then replaces the
  // page.
  const [isUnreadable, setIsUnreadable] = useState(false)

  // With neither an error nor an unreadable document, the placeholder shows its spinner.
  if (base64 === undefined || isUnreadable) {
    return (
      <Container className="bg-background">
        <ContentPlaceholder
          error={error}
          unreadable={isUnreadable ? translateMemoized("gallery.noPreviewAvailable") : undefined}
        />
      </Container>
    )
  }
  return (
    // The background is white even in the dark scheme, because documents are written for white paper.
    <Container className="bg-white">
      <Page
        source={source}
        title={nameOfPreviewItem(item)}
        style={FILL}
        data={{ base64 }}
        onMessage={message => setIsUnreadable(message === "failed")}
        onLink={link => void openURL(link)}
        onLoadError={() => setIsUnreadable(true)}
      />
    </Container>
  )
}
