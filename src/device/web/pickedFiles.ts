// Files and folders that the user picked are not copied into the private file system. Each is mounted at a path
// instead, and the functions of opfs.ts read it from there. The page tells the worker about every change.

export type PickedTree = File | Map<string, PickedTree>

interface MountMessage {
  type: "mount"
  path: string
  /** The picked file or folder to mount, or null to remove the mount. */
  tree: PickedTree | null
}

const mounts = new Map<string, PickedTree>()
const urls = new Map<string, string>()
let forward: ((message: MountMessage) => void) | undefined

export function mount(path: string, tree: PickedTree | null): void {
  if (tree) mounts.set(path, tree)
  else mounts.delete(path)
  URL.revokeObjectURL(urls.get(path) ?? "")
  urls.delete(path)
  forward?.({ type: "mount", path, tree })
}

/** Removes the mount at this path, or all mounts below it. Returns whether the path itself was one. */
export function unmount(path: string): boolean {
  const isMount = mounts.has(path)
  const paths = isMount ? [path] : [...mounts.keys()].filter(mounted => mounted.startsWith(`${path}/`))
  for (const mounted of paths) mount(mounted, null)
  return isMount
}

/** Sends all present and future mounts to a newly started worker. */
export function forwardMounts(send: (message: MountMessage) => void): void {
  forward = send
  for (const [path, tree] of mounts) send({ type: "mount", path, tree })
}

export function pickedAt(path: string): PickedTree | undefined {
  const end = path.lastIndexOf("/")
  if (mounts.size === 0 || end < 0) return undefined
  const mounted = mounts.get(path)
  if (mounted) return mounted
  const parent = pickedAt(path.slice(0, end))
  return parent instanceof Map ? parent.get(path.slice(end + 1)) : undefined
}

/** Returns a URL from which media elements can load a picked file. The Service Worker cannot serve these files. */
export function pickedUrl(path: string): string | undefined {
  const file = mounts.get(path)
  if (!(file instanceof File)) return undefined
  // Do not use the file's own MIME type, which could allow scripts to run.
  const url = urls.get(path) ?? URL.createObjectURL(file.slice(0, file.size, "application/octet-stream"))
  urls.set(path, url)
  return url
}

export const isMountMessage = (message: unknown): message is MountMessage =>
  typeof message === "object" && message !== null && "type" in message && message.type === "mount"
