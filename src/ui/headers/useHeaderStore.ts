import { create } from "zustand"

interface HeaderState {
  /** Of the header that was measured last, safe area included. */
  height: number
  setHeight: (height: number | ((old: number) => number)) => void
}

export const useHeaderStore = create<HeaderState>(set => ({
  height: 0,
  setHeight: height => set(old => ({ height: typeof height === "number" ? height : height(old.height) }))
}))
