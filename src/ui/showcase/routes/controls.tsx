/*
 * Shows buttons, icon tiles, switches and sliders in their variants, sizes and disabled states on
 * one page. Only two pieces of state exist: one boolean shared by the two live switches, and the
 * last position reported by the first slider. The other samples take constant props, so what they
 * look like depends on the components alone.
 */
import { useState } from "react"
import { View } from "react-native"
import { Button } from "../../controls/button"
import { Slider } from "../../controls/slider"
import { Toggle } from "../../controls/toggle"
import { Icon } from "../../icon"
import { IconTile } from "../../iconTile"
import { Text } from "../../text"
import { Sample, Samples } from "../samples"

/**
 * `as const` keeps the literal types, so each entry can be passed as a button's variant; a plain
 * array would widen them to string.
 */
const VARIANTS = ["primary", "tonal", "secondary", "plain"] as const

export default function Controls() {
  // Drives two switches in opposition. The second one shows `!on` and stores the negation of what
  // it reports: turning it off reports false, which sets `on` to true and turns the first one on.
  const [on, setOn] = useState(true)
  // Written only when a drag of the first slider completes, so the text under it starts at 0.30
  // and does not move during the drag. The slider's own value prop stays at 0.3 and is not fed
  // from here.
  const [position, setPosition] = useState(0.3)
  return (
    <Samples>
      {(["normal", "small"] as const).map(size => (
        <Sample key={size} title={`Buttons, ${size}`}>
          {VARIANTS.map(variant => (
            <View key={variant} className="flex-row gap-2">
              <Button variant={variant} size={size}>
                <Text>Upload files</Text>
              </Button>
              <Button variant={variant} size={size} disabled>
                <Text>Disabled</Text>
              </Button>
            </View>
          ))}
        </Sample>
      ))}
      <Sample title="Icon buttons">
        <View className="h-6 flex-row gap-6">
          {VARIANTS.map(variant => (
            <Button key={variant} variant={variant} size="icon" aria-label="More">
              <Icon name="ellipsis" />
            </Button>
          ))}
          <Button variant="tonal" size="icon" aria-label="More" disabled>
            <Icon name="ellipsis" />
          </Button>
        </View>
      </Sample>
      <Sample title="Icon tiles">
        <View className="flex-row gap-4">
          <IconTile name="lock-outline" />
          <IconTile name="image-outline" color="rgb(52, 168, 83)" />
        </View>
      </Sample>
      <Sample title="Switches">
        <View className="flex-row gap-4">
          <Toggle value={on} onValueChange={setOn} aria-label="Switch" />
          <Toggle value={!on} onValueChange={value => setOn(!value)} aria-label="Other switch" />
          <Toggle value disabled aria-label="Disabled, on" />
          <Toggle disabled aria-label="Disabled, off" />
        </View>
      </Sample>
      <Sample title="Sliders">
        <Slider value={0.3} aria-label="Position" onSlidingComplete={setPosition} />
        <Text variant="footnote" testID="position">
          {position.toFixed(2)}
        </Text>
        <Slider value={0.3} aria-label="Position" disabled />
        <View className="rounded-xl bg-black px-4">
          <Slider value={0.3} aria-label="Position" thumbTintColor="white" minimumTrackTintColor="white" />
        </View>
      </Sample>
    </Samples>
  )
}
