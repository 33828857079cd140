/*
 * Runs the one workload that the command line names and writes its result to standard output.
 * `store` creates an account with a file and prints both as JSON, which a later process takes as
 * its argument for `upload`, `download` or `stream` and answers with its peak memory. `times`
 * instead prints each comparison as soon as it is finished. The host must be set and the folder
 * must exist before a workload starts, so both happen at the top level.
 */
import { createDecipheriv, hkdfSync, randomBytes, randomUUID } from "node:crypto"
import { mkdir, open, rm } from "node:fs/promises"
import { join } from "node:path"
import { performance } from "node:perf_hooks"
import { filledFolder, forEachConcurrently } from "./filledFolder"
import type { OrvexSDK, SDKConfig } from "@/sdk"
import type { CloudFile } from "@/sdk/cloud/records"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"

// The workloads that drive.bench.mjs runs in child processes. Usage: driveWork ADDRESS FOLDER WORKLOAD ARGUMENT

const [address = "", folder = "", workload = "", what = ""] = process.argv.slice(2)
const MiB = 1024 * 1024
const ROUNDS = 5

setHost(nodeHost({ address, folder }))
await mkdir(folder, { recursive: true })
/**
 * Loaded dynamically, because static imports run before the `setHost` call above, wherever they
 * stand.
 */
const { OrvexSDK: SDK } = await import("@/sdk")

/**
 * Passes from one process to another as JSON, so its values must survive that round trip. With
 * `config` included, the next process needs neither to register nor to log in.
 */
interface Stored {
  config: SDKConfig
  source: string
  file: CloudFile
}

/**
 * The entries are functions, so only the chosen one runs. This matters because `peak` parses
 * `what`, which is absent for `times` and a plain number for `store`.
 */
const workloads: Record<string, () => Promise<string | number>> = {
  async times() {
    await transfers()
    await listings()
    return ""
  },
  store: async () => JSON.stringify(await stored(Number(what))),
  upload: () => peak(({ cloud, source, parent }) => cloud.uploadLocalFile({ source, parent })),
  download: () => peak(({ cloud, file }) => cloud.downloadFileToLocal({ ...file, to: join(folder, "copy") })),
  stream: () =>
    peak(async ({ cloud, file }) => {
      // Each piece is dropped after one access. Collecting the pieces would add the whole file to
      // the peak.
      for await (const piece of cloud.downloadFileToReadableStream(file)) piece.at(0)
    })
}
// An unknown name finds no entry and prints an empty text.
process.stdout.write(String((await workloads[workload]?.()) ?? ""))
// Exit explicitly, because the drive lock and open connections would keep the process alive.
process.exit()

async function signedIn(): Promise<OrvexSDK> {
  const sdk = new SDK()
  const credentials = { email: `${randomUUID()}@example.test`, password: "correct horse" }
  await sdk.register(credentials)
  await sdk.login(credentials)
  return sdk
}

async function stored(mebibytes: number): Promise<Stored> {
  const sdk = await signedIn()
  const source = join(folder, randomUUID())
  const local = await open(source, "w")
  // Writes a new random MiB at a time, so the content never has to be in memory as a whole.
  for (let written = 0; written < mebibytes; written++) await local.write(randomBytes(MiB))
  await local.close()
  const file = await sdk.cloud().uploadLocalFile({ source, parent: sdk.config.baseFolderUUID })
  return { config: sdk.config, source, file }
}

type Cloud = ReturnType<OrvexSDK["cloud"]>

/** Runs a transfer and returns the peak memory use of this process in MiB. */
async function peak(
  transfer: (of: { cloud: Cloud; parent: string; source: string; file: CloudFile }) => Promise<unknown>
): Promise<number> {
  // `what` must be the output of an earlier `store` run, whose source file must still be in place
  // for an upload.
  const { config, source, file } = JSON.parse(what) as Stored
  await transfer({ cloud: new SDK(config).cloud(), parent: config.baseFolderUUID, source, file })
  // `maxRSS` is the highest value since the process started, in KiB: 204,800 becomes 200 MiB. It
  // includes the start of Node and the loading of the SDK.
  return process.resourceUsage().maxRSS / 1024
}

type Work = () => Promise<unknown>

