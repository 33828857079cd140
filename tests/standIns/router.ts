/** For modules that only name the router. What needs a real one is tested in a browser. */
export const useNavigation = () => ({ isFocused: () => true })
export const useFocusEffect = () => {}
export const router = { push() {}, replace() {}, back() {}, dismissTo() {}, canGoBack: () => false }
