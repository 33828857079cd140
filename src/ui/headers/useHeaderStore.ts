import { create } from "zustand"

interface HeaderState {
  /** The height of the most recently measured header, including the safe area. */
  height: number
  setHeight: (height: number | ((old: number) => number)) => void
}

export const useHeaderStore = create<HeaderState>(set => ({
  height: 0,
  setHeight: height => set(old => ({ height: typeof height === "number" ? height : height(old.height) }))
}))
