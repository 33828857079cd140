import { Extension, type Extensions } from "@tiptap/core"
import { Highlight } from "@tiptap/extension-highlight"
import { Image } from "@tiptap/extension-image"
import { TaskItem, TaskList } from "@tiptap/extension-list"
import { Subscript } from "@tiptap/extension-subscript"
import { Superscript } from "@tiptap/extension-superscript"
import { TableKit } from "@tiptap/extension-table"
import { TextAlign } from "@tiptap/extension-text-align"
import { TextStyleKit } from "@tiptap/extension-text-style"
import { StarterKit } from "@tiptap/starter-kit"

const INDENTS = ["margin-left", "margin-right", "padding-left", "padding-right", "text-indent"]
const ITEMS = ["listItem", "taskItem", "blockquote"]
const BLOCKS = ["paragraph", "heading", "bulletList", "orderedList"]

/** Keeps the indentation and direction of blocks. Some editors write the indentation as a style, others as a class. */
const BlockFormat = Extension.create({
  name: "blockFormat",
  addGlobalAttributes: () => [
    {
      types: [...ITEMS, ...BLOCKS],
      attributes: {
        class: {},
        indent: {
          parseHTML: ({ style }) =>
            INDENTS.filter(name => parseFloat(style.getPropertyValue(name)))
              .map(name => `${name}: ${style.getPropertyValue(name)}`)
              .join("; ") || null,
          renderHTML: ({ indent }) => (indent ? { style: String(indent) } : {})
        }
      }
    },
    { types: BLOCKS, attributes: { dir: {} } },
    // The bullet or bar must be on the side where the text begins.
    { types: ITEMS, attributes: { dir: { default: "auto" } } }
  ]
})

export const EXTENSIONS: Extensions = [
  // `trailingNode` is off, because a mere tap would add a trailing paragraph, which counts as an edit.
  StarterKit.configure({ trailingNode: false, link: { openOnClick: false, defaultProtocol: "https" } }),
  // The toolbar does not offer the following formats. They are supported so that editing a note from another client
  // does not strip them.
  TextStyleKit,
  TextAlign.configure({ types: ["heading", "paragraph"] }),
  TableKit,
  Image.configure({ inline: true, allowBase64: true }),
  Superscript,
  Subscript,
  Highlight.extend({ addInputRules: () => [], addPasteRules: () => [] }).configure({ multicolor: true }),
  // `writeTaskLists` uses this attribute.
  TaskList.extend({ addAttributes: () => ({ "data-checked": {} }) }),
  TaskItem.extend({
    addInputRules: () => [],
    parseHTML: () => [
      {
        tag: "li[data-type=taskItem]",
        priority: 51,
        contentElement: item => item.querySelector<HTMLElement>(":scope > label + div") ?? item
      }
    ]
  }).configure({
    nested: true,
    a11y: { checkboxLabel: ({ firstChild }) => firstChild?.textContent || "…" }
  }),
  BlockFormat
]
