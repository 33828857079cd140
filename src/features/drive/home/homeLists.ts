/*
 * Builds the query parameters of each home list once and derives the kinds from the same object's
 * keys.
 */
import { rootList } from "../service/listPatches"

/** The lists of the home screen. */
export const HOME_LISTS = {
  recents: rootList("recents"),
  favorites: rootList("favorites"),
  links: rootList("links"),
  sharedIn: rootList("sharedIn"),
  sharedOut: rootList("sharedOut"),
  offline: rootList("offline"),
  trash: rootList("trash")
}

export type HomeListKind = keyof typeof HOME_LISTS
