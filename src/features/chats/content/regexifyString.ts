/**
 * Splits a text at the matches of a pattern. The result alternates between the text before a match, which may be empty,
 * and what `decorator` returns for that match.
 */
export function regexifyString<Piece>({
  pattern,
  decorator,
  input
}: {
  pattern: RegExp
  decorator: (match: string, index: number, result: RegExpExecArray) => Piece
  input: string
}): (string | Piece)[] {
  const search = new RegExp(pattern, pattern.global ? pattern.flags : `${pattern.flags}g`)
  const pieces: (string | Piece)[] = []
  let position = 0
  let index = 0
  for (const result of input.matchAll(search)) {
    pieces.push(input.slice(position, result.index), decorator(result[0], index++, result))
    position = result.index + result[0].length
  }
  if (position < input.length) pieces.push(input.slice(position))
  return pieces
}
