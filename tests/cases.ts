import { expect, test } from "vitest"

/** One test that checks a function against a table of inputs and outputs. */
export const cases = <Input, Output>(what: string, run: (input: Input) => Output, expected: [Input, Output][]) =>
  test(what, () => expect(expected.map(([input]) => [input, run(input)])).toEqual(expected))
