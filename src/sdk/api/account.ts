/*
 * Defines the account endpoints by pairing a path with a function that shapes the request body
 * and, where the answer matters, a schema that checks it. Parameters carry the SDK's names and are
 * renamed to the platform's field names on the way out. Key fields are checked strictly, because
 * accountKeys.ts decides from them whether an account is new, while personal details and event
 * info fall back to an empty object. The key endpoints take the API key from the caller, since
 * during a sign-in the configuration may hold another account's.
 */
import * as v from "valibot"
import {
  flag,
  identifier,
  maybe,
  numericFlag,
  optionalFlag,
  optionalNumber,
  optionalNumericFlag,
  optionalText,
  optionalTime,
  read,
  record,
  shownList,
  uuid
} from "./answer"
import { fields, get, getWithOwnKey, item, nothing, payload, post, postWithOwnKey } from "./endpoint"

// Callers pass derived passwords and encrypted keys to these endpoints.

/** Sent when the user gave no code. The platform then asks for one if the account requires it. */
export const NO_TWO_FACTOR_CODE = "ZZZZZZ"

export interface PersonalRecord {
  city: string
  companyName: string
  country: string
  firstName: string
  lastName: string
  postalCode: string
  street: string
  streetNumber: string
  vatId: string
}

/**
 * These types are derived from the schemas below, so changing a schema also changes what callers
 * see.
 */
export type AccountRecord = v.InferOutput<typeof account>
export type SettingsRecord = v.InferOutput<typeof settings>
export type ProfileRecord = v.InferOutput<typeof profile>

interface LoginParams {
  email: string
  password: string
  twoFactorCode?: string
  authVersion: number
}

type Email = { email: string }
type Code = { code: string }

/** A missing key is "" or false. Any other value is refused, because the app would replace the key with a new one. */
const maybeKey = v.pipe(
  v.nullish(v.union([v.string(), v.literal(false)]), ""),
  v.transform(key => key || "")
)
/**
 * Each key can be missing on its own and then reads as "". updateKeys creates a new pair only if
 * both are missing; with one left it tries to open the pair and throws if that fails.
 */
const storedKeyPair = record({ publicKey: maybeKey, privateKey: maybeKey })
/**
 * Gives a bare `false` the same shape as a stored pair, so callers need no separate case. Other
 * values, such as null, are refused here.
 */
const noKeyPair = v.pipe(
  v.literal(false),
  v.transform(() => ({ publicKey: "", privateKey: "" }))
)

/**
 * An answer of the wrong shape, such as null, becomes {} so that it does not make the whole
 * account unreadable. The schema accepts any field name, and the annotation alone ties it to
 * PersonalRecord, so callers must expect missing fields.
 */
const personal: v.GenericSchema<unknown, Partial<PersonalRecord>> = v.fallback(v.record(v.string(), optionalText), {})
const account = record({
  /** Empty if the platform has left it out. */
  email: optionalText,
  nickName: optionalText,
  avatarURL: optionalText,
  storage: optionalNumber,
  maxStorage: optionalNumber,
  didExportMasterKeys: optionalFlag,
  personal
})
const settings = record({
  /** 1 if two-factor authentication is enabled. */
  twoFactorEnabled: optionalNumericFlag,
  twoFactorKey: optionalText,
  versioningEnabled: optionalFlag,
  loginAlertsEnabled: optionalFlag,
  versionedStorage: optionalNumber
})
/**
 * One shape serves every event type, so callers cannot count on a particular field and have to go
 * by the event's `type`.
 */
const eventInfo = record({
  metadata: maybe(v.string()),
  oldMetadata: maybe(v.string()),
  name: maybe(v.string()),
  oldName: maybe(v.string()),
  receiverEmail: maybe(v.string()),
  sharerEmail: maybe(v.string()),
  code: maybe(v.string()),
  value: maybe(numericFlag)
})
/**
 * If `info` does not match, the event stays with an empty `info`. A `type` that is not a string
 * still fails the event.
 */
const event = record({
  uuid: identifier,
  type: v.string(),
  timestamp: optionalTime,
  info: v.fallback(eventInfo, {})
})

