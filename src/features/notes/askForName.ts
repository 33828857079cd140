import { askForText } from "@/core/prompts/askForText"
import type { PromptIcon } from "@/core/prompts/inputPrompt"

const ICONS = {
  createNote: "folder-plus-outline",
  renameNote: "pencil",
  createTag: "tag-outline",
  renameTag: "pencil"
} satisfies Record<string, PromptIcon["name"]>

/** Asks for a note's title or a tag's name. Returns it trimmed, or "" if the user cancels. */
export const askForName = (prompt: keyof typeof ICONS, defaultValue = ""): Promise<string> =>
  askForText({
    title: `notes.prompts.${prompt}.title`,
    placeholder: `notes.prompts.${prompt}.placeholder`,
    icon: ICONS[prompt],
    defaultValue
  })
