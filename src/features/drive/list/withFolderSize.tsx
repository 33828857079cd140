import { type ComponentType, memo } from "react"
import type { DriveItem } from "@/worker/records"
import { directorySizeParams, useDirectorySizeQuery } from "../queries/directorySize"
import type { DriveItemsQueryParams } from "../queries/driveItems"

interface Listed {
  item: DriveItem
  queryParams: DriveItemsQueryParams
}

/**
 * Passes `folderSize` to the wrapped component once it has loaded. Files skip the query, because otherwise a cache
 * entry would be kept for every file that scrolls by.
 */
export function withFolderSize<Props extends Listed>(Item: ComponentType<Props & { folderSize?: number }>) {
  function Folder(props: Props) {
    const size = useDirectorySizeQuery(directorySizeParams(props.item, props.queryParams))
    return <Item {...props} folderSize={size.data?.size} />
  }
  return memo((props: Props) => (props.item.type === "directory" ? <Folder {...props} /> : <Item {...props} />))
}
