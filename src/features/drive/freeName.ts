import type { DriveItem } from "@/worker/records"

export { freeName } from "@/sdk/utils/freeName"

/** Returns the names of the items in the form in which the platform compares them. */
export const namesOf = (items: DriveItem[]): Set<string> => new Set(items.map(({ name }) => name.normalize("NFC")))
