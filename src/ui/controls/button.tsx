import { useContext } from "react"
import { cva, type VariantProps } from "class-variance-authority"
import { twMerge } from "tailwind-merge"
import { IconColorContext } from "../icon"
import { RowName } from "../lists/rowName"
import { TextClassContext } from "../text"
import { Touchable, type TouchableProps } from "./touchable"

const button = cva("flex-row items-center justify-center gap-2 rounded-full disabled:opacity-40", {
  variants: {
    variant: { primary: "bg-primary", secondary: "border border-border", tonal: "bg-primary/15", plain: "" },
    size: {
      normal: "min-h-12 max-w-full px-6 py-2",
      small: "min-h-11 max-w-full px-4 py-1",
      // A 44-point touch target around a 24-point icon. The negative margin cancels the extra space in the layout,
      // because `hitSlop` has no effect in a browser.
      icon: "-m-2.5 h-11 w-11"
    }
  },
  defaultVariants: { variant: "primary", size: "normal" }
})

const label = cva("min-w-0 shrink text-center font-medium", {
  variants: {
    variant: {
      primary: "text-primary-foreground",
      secondary: "text-primary",
      tonal: "text-primary",
      plain: "text-primary"
    },
    size: { normal: "", small: "text-[0.9375rem] leading-5", icon: "" }
  },
  defaultVariants: { variant: "primary", size: "normal" }
})

const iconColor = cva("", {
  variants: {
    variant: {
      primary: "--color-primary-foreground",
      secondary: "--color-primary",
      tonal: "--color-primary",
      plain: "--color-primary"
    }
  },
  defaultVariants: { variant: "primary" }
})

/** The app's button. An icon-only button needs an `aria-label`, except in a settings row, whose title it inherits. */
export function Button({ className, variant, size, ...props }: TouchableProps & VariantProps<typeof button>) {
  const rowName = useContext(RowName)
  const icon = size === "icon"
  return (
    <TextClassContext.Provider value={label({ variant, size })}>
      <IconColorContext.Provider value={icon && variant === "plain" ? "--color-foreground" : iconColor({ variant })}>
        <Touchable
          role="button"
          aria-label={icon ? rowName : undefined}
          className={twMerge(
            button({ variant, size }),
            // In a settings row, align the text's right edge with the values of other rows.
            rowName && !icon && variant === "plain" && "-mr-4 max-w-none",
            className
          )}
          {...props}
        />
      </IconColorContext.Provider>
    </TextClassContext.Provider>
  )
}
