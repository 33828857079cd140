/*
 * Collects the areas of the API in one list and builds from it the table that finds a route by
 * method and path. A new area takes effect in that table once it is added to the list.
 */
import { type Area, type Route } from "../route"
import { account } from "./account"
import { chats } from "./chats"
import { contacts } from "./contacts"
import { edits } from "./edits"
import { fileLinks } from "./fileLinks"
import { files } from "./files"
import { folderLinks } from "./folderLinks"
import { folders } from "./folders"
import { keys } from "./keys"
import { listings } from "./listings"
import { locks } from "./locks"
import { messages } from "./messages"
import { notes } from "./notes"
import { noteTags } from "./noteTags"
import { profile } from "./profile"
import { records } from "./records"
import { search } from "./search"
import { shares } from "./shares"
import { signIn } from "./signIn"
import { uploads } from "./uploads"

/** The areas of the API. Each is one file with its tables and routes. */
export const AREAS: Area[] = [
  signIn,
  keys,
  account,
  locks,
  listings,
  edits,
  folders,
  files,
  uploads,
  search,
  shares,
  folderLinks,
  fileLinks,
  contacts,
  notes,
  noteTags,
  chats,
  messages,
  profile,
  records
]

/**
 * The key is the method, a space and the path, so one path can serve several methods. If two areas
 * declare the same pair, the later one in AREAS silently replaces the earlier.
 */
export const ROUTES = new Map<string, Route>(
  AREAS.flatMap(({ routes }) => routes).map(route => [`${route.method} ${route.path}`, route])
)
