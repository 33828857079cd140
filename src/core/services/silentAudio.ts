// MPEG 1 Layer III, 32 kbit/s, 44.1 kHz, one channel. A frame of nothing but its header is silence.
const HEADER = [0xff, 0xfb, 0x10, 0xc4]
const FRAME_SIZE = 104
/** 26 ms each. */
const FRAMES = 780

/** An MP3 file of 20 seconds of silence. */
export function silentAudio(): Uint8Array {
  const file = new Uint8Array(FRAMES * FRAME_SIZE)
  for (let at = 0; at < file.length; at += FRAME_SIZE) file.set(HEADER, at)
  return file
}
