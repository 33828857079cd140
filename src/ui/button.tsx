import { cva, type VariantProps } from "class-variance-authority"
import { twMerge } from "tailwind-merge"
import { TextClassContext } from "./text"
import { Touchable, type TouchableProps } from "./touchable"

const button = cva("flex-row items-center justify-center gap-2 rounded-full disabled:opacity-40", {
  variants: {
    variant: { primary: "bg-primary", secondary: "border border-border", tonal: "bg-primary/15", plain: "" },
    size: {
      normal: "min-h-12 px-6 py-2",
      small: "min-h-11 px-4 py-1",
      // 44 points to hit around an icon of 24. The margin gives the extra space back to the layout;
      // "hitSlop" does nothing in a browser.
      icon: "-m-2.5 h-11 w-11"
    }
  },
  defaultVariants: { variant: "primary", size: "normal" }
})

const label = cva("font-medium", {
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

/** Buttons with only an icon need an "aria-label". */
export function Button({ className, variant, size, ...props }: TouchableProps & VariantProps<typeof button>) {
  return (
    <TextClassContext.Provider value={label({ variant, size })}>
      <Touchable role="button" className={twMerge(button({ variant, size }), className)} {...props} />
    </TextClassContext.Provider>
  )
}
