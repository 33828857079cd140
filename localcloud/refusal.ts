/** The errors that the API can return, by code, each with its HTTP status and the message that the user sees. */
const REFUSALS = {
  api_key_not_found: [401, "API key not found."],
  invalid_api_key: [401, "Invalid API key."],
  two_factor_required: [401, "Please enter your two factor authentication code."],
  wrong_credentials: [401, "Wrong email address or password."],
  wrong_two_factor_code: [401, "Wrong two factor authentication code."],
  wrong_password: [403, "Wrong password."],
  email_not_confirmed: [403, "Please confirm your email address first."],
  email_taken: [409, "This email address is already registered."],
  user_not_found: [404, "There is no user with this email address."],
  file_not_found: [404, "File not found."],
  folder_not_found: [404, "Directory not found."],
  chunk_damaged: [400, "The data was damaged on the way."],
  name_taken: [409, "A file with the same name already exists in this directory."],
  upload_incomplete: [409, "The upload is incomplete."],
  storage_full: [403, "Your storage is full."],
  share_not_found: [404, "This folder is no longer shared with this user."],
  link_not_found: [404, "This link does not exist or has expired."],
  not_found: [404, "Not found."],
  forbidden: [403, "You are not allowed to do this."],
  invalid_request: [400, "Invalid request."]
} as const

type RefusalCode = keyof typeof REFUSALS

/** An event log entry that is written even though the refused request is rolled back. */
interface Attempt {
  account: number
  type: "failedLogin" | "emailChangeAttempt"
}

export class Refusal extends Error {
  readonly status: number

  constructor(
    readonly code: RefusalCode,
    message: string = REFUSALS[code][1],
    readonly attempt?: Attempt
  ) {
    super(message)
    this.status = REFUSALS[code][0]
  }
}

/** Fails the request with an API error and rolls back its changes. */
export function refuse(code: RefusalCode, message?: string, attempt?: Attempt): never {
  throw new Refusal(code, message, attempt)
}

/** Refuses an invalid field. The message names the field but never its value, which may be a secret. */
export function refuseField(name: string, expected: string): never {
  refuse("invalid_request", `Invalid request: "${name}" must be ${expected}.`)
}
