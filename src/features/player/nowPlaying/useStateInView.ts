import { useCallback, useState } from "react"
import { useFocusEffect } from "expo-router"
import { type TrackPlayerState, useTrackPlayerState } from "../useTrackPlayerState"

/** Follows one field of the player's state only while the screen has the focus, so covered screens skip every tick. */
export function useStateInView<Field extends keyof TrackPlayerState>(field: Field): TrackPlayerState[Field] {
  const [value, setValue] = useState(() => useTrackPlayerState.getState()[field])
  useFocusEffect(
    useCallback(() => {
      setValue(useTrackPlayerState.getState()[field])
      return useTrackPlayerState.subscribe(state => setValue(state[field]))
    }, [field])
  )
  return value
}