/** Prints the ratio of two workloads' times. They alternate, so that background load affects both equally. */
async function compare(title: string, limit: number, work: Work, bare: Work): Promise<void> {
  const times = { work: [] as number[], bare: [] as number[] }
  // These first runs are not recorded, so that compiling code and opening connections do not
  // distort the first round.
  await work()
  await bare()
  for (let round = 0; round < ROUNDS; round++) {
    times.work.push(await timed(work))
    times.bare.push(await timed(bare))
  }
  // Medians of 300 ms and 120 ms print as 2.50 times. The limit is printed for comparison only and
  // does not change the exit code.
  const ratio = median(times.work) / median(times.bare)
  process.stdout.write(`${title}: ${ratio.toFixed(2)} times (limit ${limit})\n`)
}

async function timed(work: Work): Promise<number> {
  const start = performance.now()
  await work()
  return performance.now() - start
}

function median(values: number[]): number {
  // Sorts the caller's array in place, with a numeric comparison because the default one compares
  // text. Five values give the one at index 2, an even count gives the upper of the middle two,
  // and an empty array gives 0.
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0
}

async function transfers(): Promise<void> {
  const { config, source, file } = await stored(256)
  const sdk = new SDK(config)
  const { baseFolderUUID: parent } = config
  // Prepared before the timing starts, so that the baseline measures sending and not the
  // generation of random data. This keeps about 256 MiB in memory.
  const chunks = Array.from({ length: 256 }, () => new Uint8Array(randomBytes(MiB + 28)))

  await compare(
    "upload of 256 MiB from disk, to its chunks alone",
    3,
    () => sdk.cloud().uploadLocalFile({ source, parent }),
    async () => {
      const chunk = { uuid: randomUUID(), uploadKey: "k".repeat(32), parent }
      const send = sdk.api(3).file().upload().chunk().buffer
      await forEachConcurrently(16, chunks.entries(), ([index, buffer]) => send({ ...chunk, index, buffer }))
    }
  )

  const to = join(folder, "copy")
  await compare(
    "download of 256 MiB to disk, to its chunks alone",
    2,
    () => sdk.cloud().downloadFileToLocal({ ...file, to }),
    async () => {
      const local = await open(to, "w")
      const fetch = sdk.api(3).file().download().chunk().buffer
      await forEachConcurrently(32, chunks.keys(), async chunk => {
        await local.write(await fetch({ ...file, chunk }), 0, MiB, chunk * MiB)
      })
      await local.sync()
      await local.close()
    }
  )
  await rm(to)
}

async function listings(): Promise<void> {
  const sdk = await signedIn()
  const [few, many] = [await filledFolder(sdk, 1000), await filledFolder(sdk, 10_000)]
  const cloud = sdk.cloud()
  // Has to repeat the derivation that sealed the records, since `opened` fails on any other key.
  // It stays outside the timed work.
  const key = Buffer.from(hkdfSync("sha256", sdk.config.masterKeys[0] ?? "", "", "orvex text 1", 32))

  await compare(
    "10,000 files listed, to the bare request and openings",
    4,
    () => cloud.listDirectory({ uuid: many }),
    async () => {
      const { uploads } = await sdk.api(3).dir().content({ uuid: many })
      return uploads.map(({ metadata }) => JSON.parse(opened(key, metadata)) as unknown)
    }
  )
  const list = (uuid: string) => () => cloud.listDirectory({ uuid })
  const tree = (uuid: string) => () => cloud.getDirectoryTree({ uuid })
  // Ten times the files should take about ten times as long. A limit of 20 leaves room for noise,
  // while quadratic growth would come close to 100.
  await compare("10,000 files listed, to 1,000", 20, list(many), list(few))
  await compare("a tree of 10,000 files, to 1,000", 20, tree(many), tree(few))

  const receiver = await signedIn()
  const directories = [{ uuid: many, metadata: { name: "many" } }]
  // Sharing has to be complete before the comparison, whose two sides then list the same folder as
  // receiver and as owner.
  await cloud.shareItemsToUser({ files: [], directories, email: receiver.config.email })
  const shared = () => receiver.cloud().listDirectorySharedIn({ uuid: many })
  await compare("10,000 files of somebody else, to own ones", 2, shared, list(many))
}

/**
 * Cuts the sealed text into its parts. A record of 40 bytes arrives as 95 characters: 3 of prefix
 * and 92 of base64, which hold 12 bytes of nonce, 40 of ciphertext and 16 of tag.
 */
function opened(key: Buffer, sealed: string): string {
  const bytes = Buffer.from(sealed.slice(3), "base64")
  const decipher = createDecipheriv("aes-256-gcm", key, bytes.subarray(0, 12))
  decipher.setAuthTag(bytes.subarray(-16))
  return decipher.update(bytes.subarray(12, -16), undefined, "utf8") + decipher.final("utf8")
}
