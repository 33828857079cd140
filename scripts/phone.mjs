import { spawnSync } from "node:child_process"
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs"
import { homedir } from "node:os"
import { join } from "node:path"
import { install, installPhoneRuntime } from "./install.mjs"
import { PHONE, ROOT, run, stop } from "./run.mjs"

// node scripts/phone.mjs android|ios [options of "expo run"]    builds the app and starts it on a device
// node scripts/phone.mjs prepare                                 stops before the native build, for both phones

const RUNTIME = join(PHONE, "node_modules/react-native-bare-kit")
const PATCHES = join(PHONE, "patches")
const ADDON_FOLDERS = { android: "android/src/main/addons", ios: "ios/addons" }
const ANDROID_SDK_FOLDERS = ["Android/Sdk", "Library/Android/sdk", "AppData/Local/Android/Sdk"]

const [target = "", ...options] = process.argv.slice(2)
if (!["android", "ios", "prepare"].includes(target)) stop("Name the phone to build for: android or ios.")

await install()
await installPhoneRuntime()
alignRuntime()
patchPackages()
// The worker's packer is imported late, because it needs the packages that were just installed.
const { packWorker } = await import("./phoneWorker.mjs")

if (target === "prepare") {
  await Promise.all([packWorker(), prebuild("all"), linkAddons("android"), linkAddons("ios")])
} else {
  process.stdout.write("Packing the worker and generating the native project.\n")
  await Promise.all([packWorker(), prebuild(target), linkAddons(target)])
  const missing = target === "android" ? missingForAndroid() : missingForIOS()
  if (missing) stop(`Everything is ready for the native build, which needs ${missing} (see docs/phones.md).`)
  // Gradle does not look for the SDK in its default folders.
  const env = target === "android" ? { ...process.env, ANDROID_HOME: androidSDK() } : process.env
  // Expo asks questions and reads keys, so it gets the terminal's input.
  process.exit(
    spawnSync("npx", ["expo", `run:${target}`, ...options], { cwd: ROOT, stdio: "inherit", env }).status ?? 1
  )
}

/** Generates the native projects from scratch, using the template that comes with the installed Expo. */
async function prebuild(platform) {
  const env = { CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1", EXPO_NO_GIT_STATUS: "1" }
  const code = await run("npx", ["expo", "prebuild", "--clean", "--no-install", "-p", platform], { quiet: true, env })
  if (code !== 0) stop("The native project could not be generated: see the messages above.")
}

/** The worker's runtime names an old Android version to compile against, which newer libraries of the app can refuse. */
function alignRuntime() {
  const path = join(RUNTIME, "android/build.gradle")
  const gradle = readFileSync(path, "utf8").replace(/compileSdk \d+/, "compileSdk rootProject.ext.compileSdkVersion")
  if (!gradle.includes("ext.compileSdkVersion")) stop(`${path} has changed, and scripts/phone.mjs no longer fits it.`)
  writeFileSync(path, gradle)
}

/** Mends faults in the native code of packages. A prebuilt package also needs an entry in `buildFromSource`. */
function patchPackages() {
  for (const name of readdirSync(PATCHES)) {
    const apply = (...options) => works("git", "apply", ...options, join(PATCHES, name))
    const isApplied = apply("--reverse", "--check")
    if (isApplied || apply()) continue
    stop(`phone/patches/${name} does not fit the installed package. Run "npm ci", or adapt the patch to a new version.`)
  }
}

/** Copies the native parts of the worker's modules to where Gradle and CocoaPods pick them up. */
async function linkAddons(platform) {
  // Delete the old add-ons first: their file names contain versions, so they would not be overwritten.
  rmSync(join(RUNTIME, ADDON_FOLDERS[platform]), { recursive: true, force: true })
  const code = await run(process.execPath, [join(RUNTIME, platform, "link.mjs")], { quiet: true })
  if (code !== 0) stop("The worker's native add-ons could not be linked: see the messages above.")
}

function androidSDK() {
  const { ANDROID_HOME, ANDROID_SDK_ROOT } = process.env
  const folders = [ANDROID_HOME, ANDROID_SDK_ROOT, ...ANDROID_SDK_FOLDERS.map(folder => join(homedir(), folder))]
  return folders.find(folder => folder && existsSync(folder))
}

function missingForAndroid() {
  const { JAVA_HOME } = process.env
  return [
    !androidSDK() && "the Android SDK, named by ANDROID_HOME",
    !works(JAVA_HOME ? join(JAVA_HOME, "bin/java") : "java", "-version") && "JDK 17 or newer"
  ]
    .filter(Boolean)
    .join(" and ")
}

function missingForIOS() {
  return [!works("xcodebuild", "-version") && "a Mac with Xcode", !works("pod", "--version") && "CocoaPods"]
    .filter(Boolean)
    .join(" and ")
}

function works(command, ...args) {
  return spawnSync(command, args, { cwd: ROOT, stdio: "ignore" }).status === 0
}
