/*
 * Shows logos, file and folder icons at three sizes, avatars and a cached picture. Logos and icons
 * are drawn at once; the samples that need a URL of a bundled asset wait until the worker and the
 * assets have finished starting. The cached picture then reports its natural size or its failure,
 * and either one is printed below it.
 */
import { useEffect, useState } from "react"
import { View } from "react-native"
import { assets } from "@/core/services/assets"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { Avatar } from "../../avatar"
import { CachedImage } from "../../cachedImage"
import { ColoredFolderSVGIcon, FileNameToSVGIcon } from "../../fileIcons/fileIcons"
import { Logo } from "../../logo"
import { Text } from "../../text"
import { Sample, Samples } from "../samples"

/**
 * The first name has no extension; the others have one each. The names are also React keys, so
 * none may occur twice.
 */
const FILES = "a a.txt a.pdf a.zip a.mp3 a.ts a.exe a.ppt a.ipa a.apk a.iso a.jpg a.mp4 a.doc a.xls a.psd a.cad".split(
  " "
)
/**
 * `undefined` draws the folder without a chosen colour and gets the key "none". The last entry is
 * a hex value beside the named colours.
 */
const COLORS = [undefined, "blue", "gray", "green", "purple", "red", "#ABCDEF"]

export default function Pictures() {
  // Set when both starts have succeeded or as soon as one has failed, because `finally` runs
  // either way. It guards the calls of `assets.uri` in the samples below, so keep any new use of
  // an asset URL behind it.
  const [ready, setReady] = useState(false)
  // Holds either the dimensions, such as "640 × 480", or the text passed to onFailure; it is empty
  // until one of the two callbacks runs.
  const [size, setSize] = useState("")
  // The empty dependency list starts the worker once for each mount, not on each render.
  useEffect(() => {
    // Local files only have URLs once the worker is running.
    void Promise.all([nodeWorker.start(), assets.initialize()]).finally(() => setReady(true))
  }, [])
  // Each width draws the full set of icons again, in a block keyed by that width. The third avatar
  // points to a picture that does not exist, to show what is drawn in its place.
  return (
    <Samples>
      <View className="flex-row items-end gap-4">
        <Logo size={96} />
        <Logo size={56} />
      </View>
      {[72, 36, 24].map(width => (
        <View key={width} className="flex-row flex-wrap gap-4">
          {FILES.map(name => (
            <FileNameToSVGIcon key={name} name={name} width={width} height={width} />
          ))}
          {COLORS.map(color => (
            <ColoredFolderSVGIcon key={color ?? "none"} color={color} width={width} height={width} />
          ))}
        </View>
      ))}
      {ready ? (
        <Sample title="Avatars: a picture, none, a broken one">
          <View className="flex-row gap-4">
            <Avatar source={{ uri: assets.uri.images.audio_fallback() }} />
            <Avatar />
            <Avatar source={{ uri: "/missing.png" }} style={{ width: 72, height: 72 }} />
          </View>
        </Sample>
      ) : null}
      {ready ? (
        <Sample title="Picture, with its natural size">
          <CachedImage
            source={{ uri: assets.uri.images.audio_fallback() }}
            className="h-32 w-full rounded-2xl bg-card"
            resizeMode="contain"
            onSuccess={({ width, height }) => setSize(`${width} × ${height}`)}
            onFailure={setSize}
          />
          <Text>{size}</Text>
        </Sample>
      ) : null}
    </Samples>
  )
}
