/*
 * Runs transfers in a worker that is built from the source text of one function. `pick` puts files
 * into the page's input, and `run` posts them to the worker with a job and settles when it
 * answers. Uploads are sent in chunks of 1 MiB, and a download writes the last uploaded file to
 * the browser's private file system. The key and the place of that file exist only in the worker,
 * so a download needs an earlier encrypted upload through the same instance.
 */
import type { BrowserContext } from "playwright-core"
import type { OrvexSDK } from "@/sdk"

// The baselines of transfers.bench.ts: the least that a browser has to do to move the same bytes.

interface Job {
  action: "uploadEncrypted" | "downloadEncrypted" | "uploadPlain"
  parent: string
}

/** Opens an empty page of another origin than the app's, and returns a function that runs a job in its worker. */
export async function openBareTransfers(context: BrowserContext, address: string, { config }: OrvexSDK) {
  const page = await context.newPage()
  // Another host name for the same server makes another origin with its own storage, while
  // requests to it remain within the page's origin.
  await page.goto(`${address.replace("127.0.0.1", "localhost")}/metadata.json`)
  await page.setContent("<input type=file multiple>")
  const worker = await page.evaluateHandle(
    code => new Worker(URL.createObjectURL(new Blob([`(${code})()`]))),
    String(bareWorker)
  )
  return {
    pick: (paths: string[]) => page.locator("input").setInputFiles(paths),
    run: (job: Job) =>
      worker.evaluate(
        (worker, job) =>
          new Promise<void>((resolve, reject) => {
            // The worker answers null for success and a text for an error. Each job replaces this
            // handler, so jobs must run one after the other.
            worker.onmessage = ({ data: error }) => (error ? reject(new Error(String(error))) : resolve())
            // The worker was started from a blob address and cannot derive the server's address
            // from its location, so the page passes its origin.
            worker.postMessage({ ...job, origin: location.origin, files: [...document.querySelector("input")!.files!] })
          }),
        { ...job, apiKey: config.apiKey }
      )
  }
}

/** Runs as a worker's whole script, so it can use nothing from this module. */
function bareWorker(): void {
  type Message = Job & { apiKey: string; origin: string; files: File[] }
  const CHUNK = 1024 * 1024
  const aesGcm = { name: "AES-GCM", iv: new Uint8Array(12) }
  // Kept as a promise and awaited at each use. All jobs share this key, so a download can decrypt
  // what an earlier job encrypted.
  const key = crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, ["encrypt", "decrypt"])
  /** The file that was uploaded last. */
  let stored = { place: {}, chunks: 0 }

  onmessage = ({ data }: MessageEvent<Message>) => {
    run(data).then(
      () => postMessage(null),
      error => postMessage(String(error))
    )
  }

  async function run({ action, parent, apiKey, origin, files }: Message): Promise<void> {
    const send = (path: string, query: object, body?: ArrayBuffer | string) =>
      new Promise<ArrayBuffer>((resolve, reject) => {
        const call = new XMLHttpRequest()
        call.open(body ? "POST" : "GET", `${origin}/v3/${path}?${new URLSearchParams({ ...query }).toString()}`)
        call.responseType = "arraybuffer"
        call.setRequestHeader("Authorization", `Bearer ${apiKey}`)
        // This event also follows a network error, where the status is 0, so the promise settles
        // in every case.
        call.onloadend = () =>
          call.status === 200 ? resolve(call.response as ArrayBuffer) : reject(new Error(`${path} failed.`))
        call.send(body)
      })

    async function upload(file: File, isEncrypted: boolean): Promise<void> {
      // A file of 2.5 MiB has three chunks. An empty one has none, so only the final request is
      // sent for it.
      const [uuid, chunks] = [crypto.randomUUID(), Math.ceil(file.size / CHUNK)]
      let fileHash: Promise<unknown> = Promise.resolve()
      await repeat(chunks, 16, async index => {
        let body = await file.slice(index * CHUNK, (index + 1) * CHUNK).arrayBuffer()
        const query = { uuid, index, parent, uploadKey: "key" }
        if (isEncrypted) {
          // The hash of the whole file cannot be spread over several cores.
          await (fileHash = fileHash.then(() => crypto.subtle.digest("SHA-512", body)))
          // The chained digest reads `body` only when its turn comes, so it must have been awaited
          // before the encrypted bytes replace the plain ones here. The hash below covers the
          // encrypted bytes.
          body = await crypto.subtle.encrypt(aesGcm, await key, body)
          const hash = new Uint8Array(await crypto.subtle.digest("SHA-512", body))
          Object.assign(query, { hash: Array.from(hash, byte => byte.toString(16).padStart(2, "0")).join("") })
        }
        const answer = new TextDecoder().decode(await send("file/upload/chunk", query, body))
        // Every answered chunk overwrites this, so if several files are uploaded at once, the last
        // answer decides which one a download fetches.
        stored = { place: { uuid, ...(JSON.parse(answer) as { data: object }).data }, chunks }
      })
      const fields = { name: "name", nameHashed: uuid, size: "size", mime: "mime", metadata: uuid, rm: "rm" }
      await send("upload/done", {}, JSON.stringify({ uuid, ...fields, version: 2, uploadKey: "key", chunks }))
    }

    async function download(): Promise<void> {
      const folder = await navigator.storage.getDirectory()
      const target = await (await folder.getFileHandle("copy", { create: true })).createSyncAccessHandle()
      // The file remains from one download to the next, and a longer former copy would otherwise
      // leave its end behind.
      target.truncate(0)
      await repeat(stored.chunks, 32, async chunk => {
        const body = await send("file/download/chunk", { ...stored.place, chunk })
        // The position follows from the plain chunk size, so chunks may arrive in any order: chunk
        // 2 goes to byte 2,097,152.
        target.write(await crypto.subtle.decrypt(aesGcm, await key, body), { at: chunk * CHUNK })
      })
      target.flush()
      // The handle locks the file, so the next download could not open it without this.
      target.close()
    }

    if (action === "downloadEncrypted") return download()
    // Eight files with 16 chunks each allow up to 128 chunks in progress.
    await repeat(files.length, 8, index => upload(files[index]!, action === "uploadEncrypted"))
  }

  // Runs `step` for 0 to `count` - 1 with a limited number of loops that share one counter.
  // Nothing is awaited between the comparison and the increment, so no index is taken twice. With
  // three steps and 16 loops, three loops take one index each and the others end at once.
  async function repeat(count: number, concurrency: number, step: (index: number) => Promise<void>): Promise<void> {
    let next = 0
    const work = async () => {
      while (next < count) await step(next++)
    }
    await Promise.all(Array.from({ length: concurrency }, work))
  }
}
