import { files } from "./files"
import { writeBlob } from "./files.web"
import type { PickedFile, Pickers } from "./pickers"

const PICTURES = "image/*"
const MEDIA = "image/*,video/*"

export const pickers: Pickers = {
  media: () => pick({ accept: MEDIA, multiple: true }),
  picture: async () => (await pick({ accept: PICTURES }))[0] ?? null,
  // Some browsers call every shot "image.jpg", and each would take the place of the one before.
  camera: async () => (await pick({ accept: MEDIA, capture: "environment" })).map(({ path, size }) => ({ path, size })),
  documents: () => pick({ multiple: true }),
  async folder() {
    const chosen = await choose({ webkitdirectory: true })
    const [name] = chosen[0]?.webkitRelativePath.split("/") ?? []
    if (!name) return null
    return {
      name,
      async copyTo(path) {
        await files.remove(path)
        for (const file of chosen) {
          await writeBlob(path + file.webkitRelativePath.slice(name.length), file)
        }
      }
    }
  }
}

type InputOptions = Partial<Pick<HTMLInputElement, "accept" | "multiple" | "capture" | "webkitdirectory">>

async function pick(options: InputOptions): Promise<PickedFile[]> {
  const copies: PickedFile[] = []
  for (const file of await choose(options)) {
    const path = files.cache + "/" + crypto.randomUUID() + (/\.\w+$/.exec(file.name)?.[0] ?? "")
    await writeBlob(path, file)
    copies.push({ path, name: file.name, size: file.size })
  }
  return copies
}

function choose(options: InputOptions): Promise<File[]> {
  // Otherwise the browser shows nothing and says nothing.
  if (!navigator.userActivation.isActive) return Promise.resolve([])
  const input = Object.assign(document.createElement("input"), { type: "file" }, options)
  return new Promise(resolve => {
    input.onchange = () => resolve([...(input.files ?? [])])
    input.oncancel = () => resolve([])
    input.click()
  })
}
