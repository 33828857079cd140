import type { APIClient } from "./apiClient"

/** One endpoint of the platform. It is stateless, so one object can serve concurrent requests. */
export interface Endpoint<Params extends unknown[], Answer> {
  readonly apiClient: APIClient
  fetch(...params: Params): Promise<Answer>
}

export type EndpointClass<Params extends unknown[], Answer> = new (options: {
  apiClient: APIClient
}) => Endpoint<Params, Answer>

type Body<Params extends unknown[]> = (...params: Params) => object
type Read<Answer> = (payload: unknown) => Answer

/** Overrides the configured API key. A login uses this to send the key it has just received. */
interface OwnKey {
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

    // This method is async, so that missing parameters cause a rejection instead of a synchronous throw.
    async fetch(...params: Params): Promise<Answer> {
      return send(this.apiClient, ...params)
    }
  }

/** Defines a POST endpoint. Without `read`, the response's payload is ignored. */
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

/**
 * Builds a request body from the named fields only, so that an extra property such as a plaintext name is never sent.
 */
export const fields =
  <Params extends object>(...names: (keyof Params)[]) =>
  (params: Params): object =>
    Object.fromEntries(names.map(name => [name, params[name]]))

/** The parameters of the many requests that take only a uuid. */
export interface Item {
  uuid: string
}
export const item = fields<Item>("uuid")

/** Casts a response's payload to the given type without validating it. */
export const payload = <Answer>(answer: unknown): Answer => answer as Answer
export const nothing = (): void => {}
