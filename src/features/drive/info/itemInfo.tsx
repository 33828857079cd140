import { View } from "react-native"
import { type TextKey, translateMemoized } from "@/core/text/i18n"
import { simpleDate } from "@/core/text/simpleDate"
import { formatBytes } from "@/core/utils/formatBytes"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { Text } from "@/ui/text"
import { Thumbnail } from "@/ui/thumbnail"
import { useColorScheme } from "@/ui/useColorScheme"
import type { DriveItem } from "@/worker/records"
import { useDirectorySizeQuery } from "../queries/directorySize"
import { useItemPathQuery } from "../queries/itemPath"

const THUMBNAIL_SIZE = 70
/** The placeholder for values that are still loading. */
const PENDING = "..."

/** Shows the properties of a drive item. */
export function ItemInfo({ item }: { item: DriveItem }) {
  const { colors } = useColorScheme()
  const [{ userId }] = useSDKConfig()
  const isDirectory = item.type === "directory"
  const { data: size } = useDirectorySizeQuery({ uuid: item.uuid }, { enabled: isDirectory })
  // Items shared by other users are in their drives, so the path cannot be looked up.
  const isInOwnDrive = !item.isShared || item.sharerId === userId
  const { data: path } = useItemPathQuery({ item }, { enabled: isInOwnDrive })

  return (
    <View className="gap-4 px-4 pt-2 pb-6">
      <View className="items-center gap-2">
        <Thumbnail
          item={item}
          size={THUMBNAIL_SIZE}
          imageStyle={{ width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, borderRadius: 10, backgroundColor: colors.card }}
        />
        <Text variant="heading" numberOfLines={1} ellipsizeMode="middle">
          {item.name}
        </Text>
      </View>
      <View className="h-px bg-grey4" />
      <View className="flex-row gap-4">
        <View className="flex-1 gap-4">
          <Field label="name" value={item.name} />
          {isDirectory ? <Field label="directories" value={size?.folders} /> : null}
          <Field label="type" value={isDirectory ? translateMemoized("sheets.itemInfo.directory") : item.mime} />
          <Field label="modified" value={simpleDate(item.lastModified)} />
          {!isDirectory && item.creation ? <Field label="creation" value={simpleDate(item.creation)} /> : null}
        </View>
        <View className="flex-1 gap-4">
          <Field label="size" value={isDirectory ? size && formatBytes(size.size) : formatBytes(item.size)} />
          {isDirectory ? <Field label="files" value={size?.files} /> : null}
          <Field label="location" value={isInOwnDrive ? path : translateMemoized("sheets.itemInfo.notAvailable")} />
          <Field label="uploaded" value={simpleDate(item.timestamp)} />
        </View>
      </View>
    </View>
  )
}

type Label = Extract<TextKey, `sheets.itemInfo.${string}`> extends `sheets.itemInfo.${infer Name}` ? Name : never

/** The fields that are truncated in the middle, so that their end stays visible. A date cut that way would mislead. */
const MIDDLE_TRUNCATED_FIELDS: readonly Label[] = ["name", "location"]

function Field({ label, value = PENDING }: { label: Label; value?: string | number }) {
  const isName = MIDDLE_TRUNCATED_FIELDS.includes(label)
  return (
    // Align the label and the value to the same edge, whatever their text direction.
    <View className="items-start">
      <Text variant="footnote" className="text-muted-foreground" numberOfLines={1} ellipsizeMode="middle">
        {translateMemoized(`sheets.itemInfo.${label}`)}
      </Text>
      <Text variant="subhead" numberOfLines={isName ? 1 : 2} ellipsizeMode={isName ? "middle" : "tail"}>
        {value}
      </Text>
    </View>
  )
}
