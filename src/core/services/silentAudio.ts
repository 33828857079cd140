// MPEG 1 Layer III, 32 kbit/s, 44.1 kHz, mono. A frame with only zeros after its header is silent.
const HEADER = [0xff, 0xfb, 0x10, 0xc4]
const FRAME_SIZE = 104
/** The number of MP3 frames, each of which lasts 26 ms. */
const FRAMES = 780

/** An MP3 file of 20 seconds of silence. */
export function silentAudio(): Uint8Array {
  const file = new Uint8Array(FRAMES * FRAME_SIZE)
  for (let at = 0; at < file.length; at += FRAME_SIZE) file.set(HEADER, at)
  return file
}
