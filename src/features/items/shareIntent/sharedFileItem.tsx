/*
 * Draws one row of the list of shared files, with a thumbnail for images and a file icon for
 * everything else. The file name decides which of the two is shown, and a row with a `failure`
 * gets a red subtitle with more room.
 */
import mime from "mime"
import { View } from "react-native"
import { getPreviewType } from "@/core/utils/previewType"
import { files } from "@/device/files"
import type { ReceivedFile } from "@/device/received"
import { CachedImage } from "@/ui/cachedImage"
import { FileNameToSVGIcon } from "@/ui/fileIcons/fileIcons"
import type { RowInfo } from "@/ui/lists/list"
import { ListItem, SMALL_SUBTITLE, TWO_LINE_ROW } from "@/ui/lists/listItem"

export interface SharedFileRow {
  /**
   * The file's path, since two shared files may have the same name.
   */
  id: string
  title: string
  subTitle: string
  /** Why the file could not be uploaded. */
  failure?: string
  item: ReceivedFile
}

/**
 * Thumbnail and icon share one size, so titles line up.
 */
const ICON_SIZE = { width: 42, height: 42 }

export function SharedFileItem({ info }: { info: RowInfo<SharedFileRow> }) {
  const { path, fileName } = info.item.item
  // Presence counts, not content: an empty reason would still mark the row as failed.
  const hasFailed = info.item.failure !== undefined
  return (
    <ListItem
      {...info}
      {...TWO_LINE_ROW}
      titleEllipsizeMode="middle"
      subTitleNumberOfLines={hasFailed ? 3 : 1}
      subTitleClassName={hasFailed ? `${SMALL_SUBTITLE} text-destructive` : SMALL_SUBTITLE}
      leftView={
        <View className="justify-center px-4">
          {getPreviewType(fileName) === "image" ? (
            <CachedImage
              source={{ uri: files.url(path, mime.getType(fileName) ?? "application/octet-stream") }}
              resizeMode="contain"
              cachePolicy="dataCache"
              className="rounded-md bg-background"
              style={ICON_SIZE}
            />
          ) : (
            <FileNameToSVGIcon name={fileName} {...ICON_SIZE} />
          )}
        </View>
      }
    />
  )
}
