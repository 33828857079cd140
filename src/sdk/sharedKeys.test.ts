/*
 * Shares a conversation and a note between two users, then reads both through clients whose
 * responses lack the owner and participant ids. Without ids, a client has to find its copy of a
 * key by trying to decrypt the candidates.
 */
import { afterAll, expect, test } from "vitest"
import { friends } from "../../tests/sdk/people"
import { platform } from "../../tests/sdk/platform"
import { OrvexSDK } from "."
import { fromUtf8, utf8 } from "./crypto/bytes"
import { host } from "./host"

afterAll(() => platform.close())

/** Another device of the same user, whose platform does not tell who owns a chat or note and who takes part in it. */
const withoutIds = ({ config }: OrvexSDK): OrvexSDK =>
  new OrvexSDK(config, undefined, async request => {
    // Requests pass through unchanged; only numeric ids in the response text become null.
    const response = await host().http(request)
    return { ...response, body: utf8(fromUtf8(response.body).replace(/"(ownerId|userId)":\d+/g, '"$1":null')) }
  })

test("chats and notes stay readable for everybody if the platform does not tell who is who", async () => {
  const { ada, bob, contact } = await friends()
  const conversation = await ada.chats().create({ contacts: [contact] })
  await ada.chats().editConversationName({ conversation, name: "Porto" })
  const uuid = await ada.notes().create({ title: "Plans" })
  const publicKey = await ada.user().publicKey({ email: contact.email })
  await ada.notes().addParticipant({ uuid, contactUUID: contact.uuid, permissionsWrite: true, publicKey })

  for (const sdk of [withoutIds(ada), withoutIds(bob)]) {
    // An empty object matches any participant, so this checks that there are two, while the name
    // proves that decryption worked.
    expect(await sdk.chats().conversations()).toMatchObject([{ name: "Porto", participants: [{}, {}] }])
    expect(await sdk.notes().all()).toMatchObject([{ title: "Plans", participants: [{}, {}] }])
    await sdk.chats().sendMessage({ conversation, message: "Hello", replyTo: "" })
  }
  // One message came from each altered client, and Ada's ordinary client can read both.
  expect(await ada.chats().messages({ conversation })).toMatchObject([{ message: "Hello" }, { message: "Hello" }])
})
