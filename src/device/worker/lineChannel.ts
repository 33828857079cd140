const LINE_END = 10

export interface ByteStream {
  write(bytes: Uint8Array): unknown
  on(event: "data", received: (bytes: Uint8Array) => void): unknown
}

/** Messages over a stream of bytes, between a phone's app and its worker: one line of JSON each. Answers how to post. */
export function lineChannel(stream: ByteStream, receive: (message: unknown) => void): (message: unknown) => void {
  // A piece may end in the middle of a letter.
  let begun: Uint8Array[] = []
  stream.on("data", bytes => {
    let start = 0
    for (let end; (end = bytes.indexOf(LINE_END, start)) >= 0; start = end + 1) {
      const line = [...begun, bytes.subarray(start, end)]
      begun = []
      receive(JSON.parse(textOf(line)))
    }
    if (start < bytes.length) begun.push(bytes.slice(start))
  })
  return message => void stream.write(new TextEncoder().encode(`${JSON.stringify(message)}\n`))
}

function textOf(pieces: Uint8Array[]): string {
  const decoder = new TextDecoder("utf-8", { ignoreBOM: true })
  return pieces.map(piece => decoder.decode(piece, { stream: true })).join("") + decoder.decode()
}
