import createIconSet from "@expo/vector-icons/createIconSet"
import { GLYPHS } from "./glyphs"

/** Draws one glyph of the Material Design Icons font. Screens use `Icon` instead. */
export const IconFont = createIconSet(
  GLYPHS,
  "material-community",
  require("@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf") as number
)
