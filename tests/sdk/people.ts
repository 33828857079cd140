import { expect } from "vitest"
import { signedIn } from "./accounts"

/** Creates two users who are contacts. `contact` is Bob's entry in Ada's contact list. */
export async function friends() {
  const [ada, bob] = await Promise.all([signedIn(), signedIn()])
  await ada.contacts().sendRequest({ email: bob.config.email })
  const [request] = await bob.contacts().incomingRequests()
  if (request) await bob.contacts().acceptRequest(request)
  const [contact] = await ada.contacts().all()
  if (!contact) return expect.unreachable("They should be contacts.")
  return { ada, bob, contact }
}
