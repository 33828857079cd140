import { useMemo } from "react"
import { useLocalSearchParams } from "expo-router"
import * as v from "valibot"
import type { PreviewItem } from "@/features/drive/previewItem"
import { unpackRecord } from "@/ui/routeRecord"
import type { DriveFile, DriveItem } from "@/worker/records"

// The schemas validate only the fields that the screens read. Other fields are passed on unchanged.
const ITEM_FIELDS = { uuid: v.string(), name: v.string(), parent: v.string() }

const FileSchema = v.object({
  ...ITEM_FIELDS,
  type: v.literal("file"),
  mime: v.string(),
  size: v.number(),
  bucket: v.string(),
  key: v.string(),
  version: v.number(),
  chunks: v.number(),
  region: v.string()
})

const ItemSchema = v.variant("type", [FileSchema, v.object({ ...ITEM_FIELDS, type: v.literal("directory") })])

const PreviewItemSchema = v.variant("type", [
  v.object({ type: v.literal("cloud"), driveItem: FileSchema, readOnly: v.optional(v.boolean()) }),
  v.object({ type: v.literal("remote"), name: v.string(), uri: v.pipe(v.string(), v.regex(/^https?:\/\//i)) })
])

export const useDriveItemParam = () => useItemParam<DriveItem>(ItemSchema)

export const useDriveFileParam = () => useItemParam<DriveFile>(FileSchema)

export const usePreviewItemParam = () => useItemParam<PreviewItem>(PreviewItemSchema)

/** The record in the route parameter "item", or null if it is missing, damaged or of another shape. */
function useItemParam<Item extends object>(schema: v.GenericSchema): Item | null {
  const { item } = useLocalSearchParams()
  return useMemo(() => {
    const record = typeof item === "string" ? unpackRecord<Item>(item) : null
    return v.safeParse(schema, record).success ? record : null
  }, [item, schema])
}