const events = read(record({ events: shownList(event) }))
const profile = record({
  id: v.number(),
  email: optionalText,
  nickName: optionalText,
  avatar: optionalText
})

const email = fields<Email>("email")
const code = fields<Code>("code")
/**
 * The platform takes a number here: { enable: true } is sent as { enabled: 1 }, and false as 0.
 */
const enabled = ({ enable }: { enable: boolean }) => ({ enabled: enable ? 1 : 0 })
const noFields = () => ({})

/**
 * Needed before Login, which takes the `authVersion` together with a password that has already
 * been derived.
 */
export const AuthInfo = post("/v3/auth/info", email, read(record({ authVersion: v.number(), salt: v.string() })))
/**
 * The default applies only when the code is undefined. An empty string is sent as it is.
 */
export const Login = post(
  "/v3/login",
  ({ email, password, twoFactorCode = NO_TWO_FACTOR_CODE, authVersion }: LoginParams) => ({
    email,
    password,
    twoFactorCode,
    authVersion
  }),
  read(record({ apiKey: identifier }))
)
export const Register = post(
  "/v3/register",
  fields<Email & { password: string; salt: string; authVersion: number; refId?: string; affId?: string }>(
    "email",
    "password",
    "salt",
    "authVersion",
    "refId",
    "affId"
  )
)
export const ConfirmationSend = post("/v3/confirmation/send", email)
export const UserPasswordForgot = post("/v3/user/password/forgot", email)
export const UserPasswordForgotReset = post(
  "/v3/user/password/forgot/reset",
  fields<{
    token: string
    password: string
    authVersion: number
    salt: string
    hasRecoveryKeys: boolean
    newMasterKeys: string
  }>("token", "password", "authVersion", "salt", "hasRecoveryKeys", "newMasterKeys")
)

export const UserInfo = getWithOwnKey("/v3/user/info", read(record({ id: v.number() })))
export const UserBaseFolder = getWithOwnKey("/v3/user/baseFolder", read(record({ uuid })))
export const UserPublicKey = post("/v3/user/publicKey", email, read(record({ publicKey: identifier })))

type KeyPair = { publicKey: string; encryptedPrivateKey: string }
/**
 * The platform's field is called `privateKey` although it holds the encrypted key. The parameter
 * name reminds callers to encrypt first, as `seal` does in accountKeys.ts.
 */
const keyPair = ({ publicKey, encryptedPrivateKey }: KeyPair) => ({ publicKey, privateKey: encryptedPrivateKey })

/**
 * A `false` answer fails the first schema and is taken by the second, so the result has both keys
 * as strings either way.
 */
export const UserKeyPairInfo = getWithOwnKey("/v3/user/keyPair/info", read(v.union([storedKeyPair, noKeyPair])))
export const UserKeyPairSet = postWithOwnKey("/v3/user/keyPair/set", keyPair, nothing)
/**
 * Openings of an existing pair send the same private key again, encrypted with the current
 * password's key. UserKeyPairSet is for an account that has no pair yet.
 */
export const UserKeyPairUpdate = postWithOwnKey("/v3/user/keyPair/update", keyPair, nothing)
/**
 * Sends a list and reads one back in the same call. If `keys` comes back empty, completeMasterKeys
 * goes on only for a new account and otherwise throws.
 */
export const UserMasterKeys = postWithOwnKey(
  "/v3/user/masterKeys",
  ({ encryptedMasterKeys }: { encryptedMasterKeys: string }) => ({ masterKeys: encryptedMasterKeys }),
  read(record({ keys: maybeKey }))
)
export const UserGetDEK = getWithOwnKey("/v3/user/dek", read(record({ dek: maybeKey })))
/**
 * Call this only after UserGetDEK has returned no key for a new account, as dataKey does. Data
 * encrypted with an earlier key would be unreadable with another one.
 */
export const UserSetDEK = postWithOwnKey(
  "/v3/user/dek",
  ({ encryptedDEK }: { encryptedDEK: string }) => ({ dek: encryptedDEK }),
  nothing
)
export const UserDidExportMasterKeys = post("/v3/user/didExportMasterKeys", noFields)

