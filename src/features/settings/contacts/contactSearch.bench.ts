import { bench, describe } from "vitest"
import { contactRows, createRowSearch } from "./contactRows"

const contacts = Array.from({ length: 5000 }, (_, index) => ({
  uuid: String(index),
  nickName: `Person ${(index * 7919) % 5000}`,
  email: `someone.${index}@example.test`,
  avatar: ""
}))
const search = createRowSearch(contactRows("all", { contacts }))

describe("a key press among 5,000 contacts: at most 4 times the plain search", () => {
  bench("plain", () => void contacts.filter(({ nickName, email }) => nickName.includes("77") || email.includes("77")))
  bench("rows", () => void search("77"))
})
