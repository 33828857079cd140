/*
 * Walks one page through registration, a failed and a successful sign-in, a restart and a
 * sign-out. The tests form a chain: the second registers the account that the later ones use, and
 * each starts on the screen where the previous one ended.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { type Flow, openApp } from "../flow"
import { signIn, signOut } from "../people"
import { restartWith } from "../restartWith"

const PASSWORD = "Secret-Pass!1"

let flow: Flow
beforeAll(async () => (flow = await openApp()))
afterAll(() => flow.close())

test("On a narrow screen a longer button below the form does not cover the focused field", async () => {
  const { page } = flow
  await page.setViewportSize({ width: 320, height: 568 })
  await page.getByTestId("signup_button").tap()
  // Enter in this field leads on to the confirmation, where the button has the longer label
  // "Create account".
  await page.getByPlaceholder("Enter your password").press("Enter")
  await page.getByRole("button", { name: "Create account" }).waitFor()
  const isUncovered = () =>
    page.getByPlaceholder("Confirm your password").evaluate(field => {
      const { left, bottom } = field.getBoundingClientRect()
      // Asks which element is on top one pixel inside the lower left corner of the field. If the
      // button reached over the field's lower edge, the answer would be the button.
      return document.elementFromPoint(left + 1, bottom - 1) === field
    })
  await expect.poll(isUncovered).toBe(true)
  await page.getByRole("button", { name: "Back" }).tap()
  // The later tests share this page and need the usual size again.
  await page.setViewportSize({ width: 390, height: 844 })
})

test("Registration requires matching confirmation fields and returns to the welcome screen", async () => {
  const { page } = flow
  const field = (placeholder: string) => page.getByPlaceholder(placeholder, { exact: true })
  const others = ["Confirm your email address", "Enter your password", "Confirm your password"]
  const fill = async (values: string[]) => {
    // Fills the three fields in the order of `others`. A value that is missing empties its field.
    for (const [index, placeholder] of others.entries()) await field(placeholder).fill(values[index] ?? "")
  }

  // The page must not scroll to the focused field when the form slides out, or the welcome screen would move under the
  // user's finger.
  const scrolls = await page.evaluateHandle(() => {
    // The array stays in the page and the handle refers to it, so events up to the final read are
    // included.
    const seen: string[] = []
    document.getElementById("root")?.addEventListener("scroll", ({ type }) => seen.push(type))
    return seen
  })

  await page.getByTestId("signup_button").tap()
  await field("Enter your email address").fill("ada@example.test")
  // The address ends in .com here but in .test above, which is the mismatch under test.
  await fill(["ada@example.com", PASSWORD, PASSWORD])
  await field("Confirm your password").press("Enter")
  await page.getByText("The email addresses do not match.").waitFor()
  expect(await field("Enter your email address").inputValue()).toBe("ada@example.test")
  // Only the first address survives the failure, so all three of the other fields are filled again
  // below.
  for (const placeholder of others) expect(await field(placeholder).inputValue()).toBe("")

  await fill(["ada@example.test", PASSWORD, PASSWORD])
  await page.getByRole("button", { name: "Create account" }).tap()
  await page.getByText("Registration successful!").waitFor()
  // Waits until the form is gone, so that the scroll events of its whole exit have been recorded.
  await field("Confirm your password").waitFor({ state: "detached" })
  expect(await scrolls.jsonValue()).toEqual([])
})

test("A rejected sign-in keeps the email address but clears the password", async () => {
  const { page } = flow
  const email = page.getByPlaceholder("Enter your email address")
  const password = page.getByPlaceholder("Enter your password")

  await page.getByTestId("login_button").tap()
  await email.fill("ada@example.test")
  await password.fill("wrong")
  await password.press("Enter")
  await page.getByRole("alert").getByText("Wrong email address or password.").waitFor()
  expect([await email.inputValue(), await password.inputValue()]).toEqual(["ada@example.test", ""])

  // Only the password is typed again, which works because the address was kept.
  await password.fill(PASSWORD)
  await page.getByTestId("login").tap()
  await page.getByTestId("screen.tabs").waitFor()
})

test("The app opens at the chosen tab until sign-out, and never at a previous user's screen", async () => {
  const { page } = flow
  await restartWith(flow, { initialRouteName: "notes" })
  await page.waitForURL("**/notes")

  await signOut(flow)
  // Going back in the history could lead to the notes of the session that just ended.
  await page.goBack()
  await signIn(flow, { email: "ada@example.test", password: PASSWORD })
  // Arriving at home also shows that the chosen tab was forgotten at sign-out.
  await page.waitForURL("**/home")
})
