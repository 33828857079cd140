/**
 * Brings task lists into the form that the editor reads. Some clients write the ticks on the list, with one list for
 * each run of equal rows, and others put a checkbox into the item.
 */
export function readTaskLists(root: ParentNode): void {
  for (const list of root.querySelectorAll<HTMLElement>("ul[data-checked]")) {
    for (const item of list.children) item.setAttribute("data-checked", list.dataset.checked ?? "")
    const previous = list.previousElementSibling
    if (previous?.matches("ul[data-checked]")) {
      previous.append(...list.childNodes)
      list.remove()
    } else Object.assign(list.dataset, { type: "taskList", checked: "" })
  }
  for (const box of root.querySelectorAll("ul:not([data-type]) > li input[type=checkbox]")) {
    const item = box.closest("li")
    item?.setAttribute("data-checked", String(box.hasAttribute("checked")))
    item?.parentElement?.setAttribute("data-type", "taskList")
    // The space between the box and the text.
    if (box.nextSibling instanceof Text) box.nextSibling.data = box.nextSibling.data.trimStart()
    box.remove()
  }
  for (const item of root.querySelectorAll("ul[data-type=taskList] > li")) item.setAttribute("data-type", "taskItem")
}

/** Writes a list whose ticks were on the list in that form again, because its client may not know any other. */
export function writeTaskLists(root: ParentNode): void {
  for (const list of root.querySelectorAll("ul[data-type=taskList][data-checked]")) {
    let run: HTMLElement | undefined
    for (const item of list.querySelectorAll<HTMLElement>(":scope > li")) {
      const { checked } = item.dataset
      if (run?.dataset.checked !== checked) {
        run = document.createElement("ul")
        run.dataset.checked = checked
        list.before(run)
      }
      run?.append(item)
      item.removeAttribute("data-type")
      item.removeAttribute("data-checked")
      item.replaceChildren(...(item.querySelector(":scope > div")?.childNodes ?? []))
    }
    list.remove()
  }
}
