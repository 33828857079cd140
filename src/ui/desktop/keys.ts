const PRESSED_BY_SPACE = "[role=switch], [role=tab], [role=checkbox], [role=radio], [role^=menuitem]"

/** Adds the keys that browsers handle only for their own controls. Browsers only. */
export function enableControlKeys(): void {
  document.addEventListener("keydown", event => {
    const { key, target } = event
    if (event.defaultPrevented || event.altKey || event.ctrlKey || event.metaKey || !(target instanceof HTMLElement)) {
      return
    }
    if (key === " " && target.matches(PRESSED_BY_SPACE) && target.tagName !== "BUTTON") target.click()
    else if (!moveInMenu(target, key)) return
    event.preventDefault()
  })
}

/** Moves the focus to another entry of the menu around `focused`. Returns false if the key does not do that. */
function moveInMenu(focused: HTMLElement, key: string): boolean {
  // Opening a submenu removes the focused entry, which leaves the focus on the page's body.
  const menu = focused === document.body ? document.querySelector("[role=menu]") : focused.closest("[role=menu]")
  const entries = [...(menu?.querySelectorAll<HTMLElement>("[role^=menuitem]") ?? [])]
  const current = entries.indexOf(focused)
  const next: Record<string, number> = {
    ArrowDown: (current + 1) % entries.length,
    ArrowUp: (current > 0 ? current : entries.length) - 1,
    Home: 0,
    End: entries.length - 1
  }
  const entry = entries[next[key] ?? -1]
  entry?.focus()
  return entry !== undefined
}
