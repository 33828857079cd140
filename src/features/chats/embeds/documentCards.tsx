/*
 * Renders linked documents and directories as one-line rows with an icon, a name, an optional size
 * and a chevron. File rows differ only in what a press does: it opens a viewer route inside the
 * app, or the link itself for large text files. A directory needs a second query for its total
 * size before it can show its row, and its press opens the link.
 */
import type { ReactNode } from "react"
import { router } from "expo-router"
import { openURL } from "@/core/services/openURL"
import { formatBytes } from "@/core/utils/formatBytes"
import type { PreviewItem } from "@/features/drive/previewItem"
import { ColoredFolderSVGIcon, FileNameToSVGIcon } from "@/ui/fileIcons/fileIcons"
import { Icon } from "@/ui/icon"
import { packRecord } from "@/ui/routeRecord"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import { CardPressable } from "./cardPressable"
import { consumingPress } from "./consumingPress"
import { Fallback } from "./fallback"
import type { FileCardProps } from "./fileCards"
import { useChatEmbedOrvexPublicLinkDirectorySizeQuery } from "./queries/publicLinkDirectorySize"
import type { LinkedDirectory } from "./queries/publicLinkInfo"
import { useChatEmbedContainerStyle } from "./useChatEmbedContainerStyle"

/** Text files of this size and above open outside the app. */
const LARGE_TEXT_BYTES = 1024 ** 2
const ICON_SIZE = { width: 24, height: 24 }

export function Code(file: FileCardProps) {
  // An unknown size counts as 0, so such a file opens in the editor. At 1,048,576 bytes a file is
  // large; at 1,048,575 it is not.
  const isLarge = (file.size ?? 0) >= LARGE_TEXT_BYTES
  return <FileRow {...file} onPress={() => (isLarge ? void openURL(file.link) : openDocument("/textEditor", file))} />
}

export const PDF = (file: FileCardProps) => <FileRow {...file} onPress={() => openDocument("/pdfPreview", file)} />

export const DOCX = (file: FileCardProps) => <FileRow {...file} onPress={() => openDocument("/docxPreview", file)} />

/**
 * Shows the bare link both while the size is loading and after a failed query, so the row never
 * appears without its size.
 */
export function Directory({ link, linkUUID, info }: { link: string; linkUUID: string; info: LinkedDirectory }) {
  const total = useChatEmbedOrvexPublicLinkDirectorySizeQuery({ uuid: info.parent, linkUUID })
  if (total.status !== "success") return <Fallback link={link} />
  return (
    <Row
      icon={<ColoredFolderSVGIcon {...ICON_SIZE} />}
      name={info.metadata.name}
      size={total.data.size}
      onPress={() => void openURL(link)}
    />
  )
}

/**
 * The viewer gets the `source` URL to load from, not the link as written in the message. The item
 * is packed because it travels as a route parameter.
 */
function openDocument(pathname: "/textEditor" | "/pdfPreview" | "/docxPreview", { source, name }: FileCardProps): void {
  router.push({ pathname, params: { item: packRecord({ type: "remote", uri: source, name } satisfies PreviewItem) } })
}

interface RowProps {
  name: string
  size?: number
  onPress: () => void
}

/**
 * The icon follows from the file name, so a name without a useful extension affects the icon too.
 */
const FileRow = (row: RowProps) => <Row {...row} icon={<FileNameToSVGIcon name={row.name} {...ICON_SIZE} />} />

/**
 * Only an undefined size is left out; an empty directory still shows its 0 bytes. The container
 * style comes from a hook called inside the JSX, so no early return may be put before it.
 */
function Row({ icon, name, size, onPress }: RowProps & { icon: ReactNode }) {
  const { colors } = useColorScheme()
  return (
    <CardPressable
      role="button"
      className="min-h-12 flex-row items-center gap-2 self-stretch rounded-lg bg-grey6 p-2"
      style={useChatEmbedContainerStyle()}
      onPress={consumingPress(onPress)}
    >
      {icon}
      <Text variant="subhead" numberOfLines={1} ellipsizeMode="middle" className="min-w-0 flex-1">
        {name}
      </Text>
      {size === undefined ? null : (
        <Text variant="caption1" className="text-muted-foreground">
          {formatBytes(size)}
        </Text>
      )}
      <Icon name="chevron-right" size={16} color={colors.grey3} />
    </CardPressable>
  )
}
