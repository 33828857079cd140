import { Tokenizer, type TokenizerCallbacks } from "htmlparser2"

/** What the tags of a page say about it. Values are trimmed, and their character references are decoded. */
interface PageTags {
  title: string
  language: string
  schemaType: string
  /** Values in document order, under keys such as "name:description", "property:og:image" and "rel:icon". */
  values: Map<string, string[]>
}

/** Metadata values are truncated to this length, because they are stored and laid out, and no card shows more. */
const MAX_VALUE_LENGTH = 2048
const SLICE_LENGTH = 32 * 1024
/** After working this long, the scan lets the app draw a frame. */
const MAX_BLOCKING_MS = 8

const SCHEMA_VOCABULARY = "http://schema.org/"
const ATTRIBUTES = new Set(["name", "property", "content", "rel", "href", "lang", "itemtype"])

/**
 * Collects the metadata tags of a page in one pass. It uses the tokenizer rather than the library's parser, whose stack
 * of open elements takes quadratic time for a hostile page.
 */
export class HtmlParser implements TokenizerCallbacks {
  static async scan(html: string): Promise<PageTags> {
    const parser = new HtmlParser(html)
    const tokenizer = new Tokenizer({}, parser)
    let pausedAt = Date.now()
    for (let start = 0; start < html.length; start += SLICE_LENGTH) {
      tokenizer.write(html.slice(start, start + SLICE_LENGTH))
      if (Date.now() - pausedAt < MAX_BLOCKING_MS) continue
      await new Promise(resolve => setTimeout(resolve))
      pausedAt = Date.now()
    }
    tokenizer.end()
    return parser.tags
  }

  private readonly tags: PageTags = { title: "", language: "", schemaType: "", values: new Map() }
  private readonly attributes = new Map<string, string>()
  private tagName = ""
  private attributeName = ""
  private attributeValue = ""
  private titleState: "ahead" | "open" | "closed" = "ahead"
  private titleText = ""

  private constructor(private readonly html: string) {}

  onopentagname(start: number, end: number): void {
    this.tagName = this.nameAt(start, end)
    this.attributes.clear()
  }

  onattribname(start: number, end: number): void {
    this.attributeName = this.nameAt(start, end)
    this.attributeValue = ""
  }

  onattribdata(start: number, end: number): void {
    this.attributeValue += this.html.slice(start, end)
  }

  onattribentity(codePoint: number): void {
    this.attributeValue += String.fromCodePoint(codePoint)
  }

  onattribend(): void {
    if (ATTRIBUTES.has(this.attributeName)) this.attributes.set(this.attributeName, clean(this.attributeValue))
  }

  onopentagend(): void {
    const { tags, tagName, attributes } = this
    if (tagName === "title" && this.titleState === "ahead") this.titleState = "open"
    if (tagName === "html") tags.language ||= attributes.get("lang") ?? ""
    if (tagName === "link") this.addValue("rel", "href")
    if (tagName === "meta") {
      this.addValue("name", "content")
      this.addValue("property", "content")
    }
    const itemType = attributes.get("itemtype")
    if (itemType?.startsWith(SCHEMA_VOCABULARY)) tags.schemaType ||= itemType
  }

  onselfclosingtag(): void {
    this.onopentagend()
  }

  ontext(start: number, end: number): void {
    if (this.titleState === "open") this.titleText += this.html.slice(start, end)
  }

  ontextentity(codePoint: number): void {
    if (this.titleState === "open") this.titleText += String.fromCodePoint(codePoint)
  }

  /** The tokenizer reads everything inside a title as text, so the next closing tag is the title's own. */
  onclosetag(): void {
    if (this.titleState !== "open") return
    this.titleState = "closed"
    this.tags.title = clean(this.titleText)
  }

  oncdata(): void {}
  oncomment(): void {}
  ondeclaration(): void {}
  onprocessinginstruction(): void {}
  onend(): void {}

  private addValue(keyAttribute: string, valueAttribute: string): void {
    const name = this.attributes.get(keyAttribute)
    const value = this.attributes.get(valueAttribute)
    if (!name || !value) return
    const key = `${keyAttribute}:${name.toLowerCase()}`
    const values = this.tags.values.get(key)
    if (values) values.push(value)
    else this.tags.values.set(key, [value])
  }

  private nameAt(start: number, end: number): string {
    return this.html.slice(start, end).toLowerCase()
  }
}

const clean = (value: string): string =>
  value
    .replace(/[ \t\r\n\f]+/g, " ")
    .trim()
    .slice(0, MAX_VALUE_LENGTH)
