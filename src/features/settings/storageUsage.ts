import { t } from "@/core/text/i18n"
import { formatBytes } from "@/core/utils/formatBytes"

/** Returns a text like "1.5 GiB used of 10 GiB (15.00%)". */
export const storageUsage = ({ storage = 0, maxStorage = 0 }: { storage?: number; maxStorage?: number } = {}): string =>
  // Some languages put a space before the percent sign, where the line must not break.
  t("settings.index.items.used", {
    used: formatBytes(storage),
    max: formatBytes(maxStorage),
    percentage: (maxStorage > 0 ? (storage / maxStorage) * 100 : 0).toFixed(2)
  }).replace(" %", "\u00a0%")
