/*
 * Runs a CodeMirror editor in a web page and connects it to the app. The first `show` creates the
 * editor, and later ones only reconfigure it. User edits go back through `reportEdit` under a
 * rising revision, while `answer` applies a replacement text if its revision is still the current
 * one. The editor works on the text from `toEditorText`, and `format` holds what `toStoredText`
 * needs to restore the original mark and line ends in a report.
 */
import "./text.page.css"
import { defaultKeymap, history, historyKeymap, indentWithTab, insertNewline } from "@codemirror/commands"
import { bracketMatching, syntaxHighlighting } from "@codemirror/language"
import { Compartment, EditorState, type Extension, Transaction } from "@codemirror/state"
import { EditorView, highlightSpecialChars, keymap, lineNumbers, placeholder } from "@codemirror/view"
import { classHighlighter } from "@lezer/highlight"
import { connectApp } from "@/device/pages/pageHost"
import { findLanguage } from "./loadedLanguages"
import { renderMarkdown } from "./renderMarkdown"
import { changesBetween, type TextFormat, toEditorText, toStoredText } from "./textFormat"
import type { Replacement, TextPageData, TextReport } from "./textPageMessages"

/**
 * Texts above this length are reported only when typing pauses, because copying them would delay the next key press.
 */
const LONG_TEXT_LENGTH = 1024 * 1024
const TYPING_PAUSE_MS = 500

/**
 * Compartments allow the settings and the language to be swapped in the running editor, which
 * keeps its text, cursor and undo history. Both start empty.
 */
const settings = new Compartment()
const language = new Compartment()
const preview = document.body.appendChild(document.createElement("article"))

let editor: EditorView | undefined
let format: TextFormat
/**
 * Counts the user's edits from `initialRevision` upwards. Replacements from the app do not raise
 * it.
 */
let revision = 0
let chosenLanguage: ReturnType<typeof findLanguage>

const app = connectApp<TextPageData, Replacement>({
  show(data, changed) {
    const isNew = !editor
    const view = (editor ??= createEditor(data))
    view.dispatch({ effects: settings.reconfigure(settingsOf(data)) })
    if (isNew && data.initialValue === "" && !data.readOnly) view.focus()
    showColors(data)
    void chooseLanguage(view, data)
    if (changed.has("markdownPreview")) {
      preview.hidden = !data.markdownPreview
      document.body.classList.toggle("previewing", data.markdownPreview)
      updatePreview(view)
    }
  },

  answer(replacement) {
    // A replacement made for revision 4 is refused once the user has typed and `revision` is 5.
    // Otherwise it would overwrite that edit.
    if (!editor || replacement.revision !== revision) return false
    const next = toEditorText(replacement.text)
    format = next.format
    const { doc, selection } = editor.state
    // The remote mark keeps the update listener from reporting this text back as a user's edit,
    // and undo skips the change.
    editor.dispatch({
      changes: changesBetween(doc.toString(), next.text, !selection.main.empty),
      annotations: [Transaction.remote.of(true), Transaction.addToHistory.of(false)]
    })
    updatePreview(editor)
    return true
  }
})

function createEditor({ initialValue, initialRevision }: TextPageData): EditorView {
  const initial = toEditorText(initialValue)
  format = initial.format
  revision = initialRevision
  const view: EditorView = new EditorView({
    parent: document.body,
    doc: initial.text,
    extensions: [
      settings.of([]),
      language.of([]),
      // Split lines only at "\n". By default the editor would also split at carriage returns and lose them.
      EditorState.lineSeparator.of("\n"),
      EditorView.clipboardInputFilter.of(text => text.replace(/\r\n?/g, "\n")),
      EditorView.lineWrapping,
      history(),
      syntaxHighlighting(classHighlighter),
      keymap.of([...defaultKeymap, ...historyKeymap]),
      EditorView.updateListener.of(({ transactions }) => {
        if (transactions.some(change => change.docChanged && !change.annotation(Transaction.remote))) reportEdit(view)
      })
    ]
  })
  // Keep the cursor in view when the keyboard opens and the page shrinks.
  window.addEventListener("resize", () => {
    if (view.hasFocus) view.dispatch({ effects: EditorView.scrollIntoView(view.state.selection.main.head) })
  })
  return view
}

function reportEdit(view: EditorView): void {
  revision++
  // The callback reads the text and the revision when it is called, so a delayed report carries
  // the latest of both.
  app.report(
    (): TextReport => ({ text: toStoredText(view.state.doc.toString(), format), revision }),
    view.state.doc.length > LONG_TEXT_LENGTH ? TYPING_PAUSE_MS : 0
  )
}

/**
 * These extensions stand before the default keymap in `createEditor` and so take precedence: in
 * plain text, Enter runs `insertNewline` and not the default command, which also indents.
 */
function settingsOf(data: TextPageData): Extension {
  const isCode = data.kind === "code"
  return [
    EditorState.readOnly.of(data.readOnly),
    EditorView.editable.of(!data.readOnly),
    EditorView.darkTheme.of(data.darkMode),
    EditorView.editorAttributes.of({ class: `kind-${data.kind}` }),
    EditorView.contentAttributes.of({
      "aria-label": data.fileName || data.placeholder,
      ...(!isCode && { spellcheck: "true", autocorrect: "on", autocapitalize: "sentences" })
    }),
    data.placeholder ? placeholder(data.placeholder) : [],
    isCode
      ? [lineNumbers(), bracketMatching(), highlightSpecialChars(), keymap.of([indentWithTab])]
      : EditorView.perLineTextDirection.of(true),
    data.kind === "text" ? keymap.of([{ key: "Enter", run: insertNewline }]) : []
  ]
}

function showColors({ darkMode, textColor, mutedColor, accentColor }: TextPageData): void {
  const { classList, style } = document.body
  classList.toggle("dark", darkMode)
  style.setProperty("--text", textColor)
  style.setProperty("--muted", mutedColor)
  style.setProperty("--accent", accentColor)
}

async function chooseLanguage(view: EditorView, { kind, fileName, languages }: TextPageData): Promise<void> {
  if (languages === undefined) return
  // Markdown is matched as "text.md" whatever the file is called. Only code goes by its own name.
  const nextLanguage = findLanguage(languages, { text: "", md: "text.md", code: fileName.trim() }[kind])
  if (nextLanguage === chosenLanguage) return
  chosenLanguage = nextLanguage
  const support = (await nextLanguage?.load()) ?? []
  // Loading takes time. If the name changed from "a.py" to "a.js" meanwhile, `chosenLanguage` is
  // already another one, and the late result is dropped.
  if (nextLanguage === chosenLanguage) view.dispatch({ effects: language.reconfigure(support) })
}

function updatePreview(view: EditorView): void {
  // A hidden preview is emptied rather than rendered. `show` sets `hidden` before it calls this,
  // so switching the preview on renders the current text.
  preview.innerHTML = preview.hidden ? "" : renderMarkdown(view.state.doc.toString())
  // The bullet or bar must be on the side where the text begins.
  for (const block of preview.querySelectorAll<HTMLElement>("li, blockquote")) block.dir = "auto"
}
