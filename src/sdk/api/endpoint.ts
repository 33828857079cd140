import type { APIClient } from "./apiClient"

/** One endpoint of the platform. Keeps nothing but the client, so one object serves any number of requests. */
export interface Endpoint<Params extends unknown[], Answer> {
  readonly apiClient: APIClient
  fetch(...params: Params): Promise<Answer>
}

export type EndpointClass<Params extends unknown[], Answer> = new (options: {
  apiClient: APIClient
}) => Endpoint<Params, Answer>

type Body<Params extends unknown[]> = (...params: Params) => object
type Read<Answer> = (payload: unknown) => Answer

/** A login asks for the new account with the key that it has just received. */
export interface OwnKey {
  apiKey?: string
}

export const endpoint = <Params extends unknown[], Answer>(
  send: (client: APIClient, ...params: Params) => Promise<Answer>
): EndpointClass<Params, Answer> =>
  class implements Endpoint<Params, Answer> {
    readonly apiClient: APIClient

    constructor({ apiClient }: { apiClient: APIClient }) {
      this.apiClient = apiClient
    }

    // Asynchronous, so that a missing record rejects like every other failure.
    async fetch(...params: Params): Promise<Answer> {
      return send(this.apiClient, ...params)
    }
  }

/** Without `read` the answer is nothing, whatever the platform sends. */
export function post<Params extends unknown[]>(path: string, body: Body<Params>): EndpointClass<Params, void>
export function post<Params extends unknown[], Answer>(
  path: string,
  body: Body<Params>,
  read: Read<Answer>
): EndpointClass<Params, Answer>
export function post<Params extends unknown[]>(path: string, body: Body<Params>, read: Read<unknown> = nothing) {
  return endpoint(async (client, ...params: Params) =>
    read(await client.request({ method: "POST", endpoint: path, data: body(...params) }))
  )
}

export const get = <Answer>(path: string, read: Read<Answer>) =>
  endpoint(async client => read(await client.request({ method: "GET", endpoint: path })))

export const postWithOwnKey = <Params, Answer>(path: string, body: Body<[Params]>, read: Read<Answer>) =>
  endpoint(async (client, params: Params & OwnKey) =>
    read(await client.request({ method: "POST", endpoint: path, data: body(params), apiKey: params.apiKey }))
  )

export const getWithOwnKey = <Answer>(path: string, read: Read<Answer>) =>
  endpoint(async (client, { apiKey }: OwnKey = {}) =>
    read(await client.request({ method: "GET", endpoint: path, apiKey }))
  )

/** Takes the named fields. Passing on whatever comes in would one day send a folder's name in clear. */
export const fields =
  <Params extends object>(...names: (keyof Params)[]) =>
  (params: Params): object =>
    Object.fromEntries(names.map(name => [name, params[name]]))

/** Most requests only name the thing that they are about. */
export interface Item {
  uuid: string
}
export const item = fields<Item>("uuid")

/** `payload<Answer>` reads an answer whose fields are those that the platform promises. */
export const payload = <Answer>(answer: unknown): Answer => answer as Answer
export const nothing = (): void => {}
