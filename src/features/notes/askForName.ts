import { inputPrompt, type PromptIcon } from "@/core/prompts/inputPrompt"
import { t } from "@/core/text/i18n"

const ICONS = {
  createNote: "folder-plus-outline",
  renameNote: "pencil",
  createTag: "tag-outline",
  renameTag: "pencil"
} satisfies Record<string, PromptIcon["name"]>

/** Asks for a note's title or a tag's name. Returns it trimmed, or "" if the user cancels. */
export async function askForName(prompt: keyof typeof ICONS, defaultValue = ""): Promise<string> {
  const answer = await inputPrompt({
    title: t(`notes.prompts.${prompt}.title`),
    materialIcon: { name: ICONS[prompt] },
    prompt: {
      type: "plain-text",
      keyboardType: "default",
      defaultValue,
      placeholder: t(`notes.prompts.${prompt}.placeholder`)
    }
  })
  return answer.cancelled ? "" : answer.text.trim()
}
