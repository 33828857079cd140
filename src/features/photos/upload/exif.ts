import { concatBytes } from "@noble/hashes/utils.js"
import { fromUtf8, utf8 } from "@/sdk/crypto/bytes"
import { textAt, viewOf } from "./binary"
import { pngChunks } from "./png"

const ORIENTATION_TAG = 0x0112
const UPRIGHT = 1
/** A JPEG segment's length is stored in two bytes and includes them. */
const MAX_SEGMENT_BYTES = 0xffff
const EXIF_HEADER = "Exif\0\0"
const XMP_HEADER = "http://ns.adobe.com/xap/1.0/\0"
/** In a PNG, XMP is a text chunk with this keyword, two zeros for "not compressed" and two empty descriptions. */
const PNG_XMP_HEADER = "XML:com.adobe.xmp\0\0\0\0\0"
const APP0 = 0xe0
const APP1 = 0xe1
const START_OF_SCAN = 0xda
/** Matches the keywords and dates of text chunks such as "Creation Time", "date:create" and "Raw profile type exif", and compressed XMP. */
const DATED_TEXT = /date|time|profile|xmp|\d{4}[-:]\d\d[-:]\d\d/i

/**
 * Returns a picture's Exif block, which holds the capture date, the place and the camera, or null if it has none. Throws
 * if the file's structure cannot be read.
 */
export function findExif(picture: Uint8Array): Uint8Array | null {
  if (picture[0] === 0xff && picture[1] === 0xd8) {
    const segment = jpegSegments(picture).find(({ isExif }) => isExif)
    return segment ? picture.subarray(segment.start + 4 + EXIF_HEADER.length, segment.end) : null
  }
  if (textAt(picture, 1, 3) === "PNG") return pngChunks(picture).find(({ type }) => type === "eXIf")?.data ?? null
  if (textAt(picture, 8, 4) === "WEBP") {
    const exif = findWebPExif(picture)
    return exif && textAt(exif, 0, EXIF_HEADER.length) === EXIF_HEADER ? exif.subarray(EXIF_HEADER.length) : exif
  }
  return textAt(picture, 4, 4) === "ftyp" ? findHeicExif(picture) : null
}

/**
 * Returns the JPEG with this Exif block in place of its own. The pixels of the JPEG must be upright, so the block's
 * orientation is reset. Throws if the block is damaged or too large for a JPEG.
 */
export function withExif(jpeg: Uint8Array, exif: Uint8Array): Uint8Array {
  const segments = jpegSegments(jpeg)
  const [first] = segments
  // A JFIF header must stay the first segment.
  const start = first?.marker === APP0 ? first.end : 2
  const pieces = [jpeg.subarray(0, start), segmentOf(EXIF_HEADER, upright(exif))]
  let at = start
  for (const segment of segments) {
    if (!segment.isExif) continue
    pieces.push(jpeg.subarray(at, segment.start))
    at = segment.end
  }
  return concatBytes(...pieces, jpeg.subarray(at))
}

/**
 * Returns the XMP block in a PNG's text chunks, which often holds the capture date, or null if there is none. Throws if
 * another text chunk seems to hold a date, because a JPEG has no place for it.
 */
export function findPngXmp(picture: Uint8Array): Uint8Array | null {
  let xmp: Uint8Array | null = null
  for (const { type, data } of pngChunks(picture)) {
    if (!["tEXt", "zTXt", "iTXt"].includes(type)) continue
    if (textAt(data, 0, PNG_XMP_HEADER.length) === PNG_XMP_HEADER) xmp = data.subarray(PNG_XMP_HEADER.length)
    else if (DATED_TEXT.test(textAt(data, 0, 500))) throw new Error("A JPEG cannot store this date.")
  }
  return xmp
}

