import * as v from "valibot"
import { pickWithLoader } from "@/core/prompts/pickWithLoader"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { translateMemoized } from "@/core/text/i18n"
import { type CameraKind, type PickedFile, pickers } from "@/device/pickers"
import { showActionSheet } from "@/ui/menus/actionSheet"
import { requirePermission } from "./service/creation"

const TARGET_KEY = "cameraTarget"

const ShotTarget = v.object({ type: v.picklist(["folder", "chat"]), uuid: v.string() })

/** Where the photos or the video from the camera go. */
export type ShotTarget = v.InferOutput<typeof ShotTarget>

/** Opens the camera and returns what was taken, or an empty list if the user cancels. */
export async function takeShots(target: ShotTarget): Promise<PickedFile[]> {
  const kind = pickers.cameraTakesOneKind ? await askForKind() : "any"
  if (!kind) return []
  // Android may end the app behind the camera. The next start then finds the shots, but not what they were for.
  mmkvInstance.set(TARGET_KEY, JSON.stringify(target))
  try {
    return requirePermission(await pickWithLoader(onPreparing => pickers.camera(kind, onPreparing)))
  } finally {
    mmkvInstance.delete(TARGET_KEY)
  }
}

/** Returns the shots that were taken while the system ended the app, and where they should go. */
export async function recoverShots(): Promise<{ target: ShotTarget; shots: PickedFile[] } | null> {
  const target = v.safeParse(v.pipe(v.string(), v.parseJson(), ShotTarget), mmkvInstance.getString(TARGET_KEY))
  if (!target.success) return null
  mmkvInstance.delete(TARGET_KEY)
  return { target: target.output, shots: await pickers.lostShots() }
}

async function askForKind(): Promise<CameraKind | undefined> {
  const chosen = await showActionSheet({
    options: [
      { title: translateMemoized("tabBar.photos"), icon: "camera-outline" },
      { title: translateMemoized("photos.settings.index.items.videos"), icon: "video-outline" },
      { title: translateMemoized("drive.header.rightView.actionSheet.cancel"), icon: "close", destructive: true }
    ],
    cancelIndex: 2
  })
  return (["photos", "videos"] as const)[chosen]
}
