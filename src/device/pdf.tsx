import { type StyleProp, type ViewStyle } from "react-native"
import Pdf from "react-native-pdf"
import { files } from "./files"

export type PDFError = "damaged" | "password"

export interface PDFProps {
  path: string
  /** The name of the document for screen readers. */
  title: string
  onError: (reason: PDFError) => void
  style?: StyleProp<ViewStyle>
}

/** Shows a local PDF file as a vertical list of pages, with pinch zoom up to 2×. */
export const PDF = ({ path, onError, style }: PDFProps) => (
  <Pdf
    source={{ uri: files.url(path, "application/pdf") }}
    spacing={16}
    maxScale={2}
    // The package reports a missing password only by its message.
    onError={error => onError(/password/i.test(String((error as Error).message ?? error)) ? "password" : "damaged")}
    style={style}
  />
)
