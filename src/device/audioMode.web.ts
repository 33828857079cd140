import type { setAudioMode as Phone } from "./audioMode"

/** Browsers have no audio mode to configure. */
export const setAudioMode: typeof Phone = async () => {}
