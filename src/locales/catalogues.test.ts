/*
 * Compares the translations with the English catalogue text by text. The catalogues are flattened
 * into pairs of a dotted key and a text, and the English pairs become a map. The test then loads
 * each catalogue in LANGUAGES and applies each rule in RULES to the translated text and to the
 * English text with the same key. A rule has no fixed expected result: its two results only have
 * to be equal. Differences are collected as strings and compared with the list of accepted
 * exceptions at the end, so one run shows them together.
 */
import { expect, test } from "vitest"
import en, { type Catalogue } from "./en"
import { type Language, LANGUAGES } from "./resources"

/**
 * A catalogue seen without its exact keys: a value is either a text or a further group, nested to
 * any depth. This lets one recursive function walk a catalogue without knowing its groups.
 */
type Tree = { readonly [name: string]: string | Tree }

/**
 * Flattens a catalogue depth first and keeps the order of its keys. A group passes its name and a
 * dot down as the prefix, so { errors: { title: "Chyba" } } calls textsOf with the path "errors."
 * and yields ["errors.title", "Chyba"]. The pair is wrapped in a second array because flatMap
 * removes one level; without it, key and text would become separate items. An empty group yields
 * nothing.
 */
const textsOf = (tree: Tree, path = ""): [key: string, text: string][] =>
  Object.entries(tree).flatMap(([name, value]) =>
    typeof value === "string" ? [[path + name, value]] : textsOf(value, `${path}${name}.`)
  )

/**
 * Built once when the module loads, so that the texts of the other catalogues can be looked up by
 * their dotted key.
 */
const english = new Map(textsOf(en))

const catalogueOf = async (language: Language): Promise<Catalogue> =>
  ((await import(/* @vite-ignore */ `./${language}.ts`)) as { default: Catalogue }).default

/** The parts of a text that a translation must preserve. */
const RULES = {
  // Reduces a text to its sorted placeholders, because a translation may need another word order:
  // "{{total}} / {{missing}}" and "{{missing}} z {{total}}" both give "{{missing}},{{total}}".
  // Repeated placeholders stay in the result, so their number has to match too. Joining matters
  // because the results are compared with !==, which would find two arrays different even with the
  // same content. A text without placeholders gives undefined, which equals the undefined of
  // another such text.
  placeholders: text =>
    text
      .match(/{{\w+}}/g)
      ?.sort()
      .join(),
  "the product's name": text => /Orvex|אורווקס|اورویکس/.test(text),
  // True for a text that starts or ends with whitespace, has two whitespace characters in a row,
  // or is empty. As only the two booleans are compared, a translation may have such blanks where
  // the English text has them, and must have them there. The rule does not tell which kind of
  // blank it found: " a" and "a " count as equal.
  blanks: text => /^\s|\s$|\s\s|^$/.test(text)
} satisfies Record<string, (text: string) => unknown>

/** These translations spell out "an hour" instead of using the placeholder. */
const WITHOUT_NUMBER = ["ro: chats.messages.time.hourAgo: placeholders"]

// The catalogues are loaded one after another, which also keeps the order of the faults the same
// in each run.
test("every translation has the same placeholders as the English text, with correct spacing", async () => {
  // Entries have the form "language: key: rule", the same form as in WITHOUT_NUMBER, since the two
  // lists are compared as plain strings.
  const faults: string[] = []
  for (const language of LANGUAGES) {
    // The keys come from the translation, and the English text is looked up for each of them.
    for (const [key, text] of textsOf(await catalogueOf(language))) {
      // The property name of a rule is also its label in a fault, so renaming a rule means
      // changing the exceptions that mention it.
      for (const [rule, of] of Object.entries(RULES)) {
        // A key that English lacks is compared with an empty text. For such a key, "Chyba" gives
        // false for blanks while "" gives true, so the surplus text is reported even though it has
        // no placeholders.
        if (of(text) !== of(english.get(key) ?? "")) faults.push(`${language}: ${key}: ${rule}`)
      }
    }
  }
  // The lists must match in both content and order: first the order of LANGUAGES, then that of the
  // keys in the catalogue, then that of RULES. A new exception has to be inserted at its place in
  // that order. An exception whose text has since been brought in line with English also fails the
  // test, so the list cannot go stale.
  expect(faults).toEqual(WITHOUT_NUMBER)
})
