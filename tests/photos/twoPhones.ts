import { readStream, signedIn } from "../sdk/accounts"
import { control, platform } from "../sdk/platform"
import { seededNumbers } from "../sdk/seededNumbers"
import { newPhone, type StoredPhoto } from "./phones"

const FIRST_SHOT = Date.UTC(2020, 0, 1)
const ALBUMS = ["Edited", "Camera", "Trip"]
const ROUNDS = 5

/**
 * Changes the photos of two phones at random while both save them to one folder, over an unreliable network and with
 * phones that are killed. Returns what is wrong in the end.
 */
export async function useTwoPhones(program: string, seed: number): Promise<string[]> {
  const below = seededNumbers(seed)
  const sdk = await signedIn()
  const { email, baseFolderUUID: parent } = sdk.config
  const remote = await sdk.cloud().createDirectory({ name: "Backup", parent })
  const setup = { address: platform.address, sdkConfig: sdk.config, remote, albums: ALBUMS }
  const phones = [await newPhone(program, setup), await newPhone(program, setup)]
  const runTogether = below(2) === 1
  /** The photos that both phones have. */
  const common = new Set<string>()
  let count = 0

  const newPhoto = (filename: string, time: number): StoredPhoto => ({
    id: `asset ${++count}`,
    filename,
    album: ALBUMS[below(ALBUMS.length)] ?? "",
    creationTime: time,
    modificationTime: time,
    versions: [`picture ${count}`]
  })

  function changePhotos(index: number): void {
    const assets = phones[index]?.assets ?? []
    const photo = assets[below(assets.length)]
    const action = below(8)
    if (action < 3 || !photo) {
      // There are so few names and seconds that photos collide. Those of the two phones differ in their milliseconds.
      const milliseconds = 1 + 2 * below(499) + index
      assets.push(newPhoto(`IMG_${below(3)}.jpg`, FIRST_SHOT + below(2) * 1000 + milliseconds))
    } else if (action === 3) {
      const shared = newPhoto(`shared ${count}.jpg`, FIRST_SHOT)
      common.add(shared.versions[0] ?? "")
      for (const { assets } of phones) assets.push({ ...shared, id: `asset ${++count}` })
    } else if (action === 4 && !common.has(photo.versions[0] ?? "")) {
      assets.push({ ...newPhoto(photo.filename, photo.creationTime), album: "Edited" })
    } else if (action === 5) {
      photo.album = ALBUMS[below(ALBUMS.length)] ?? ""
      // Some systems give a moved photo a new id.
      if (below(2) === 1) photo.id = `asset ${++count}`
    } else if (action === 6) {
      assets.splice(assets.indexOf(photo), 1)
    } else if (!common.has(photo.versions[0] ?? "")) {
      photo.versions = [...photo.versions, `edited ${++count}`]
    }
  }

  async function addFaults(): Promise<void> {
    for (const path of ["upload/done", "file/upload/chunk", "*"]) {
      const effects = [{ lose: true }, { cut: true }, { drop: true }]
      if (below(3) === 0) await control("POST", "faults", { path, email, times: 1, do: effects[below(3)] })
    }
  }

  /** Ends the locks of phones that have exited, which would otherwise block the next run for a while. */
  async function freeLocks(): Promise<void> {
    const locks = await control<{ uuid: string; account: number }[]>("GET", "data/locks")
    for (const { uuid, account } of locks) {
      if (account === sdk.config.userId) await control("POST", "data/locks", { uuid, set: { lapses: 0 } })
    }
  }

  for (let round = 0; round < ROUNDS; round++) {
    const runs = phones.map((phone, index) => {
      for (let changes = below(5); changes > 0; changes--) changePhotos(index)
      const killAfter = below(4) > 0 ? below(500) : undefined
      return () => phone.run(killAfter)
    })
    await addFaults()
    if (runTogether) await Promise.all(runs.map(run => run()))
    else {
      for (const run of runs) {
        await run()
        await freeLocks()
      }
    }
    await freeLocks()
  }

  /** Returns the uploads so far and the content of each file. */
  async function driveState() {
    const files = Object.entries(await sdk.cloud().getDirectoryTree({ uuid: remote })).flatMap(([path, item]) =>
      item.type === "file" ? { path, item } : []
    )
    return Promise.all(
      files.map(async ({ path, item }) => {
        const content = await readStream(sdk.cloud().downloadFileToReadableStream(item))
        return { path, uuid: item.uuid, content: content.toString() }
      })
    )
  }

  const runAll = async () => {
    for (const phone of phones) {
      await phone.run()
      await freeLocks()
    }
    return driveState()
  }
  const saved = await runAll()
  const later = await runAll()

  const problems: string[] = []
  const copiesOf = (content: string) => saved.filter(file => file.content === content).length
  for (const { versions, filename } of phones.flatMap(({ assets }) => assets)) {
    if (!versions.some(copiesOf)) problems.push(`${filename} (${versions.join(", ")}) is missing.`)
  }
  for (const content of new Set(saved.map(file => file.content))) {
    // Two phones that list the folder at the same moment may both upload a photo that both have.
    const allowed = runTogether && common.has(content) ? 2 : 1
    if (copiesOf(content) > allowed) problems.push(`"${content}" is there ${copiesOf(content)} times.`)
  }
  const added = later.filter(({ uuid }) => !saved.some(file => file.uuid === uuid))
  for (const { path } of added) problems.push(`A further run uploads ${path}.`)
  return problems
}
