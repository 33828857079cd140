/** The characters of the bytes 0x80 to 0x9F in Windows-1252. All other bytes are their own code point. */
const WINDOWS_1252 = "€\u0081‚ƒ„…†‡ˆ‰Š‹Œ\u008dŽ\u008f\u0090‘’“”•–—˜™š›œ\u009džŸ"
/** `String.fromCharCode` takes its characters as arguments, whose number is limited. */
const BLOCK_LENGTH = 8192

/**
 * Decodes text that is not UTF-8: UTF-16 if it has a byte order mark, and Windows-1252 otherwise. Phones have no decoder
 * for either.
 */
export function decodeText(bytes: Uint8Array): string {
  const isLittleEndian = bytes[0] === 0xff && bytes[1] === 0xfe
  if (isLittleEndian || (bytes[0] === 0xfe && bytes[1] === 0xff)) {
    const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength)
    return textOf(bytes.length / 2 - 1, index => view.getUint16(2 * index + 2, isLittleEndian))
  }
  return textOf(bytes.length, index => {
    const byte = bytes[index]!
    return byte >= 0x80 && byte <= 0x9f ? WINDOWS_1252.charCodeAt(byte - 0x80) : byte
  })
}

function textOf(length: number, codeAt: (index: number) => number): string {
  const codes = new Uint16Array(length)
  for (let index = 0; index < codes.length; index++) codes[index] = codeAt(index)
  let text = ""
  for (let start = 0; start < codes.length; start += BLOCK_LENGTH) {
    text += String.fromCharCode(...codes.subarray(start, start + BLOCK_LENGTH))
  }
  return text
}
