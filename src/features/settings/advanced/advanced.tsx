/*
 * Lists the clearable caches with their sizes, followed by a row for the budget of the documents
 * provider. The sizes and the budget come from two separate queries, and only the first one
 * controls the loading state, so until the provider's data arrives the budget reads as 0. Clearing
 * and setting the budget both run in other modules, and their failures are shown here.
 */
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { formatBytes } from "@/core/utils/formatBytes"
import { IconTile } from "@/ui/iconTile"
import { SettingsList } from "@/ui/lists/settingsList"
import { createDropdownItem } from "@/ui/menus/menuItems"
import { ChoiceMenu } from "../choiceMenu"
import { useFileProviderQuery } from "../queries/fileProvider"
import { useSettingsAdvancedCacheQuery } from "../queries/settingsAdvancedCache"
import { CACHE_BUDGETS, setCacheBudget } from "./cacheBudget"
import { CLEARABLE_CACHES, confirmAndClear } from "./clearableCaches"

/**
 * Menu keys are strings, so the byte count is converted here and turned back with Number when
 * chosen: 2 GiB travels as "2147483648".
 */
const budgetItems = CACHE_BUDGETS.map(bytes =>
  createDropdownItem({ actionKey: String(bytes), title: formatBytes(bytes) })
)

/** Shows how much space the app takes on the device and lets the user free it. */
export function Advanced() {
  const { data: sizes, status } = useSettingsAdvancedCacheQuery()
  const { data: provider } = useFileProviderQuery()
  return (
    <SettingsList
      title={translateMemoized("settings.advanced.title")}
      // If measuring fails, the rows appear without sizes and can still be cleared.
      loading={status === "pending"}
      items={[
        ...CLEARABLE_CACHES.map(cache => ({
          id: cache.id,
          testID: `settings.advanced.${cache.id}`,
          title: translateMemoized(`settings.advanced.items.${cache.id}`),
          rightText: sizes && formatBytes(cache.sizeOf(sizes)),
          leftView: <IconTile name={cache.icon} />,
          // A cancelled confirmation resolves normally, so showError runs only when clearing or
          // measuring again fails.
          onPress: () => void confirmAndClear(cache).catch(showError)
        })),
        {
          id: "cacheBudget",
          title: translateMemoized("settings.advanced.items.documentsProviderCache"),
          subTitle: translateMemoized("settings.advanced.items.documentsProviderCacheInfo"),
          leftView: <IconTile name="database-outline" />,
          valueView: (
            <ChoiceMenu
              items={budgetItems}
              value={formatBytes(provider?.cacheBudget ?? 0)}
              onChoose={bytes => void setCacheBudget(Number(bytes)).catch(showError)}
            />
          )
        }
      ]}
    />
  )
}
