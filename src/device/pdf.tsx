import { type StyleProp, type ViewStyle } from "react-native"
import Pdf from "react-native-pdf"
import { files } from "./files"

export interface PDFProps {
  path: string
  /** The name of the document for screen readers. */
  title: string
  onError: () => void
  style?: StyleProp<ViewStyle>
}

/** Shows a local PDF file as a vertical list of pages, with pinch zoom up to 2×. */
export const PDF = ({ path, onError, style }: PDFProps) => (
  <Pdf source={{ uri: files.url(path, "application/pdf") }} spacing={16} maxScale={2} onError={onError} style={style} />
)
