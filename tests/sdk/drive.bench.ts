/*
 * Compares the SDK's transfers and listings with hand-written versions that do only the necessary
 * work. The module's top level prepares everything before the first test: it starts the platform,
 * sets the host, loads the SDK, signs in and stores a 256 MiB file. The tests share that account,
 * file and temporary folder. Peak memory is taken from child processes, which receive their job as
 * one JSON argument.
 */
import { execFile } from "node:child_process"
import { createDecipheriv, hkdfSync, randomBytes, randomUUID } from "node:crypto"
import { mkdtemp, open, rm, writeFile } from "node:fs/promises"
import { Agent, request } from "node:http"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { promisify } from "node:util"
import { build } from "esbuild"
import { afterAll, test } from "vitest"
import { compare, report, timed } from "../measure"
import { startPlatformProcess } from "../serverProcess"
import { filledFolder, forEachConcurrently } from "./filledFolder"
import type { Job } from "./peakMemory"
import type { OrvexSDK } from "@/sdk"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"

// Measures the SDK's overhead in transfers and listings in Node, and its peak memory use.

const MiB = 1024 * 1024

const platform = await startPlatformProcess()
const { address } = platform
const folder = await mkdtemp(join(tmpdir(), "orvex-drive-bench-"))
afterAll(() => Promise.all([platform.close(), rm(folder, { recursive: true, force: true })]))

setHost(nodeHost({ address, folder }))
/**
 * A static import would be evaluated before this module's body, and thus before `setHost`. The
 * import at the top is a type import, which loads nothing.
 */
const { OrvexSDK: SDK } = await import("@/sdk")
const sdk = await signedIn()
const cloud = sdk.cloud()
const parent = sdk.config.baseFolderUUID
const small = await store(256)

test("uploading", async () => {
  const body = randomBytes(MiB + 28)
  const agent = new Agent({ keepAlive: true })
  const headers = { Authorization: `Bearer ${sdk.config.apiKey}` }
  // The SDK's own request for a chunk hashes it, so the baseline sends the request by hand.
  const send = (uuid: string, index: number) =>
    new Promise<void>((resolve, reject) => {
      const query = new URLSearchParams({ uuid, parent, index: String(index), uploadKey: "key" })
      const sent = request(
        `${address}/v3/file/upload/chunk?${query.toString()}`,
        { method: "POST", agent, headers },
        response => {
          // Draining the body is necessary even though nobody reads it: without it, `end` would
          // not fire and the agent could not reuse the connection. After a rejection, the later
          // `resolve` has no effect.
          if (response.statusCode !== 200) reject(new Error("The platform refused a chunk."))
          response.resume().on("end", resolve)
        }
      )
      sent.on("error", reject).end(body)
    })
  await compare("Uploading 256 MiB in Node, against plain chunks", {
    limit: 4.5,
    measured: timed(() => cloud.uploadLocalFile({ source: small.source, parent, name: "again" })),
    baseline: timed(() => {
      // A new UUID in each round makes it a separate upload. All 256 chunks send the same `body`,
      // so producing data costs the baseline no time.
      const uuid = randomUUID()
      return forEachConcurrently(16, Array(256).keys(), index => send(uuid, index))
    }),
    rounds: 3,
    warmUps: 0
  })
})

test("downloading", async () => {
  const { file } = small
  const to = join(folder, "copy")
  async function plainChunks(): Promise<void> {
    const local = await open(to, "w")
    const fetch = sdk.api(3).file().download().chunk().buffer
    await forEachConcurrently(32, Array(file.chunks).keys(), async chunk => {
      // Writing by position lets the chunks finish in any order: chunk 3 goes to byte 3,145,728.
      // Exactly one MiB is written per chunk, so neighbours do not overlap.
      await local.write(await fetch({ ...file, chunk }), 0, MiB, chunk * MiB)
    })
    await local.sync()
    await local.close()
  }
  await compare("Downloading 256 MiB in Node, against plain chunks", {
    limit: 2,
    measured: timed(() => cloud.downloadFileToLocal({ ...file, to })),
    baseline: timed(plainChunks),
    rounds: 3,
    warmUps: 0
  })
})

