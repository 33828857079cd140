/**
 * Holds the light and dark palettes as plain `rgb(...)` strings. The light palette defines the set
 * of names, the dark one supplies a value for each, and `COLORS` exports both next to a fixed
 * white and black. A test looks up every palette entry in global.css as text, so a change has to
 * be made in both places with the same spacing.
 */
const LIGHT = {
  grey6: "rgb(244, 239, 244)",
  grey5: "rgb(231, 224, 236)",
  grey4: "rgb(202, 196, 208)",
  grey3: "rgb(121, 116, 126)",
  grey2: "rgb(73, 69, 79)",
  grey: "rgb(49, 48, 51)",
  background: "rgb(255, 251, 254)",
  foreground: "rgb(16, 20, 24)",
  root: "rgb(255, 255, 255)",
  card: "rgb(255, 255, 255)",
  destructive: "rgb(186, 26, 26)",
  primary: "rgb(103, 80, 164)",
  secondary: "rgb(98, 91, 113)",
  accent: "rgb(125, 82, 96)",
  border: "rgb(202, 196, 208)",
  input: "rgb(231, 224, 236)"
}

/**
 * Derived from the light palette, so a name added there is a type error until the dark one has it
 * too.
 */
export type Palette = Readonly<Record<keyof typeof LIGHT, string>>

const DARK: Palette = {
  grey6: "rgb(39, 37, 43)",
  grey5: "rgb(73, 69, 79)",
  grey4: "rgb(121, 116, 126)",
  grey3: "rgb(147, 143, 153)",
  grey2: "rgb(202, 196, 208)",
  grey: "rgb(230, 225, 229)",
  background: "rgb(16, 14, 19)",
  foreground: "rgb(230, 225, 229)",
  root: "rgb(28, 27, 31)",
  card: "rgb(28, 27, 31)",
  destructive: "rgb(242, 184, 181)",
  primary: "rgb(208, 188, 255)",
  secondary: "rgb(196, 190, 210)",
  accent: "rgb(219, 187, 200)",
  border: "rgb(73, 69, 79)",
  input: "rgb(39, 37, 43)"
}

/** The theme colours, for code that needs them as values. global.css defines the same ones for classes. */
export const COLORS = { white: "rgb(255, 255, 255)", black: "rgb(0, 0, 0)", light: LIGHT as Palette, dark: DARK }
