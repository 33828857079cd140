interface Person {
  userId?: number
  email: string
}

/** Compares by id. The email address decides only if the platform has left out an id. */
export const isSamePerson = (a: Person, b: Person): boolean =>
  a.userId === undefined || b.userId === undefined ? a.email !== "" && a.email === b.email : a.userId === b.userId
