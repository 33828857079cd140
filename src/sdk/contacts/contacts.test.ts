import { afterAll, expect, test } from "vitest"
import { signedIn } from "../../../tests/sdk/accounts"
import { friends } from "../../../tests/sdk/people"
import { platform } from "../../../tests/sdk/platform"

afterAll(() => platform.close())

test("a request can be withdrawn, denied and accepted", async () => {
  const [ada, bob] = [await signedIn(), await signedIn()]
  const [mine, his] = [ada.contacts(), bob.contacts()]
  const ask = async () => {
    await mine.sendRequest({ email: bob.config.email })
    const [[sent], [received]] = [await mine.outgoingRequests(), await his.incomingRequests()]
    expect([sent?.email, received?.email]).toEqual([bob.config.email, ada.config.email])
    return { sent: { uuid: sent?.uuid ?? "" }, received: { uuid: received?.uuid ?? "" } }
  }

  await mine.deleteOutgoingRequest((await ask()).sent)
  await his.denyRequest((await ask()).received)
  expect([await his.incomingRequestsCount(), await mine.all()]).toEqual([0, []])
  await his.acceptRequest((await ask()).received)
  expect((await mine.all()).map(({ userId }) => userId)).toEqual([bob.config.userId])
})

test("a blocked contact is hidden until it is unblocked, and a removed contact disappears for both users", async () => {
  const { ada, bob, contact } = await friends()
  await ada.contacts().block(contact)
  const [blocked] = await ada.contacts().blocked()
  expect([blocked?.email, await ada.contacts().all()]).toEqual([bob.config.email, []])

  await ada.contacts().unblock({ uuid: blocked?.uuid ?? "" })
  expect(await ada.contacts().all()).toMatchObject([{ uuid: contact.uuid }])
  await ada.contacts().remove(contact)
  expect([await ada.contacts().all(), await bob.contacts().all()]).toEqual([[], []])
})
