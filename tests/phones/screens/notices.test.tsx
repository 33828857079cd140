/*
 * Checks with fake timers that the timer of one error banner does not cut short the next.
 */
import { expect, jest, test } from "@jest/globals"
import { act, render, screen } from "@testing-library/react-native"
import { alerts } from "@/core/prompts/alerts"
import { Notices } from "@/ui/overlays/notices"

test("an error that arrives just as the former banner goes is shown for its whole time", () => {
  jest.useFakeTimers()
  render(<Notices />)
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time))
  act(() => alerts.error("The first one."))
  pass(2999)
  // React renders the second banner only after the timer of the first has fired.
  act(() => {
    alerts.error("The second one.")
    jest.advanceTimersByTime(1)
  })
  // The clock is now at 5900 ms, 2900 after the second banner appeared. At 6100 its three seconds
  // are over.
  pass(2900)
  expect(screen.queryByText("The second one.")).not.toBeNull()
  pass(200)
  expect(screen.queryByText("The second one.")).toBeNull()
})
