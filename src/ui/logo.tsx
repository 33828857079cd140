import { useId } from "react"
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from "react-native-svg"
import { useColorScheme } from "./useColorScheme"

/** The colours of the logo in assets/icon.svg. It is dark in the light theme and light in the dark theme. */
const COLORS = {
  light: { from: "#8b6fd6", to: "#4f378b", sign: "#fff" },
  dark: { from: "#e8deff", to: "#b69df8", sign: "#381e72" }
}

export function Logo({ size }: { size: number }) {
  const { from, to, sign } = COLORS[useColorScheme().colorScheme]
  // The gradient needs a unique id, because a browser uses the first match on the page, which may be hidden.
  const gradientId = useId()
  return (
    <Svg viewBox="0 0 1024 1024" width={size} height={size} aria-hidden>
      <Defs>
        <LinearGradient id={gradientId} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Rect width="1024" height="1024" rx="256" fill={`url(#${gradientId})`} />
      <Circle cx="512" cy="512" r="236" fill="none" stroke={sign} strokeWidth="92" />
      <Path d="M512 436a52 52 0 0 1 26 97l18 71h-88l18-71a52 52 0 0 1 26-97z" fill={sign} />
    </Svg>
  )
}
