import type { setAudioMode as Phone } from "./audioMode"

/** A browser mixes and mutes as it likes. */
export const setAudioMode: typeof Phone = async () => {}
