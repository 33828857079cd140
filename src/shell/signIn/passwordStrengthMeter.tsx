/*
 * Shows how strong a password is as a bar of four segments, with a list of criteria below that are
 * ticked or crossed. `ratePasswordStrength` makes all the judgements: its `strength` selects an
 * entry of `LEVELS`, and its flags are looked up by the names in `CRITERIA`.
 */
import { View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { ratePasswordStrength } from "@/core/utils/ratePasswordStrength"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"

/**
 * `bars` is compared with the segment indexes 0 to 3. For `normal` it is 2, so segments 0 and 1
 * are coloured and 2 and 3 stay grey.
 */
const LEVELS = {
  weak: { bars: 1, color: "bg-red-500" },
  normal: { bars: 2, color: "bg-yellow-500" },
  strong: { bars: 3, color: "bg-blue-500" },
  best: { bars: 4, color: "bg-green-500" }
}

/**
 * Each pair holds the name of a flag in the rating and the last part of its translation key. The
 * two differ only for special characters.
 */
const CRITERIA = [
  ["length", "length"],
  ["uppercase", "uppercase"],
  ["lowercase", "lowercase"],
  ["specialChars", "specialCharacters"]
] as const

export function PasswordStrengthMeter({ password }: { password: string }) {
  const { colors } = useColorScheme()
  const rating = ratePasswordStrength(password)
  const { bars, color } = LEVELS[rating.strength]
  return (
    <View className="gap-3">
      <View className="flex-row gap-2">
        {[0, 1, 2, 3].map(bar => (
          <View key={bar} className={`h-1 flex-1 rounded-full ${bar < bars ? color : "bg-grey5"}`} />
        ))}
      </View>
      <View className="gap-1">
        {CRITERIA.map(([criterion, text]) => (
          // Expose the row as a checkbox, because screen readers do not announce the icon.
          <View
            key={criterion}
            accessible
            role="checkbox"
            aria-checked={rating[criterion]}
            aria-disabled
            tabIndex={-1}
            className="flex-row items-center gap-2"
          >
            {rating[criterion] ? (
              <Icon name="check-circle" size={20} color={colors.primary} />
            ) : (
              <Icon name="close-circle" size={20} color={colors.destructive} />
            )}
            <Text variant="subhead">{translateMemoized(`auth.register.passwordStrength.${text}`)}</Text>
          </View>
        ))}
      </View>
    </View>
  )
}
