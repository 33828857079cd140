import { expect, test } from "vitest"

/** Defines one test that checks a function against a table of inputs and expected outputs. */
export const cases = <Input, Output>(what: string, run: (input: Input) => Output, expected: [Input, Output][]) =>
  test(what, () => expect(expected.map(([input]) => [input, run(input)])).toEqual(expected))
