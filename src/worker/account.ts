/*
 * Answers the app's account requests. The engine merges this table with those for drive, chats and
 * the other areas, looks a handler up by the request's name and passes itself as the first
 * argument, so a name used in two tables would silently lose one handler.
 */
import { OrvexSDK } from "@/sdk"
import type { Account, Handlers } from "./functions"

export const account: Handlers<Account> = {
  reinitSDK: (engine, { sdkConfig, tmpPath }) => engine.changeAccount({ ...sdkConfig, tmpPath }),
  async login(_engine, credentials) {
    // Signs in on a separate SDK, so the engine keeps its current account until `reinitSDK`
    // receives a config.
    const sdk = new OrvexSDK()
    await sdk.login(credentials)
    return sdk.config
  },
  register: (_engine, registration) => new OrvexSDK().register(registration),
  resendConfirmation: ({ sdk }, person) => sdk.api(3).confirmationSend(person),
  forgotPassword: ({ sdk }, person) => sdk.api(3).user().password().forgot(person),
  ping: async () => "pong",
  restartHTTPServer: engine => engine.listen(),
  async fetchAccount({ sdk }) {
    const [account, settings] = await Promise.all([sdk.user().account(), sdk.user().settings()])
    return { account, settings }
  },
  didExportMasterKeys: ({ sdk }) => sdk.user().didExportMasterKeys(),
  // The new API key is not returned, because the app signs out next.
  changePassword: async ({ sdk }, passwords) => void (await sdk.user().changePassword(passwords))
}
