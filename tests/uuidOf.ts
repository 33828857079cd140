import { createHash } from "node:crypto"

/** A well-formed UUID that is always the same for a name, for made-up items that end up in local paths. */
export const uuidOf = (name: string): string =>
  createHash("md5")
    .update(name)
    .digest("hex")
    .replace(/(.{8})(.{4})(.{4})(.{4})/, "$1-$2-$3-$4-")
