import { type Area, openGet, type Route } from "../route"

/** One file an area, with its tables and its routes. */
export const AREAS: Area[] = [{ routes: [openGet("health", () => ({}))] }]

export const ROUTES = new Map<string, Route>(
  AREAS.flatMap(({ routes }) => routes).map(route => [`${route.method} ${route.path}`, route])
)
