/*
 * Lets the user take photos or videos with the camera and stores the result for a target. The
 * target is registered before the camera opens, the shots are kept under it afterwards, and the
 * registration is dropped at the end in either case.
 */
import { pickWithLoader } from "@/core/prompts/pickWithLoader"
import { expectShots, forgetExpectedShots, keepShots, type ShotTarget } from "@/core/storage/cameraShots"
import { translateMemoized } from "@/core/text/i18n"
import { withTransferIndicator } from "@/core/worker/useTransfersStore"
import { type CameraKind, type PickedFile, pickers } from "@/device/pickers"
import { showActionSheet } from "@/ui/menus/actionSheet"
import { requirePermission } from "./service/creation"

/** Opens the camera and returns what was taken, or an empty list if the user cancels. */
export async function takeShots(target: ShotTarget): Promise<PickedFile[]> {
  // The sheet appears only where the camera handles one kind at a time. Elsewhere "any" is used
  // without asking.
  const kind = pickers.cameraTakesOneKind ? await askForKind() : "any"
  // Leaving before expectShots means that there is no registration to undo.
  if (!kind) return []
  await expectShots(target)
  try {
    const taken = requirePermission(await pickWithLoader(onPreparing => pickers.camera(kind, onPreparing)))
    // A browser takes a while to copy a long video.
    return await withTransferIndicator(() => keepShots(target, taken))
  } finally {
    // This also runs when the permission is refused or keeping the shots fails, and the error
    // still reaches the caller.
    forgetExpectedShots()
  }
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
  // The position in the sheet selects the kind: 0 gives "photos" and 1 gives "videos". Cancel is
  // 2, past the end, and gives undefined.
  return (["photos", "videos"] as const)[chosen]
}
