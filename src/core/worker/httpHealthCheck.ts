import { request, type RequestOptions } from "@/device/request"

/** Returns whether a server responds with the expected status in time. Never rejects. */
export async function httpHealthCheck({
  url,
  expectedStatusCode = 200,
  timeout = 5000,
  ...options
}: Omit<RequestOptions, "timeout"> & { url: string; expectedStatusCode?: number; timeout?: number }): Promise<boolean> {
  try {
    return (await request(url, { ...options, timeout })).status === expectedStatusCode
  } catch {
    return false
  }
}
