import type { ComponentProps, ReactNode } from "react"
import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { Icon } from "../icon"
import { useColorScheme } from "../useColorScheme"
import { Button } from "./button"
import type { TouchableProps } from "./touchable"

/** The bar along a screen's lower edge: at the left what can be done besides, at the right what the screen is for. */
export function Toolbar({ leftView, rightView }: { leftView?: ReactNode; rightView?: ReactNode }) {
  const { isDarkColorScheme } = useColorScheme()
  return (
    <View
      className={twMerge(
        "flex-row items-center gap-2 bg-card px-4 pt-2.5 pb-safe-offset-2",
        !isDarkColorScheme && "border-t border-separator"
      )}
    >
      {/* The drawing of its first icon, not its edge, lines up with the screen above. */}
      <View className="-ml-2.5 min-w-0 flex-1 flex-row items-center gap-2">{leftView}</View>
      {rightView}
    </View>
  )
}

type ToolbarButtonProps = Omit<TouchableProps, "children"> & {
  icon: ComponentProps<typeof Icon>
  "aria-label": string
}

export const ToolbarIcon = (props: ToolbarButtonProps) => <ToolbarButton variant="plain" {...props} />

/** For the screen's main action. */
export const ToolbarCTA = (props: ToolbarButtonProps) => <ToolbarButton variant="tonal" {...props} />

function ToolbarButton({ icon, className, ...props }: ToolbarButtonProps & { variant: "plain" | "tonal" }) {
  const { colors } = useColorScheme()
  return (
    <Button
      size="icon"
      className={twMerge(
        "m-0 rounded-xl",
        props.variant === "tonal" && "bg-primary/25 disabled:bg-foreground/10",
        className
      )}
      {...props}
    >
      <Icon color={props.variant === "tonal" ? colors.primary : colors.foreground} {...icon} />
    </Button>
  )
}
