import { useBottomTabBarHeight } from "expo-router/js-tabs"

/** The height of the tab bar. Only for screens inside the tab layout. */
export const useBottomTabsHeight = (): number => useBottomTabBarHeight()
