/** The URL with which the iOS share sheet opens the app. Android delivers shared files differently. */
const SHARED_FILES = "://expo-sharing"

/** Maps a URL that the system opens the app with to a route. */
export const redirectSystemPath = ({ path }: { path: string }): string =>
  path.includes(SHARED_FILES) ? "/shareIntent" : path
