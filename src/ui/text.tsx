import { createContext, useContext } from "react"
import { cva, type VariantProps } from "class-variance-authority"
import { Platform, Text as NativeText, type TextProps } from "react-native"
import { twMerge } from "tailwind-merge"

/** Classes that an enclosing component hands down to every text inside it. */
export const TextClassContext = createContext<string | undefined>(undefined)

/** Sizes are written in root units of 16 pixels, so that all text follows the text size of the browser. */
export const textVariants = cva("text-foreground", {
  variants: {
    variant: {
      largeTitle: "text-4xl",
      title1: "text-2xl",
      title2: "text-[1.375rem] leading-7",
      title3: "text-xl",
      heading: "text-[1.0625rem] leading-6 font-semibold",
      body: "text-[1.0625rem] leading-6",
      callout: "text-base",
      subhead: "text-[0.9375rem] leading-6",
      footnote: "text-[0.8125rem] leading-5",
      caption1: "text-xs",
      caption2: "text-[0.6875rem] leading-4"
    },
    color: {
      primary: "",
      secondary: "text-secondary-foreground/90",
      tertiary: "text-muted-foreground/90",
      quarternary: "text-muted-foreground/50"
    }
  },
  defaultVariants: { variant: "body", color: "primary" }
})

export function Text({ className, variant, color, children, ...props }: TextProps & VariantProps<typeof textVariants>) {
  // Of two classes for the same property the later one wins: variant, then context, then caller.
  const classes = twMerge(textVariants({ variant, color }), useContext(TextClassContext), className)

  if (Platform.OS === "web" && props.ellipsizeMode === "middle" && isPartable(children)) {
    return <MiddleEllipsis classes={classes} text={children} {...props} />
  }
  return (
    <NativeText className={classes} {...props}>
      {children}
    </NativeText>
  )
}

/** Names and sizes within a sentence that runs the other way would lose their order, so that one is cut at its end. */
const isPartable = (text: unknown): text is string => typeof text === "string" && !text.includes(FIRST_STRONG_ISOLATE)

const FIRST_STRONG_ISOLATE = "\u2068"

const TAIL = 10

/** Browsers only cut the end of a line, so the last letters stand in an element of their own that never shrinks. */
function MiddleEllipsis({ classes, text, ...props }: TextProps & { classes: string; text: string }) {
  const letters = Array.from(text)
  if (letters.length <= 2 * TAIL) {
    return (
      <NativeText className={classes} {...props}>
        {text}
      </NativeText>
    )
  }
  return (
    <NativeText className={twMerge(classes, "flex-row")} {...props} style={[props.style, { display: "flex" }]}>
      <NativeText numberOfLines={1} className="shrink" style={KEEPS_BLANKS}>
        {letters.slice(0, -TAIL).join("")}
      </NativeText>
      <NativeText className="shrink-0" style={KEEPS_BLANKS}>
        {letters.slice(-TAIL).join("")}
      </NativeText>
    </NativeText>
  )
}

/** Where the text is parted there may be one. */
const KEEPS_BLANKS: object = { whiteSpace: "pre" }
