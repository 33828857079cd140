/** A browser mixes and mutes as it likes. */
export const setAudioMode = async (): Promise<void> => {}
