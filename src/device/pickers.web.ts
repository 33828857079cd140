import { files } from "./files"
import { mapInBatches } from "./mapInBatches"
import type { OnPreparing, PickedFile, Pickers } from "./pickers"
import { mount, type PickedTree } from "./web/pickedFiles"

const PICTURES = "image/*"
const MEDIA = "image/*,video/*"

export const pickers: Pickers = {
  media: onPreparing => pick({ accept: MEDIA, multiple: true }, onPreparing),
  picture: async () => (await pick({ accept: PICTURES }))[0] ?? null,
  // Drop the name: some browsers call every photo "image.jpg", so each upload would replace the previous one.
  cameraTakesOneKind: false,
  camera: async () => (await pick({ accept: MEDIA, capture: "environment" })).map(({ path, size }) => ({ path, size })),
  cameraFiles: async () => [],
  endLostPicks() {},
  documents: onPreparing => pick({ multiple: true }, onPreparing),
  async folder(onPreparing) {
    const chosen = await choose({ webkitdirectory: true })
    const [name] = chosen[0]?.webkitRelativePath.split("/") ?? []
    if (!name) return null
    // The first use of a file blocks the page until the browser has read its size, which it then remembers.
    await mapInBatches(chosen, file => file.size, onPreparing)
    return {
      name,
      async copyTo(path) {
        await files.remove(path)
        mount(path, toTree(chosen))
      }
    }
  }
}

type InputOptions = Partial<Pick<HTMLInputElement, "accept" | "multiple" | "capture" | "webkitdirectory">>

async function pick(options: InputOptions, onPreparing?: OnPreparing): Promise<PickedFile[]> {
  return mapInBatches(await choose(options), mountFile, onPreparing)
}

function mountFile(file: File): PickedFile {
  const path = files.cache + "/" + crypto.randomUUID() + (/\.\w+$/.exec(file.name)?.[0] ?? "")
  mount(path, file)
  return { path, name: file.name, size: file.size }
}

function toTree(chosen: File[]): PickedTree {
  const root = new Map<string, PickedTree>()
  for (const file of chosen) {
    let folder = root
    for (const name of file.webkitRelativePath.split("/").slice(1, -1)) {
      const known = folder.get(name)
      const child = known instanceof Map ? known : new Map<string, PickedTree>()
      folder.set(name, child)
      folder = child
    }
    folder.set(file.name, file)
  }
  return root
}

function choose(options: InputOptions): Promise<File[]> {
  // Without user activation the browser opens no picker and fires no event.
  if (!navigator.userActivation.isActive) return Promise.resolve([])
  const input = Object.assign(document.createElement("input"), { type: "file" }, options)
  return new Promise(resolve => {
    input.onchange = () => resolve([...(input.files ?? [])])
    input.oncancel = () => resolve([])
    input.click()
  })
}