test("peak memory", async () => {
  const program = join(import.meta.dirname, "../../.cache/peakMemory.mjs")
  await build({
    entryPoints: [join(import.meta.dirname, "peakMemory.ts")],
    outfile: program,
    bundle: true,
    packages: "external",
    platform: "node",
    format: "esm"
  })
  const large = await store(1024)
  for (const direction of ["upload", "download", "stream"] as const) {
    const peak = async (stored: typeof small) => {
      const job: Job = { direction, address, config: sdk.config, ...stored }
      // The child prints one number. If it exits with another code than 0, `execFile` rejects and
      // the test fails.
      return Number((await promisify(execFile)(process.execPath, [program, JSON.stringify(job)])).stdout)
    }
    // The subtraction removes what a process needs regardless of the file's size. With peaks of
    // 250 for the large file and 210 for the small one, 40 is reported.
    const more = Math.round((await peak(large)) - (await peak(small)))
    report(`MiB of memory for the ${direction} of 1 GiB in Node, above 256 MiB`, more, 64)
  }
})

test("listing", async () => {
  const [few, many] = [await filledFolder(sdk, 1000), await filledFolder(sdk, 10_000)]
  // Derived once, outside the timed work. The input, label and length must match how the metadata
  // was sealed, or `decrypt` throws at its first record.
  const key = Buffer.from(hkdfSync("sha256", sdk.config.masterKeys[0] ?? "", "", "orvex text 1", 32))
  const list = (uuid: string) => timed(() => cloud.listDirectory({ uuid }))
  const tree = (uuid: string) => timed(() => cloud.getDirectoryTree({ uuid }))
  const plainList = timed(async () => {
    // The baseline requests the same folder and opens and parses each record, so the ratio shows
    // what `listDirectory` adds to that.
    const { uploads } = await sdk.api(3).dir().content({ uuid: many })
    return uploads.map(({ metadata }) => JSON.parse(decrypt(key, metadata)) as unknown)
  })
  const rounds = 3
  await compare("Listing 10,000 files, against the request and AES-GCM alone", {
    limit: 4,
    measured: list(many),
    baseline: plainList,
    rounds
  })
  await compare("Listing 10,000 files, against 1,000", { limit: 20, measured: list(many), baseline: list(few), rounds })
  await compare("A tree of 10,000 files, against 1,000", {
    limit: 20,
    measured: tree(many),
    baseline: tree(few),
    rounds
  })

  const receiver = await signedIn()
  const directories = [{ uuid: many, metadata: { name: "many" } }]
  // The receiver gets the very folder that the baseline lists for its owner, so both sides of the
  // comparison cover the same 10,000 files.
  await cloud.shareItemsToUser({ files: [], directories, email: receiver.config.email })
  const shared = timed(() => receiver.cloud().listDirectorySharedIn({ uuid: many }))
  await compare("Listing 10,000 shared files, against own ones", {
    limit: 2,
    measured: shared,
    baseline: list(many),
    rounds
  })
})

/**
 * The random address gives every call its own account. Callers read `config` right away, so the
 * login has to finish before the SDK is returned.
 */
async function signedIn(): Promise<OrvexSDK> {
  const sdk = new SDK()
  const credentials = { email: `${randomUUID()}@example.test`, password: "correct horse" }
  await sdk.register(credentials)
  await sdk.login(credentials)
  return sdk
}

/** Writes a local file and uploads it. */
async function store(mebibytes: number): Promise<Pick<Job, "source" | "file">> {
  const source = join(folder, randomUUID())
  // The array holds many references to one random MiB, so even the 1 GiB file needs only a single
  // MiB of content in memory.
  await writeFile(source, Array<Buffer>(mebibytes).fill(randomBytes(MiB)))
  return { source, file: await cloud.uploadLocalFile({ source, parent }) }
}

/**
 * Expects three characters of prefix and then base64 of a 12-byte nonce, the ciphertext and a
 * 16-byte tag. `final` throws if the tag does not match, so a wrong key cannot yield wrong text.
 */
function decrypt(key: Buffer, sealed: string): string {
  const bytes = Buffer.from(sealed.slice(3), "base64")
  const decipher = createDecipheriv("aes-256-gcm", key, bytes.subarray(0, 12))
  decipher.setAuthTag(bytes.subarray(-16))
  return decipher.update(bytes.subarray(12, -16), undefined, "utf8") + decipher.final("utf8")
}
