/*
 * Measures one search over 5,000 rows against a plain case-sensitive filter of the same contacts.
 */
import { test } from "vitest"
import { compare, timed } from "../../../../tests/measure"
import { contactRows, createRowSearch } from "./contactRows"

const contacts = Array.from({ length: 5000 }, (_, index) => ({
  uuid: String(index),
  nickName: `Person ${(index * 7919) % 5000}`,
  email: `someone.${index}@example.test`,
  avatar: ""
}))
/**
 * Built outside the timed part, so sorting and lowercasing the rows does not count towards the
 * cost of a key press.
 */
const search = createRowSearch(contactRows("all", { contacts }))

test("a key press", () =>
  compare("Searching 5,000 contacts, against a plain search", {
    limit: 4,
    measured: timed(() => search("77"), 100),
    baseline: timed(
      () => contacts.filter(({ nickName, email }) => nickName.includes("77") || email.includes("77")),
      100
    )
  }))
