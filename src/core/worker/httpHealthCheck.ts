import { request, type RequestOptions } from "@/device/request"

/** Whether a server gives the expected answer in time. Never fails. */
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
