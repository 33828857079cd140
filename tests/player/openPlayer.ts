import { randomUUID } from "node:crypto"
import type { CDPSession, Page } from "playwright-core"
import { openApp, type Options } from "../flow"
import { elsewhere, register, signIn } from "../people"
import type { Playlist, PlaylistFile } from "@/features/player/playlists/playlistSchema"

declare global {
  interface Window {
    /** What the tests observe of the page's audio. */
    music: {
      element?: HTMLAudioElement
      /** The titles that have started to sound, in order. */
      heard: string[]
      systemButtons: Partial<Record<MediaSessionAction, () => void>>
    }
  }
}

export type PlayerFlow = Awaited<ReturnType<typeof openPlayer>>

/** Opens the app as a new user, with a second device for the same account. */
export async function openPlayer(options?: Options) {
  const flow = await openApp(options)
  const { page, context, address } = flow
  await context.addInitScript(observeMusic)
  await page.reload()
  const user = await register(flow)
  const device = await elsewhere(flow, user)
  await device.user().didExportMasterKeys()
  await signIn(flow, user)

  const cloud = device.cloud()
  const upload = (name: string, content: string | Uint8Array, parent = device.config.baseFolderUUID) =>
    cloud.uploadLocalFileStream({ source: new Blob([Buffer.from(content)]).stream(), parent, name })
  const playlistsFolder = async () => {
    const parent = await cloud.createDirectory({ parent: device.config.baseFolderUUID, name: ".orvex" })
    return cloud.createDirectory({ parent, name: "playlists" })
  }

  return {
    ...flow,
    user,
    device,
    upload,
    playlistsFolder,
    /** Uploads audio files, given by name, and returns them as playlist entries. */
    async storeTracks(contents: Record<string, Uint8Array>): Promise<PlaylistFile[]> {
      const tracks: PlaylistFile[] = []
      for (const [name, content] of Object.entries(contents)) {
        const { uuid, mime, size, bucket, key, version, chunks, region } = await upload(name, content)
        tracks.push({ uuid, name, mime, size, bucket, key, version, chunks, region, playlist: "" })
      }
      return tracks
    },
    async storePlaylist(name: string, tracks: PlaylistFile[]): Promise<void> {
      const uuid = randomUUID()
      const files = tracks.map(track => ({ ...track, playlist: uuid }))
      const playlist: Playlist = { name, uuid, created: Date.now(), updated: Date.now(), files }
      await upload(`${uuid}.json`, JSON.stringify(playlist), await playlistsFolder())
    },
    /** The names of the tracks in each playlist, as the second device reads them from the drive. */
    storedPlaylists: async (): Promise<Record<string, string[]>> => {
      const playlists: Record<string, string[]> = {}
      for (const item of await cloud.listDirectory({ uuid: await playlistsFolder() })) {
        if (item.type !== "file") continue
        const { uuid, name, files } = (await new Response(cloud.downloadFileToReadableStream(item)).json()) as Playlist
        if (item.name === `${uuid}.json`) playlists[name] = files.map(file => file.name)
      }
      return playlists
    },
    /** Restarts the app on the home tab and goes to the playlists, or on to the named one. */
    async openPlaylists(name?: string): Promise<void> {
      await page.goto(`${address}/home`)
      await page.getByRole("button", { name: "Playlists" }).tap()
      if (name === undefined) return
      await page.getByTestId(`trackPlayer.playlist.${name}`).tap()
      await page.getByRole("heading", { name }).waitFor()
    },
    track: (name: string) => page.getByTestId(`trackPlayer.track.${name}`).first(),
    heard: () => page.evaluate(() => window.music.heard),
    isSounding: () => page.evaluate(() => window.music.element?.paused === false),
    pressSystemButtons: (...actions: MediaSessionAction[]) =>
      page.evaluate(names => names.forEach(name => window.music.systemButtons[name]?.()), actions)
  }
}

/** Holds a finger on a row until it lifts, moves it to the height `y`, and lets go once `beforeDrop` has resolved. */
export async function dragTrack(
  page: Page,
  name: string,
  y: number,
  beforeDrop?: (touch: CDPSession) => Promise<unknown>
) {
  const row = page.getByTestId(`trackPlayer.track.${name}`)
  await row.tap({ trial: true })
  const box = (await row.boundingBox())!
  const from = box.y + box.height / 2
  const touch = await page.context().newCDPSession(page)
  await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x: 200, y: from }] })
  // Wait until the row is lifted, which renders a second copy of it.
  await row.nth(1).waitFor()
  for (let step = 1; step <= 10; step++) {
    const touchPoints = [{ x: 200, y: from + ((y - from) * step) / 10 }]
    await touch.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints })
  }
  await beforeDrop?.(touch)
  await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] })
  await touch.detach()
}

/** Runs in the page before the app, and records in `window.music` what the player does. */
export function observeMusic(): void {
  const music: Window["music"] = { heard: [], systemButtons: {} }
  window.music = music
  navigator.mediaSession.setActionHandler = (action, handler) => {
    music.systemButtons[action] = () => handler?.({ action })
  }
  window.Audio = new Proxy(Audio, {
    construct() {
      const element = document.createElement("audio")
      // Observe only the first audio element, which the player's engine creates when the app loads.
      if (music.element) return element
      music.element = element
      let isNew = false
      element.addEventListener("loadstart", () => (isNew = true))
      element.addEventListener("playing", () => {
        if (isNew) music.heard.push(navigator.mediaSession.metadata?.title ?? "")
        isNew = false
      })
      return element
    }
  })
}
