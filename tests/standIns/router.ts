/** A stub for modules that import the router. Real navigation is tested in the browser flows. */
export const useNavigation = () => ({ isFocused: () => true })
export const useFocusEffect = () => {}
export const router = { push() {}, replace() {}, back() {}, dismissTo() {}, canGoBack: () => false }
