/*
 * Runs the rich text editor inside its page and keeps it in step with the app. The first data
 * creates the editor from the parsed HTML, and later data changes only its settings. Each edit by
 * the user raises `revision` and reports the HTML together with it. A text that the app sends back
 * is applied only while its revision is still the current one, and does not count as an edit
 * itself.
 */
import "./rich.page.css"
import { Editor, getSchema } from "@tiptap/core"
import { connectApp } from "@/device/pages/pageHost"
import type { Replacement, TextReport } from "@/ui/textPage/textPageMessages"
import { changeDocument } from "./changeDocument"
import { cleanPastedHTML } from "./cleanPastedHTML"
import { EXTENSIONS } from "./extensions"
import { addFormattingBar } from "./formattingBar"
import { parseHTML, serializeHTML } from "./richHTML"
import type { RichPageData } from "./richPageMessages"

const scroller = document.body.appendChild(document.createElement("main"))

let editor: Editor | undefined
let revision = 0

const app = connectApp<RichPageData, Replacement>({
  show(data) {
    const isNew = !editor
    editor ??= createEditor(data)
    // The second argument suppresses the update event, which would count as an edit and raise the
    // revision.
    editor.setEditable(!data.readOnly, false)
    if (isNew && data.initialValue === "" && !data.readOnly) editor.view.focus()
    editor.view.dom.ariaLabel = data.title
    editor.view.dom.ariaReadOnly = String(data.readOnly)
    scroller.dataset.placeholder = data.placeholder
    document.body.classList.toggle("read-only", data.readOnly)
    for (const [name, color] of Object.entries(data.colors)) document.body.style.setProperty(`--${name}`, color)
  },

  answer(replacement) {
    // If the user has typed up to revision 5 and the replacement was made for 4, it lacks the
    // latest letters and is turned down.
    if (!editor || replacement.revision !== revision) return false
    replaceContent(editor, replacement.text)
    return true
  }
})

function createEditor({ initialValue, initialRevision, labels }: RichPageData): Editor {
  revision = initialRevision
  const created: Editor = new Editor({
    element: scroller,
    extensions: EXTENSIONS,
    content: parseHTML(initialValue, getSchema(EXTENSIONS)).toJSON() as object,
    editorProps: {
      transformPastedHTML: cleanPastedHTML,
      attributes: { role: "textbox", "aria-multiline": "true", autocapitalize: "sentences" },
      scrollMargin: 24,
      scrollThreshold: 24
    },
    onTransaction: () => showPlaceholder(created),
    onUpdate() {
      revision++
      app.report((): TextReport => ({ text: serializeHTML(created.state.doc), revision }))
    }
  })
  // No transaction has happened yet, so the placeholder of the initial text has to be set here.
  showPlaceholder(created)
  addFormattingBar(created, labels)
  // Keep the cursor in view when the keyboard opens and the page shrinks.
  window.addEventListener("resize", () => created.isFocused && created.commands.scrollIntoView())
  // Open links that are clicked in editable content. The page host already handles those in read-only content.
  scroller.addEventListener("click", ({ target }) => {
    const link = target instanceof Element ? target.closest("a") : null
    // Dragging over a link to select its text can end in a click too, so a link opens only while
    // nothing is selected.
    if (link?.isContentEditable && created.state.selection.empty) app.openLink(link.getAttribute("href") ?? "")
  })
  return created
}

function replaceContent({ state, schema, view }: Editor, html: string): void {
  const next = parseHTML(html, schema)
  let change = state.tr
  try {
    changeDocument(change, next)
  } catch {
    // A step can be impossible on its own, for example in a table whose rows have different lengths.
    change = state.tr
  }
  if (!change.doc.eq(next)) change.replaceWith(0, change.doc.content.size, next.content)
  // Undo skips the replacement, and without an update event the revision stays as it is. The
  // placeholder still follows, because it listens to transactions.
  view.dispatch(change.setMeta("addToHistory", false).setMeta("preventUpdate", true).setMeta("preventAutolink", true))
}

function showPlaceholder({ state: { doc } }: Editor): void {
  // An empty heading or list does not count as empty, only a single paragraph without content.
  const isEmpty = doc.childCount === 1 && doc.firstChild?.type.name === "paragraph" && doc.firstChild.childCount === 0
  scroller.classList.toggle("empty", isEmpty)
}