export const UserSettings = get("/v3/user/settings", read(settings))
export const UserAccount = get("/v3/user/account", read(account))
/**
 * The answer is typed `unknown`, so callers must check its shape before they use it.
 */
export const UserGDPR = get("/v3/user/gdpr", payload<unknown>)
export const UserAvatar = post("/v3/user/avatar", ({ base64, hash }: { base64: string; hash: string }) => ({
  avatar: base64,
  hash
}))
export const UserSettingsEmailChange = post(
  "/v3/user/settings/email/change",
  fields<Email & { password: string; authVersion: number }>("email", "password", "authVersion")
)
/**
 * The type requires every field, so a caller that changes only the city passes the others too,
 * even those that the account answer lacked.
 */
export const UserPersonalUpdate = post(
  "/v3/user/personal/update",
  fields<PersonalRecord>(
    "city",
    "companyName",
    "country",
    "firstName",
    "lastName",
    "postalCode",
    "street",
    "streetNumber",
    "vatId"
  )
)
/**
 * `masterKeys` replaces the list on the platform, so it must contain the former keys as well.
 * Leaving one out would make the data encrypted with it unreadable.
 */
export const UserSettingsPasswordChange = post(
  "/v3/user/settings/password/change",
  fields<{ password: string; currentPassword: string; authVersion: number; salt: string; masterKeys: string }>(
    "password",
    "currentPassword",
    "authVersion",
    "salt",
    "masterKeys"
  ),
  read(record({ newAPIKey: identifier }))
)
/**
 * An answer without `recoveryKeys` is refused, so a caller never reports success with no keys to
 * show.
 */
export const User2FAEnable = post("/v3/user/2fa/enable", code, read(record({ recoveryKeys: v.string() })))
export const User2FADisable = post("/v3/user/2fa/disable", code)
export const UserVersioning = post("/v3/user/versioning", enabled)
export const UserLoginAlerts = post("/v3/user/loginAlerts", enabled)
export const UserNickname = post("/v3/user/nickname", fields<{ nickname: string }>("nickname"))
export const UserAppearOffline = post("/v3/user/appearOffline", fields<{ appearOffline: boolean }>("appearOffline"))
export const UserProfile = post("/v3/user/profile", fields<{ id: number }>("id"), read(profile))
export const UserLastActiveDesktop = post("/v3/user/lastActive/desktop", fields<{ timestamp: number }>("timestamp"))
export const UserAffiliatePayout = post(
  "/v3/user/affiliate/payout",
  fields<{ method: string; address: string }>("method", "address")
)

/**
 * The code travels as `twoFactorKey` here, while Login sends it as `twoFactorCode`.
 */
export const UserDelete = post(
  "/v3/user/delete",
  ({ twoFactorCode = NO_TWO_FACTOR_CODE }: { twoFactorCode?: string }) => ({ twoFactorKey: twoFactorCode })
)
export const UserDeleteVersions = post("/v3/user/delete/versions", noFields)
export const UserDeleteAll = post("/v3/user/delete/all", noFields)

/** `lastTimestamp` is in seconds. */
export const UserEvents = post(
  "/v3/user/events",
  ({ filter, lastTimestamp }: { filter: string; lastTimestamp: number }) => ({ filter, timestamp: lastTimestamp }),
  answer => events(answer).events
)
/**
 * The answer is the event itself and not a list inside an object, so the schema is applied
 * directly.
 */
export const UserEvent = post("/v3/user/event", item, read(event))

interface LockRequest {
  uuid: string
  type: "acquire" | "refresh" | "release" | "status"
  resource: string
}

/**
 * One schema covers all four request types. Callers read the field that belongs to the type they
 * sent, such as `acquired` after "acquire", and must allow for it being absent.
 */
export const UserLock = post(
  "/v3/user/lock",
  fields<LockRequest>("uuid", "type", "resource"),
  read(
    record({
      acquired: maybe(flag),
      refreshed: maybe(flag),
      released: maybe(flag),
      status: maybe(v.picklist(["held", "free"]))
    })
  )
)
