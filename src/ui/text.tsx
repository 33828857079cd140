import { createContext, useContext } from "react"
import { cva, type VariantProps } from "class-variance-authority"
import { Text as NativeText, type TextProps } from "react-native"
import { twMerge } from "tailwind-merge"
import { singleLine, withoutReordering } from "@/core/text/direction"
import { MiddleEllipsis } from "./middleEllipsis"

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

export function Text({
  className,
  variant,
  color,
  children: content,
  ...props
}: TextProps & VariantProps<typeof textVariants>) {
  const children = typeof content === "string" ? toDisplay(content, props.numberOfLines === 1) : content
  // Of two classes for the same property the later one wins: variant, then context, then caller.
  const classes = twMerge(textVariants({ variant, color }), useContext(TextClassContext), className)

  if (props.ellipsizeMode === "middle" && typeof children === "string") {
    return <MiddleEllipsis className={classes} text={children} {...props} />
  }
  return (
    <NativeText className={classes} lineBreakStrategyIOS="hangul-word" {...props}>
      {children}
    </NativeText>
  )
}

/** Every text may contain a name that another person has chosen to deceive. The stored name stays as it is. */
const toDisplay = (text: string, isOneLine: boolean): string => withoutReordering(isOneLine ? singleLine(text) : text)
