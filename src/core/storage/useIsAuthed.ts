import { useCallback } from "react"
import { AUTHED_STORAGE_KEY } from "../constants"
import { useStoredBoolean } from "./mmkvInstance"

/** Whether somebody is signed in. Layouts follow it: the sign-out moves the user by emptying the store. */
export function useIsAuthed(): [isAuthed: boolean, setIsAuthed: (isAuthed: boolean) => void] {
  const [isAuthed = false, set] = useStoredBoolean(AUTHED_STORAGE_KEY)
  const setIsAuthed = useCallback((value: boolean) => set(value), [set])
  return [isAuthed, setIsAuthed]
}
