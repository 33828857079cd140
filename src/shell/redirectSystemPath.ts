/** How the share sheet of an iPhone opens the app. Android tells of shared files in another way. */
const SHARED_FILES = "://expo-sharing"

/** Where an address leads that the system opens the app with. */
export const redirectSystemPath = ({ path }: { path: string }): string =>
  path.includes(SHARED_FILES) ? "/shareIntent" : path
