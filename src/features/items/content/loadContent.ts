import { getNetInfoState } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { isStreamURL, renewStreamURL } from "@/core/worker/streamURL"
import { request, SizeLimitError, TimeoutError } from "@/device/request"

const TIMEOUT_MS = 60_000

export interface ContentParams {
  url: string
  /** The largest content to load, in bytes. */
  maxSize: number
}

/** The whole content of a drive file or a remote document. */
export const loadContent = ({ url, maxSize }: ContentParams): Promise<Uint8Array> =>
  readSource(url, async (address, signal) => {
    const { status, bytes } = await request(address, { timeout: TIMEOUT_MS, maxBytes: maxSize, signal })
    if (status !== 200) throw new Error(`The server answered with status ${status}.`)
    return bytes
  })

/**
 * Runs `read` on the address at which `url` is served now. An outage fails with a `ConnectionError`, which queries retry.
 * Any other failure is final and gets a text for the user: the original message may contain the address, and so the file's
 * key.
 */
export async function readSource<T>(
  url: string,
  read: (address: string, signal: AbortSignal) => Promise<T>
): Promise<T> {
  const isStream = isStreamURL(url)
  if (isStream) await nodeWorker.start()
  const address = renewStreamURL(nodeWorker.httpServer.getState(), url)
  if (address === null) throw new ConnectionError()

  // Abort when the stream server changes, because the stream of a worker that has died neither ends nor fails.
  const serverGone = new AbortController()
  const unsubscribe = nodeWorker.httpServer.subscribe(server => {
    if (renewStreamURL(server, url) !== address) serverGone.abort()
  })
  try {
    return await read(address, serverGone.signal)
  } catch (error) {
    if (error instanceof SizeLimitError) throw error
    const isOutage =
      error instanceof TimeoutError ||
      !(await getNetInfoState()).hasInternet ||
      (isStream && !(await nodeWorker.httpServerAlive())) ||
      serverGone.signal.aborted
    throw isOutage ? new ConnectionError() : new Error(translateMemoized("gallery.noPreviewAvailable"))
  } finally {
    unsubscribe()
  }
}
