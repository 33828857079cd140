import type { ComponentProps, ReactNode } from "react"
import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { Icon } from "../icon"
import { useColorScheme } from "../useColorScheme"
import { Button } from "./button"
import type { TouchableProps } from "./touchable"

/** The bar at the bottom of a screen, with secondary actions on the left and the main action on the right. */
export function Toolbar({ leftView, rightView }: { leftView?: ReactNode; rightView?: ReactNode }) {
  const { isDarkColorScheme } = useColorScheme()
  return (
    <View
      className={twMerge(
        "flex-row items-center gap-2 bg-card px-4 pt-2.5 pb-safe-offset-2",
        !isDarkColorScheme && "border-t border-separator"
      )}
    >
      {/* The negative margin aligns the first icon, rather than its touch target, with the content above. */}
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

/** The emphasised toolbar button for the screen's main action. */
export const ToolbarCTA = (props: ToolbarButtonProps) => <ToolbarButton variant="primary" {...props} />

function ToolbarButton({ icon, className, ...props }: ToolbarButtonProps & { variant: "plain" | "primary" }) {
  const { colors } = useColorScheme()
  const isFilled = props.variant === "primary" && !props.disabled
  return (
    <Button
      size="icon"
      className={twMerge("m-0 rounded-xl", props.variant === "primary" && "disabled:bg-foreground/10", className)}
      {...props}
    >
      <Icon color={isFilled ? undefined : colors.foreground} {...icon} />
    </Button>
  )
}
