/*
 * Returns the texts of a language synchronously. English is imported with this module, while
 * another language is required when it is first asked for; later calls get the same module from
 * the module cache. A table with one function for each Language makes the choice, and
 * readCatalogue calls the matching function and unwraps the default export.
 */
import en, { type Catalogue } from "./en"
import type { Language } from "./resources"

/**
 * The shape in which a catalogue arrives from require here and from import() in the web form,
 * which shares this type. Both read the texts from default, so a catalogue must be its file's
 * default export.
 */
export type CatalogueModule = { default: Catalogue }

// Catalogues are evaluated on first use, because evaluating all of them would slow down every start.
const CATALOGUES = {
  // English is already in memory through the import above, so it is only wrapped in the shape of a
  // module. That way readCatalogue can treat it like the others.
  en: () => ({ default: en }),
  // Each path is written out as a literal, because a bundler finds the modules to include by
  // reading the require calls; a path built from the language would hide them. The cast only
  // informs the compiler and checks nothing when the module is loaded. The require has to stay
  // inside the function, or the catalogue would be evaluated together with this module.
  de: () => require("./de") as CatalogueModule,
  fr: () => require("./fr") as CatalogueModule,
  id: () => require("./id") as CatalogueModule,
  it: () => require("./it") as CatalogueModule,
  ja: () => require("./ja") as CatalogueModule,
  ko: () => require("./ko") as CatalogueModule,
  nl: () => require("./nl") as CatalogueModule,
  no: () => require("./no") as CatalogueModule,
  pl: () => require("./pl") as CatalogueModule,
  pt: () => require("./pt") as CatalogueModule,
  ro: () => require("./ro") as CatalogueModule,
  ru: () => require("./ru") as CatalogueModule,
  sv: () => require("./sv") as CatalogueModule,
  th: () => require("./th") as CatalogueModule,
  uk: () => require("./uk") as CatalogueModule,
  ur: () => require("./ur") as CatalogueModule,
  vi: () => require("./vi") as CatalogueModule,
  zh: () => require("./zh") as CatalogueModule,
  es: () => require("./es") as CatalogueModule,
  hi: () => require("./hi") as CatalogueModule,
  hu: () => require("./hu") as CatalogueModule,
  cs: () => require("./cs") as CatalogueModule,
  da: () => require("./da") as CatalogueModule,
  bn: () => require("./bn") as CatalogueModule,
  fi: () => require("./fi") as CatalogueModule,
  // A new member of Language needs an entry in this table and one in SCRIPTS of the web form; the
  // satisfies clauses make the compiler report a language that is left out, as well as an entry
  // that is no Language.
  he: () => require("./he") as CatalogueModule
} satisfies Record<Language, () => CatalogueModule>

/**
 * No fallback is needed here, because the table has a function for each Language; a value forced
 * in from outside that type would make the call throw. The web form declares its own readCatalogue
 * with the type of this one, so a changed signature has to suit both. Callers get the texts
 * without awaiting anything, which is why the web form needs loadCatalogue to run beforehand and
 * this one needs no preparation.
 */
export const readCatalogue = (language: Language): Catalogue => CATALOGUES[language]().default
