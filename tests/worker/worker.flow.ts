/*
 * Drives the worker client in a browser page through whole-folder transfers, streaming and sudden
 * stops of the worker. Steps run inside the page through `page.evaluate` and leave state for later
 * steps on `app`, which a reload wipes. The tests share one page, account and device storage, so
 * files from earlier tests are still there. Both crash tests follow one path: slow the transfers
 * down, wait until all have started, stop the worker, then compare with the state before.
 */
import type { Page } from "playwright-core"
import { afterAll, beforeAll, expect, test } from "vitest"
import { controlsOf } from "../control"
import { type DeviceFlow, openDevice } from "../device/openDevice"

/**
 * Functions given to `page.evaluate` run in the browser and can't see this constant, so sizes are
 * passed in as arguments.
 */
const MiB = 1024 * 1024

let flow: DeviceFlow
let page: Page

beforeAll(async () => {
  flow = await openDevice("tests/worker/page.ts", "src/worker/main.web.ts")
  page = await flow.open()
  await signIn()
})
afterAll(() => flow.close())

/** Signs in, registering the account first if necessary. */
const signIn = () =>
  page.evaluate(async () => {
    const account = { email: "ada@example.test", password: "Grüße" }
    // `signIn` runs again after a reload, when the account already exists, so a failure here is
    // ignored. If there is no usable account, the login below fails instead.
    await app.worker.proxy("register", account).catch(() => {})
    app.config = await app.worker.proxy("login", { ...account, twoFactorCode: "ZZZZZZ" })
    await app.worker.proxy("reinitSDK", { sdkConfig: app.config, tmpPath: "/cache" })
  })

test("a folder is uploaded and downloaded again, and its video keeps playing during server health checks", async () => {
  const found = await page.evaluate(async size => {
    const { files } = device
    // `100%25` is the literal folder name. It has to come through upload, listing and download
    // without being decoded to `100%`.
    await files.write("/documents/Trip/100%25/film.mp4", new Uint8Array(size).fill(7))
    await files.write("/documents/Trip/ä.txt", "sea")
    await app.upload("uploadDirectory", "file:///documents/Trip", "Trip")
    const [trip] = await app.list(app.config.baseFolderUUID)
    const copy = { id: "copy", uuid: trip?.uuid ?? "", destination: "/documents/copy", size, name: "Trip" }
    await app.worker.proxy("downloadDirectory", copy)
    const tree = await app.worker.proxy("getDirectoryTree", { uuid: copy.uuid, type: "normal" })
    const film = tree["/100%25/film.mp4"]
    const address = film?.type === "file" && app.worker.buildStreamURL(film)
    const reader = (await fetch(address || "")).body?.getReader()
    let played = 0
    for (let piece = await reader?.read(); piece && !piece.done; piece = await reader?.read()) {
      // Asks for a restart after each piece that begins within the first 3 MiB, while the response
      // is still being read. A restart that cut the connection would leave `played` short of 8
      // MiB, and one that moved the server would change the address compared below.
      if (played < 3 * 1024 * 1024) app.worker.setHTTPServer(await app.worker.proxy("restartHTTPServer"))
      played += piece.value.length
    }
    return {
      copied: [await files.size("/documents/copy/100%25/film.mp4"), await files.text("/documents/copy/ä.txt")],
      played,
      sameAddress: address === (film?.type === "file" && app.worker.buildStreamURL(film))
    }
  }, 8 * MiB)
  expect(found).toEqual({ copied: [8 * MiB, "sea"], played: 8 * MiB, sameAddress: true })
})

/** Lists the files and folders that are still being written. */
const unfinished = () =>
  page.evaluate(async () => [
    ...(await device.files.list("/.unfinished")),
    ...(await device.files.list("/cache/orvex-sdk"))
  ])

/** The ways in which the worker can stop in the middle of a transfer. */
const crashes = {
  "is killed": async () => {
    await page.workers()[0]?.evaluate(() => self.close())
    // Closing the worker leaves the page alive, so the promise kept in `app.ended` can still be
    // read. All three transfers must have been rejected rather than left hanging.
    expect(await page.evaluate(() => app.ended)).toEqual(Array(3).fill("ConnectionError"))
    // Partial files are expected at this point, which shows that the worker was stopped in the
    // middle of writing.
    expect(await unfinished()).not.toEqual([])
  },
  "goes with its page": async () => {
    await page.reload()
    // The reload discards `app`, and `signIn` can't run until the page's script has set it again.
    await page.waitForFunction(() => "app" in globalThis)
    await signIn()
    // Polled, because the leftovers may disappear only some time after signing in.
    await expect.poll(unfinished).toEqual([])
  }
}
for (const [death, die] of Object.entries(crashes)) {
  test(`a worker that ${death} leaves no partial file, and its replacement continues with the same account`, async () => {
    // The names are read after the upload, so the comparison also holds in the second round, when
    // the account already has files from the first.
    const before = await page.evaluate(async size => {
      await device.files.write("/documents/large.bin", new Uint8Array(size))
      await device.files.write("/documents/former.bin", "former")
      await app.upload("uploadFile", "/documents/large.bin", "large.bin")
      return (await app.list(app.config.baseFolderUUID)).map(({ name }) => name).sort()
    }, 20 * MiB)
    const control = controlsOf(flow.address)
    // The delay keeps the transfers running long enough to be interrupted. It is set after
    // `large.bin` has been uploaded, so that upload isn't slowed.
    await control("POST", "faults", { path: "file/*", times: 0, do: { delay: 1000 } })
    await page.evaluate(async () => {
      const file = (await app.list(app.config.baseFolderUUID)).find(({ name }) => name === "large.bin")
      if (file?.type !== "file") throw new Error("This file is missing.")
      const calls = [
        app.upload("uploadFile", "/documents/large.bin", "half.bin"),
        app.worker.proxy("downloadFile", { ...file, id: "file", destination: "/documents/former.bin" }),
        app.worker.proxy("downloadDirectory", {
          id: "folder",
          uuid: file.parent,
          destination: "/documents/all",
          size: file.size,
          name: "All"
        })
      ]
      // Each rejection becomes its error name, so one failure doesn't hide the others. The promise
      // is stored and not awaited, since the worker has to stop while it is pending.
      app.ended = Promise.all(
        calls.map(call =>
          call.then(
            () => "done",
            ({ name }: Error) => name
          )
        )
      )
      // Checks every 50 ms until three transfers are under way. Without this wait, the worker
      // could stop before some of them had begun.
      for (let started = 0; started < 3;) {
        await new Promise(resolve => setTimeout(resolve, 50))
        started = (await app.worker.proxy("fetchTransfers")).transfers.filter(({ state }) => state === "started").length
      }
    })
    await die()
    await control("DELETE", "faults")

    const after = await page.evaluate(async () => ({
      names: (await app.list(app.config.baseFolderUUID)).map(({ name }) => name).sort(),
      former: await device.files.text("/documents/former.bin"),
      folder: await device.files.exists("/documents/all")
    }))
    // `half.bin` must not be listed, the old content of `former.bin` must have survived the
    // interrupted download over it, and no part of the folder may show at its destination.
    expect(after).toEqual({ names: before, former: "former", folder: false })
  })
}
