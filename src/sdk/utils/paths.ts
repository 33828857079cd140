/**
 * Resolves ".", ".." and repeated slashes, and drops a leading "file:". Nothing is decoded, since "%" may be part of a
 * name. An empty path throws, because treating it as the current folder could get that folder deleted.
 */
export function normalizePath(path: string): string {
  const plain = path.replace(/^file:(\/\/)?/, "")
  if (plain === "") throw new Error("The path is empty.")
  const fromRoot = plain.startsWith("/")
  const segments: string[] = []
  for (const segment of plain.split("/")) {
    if (segment === "" || segment === ".") continue
    if (segment !== ".." || (!fromRoot && (segments.at(-1) ?? "..") === "..")) segments.push(segment)
    else segments.pop()
  }
  return (fromRoot ? "/" : "") + segments.join("/") || "."
}

/** Returns every prefix of a path: "a/b/c" gives "a", "a/b" and "a/b/c". */
export const getEveryPossibleDirectoryPath = (path: string): string[] =>
  path.split("/").map((_, index, parts) => parts.slice(0, index + 1).join("/"))

/**
 * Replaces the start of a path with `to`. It removes as many characters as `from` has, without checking that they
 * match.
 */
export function replacePathStartWithFromAndTo(path: string, from: string, to: string): string {
  return fromRoot(to) + fromRoot(path).slice(fromRoot(from).length) || "/"
}

/** Returns a path with a leading slash and no trailing one. The root becomes "", so that paths can be concatenated. */
function fromRoot(path: string): string {
  const open = path.replace(/\/$/, "")
  return open === "" || open.startsWith("/") ? open : `/${open}`
}

/** A valid name is a single path segment. */
const isValidName = (name: string): boolean => !["", ".", ".."].includes(name) && !/[/\0]/.test(name)

export const isValidFileName = isValidName
export const isValidDirectoryName = isValidName
