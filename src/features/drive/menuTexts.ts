import type { TextKey } from "@/core/text/i18n"
import type { DriveListing } from "@/worker/records"
import type { DriveItemsQueryParams } from "./queries/driveItems"

type TextBelow<Key, Prefix extends string> = Key extends `${Prefix}${infer Text}` ? Text : never

export type MenuText = TextBelow<TextKey, "drive.list.item.menu.">

/** Opened as a full list, favourites and links are asked for as if they were folders. */
export const listingKind = ({ of, parent }: DriveItemsQueryParams): DriveListing =>
  of === "drive" && (parent === "favorites" || parent === "links") ? parent : of
