/*
 * Loads the app's entry file while its storage cannot be opened, then runs the two things it
 * registers: the background task and the root component. The first must finish without throwing,
 * and the second must show the error and reload only once the storage opens.
 */
import type { ComponentType } from "react"
import { expect, jest, test } from "@jest/globals"
import { render, screen } from "@testing-library/react-native"
import { registerRootComponent, reloadAppAsync } from "expo"
import { backgroundTasks } from "../../standIns/background"
import { BACKGROUND_TASK_IDENTIFIER } from "@/core/constants"
import { openKV } from "@/device/kv"

jest.mock("@/device/kv", () => ({ openKV: jest.fn() }))
jest.mock("expo", () => ({ registerRootComponent: jest.fn(), reloadAppAsync: jest.fn() }))

test("with an unreadable keystore a background run ends, and a start shows the reason until it can reload", async () => {
  jest.mocked(openKV).mockImplementation(() => {
    throw new Error("The keystore is locked.")
  })
  // An import would run before the mock throws, so the entry file is required here.
  require("../../../index")
  await backgroundTasks.get(BACKGROUND_TASK_IDENTIFIER)!()

  const Root = jest.mocked(registerRootComponent).mock.calls[0]![0] as ComponentType
  render(<Root />)
  expect(screen.queryByText("The keystore is locked.")).not.toBeNull()
  expect(reloadAppAsync).not.toHaveBeenCalled()

  // After the reset, openKV returns undefined instead of throwing.
  jest.mocked(openKV).mockReset()
  render(<Root />)
  expect(reloadAppAsync).toHaveBeenCalledTimes(1)
})
