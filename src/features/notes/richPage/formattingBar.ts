import type { ChainedCommands, Editor } from "@tiptap/core"
import type { ToolLabels } from "./richPageMessages"

interface Tool {
  label: keyof ToolLabels
  /** The button's icon, as a stroked SVG path on a 24 × 24 grid. */
  icon: string
  /** The mark or node that the button toggles. Buttons without one are disabled whenever their command cannot run. */
  toggles?: string
  level?: 1 | 2
  apply: (chain: ChainedCommands) => ChainedCommands
}

const HEADING = "M4 6v12M12 6v12M4 12h8"
const LIST_LINES = "M10 6h10M10 12h10M10 18h10"

const TOOLS: Tool[] = [
  {
    label: "bold",
    toggles: "bold",
    icon: "M7 5h6a3.5 3.5 0 0 1 0 7H7h7a3.5 3.5 0 0 1 0 7H7z",
    apply: chain => chain.toggleBold()
  },
  { label: "italic", toggles: "italic", icon: "M10 5h8M6 19h8M14 5l-4 14", apply: chain => chain.toggleItalic() },
  {
    label: "underline",
    toggles: "underline",
    icon: "M7 5v6a5 5 0 0 0 10 0V5M5 20h14",
    apply: chain => chain.toggleUnderline()
  },
  {
    label: "strike",
    toggles: "strike",
    icon: "M4 12h16M16 6.5C15 4.5 8 4 8 8.5M8 17.5c2 2.5 9 2 8-2.5",
    apply: chain => chain.toggleStrike()
  },
  {
    label: "heading",
    toggles: "heading",
    level: 1,
    icon: `${HEADING}M17 12l2-2v8`,
    apply: chain => chain.toggleHeading({ level: 1 })
  },
  {
    label: "heading",
    toggles: "heading",
    level: 2,
    icon: `${HEADING}M16 12c0-3 5-3 5 0 0 2-5 3-5 6h5`,
    apply: chain => chain.toggleHeading({ level: 2 })
  },
  {
    label: "bulletList",
    toggles: "bulletList",
    icon: `${LIST_LINES}M4 6h1M4 12h1M4 18h1`,
    apply: chain => chain.toggleBulletList()
  },
  {
    label: "orderedList",
    toggles: "orderedList",
    icon: `${LIST_LINES}M4 5l1-1v6M3 15c1-2 4-1 3 1l-3 4h3`,
    apply: chain => chain.toggleOrderedList()
  },
  {
    label: "quote",
    toggles: "blockquote",
    icon: "M10 12H5V7h5v6q0 3-3 4M19 12h-5V7h5v6q0 3-3 4",
    apply: chain => chain.toggleBlockquote()
  },
  { label: "code", toggles: "code", icon: "M8 7l-5 5 5 5M16 7l5 5-5 5", apply: chain => chain.toggleCode() },
  {
    label: "link",
    toggles: "link",
    icon: "M9 7H7a5 5 0 0 0 0 10h2M15 7h2a5 5 0 0 1 0 10h-2M8 12h8",
    apply: chain => chain.extendMarkRange("link").unsetLink()
  },
  { label: "undo", icon: "M9 14L4 9l5-5M4 9h11a5 5 0 0 1 0 10h-4", apply: chain => chain.undo() },
  { label: "redo", icon: "M15 14l5-5-5-5M20 9H9a5 5 0 0 0 0 10h4", apply: chain => chain.redo() }
]

/** Adds the row of formatting buttons at the bottom of the page, which is right above the keyboard. */
export function addFormattingBar(editor: Editor, labels: ToolLabels): void {
  const footer = document.body.appendChild(document.createElement("footer"))
  const askForLink = addLinkField(footer, editor, labels.link)
  const bar = footer.appendChild(Object.assign(document.createElement("div"), { role: "toolbar" }))
  // Prevent presses on the bar from taking the focus from the editor, which would close the keyboard.
  for (const press of ["pointerdown", "mousedown"]) bar.addEventListener(press, event => event.preventDefault())

  for (const { label, icon, toggles, level, apply } of TOOLS) {
    const button = bar.appendChild(document.createElement("button"))
    button.ariaLabel = level ? `${labels[label]} ${level}` : labels[label]
    button.innerHTML = `<svg viewBox="0 0 24 24" aria-hidden="true"><path d="${icon}"/></svg>`
    button.onclick = () => {
      if (label === "link" && !editor.isActive("link")) askForLink()
      else apply(editor.chain().focus()).run()
    }
    const showState = () => {
      if (toggles) button.ariaPressed = String(editor.isActive(toggles, level ? { level } : {}))
      else button.ariaDisabled = String(!apply(editor.can().chain()).run())
    }
    editor.on("transaction", showState)
    showState()
  }
}

/** Adds the hidden field for a link's address, and returns how to open it. */
function addLinkField(parent: HTMLElement, editor: Editor, label: string): () => void {
  const field = parent.appendChild(document.createElement("input"))
  Object.assign(field, { type: "url", hidden: true, ariaLabel: label, placeholder: "https://", enterKeyHint: "done" })
  field.onblur = () => (field.hidden = true)
  field.onkeydown = event => {
    if (event.key !== "Enter" && event.key !== "Escape") return
    event.preventDefault()
    const address = field.value.trim()
    editor.view.focus()
    if (event.key === "Enter" && address !== "") insertLink(editor, address)
  }
  return () => {
    field.value = ""
    field.hidden = false
    field.focus()
  }
}

/** Links the selected words, or inserts the address itself if nothing is selected. The next letters go behind the link. */
function insertLink(editor: Editor, address: string): void {
  const href = /^(https?:\/\/|mailto:|tel:)/i.test(address) ? address : `https://${address}`
  const { empty, to } = editor.state.selection
  const link = editor.chain()
  if (empty) link.insertContent({ type: "text", text: address, marks: [{ type: "link", attrs: { href } }] })
  else link.setLink({ href }).setTextSelection(to)
  link.command(({ tr, state }) => Boolean(tr.removeStoredMark(state.schema.marks.link!))).run()
}
