/*
 * Builds playable audio files in memory, so that tests can choose their length and tags. The
 * builders put text, numbers and raw bytes together with `join`, and measure a finished body
 * before they write its size in front of it. The MP3 is cut from shared silent audio, while the
 * WAV and FLAC files are computed from the sample rate.
 */
import { silentAudio } from "@/core/services/silentAudio"

interface SampleOptions {
  seconds?: number
  title?: string
  artist?: string
  album?: string
  cover?: { mime: string; bytes: Uint8Array }
}

const SAMPLE_RATE = 8000

/** A silent MP3 file of up to 20 seconds with an ID3v2.4 tag. */
export function mp3({ seconds = 20, title, artist, album, cover }: SampleOptions = {}): Buffer {
  // Spreads a size over four bytes with seven bits each, so that no byte has its high bit set: 200
  // becomes 0, 0, 1, 72.
  const syncSafe = (size: number) => Buffer.from([21, 14, 7, 0].map(shift => (size >> shift) & 0x7f))
  const frame = (id: string, body: Buffer) => join(id, syncSafe(body.length), "\0\0", body)
  const frames = join(
    ...present({ TIT2: title, TPE1: artist, TALB: album }).map(([id, text]) => frame(id, join("\x03", text))),
    cover ? frame("APIC", join("\0", cover.mime, "\0\x03\0", cover.bytes)) : ""
  )
  const audio = silentAudio()
  // `subarray` stops at the end of the audio, so asking for more than 20 seconds adds nothing, and
  // 1 second keeps the first twentieth.
  return join("ID3\x04\0\0", syncSafe(frames.length), frames, audio.subarray(0, (audio.length * seconds) / 20))
}

/** A silent WAV file without tags. */
export function wav({ seconds = 20 }: SampleOptions = {}): Buffer {
  const chunk = (id: string, body: Buffer) => join(id, littleEndian(body.length), body)
  const format = join("\x01\0\x01\0", littleEndian(SAMPLE_RATE), littleEndian(2 * SAMPLE_RATE), "\x02\0\x10\0")
  return chunk("RIFF", join("WAVE", chunk("fmt ", format), chunk("data", Buffer.alloc(2 * SAMPLE_RATE * seconds))))
}

/** A silent FLAC file with one frame for each second, and no cover. */
export function flac({ seconds = 20, title, artist, album }: SampleOptions = {}): Buffer {
  const block = (type: number, body: Buffer) => join(bigEndian(type, 1), bigEndian(body.length, 3), body)
  const blockSize = bigEndian(SAMPLE_RATE, 2)
  // The sample rate in 20 bits, one channel, 16 bits per sample, and the number of samples.
  const format = join(bigEndian((SAMPLE_RATE << 12) | (15 << 4), 4), bigEndian(SAMPLE_RATE * seconds, 4))
  const streamInfo = join(blockSize, blockSize, Buffer.alloc(6), format, Buffer.alloc(16))
  const comments = present({ TITLE: title, ARTIST: artist, ALBUM: album }).map(([key, text]) => join(`${key}=${text}`))
  const tags = join(
    littleEndian(0),
    littleEndian(comments.length),
    ...comments.flatMap(comment => [littleEndian(comment.length), comment])
  )
  const frames = Array.from({ length: seconds }, (_, index) => {
    // The frame number fits in this single byte only up to 127, which limits a file to 128
    // seconds.
    const header = join(Buffer.from([0xff, 0xf8, 0x74, 0x08, index]), bigEndian(SAMPLE_RATE - 1, 2))
    const frame = join(header, crc(header, 8, 0x07), Buffer.alloc(3))
    // The 16-bit checksum covers the whole frame with the header's own 8-bit checksum, so it has
    // to be computed last.
    return join(frame, crc(frame, 16, 0x8005))
  })
  return join("fLaC", block(0, streamInfo), block(0x84, tags), ...frames)
}

const present = (tags: Record<string, string | undefined>): [string, string][] =>
  Object.entries(tags).flatMap(([key, text]) => (text === undefined ? [] : [[key, text]]))

/**
 * Text is encoded as UTF-8, so a byte above 0x7f must come in a buffer: as text it would take two
 * bytes.
 */
const join = (...parts: (string | Uint8Array)[]): Buffer => Buffer.concat(parts.map(part => Buffer.from(part)))

function bigEndian(value: number, length: number): Buffer {
  const bytes = Buffer.alloc(length)
  bytes.writeUIntBE(value, 0, length)
  return bytes
}

const littleEndian = (value: number): Buffer => bigEndian(value, 4).reverse()

function crc(bytes: Buffer, width: 8 | 16, polynomial: number): Buffer {
  let sum = 0
  for (const byte of bytes) {
    sum ^= byte << (width - 8)
    // The top bit is tested before the shift pushes it out, and the mask keeps `sum` within
    // `width` bits.
    for (let bit = 0; bit < 8; bit++) sum = ((sum << 1) ^ (sum >> (width - 1) ? polynomial : 0)) & (2 ** width - 1)
  }
  return bigEndian(sum, width / 8)
}