/** Returns the JPEG, whose pixels must be upright, with this XMP block. Throws if the block is too large for a JPEG. */
export function withXmp(jpeg: Uint8Array, xmp: Uint8Array): Uint8Array {
  const text = fromUtf8(xmp).replace(/(tiff:Orientation(?:>|="))\d/, (_, start: string) => start + UPRIGHT)
  const start = jpegSegments(jpeg).findLast(({ marker }) => marker === APP0 || marker === APP1)?.end ?? 2
  return concatBytes(jpeg.subarray(0, start), segmentOf(XMP_HEADER, utf8(text)), jpeg.subarray(start))
}

/** Returns an APP1 segment. */
function segmentOf(header: string, content: Uint8Array): Uint8Array {
  const length = 2 + header.length + content.length
  if (length > MAX_SEGMENT_BYTES) throw new Error("This block is too large for a JPEG.")
  return concatBytes(Uint8Array.of(0xff, APP1, length >> 8, length & 0xff), utf8(header), content)
}

/** Returns a copy of the block in which the orientation is upright. */
function upright(exif: Uint8Array): Uint8Array {
  const copy = exif.slice()
  const view = viewOf(copy)
  const isLittleEndian = textAt(copy, 0, 2) === "II"
  if (!isLittleEndian && textAt(copy, 0, 2) !== "MM") throw new Error("The Exif block is damaged.")
  const directory = view.getUint32(4, isLittleEndian)
  const end = directory + 2 + 12 * view.getUint16(directory, isLittleEndian)
  for (let entry = directory + 2; entry < end; entry += 12) {
    if (view.getUint16(entry, isLittleEndian) !== ORIENTATION_TAG) continue
    if (view.getUint16(entry + 8, isLittleEndian) === UPRIGHT) break
    view.setUint16(entry + 8, UPRIGHT, isLittleEndian)
    // Unlink the embedded thumbnail, whose pixels are still rotated.
    view.setUint32(end, 0, isLittleEndian)
  }
  return copy
}

interface Segment {
  marker: number
  start: number
  end: number
  isExif: boolean
}

/** Returns the segments in front of the image data. */
function jpegSegments(jpeg: Uint8Array): Segment[] {
  const view = viewOf(jpeg)
  const segments: Segment[] = []
  for (let start = 2; ;) {
    // Any number of fill bytes may precede a marker.
    while (view.getUint8(start) === 0xff && view.getUint8(start + 1) === 0xff) start++
    const marker = view.getUint8(start + 1)
    if (view.getUint8(start) !== 0xff) throw new Error("The JPEG is damaged.")
    if (marker === START_OF_SCAN) return segments
    const end = start + 2 + view.getUint16(start + 2)
    const isExif = marker === APP1 && textAt(jpeg, start + 4, EXIF_HEADER.length) === EXIF_HEADER
    segments.push({ marker, start, end, isExif })
    start = end
  }
}

function findWebPExif(picture: Uint8Array): Uint8Array | null {
  const view = viewOf(picture)
  for (let at = 12; at + 8 <= picture.length;) {
    const size = view.getUint32(at + 4, true)
    if (textAt(picture, at, 4) === "EXIF") return picture.subarray(at + 8, at + 8 + size)
    // Chunks are padded to an even length.
    at += 8 + size + (size % 2)
  }
  return null
}

interface Box {
  type: string
  /** The range of the box's content. */
  start: number
  end: number
}

function boxesIn(file: Uint8Array, from: number, to: number): Box[] {
  const view = viewOf(file)
  const boxes: Box[] = []
  for (let at = from; at + 8 <= to;) {
    const short = view.getUint32(at)
    // Size 1 means that a 64-bit size follows the type, and 0 that the box reaches to the end.
    const size = short === 1 ? new Reader(file, at + 8).number(8) : short === 0 ? to - at : short
    if (size < 8) throw new Error("The picture is damaged.")
    boxes.push({ type: textAt(file, at + 4, 4), start: at + (short === 1 ? 16 : 8), end: at + size })
    at += size
  }
  return boxes
}

/** Returns whether a HEIC picture has an alpha channel, which is an image of its own. */
export function hasHeicAlpha(file: Uint8Array): boolean {
  let boxes = boxesIn(file, 0, file.length)
  for (const [name, header] of [
    ["meta", 4],
    ["iprp", 0],
    ["ipco", 0]
  ] as const) {
    const box = boxes.find(({ type }) => type === name)
    boxes = box ? boxesIn(file, box.start + header, box.end) : []
  }
  return boxes.some(
    ({ type, start, end }) => type === "auxC" && /alpha|:auxid:1\b/.test(textAt(file, start, end - start))
  )
}

/** HEIC stores the Exif block as an item. "iinf" lists the types of all items, and "iloc" where their data is. */
function findHeicExif(file: Uint8Array): Uint8Array | null {
  const meta = boxesIn(file, 0, file.length).find(({ type }) => type === "meta")
  const boxes = meta ? boxesIn(file, meta.start + 4, meta.end) : []
  const boxOf = (name: string) => boxes.find(({ type }) => type === name)
  const [infos, locations] = [boxOf("iinf"), boxOf("iloc")]
  if (!infos || !locations) return null
  const id = exifItemIn(file, infos)
  if (id === undefined) return null
  const item = concatBytes(...extentsOf(file, locations, id, boxOf("idat")?.start ?? 0))
  // The block begins after its offset, which is stored in front of it.
  return item.subarray(4 + viewOf(item).getUint32(0))
}

function exifItemIn(file: Uint8Array, infos: Box): number | undefined {
  const read = new Reader(file, infos.start)
  const countBytes = read.version() === 0 ? 2 : 4
  for (const entry of boxesIn(file, infos.start + 4 + countBytes, infos.end)) {
    const info = new Reader(file, entry.start)
    const id = info.number(info.version() === 2 ? 2 : 4)
    info.number(2)
    if (textAt(file, info.at, 4) === "Exif") return id
  }
  return undefined
}

/** Returns the pieces of an item's data. */
function extentsOf(file: Uint8Array, locations: Box, id: number, dataBox: number): Uint8Array[] {
  const read = new Reader(file, locations.start)
  const version = read.version()
  const sizes = read.number(2)
  const [offsetBytes, lengthBytes, baseBytes] = [sizes >> 12, (sizes >> 8) & 15, (sizes >> 4) & 15]
  const indexBytes = version === 0 ? 0 : sizes & 15
  const idBytes = version < 2 ? 2 : 4
  for (let left = read.number(idBytes); left > 0; left--) {
    const item = read.number(idBytes)
    const isInDataBox = version > 0 && (read.number(2) & 15) === 1
    read.number(2)
    const base = read.number(baseBytes) + (isInDataBox ? dataBox : 0)
    const extents = Array.from({ length: read.number(2) }, () => {
      read.number(indexBytes)
      const start = base + read.number(offsetBytes)
      return file.subarray(start, start + read.number(lengthBytes))
    })
    if (item === id) return extents
  }
  throw new Error("The picture's Exif block is missing.")
}

class Reader {
  private readonly view: DataView

  constructor(
    file: Uint8Array,
    public at: number
  ) {
    this.view = viewOf(file)
  }

  /** Reads the version of a box and skips its flags. */
  version(): number {
    return this.number(4) >>> 24
  }

  /** Reads an unsigned number of up to eight bytes. */
  number(bytes: number): number {
    let value = 0
    for (let left = bytes; left > 0; left--) value = value * 256 + this.view.getUint8(this.at++)
    return value
  }
}
