import sharp from "sharp"
import { type Flow, openApp, type Options } from "../flow"
import { elsewhere, register, signIn } from "../people"
import { restartWith } from "../restartWith"
import type { Phone } from "@/device/web/standIn.web"
import type { CameraUploadState } from "@/features/photos/cameraUploadState"
import type { OrvexSDK } from "@/sdk"

export const FIRST_SHOT = Date.UTC(2020, 0, 1)

export type PhotosFlow = Awaited<ReturnType<typeof openPhotos>>

/** Opens the app as a new user who has an empty folder "Backup" in the drive. */
export async function openPhotos(options?: Options) {
  const flow = await openApp(options)
  const user = await register(flow)
  const device = await elsewhere(flow, user)
  // Mark the keys as exported, so that the export reminder does not interrupt the test.
  await device.user().didExportMasterKeys()
  const folder = await device.cloud().createDirectory({ name: "Backup", parent: device.config.baseFolderUUID })
  await signIn(flow, user)
  return { ...flow, user, device, folder }
}

/** A JPEG of one colour, which differs with the index. */
export const picture = (index: number): Promise<Buffer> =>
  sharp({ create: { width: 320, height: 240, channels: 3, background: `hsl(${(index * 47) % 360}, 60%, 55%)` } })
    .jpeg()
    .toBuffer()

/** Fills the stand-in phone now and after every reload. Pictures are a minute apart, in the given order. */
export async function fillPhone(
  { context, page }: Flow,
  albums: Record<string, Record<string, Buffer>>,
  from = FIRST_SHOT
) {
  let time = from - 60_000
  const media: Phone["media"] = {
    permission: "granted",
    albums: Object.entries(albums).map(([title, pictures]) => ({
      id: title,
      title,
      assetCount: 0,
      assets: Object.entries(pictures).map(([filename, bytes]) => ({
        id: `${title}/${filename}`,
        filename,
        kind: "photo",
        creationTime: (time += 60_000),
        modificationTime: time,
        url: `data:image/jpeg;base64,${bytes.toString("base64")}`
      }))
    }))
  }
  const fill = (media: Phone["media"]) => void ((globalThis.phone ??= {}).media = media)
  await context.addInitScript(fill, media)
  await page.evaluate(fill, media)
}

/** Restarts the app with camera upload switched on for these albums, and opens the photos tab. */
export async function switchOn(flow: Flow, folder: string, titles: string[], options?: Partial<CameraUploadState>) {
  const albums = titles.map(title => ({ id: title, title }))
  const settings = { enabled: true, remote: { uuid: folder, path: "/Backup" }, albums, version: 1, ...options }
  await restartWith(flow, { cameraUploadState: JSON.stringify(settings), initialRouteName: "photos" })
}

/** The names of the mounted cells in reading order. */
export const shownPhotos = ({ page }: Flow): Promise<string[]> =>
  page.getByTestId(/^photos\.photo\./).evaluateAll(cells =>
    cells
      .map(cell => ({ box: cell.getBoundingClientRect(), name: cell.getAttribute("aria-label") ?? "" }))
      .sort((a, b) => a.box.top - b.box.top || a.box.left - b.box.left)
      .map(({ name }) => name)
  )

export const filesBelow = async (device: OrvexSDK, uuid: string) =>
  Object.entries(await device.cloud().getDirectoryTree({ uuid }))
    .flatMap(([path, item]) => (item.type === "file" ? { ...item, path } : []))
    .sort((a, b) => (a.creation ?? 0) - (b.creation ?? 0))
