import type { TextKey } from "@/core/text/i18n"
import type { DriveListing } from "@/worker/records"
import type { DriveItemsQueryParams } from "./queries/driveItems"

type TextBelow<Key, Prefix extends string> = Key extends `${Prefix}${infer Text}` ? Text : never

export type MenuText = TextBelow<TextKey, "drive.list.item.menu.">

/** Returns the kind of a listing. The full lists of favourites and links are requested as if they were folders. */
export const listingKind = ({ of, parent }: DriveItemsQueryParams): DriveListing =>
  of === "drive" && (parent === "favorites" || parent === "links") ? parent : of
