import { useCallback } from "react"
import { AUTHED_STORAGE_KEY } from "../constants"
import { useStoredBoolean } from "./mmkvInstance"

/** Returns the login flag and its setter. Layouts redirect on it, so clearing the store at sign-out also navigates. */
export function useIsAuthed(): [isAuthed: boolean, setIsAuthed: (isAuthed: boolean) => void] {
  const [isAuthed = false, set] = useStoredBoolean(AUTHED_STORAGE_KEY)
  const setIsAuthed = useCallback((value: boolean) => set(value), [set])
  return [isAuthed, setIsAuthed]
}
