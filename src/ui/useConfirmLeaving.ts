import { router, useIsFocused, useNavigation } from "expo-router"
import { usePreventRemove } from "expo-router/react-navigation"
import { confirm } from "@/core/prompts/confirm"
import { t, type TextKey } from "@/core/text/i18n"
import { useBackKey } from "@/device/backKey"
import { useCloseWarning } from "@/device/closeWarning"

/** Asks before the screen closes while it has unsaved changes. `title` names them. */
export function useConfirmLeaving(isUnsaved: boolean, title: TextKey): void {
  const navigation = useNavigation()
  const isFocused = useIsFocused()

  usePreventRemove(isUnsaved, ({ data }) => {
    void confirm({ title: t(title), message: t("alertPrompt.leaveWithoutSaving") }).then(isConfirmed => {
      // Repeating the same action does not trigger the question again.
      if (isConfirmed) navigation.dispatch(data.action)
    })
  })
  // The router cannot prevent the browser's Back button, so take its step here and go back through the router.
  useBackKey(isUnsaved && isFocused, () => (router.canGoBack() ? router.back() : router.replace("/")))
  useCloseWarning(isUnsaved)
}
