import { randomBytes } from "node:crypto"
import sharp from "sharp"
import { samples } from "../../localcloud/samples"

export const MiB = 1024 ** 2

/** A PNG of one colour. Bytes after its end, which decoders ignore, can make the file as large as a test needs. */
export async function samplePicture(width: number, height: number, padding = 0): Promise<Buffer> {
  const picture = sharp({ create: { width, height, channels: 3, background: "#2b6cb0" } })
  return Buffer.concat([await picture.png().toBuffer(), randomBytes(padding)])
}

/** A WAV file with a quiet tone. */
export function sampleSound(seconds: number): Buffer {
  const rate = 8000
  const data = Buffer.from(Array.from({ length: rate * seconds }, (_, i) => 128 + 8 * Math.sin(i / 3)))
  const header = Buffer.from("RIFF....WAVEfmt \x10\0\0\0\x01\0\x01\0........\x01\0\x08\0data....", "latin1")
  header.writeUInt32LE(36 + data.length, 4)
  header.writeUInt32LE(rate, 24)
  header.writeUInt32LE(rate, 28)
  header.writeUInt32LE(data.length, 40)
  return Buffer.concat([header, data])
}

const CLIP_SECONDS = 2

/** A WebM file that repeats the two-second sample clip, with filler after each repetition to give it a bit rate. */
export function* sampleVideoParts(seconds: number, bytesPerSecond = 0): Generator<Buffer> {
  const clip = samples["clip.webm"]
  const find = (id: string) => clip.lastIndexOf(Buffer.from(id, "hex"))
  const duration = Buffer.alloc(8)
  duration.writeDoubleBE(seconds * 1000)
  const frames = clip.subarray(find("1f43b675") + 9, find("1c53bb6b"))
  const filler = element("ec", Buffer.alloc(bytesPerSecond * CLIP_SECONDS))

  yield clip.subarray(0, find("18538067"))
  // Write a WebM segment of unknown size, followed by its info element and the clip's track.
  yield Buffer.from("1853806701ffffffffffffff", "hex")
  yield element("1549a966", element("2ad7b1", uint32(1_000_000)), element("4489", duration))
  yield clip.subarray(find("1654ae6b"), find("1254c367"))
  for (let time = 0; time < seconds; time += CLIP_SECONDS) {
    yield element("1f43b675", element("e7", uint32(time * 1000)), frames, filler)
  }
}

export const sampleVideo = (seconds: number): Buffer => Buffer.concat([...sampleVideoParts(seconds)])

function element(id: string, ...content: Buffer[]): Buffer {
  const size = content.reduce((sum, part) => sum + part.length, 0)
  return Buffer.concat([Buffer.from(`${id}01000000`, "hex"), uint32(size), ...content])
}

function uint32(value: number): Buffer {
  const bytes = Buffer.alloc(4)
  bytes.writeUInt32BE(value)
  return bytes
}
