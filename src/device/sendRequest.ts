/*
 * Wraps one `XMLHttpRequest` in a promise that resolves for any HTTP status and rejects on a
 * network failure or an abort.
 */
import type { HttpRequest, HttpResponse } from "../sdk/host"

type Request = Omit<HttpRequest, "body"> & { body?: HttpRequest["body"] | Blob }

/** The SDK's HTTP transport. It uses XMLHttpRequest because `fetch` does not report upload progress. */
export const sendRequest = ({ method, url, headers, body, signal, onMoved }: Request): Promise<HttpResponse> =>
  new Promise((resolve, reject) => {
    const call = new XMLHttpRequest()
    const stop = () => call.abort()
    const fail = () => reject(new Error("The request failed."))
    let sent = 0
    let received = 0
    call.open(method, url)
    call.responseType = "arraybuffer"
    for (const [name, value] of Object.entries(headers)) call.setRequestHeader(name, value)
    // `loaded` is a running total, but `onMoved` receives increments: totals of 100 and then 250
    // are reported as 100 and 150.
    call.upload.onprogress = ({ loaded }) => {
      onMoved?.(loaded - sent, 0)
      sent = loaded
    }
    call.onprogress = ({ loaded }) => {
      onMoved?.(0, loaded - received)
      received = loaded
    }
    call.onload = () =>
      resolve({
        status: call.status,
        contentType: call.getResponseHeader("Content-Type") ?? "",
        body: new Uint8Array(call.response as ArrayBuffer)
      })
    call.onerror = fail
    call.onabort = fail
    // Runs after success, failure and abort alike, so a long-lived signal does not keep finished
    // calls.
    call.onloadend = () => signal.removeEventListener("abort", stop)
    signal.addEventListener("abort", stop)
    call.send(body)
    // A signal that is already aborted fires no event. Aborting before `send` would fire none
    // either, leaving the promise pending.
    if (signal.aborted) stop()
  })
