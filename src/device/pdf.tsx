import { type StyleProp, type ViewStyle } from "react-native"
import Pdf from "react-native-pdf"
import { files } from "./files"

export interface PDFProps {
  path: string
  onError: () => void
  style?: StyleProp<ViewStyle>
}

/** A local PDF file, page under page. Fingers zoom it up to twice its width. */
export const PDF = ({ path, onError, style }: PDFProps) => (
  <Pdf source={{ uri: files.url(path, "application/pdf") }} spacing={16} maxScale={2} onError={onError} style={style} />
)
