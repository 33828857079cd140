const LINE_END = 10

export interface ByteStream {
  write(bytes: Uint8Array): unknown
  on(event: "data", received: (bytes: Uint8Array) => void): unknown
}

/**
 * Exchanges messages between the app and its worker on phones, as one line of JSON each. Returns the function that
 * sends a message.
 */
export function lineChannel(stream: ByteStream, receive: (message: unknown) => void): (message: unknown) => void {
  // The incomplete line is kept as bytes, because a piece may end in the middle of a UTF-8 character.
  let partialLine: Uint8Array[] = []
  stream.on("data", bytes => {
    let start = 0
    for (let end; (end = bytes.indexOf(LINE_END, start)) >= 0; start = end + 1) {
      const line = [...partialLine, bytes.subarray(start, end)]
      partialLine = []
      receive(JSON.parse(textOf(line)))
    }
    if (start < bytes.length) partialLine.push(bytes.slice(start))
  })
  return message => void stream.write(new TextEncoder().encode(`${JSON.stringify(message)}\n`))
}

function textOf(pieces: Uint8Array[]): string {
  const decoder = new TextDecoder("utf-8", { ignoreBOM: true })
  return pieces.map(piece => decoder.decode(piece, { stream: true })).join("") + decoder.decode()
}
