/** Returns a client for the local platform's /control endpoints. */
export const controlsOf =
  (address: string) =>
  async <Answer>(method: "GET" | "POST" | "DELETE", path: string, body?: object): Promise<Answer> => {
    const response = await fetch(`${address}/control/${path}`, {
      method,
      ...(body && { headers: { "Content-Type": "application/json" }, body: JSON.stringify(body) })
    })
    const answer = (await response.json()) as { data: Answer; error?: { message: string } }
    if (answer.error) throw new Error(answer.error.message)
    return answer.data
  }

/** Returns how many requests the platform has received for a path so far. The path may end in "*". */
export const countRequests = async (control: ReturnType<typeof controlsOf>, path: string): Promise<number> =>
  (await control<{ requests: unknown[] }>("GET", `requests?path=${path}`)).requests.length
