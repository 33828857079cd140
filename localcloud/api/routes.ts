import { type Area, type Route } from "../route"
import { account } from "./account"
import { keys } from "./keys"
import { locks } from "./locks"
import { signIn } from "./signIn"

/** One file an area, with its tables and its routes. */
export const AREAS: Area[] = [signIn, keys, account, locks]

export const ROUTES = new Map<string, Route>(
  AREAS.flatMap(({ routes }) => routes).map(route => [`${route.method} ${route.path}`, route])
)
