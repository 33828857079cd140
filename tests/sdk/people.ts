import { expect } from "vitest"
import { signedIn } from "./accounts"
import type { OrvexSDK } from "@/sdk"

/** Creates two users who are contacts. `contact` is Bob's entry in Ada's contact list. Pass Ada if she exists already. */
export async function friends(existing?: OrvexSDK) {
  const [ada, bob] = await Promise.all([existing ?? signedIn(), signedIn()])
  await ada.contacts().sendRequest({ email: bob.config.email })
  const [request] = await bob.contacts().incomingRequests()
  if (request) await bob.contacts().acceptRequest(request)
  const contact = (await ada.contacts().all()).find(({ email }) => email === bob.config.email)
  if (!contact) return expect.unreachable("They should be contacts.")
  return { ada, bob, contact }
}
