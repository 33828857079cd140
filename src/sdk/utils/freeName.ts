/** Returns the name, with a number before its extension if it is taken. `taken` contains names in NFC. */
export function freeName(name: string, taken: { has: (name: string) => boolean }): string {
  const dot = name.lastIndexOf(".")
  const end = dot > 0 ? dot : name.length
  let free = name
  for (let n = 2; taken.has(free.normalize("NFC")); n++) free = `${name.slice(0, end)}-${n}${name.slice(end)}`
  return free
}

/** Returns the name without the number that `freeName` may have added. */
export const withoutNumber = (name: string): string => name.replace(/-\d+(\.[^.]*)?$/, "$1")
