/*
 * Guards the committed Android and iOS projects against settings that a regenerated project, a
 * changed dependency or a manual edit could lose. Most tests build nothing: they read project
 * files and installed packages as text or XML and match patterns, in which the order of the code
 * often counts. The others run Expo's prebuild in a temporary folder, git or autolinking, and one
 * needs the packed worker's bundle in phone/build. Paths are relative to the root of the
 * repository, and a missing file fails its test because reading it throws.
 */
import { execFileSync } from "node:child_process"
import { existsSync, readdirSync, readFileSync, statSync } from "node:fs"
import { cp, mkdtemp, readFile, rm, symlink, writeFile } from "node:fs/promises"
import { createRequire } from "node:module"
import { tmpdir } from "node:os"
import { join, relative, resolve } from "node:path"
import { DomUtils, parseDocument } from "htmlparser2"
import { expect, test } from "vitest"
import permissions from "../../plugins/androidPermissions.json"
import { PHONE, ROOT } from "../../scripts/run.mjs"
import { LANGUAGES } from "@/locales/resources"

type Plugin = (config: object, version: string) => { android: { versionCode: number } }

const MAIN = "android/app/src/main"
const MANIFEST = `${MAIN}/AndroidManifest.xml`

const read = (path: string) => readFileSync(resolve(ROOT, path), "utf8")
/**
 * XML mode keeps upper and lower case in names and accepts self-closing tags, which HTML parsing
 * would not. Elements are found at any depth.
 */
const elements = (path: string, tag: string) =>
  DomUtils.getElementsByTagName(tag, parseDocument(read(path), { xmlMode: true }))

/**
 * Read while the module loads, so a manifest without this element fails the whole file and not
 * just one test.
 */
const application = elements(MANIFEST, "application")[0]!.attribs

/** Returns the path of the XML resource that an attribute of <application> points at. */
function resource(attribute: string): string {
  // Fails with a readable message before the next line would break on a missing attribute.
  expect(application).toHaveProperty(attribute)
  return `${MAIN}/res/${application[attribute]!.slice(1)}.xml`
}

test("a release build for Android allows cleartext only on the loopback address, and trusts no extra certificate", () => {
  const config = resource("android:networkSecurityConfig")
  expect(elements(config, "base-config")[0]?.attribs).toEqual({ cleartextTrafficPermitted: "false" })
  // The whole list is compared, so a second domain fails as well as a different one.
  expect(elements(config, "domain").map(domain => DomUtils.textContent(domain))).toEqual(["127.0.0.1"])
  expect(elements(config, "trust-anchors")).toEqual([])
  // A key that begins with NSAllowsArbitraryLoads may be present as long as it is not true, but
  // exception domains may not occur at all.
  expect(read("ios/Orvex/Info.plist")).not.toMatch(/NSAllowsArbitraryLoads\w*<\/key>\s*<true|NSExceptionDomains/)
})

test.each(["cloud-backup", "device-transfer"])(
  "Android's backup rules keep all of the app's data out of a %s",
  kind => {
    expect(application["android:allowBackup"]).toBe("false")
    // Only the section of this kind is searched. If it is absent, the list is empty and the last
    // check fails.
    const rules = DomUtils.getElementsByTagName("exclude", elements(resource("android:dataExtractionRules"), kind))
    // An exclusion counts only if its path is ".", the whole domain. One for a single subfolder
    // would leave the rest in the backup.
    const excluded = rules.filter(({ attribs }) => attribs.path === ".").map(({ attribs }) => attribs.domain)
    expect(excluded).toEqual(expect.arrayContaining(["root", "file", "database", "sharedpref", "external"]))
  }
)

test("neither the app nor a linked package asks for an Android permission without a listed reason", () => {
  // Reads both tags that can request a permission. The usual prefix is cut off, so
  // "android.permission.CAMERA" becomes "CAMERA", while a permission with another prefix keeps its
  // full name.
  const declared = (manifest: string) =>
    ["uses-permission", "uses-permission-sdk-23"]
      .flatMap(tag => elements(manifest, tag))
      .map(({ attribs }) => ({
        name: attribs["android:name"]!.replace("android.permission.", ""),
        isRemoval: attribs["tools:node"] === "remove"
      }))
  // An entry marked "remove" in the app's own manifest also takes the permission out of what
  // packages contribute when Gradle merges the manifests. Such names therefore need no reason,
  // whichever package asks for them.
  const removed = declared(MANIFEST).flatMap(({ name, isRemoval }) => (isRemoval ? [name] : []))
  const packages = linkedManifests()
  const unexplained = [MANIFEST, ...packages].flatMap(manifest =>
    declared(manifest)
      .filter(({ name }) => !(name in permissions.used) && !removed.includes(name))
      .map(({ name }) => `${name} in ${manifest}`)
  )

  // Each entry names the permission and the manifest that asks for it, so a failure shows which
  // package to look at.
  expect(unexplained).toEqual([])
  expect(removed).toEqual(expect.arrayContaining(["RECORD_AUDIO", "SYSTEM_ALERT_WINDOW"]))
  // The checked packages include an Expo module and the worker's runtime, which is linked although it is installed in
  // phone/.
  expect(packages.join()).toMatch(/expo-image-picker.*phone\/node_modules\/react-native-bare-kit/)
})

test("every iOS permission dialog has its own text in every language", () => {
  // Languages whose iOS folder has another name than their code in the app. The others use their
  // code unchanged.
  const folders: Record<string, string> = { no: "nb", zh: "zh-Hans" }
  const project = read("ios/Orvex.xcodeproj/project.pbxproj")
  const dialogs = [...read("ios/Orvex/Info.plist").matchAll(/<key>(\w+UsageDescription)<\/key>\s*<string>(.*)</g)]
  const missing = LANGUAGES.flatMap(language => {
    const file = `${folders[language] ?? language}.lproj/InfoPlist.strings`
    // A file that the Xcode project does not mention counts as empty, so all of its language's
    // dialogs are reported.
    const texts = project.includes(file) ? read(`ios/Orvex/Supporting/${file}`) : ""
    return dialogs
      .filter(([, key, english]) => {
        const text = new RegExp(`^${key} = "([^"]+)";$`, "m").exec(texts)?.[1]
        // English must repeat the text of Info.plist, and every other language must differ from
        // it. A German text that was left in English gives true !== false and is reported.
        return text === undefined || (text === english) !== (language === "en")
      })
      .map(([, key]) => `${key} in ${language}`)
  })

  // Without this, a pattern that no longer finds any dialog would let the next check pass on
  // nothing.
  expect(dialogs).not.toEqual([])
  expect(missing).toEqual([])
})

test("the app receives shared files, text files among them, but no texts or web addresses", () => {
  expect(
    read("ios/expo-sharing-extension/Info.plist")
      .match(/(?<=NSExtensionActivationSupports)\w+/g)
      ?.sort()
  ).toEqual(["File", "Image", "Movie"].map(kind => `${kind}WithMaxCount`))
  // The intent must be filtered before the calls to the superclass, in which expo-sharing reads it.
  expect(mainSource("MainActivity.kt")).toMatch(
    /keepOnlyFiles\(intent\)[^}]*super\.onNewIntent[^]*keepOnlyFiles\(intent\)[^}]*super\.onCreate/
  )
})

test("a share does not count again when Android recreates the activity or starts it from the recent apps", () => {
  // The pattern allows no closing brace between the replaced intent and super.onCreate, so both
  // stay in one block and the old share is gone before the superclass runs.
  expect(mainSource("MainActivity.kt")).toMatch(
    /FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0\s+if \(savedInstanceState != null \|\| isFromRecentApps\) setIntent\(android\.content\.Intent\(\)\)\s[^}]*super\.onCreate/
  )
})

test("the share sheet shows the app's name", () => {
  expect(read("ios/expo-sharing-extension/Info.plist")).toMatch(
    /<key>CFBundleDisplayName<\/key>\s*<string>Orvex<\/string>/
  )
})

test("iOS does not ask at each start which photos the app may see", () => {
  expect(read("ios/Orvex/Info.plist")).toMatch(/PHPhotoLibraryPreventAutomaticLimitedAccessAlert<\/key>\s*<true/)
})

test("all targets of the iOS project are signed by the same team", async () => {
  // The committed settings name no team, so generate the project again with one.
  const folder = await mkdtemp(join(tmpdir(), "orvex-release-"))
  try {
    // These are the inputs of the generator. The ios folder is left out, so the project comes
    // entirely from the configuration and not from the committed one.
    for (const path of ["app.json", "app.config.js", "package.json", "plugins", "assets", "phone/release.json"]) {
      await cp(join(ROOT, path), join(folder, path), { recursive: true })
    }
    const release = JSON.parse(read("phone/release.json")) as object
    // Only the copy receives the team; the committed release.json stays as it is.
    await writeFile(join(folder, "phone/release.json"), JSON.stringify({ ...release, appleTeamId: "TEAM123456" }))
    await symlink(join(ROOT, "node_modules"), join(folder, "node_modules"))
    // Keeps the command from asking questions, using the network or stopping at uncommitted
    // changes.
    const env = { ...process.env, CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1", EXPO_NO_GIT_STATUS: "1" }
    execFileSync("npx", ["expo", "prebuild", "--no-install", "-p", "ios"], { cwd: folder, env, stdio: "pipe" })
    const project = await readFile(join(folder, "ios/Orvex.xcodeproj/project.pbxproj"), "utf8")
    // Gives undefined instead of 0 when nothing matches, which fails the checks below just the
    // same.
    const count = (setting: RegExp) => project.match(setting)?.length
    // The app and the share extension have a debug and a release configuration each.
    expect(count(/DEVELOPMENT_TEAM = "?TEAM123456/g)).toBe(4)
    // Together with the line above, this shows that no configuration lacks the team: there are
    // four bundle identifiers and four teams.
    expect(count(/PRODUCT_BUNDLE_IDENTIFIER =/g)).toBe(4)
  } finally {
    // Runs after a failure too. Removing the folder deletes the link to node_modules, not the
    // packages behind it.
    await rm(folder, { recursive: true, force: true })
  }
})

test("a release for Android contains only the processor types that phones have", () => {
  // Anchored at both ends of the line, so an additional type such as x86_64 fails.
  expect(read("android/gradle.properties")).toMatch(/^reactNativeArchitectures=armeabi-v7a,arm64-v8a$/m)
})

test("the worker's runtime is compiled against the same Android version as the app", () => {
  expect(read("phone/node_modules/react-native-bare-kit/android/build.gradle")).toMatch(
    /^\s*compileSdk rootProject\.ext\.compileSdkVersion$/m
  )
})

test("packages with a patch are compiled from their patched sources", () => {
  // A patch file is named after its package, so "expo-image-picker.patch" gives a name that also
  // serves as a path below node_modules.
  const names = readdirSync(join(PHONE, "patches")).map(file => file.replace(/\.patch$/, ""))
  // Tells for each platform whether a package ships compiled code, which would be linked in place
  // of the patched sources.
  const isPrebuilt = {
    android: (name: string) => {
      const config = `node_modules/${name}/expo-module.config.json`
      return existsSync(resolve(ROOT, config)) && read(config).includes('"publication"')
    },
    ios: (name: string) => existsSync(resolve(ROOT, `node_modules/${name}/prebuilds`))
  }
  for (const name of names) {
    // Checking the reverse patch changes no file and succeeds only if the patch is applied at
    // present. Otherwise git exits with an error and execFileSync throws.
    execFileSync("git", ["apply", "--reverse", "--check", join(PHONE, `patches/${name}.patch`)], { cwd: ROOT })
  }
  expect(names).toEqual(expect.arrayContaining(["expo-image-picker", "expo-modules-core"]))
  for (const platform of ["android", "ios"] as const) {
    // A patch concerns a platform if it touches that platform's folder in the package, so one for
    // JavaScript alone requires no build from source.
    const patched = names.filter(name => read(`phone/patches/${name}.patch`).includes(`/${name}/${platform}/`))
    // Arrays must match in full here, so a superfluous package in the list fails, as does a
    // different order.
    expect(autolinking("resolve", platform)).toMatchObject({
      configuration: { buildFromSource: patched.filter(isPrebuilt[platform]) }
    })
  }
})

test("Android's app switcher shows no picture of any of the app's activities", () => {
  expect(mainSource("MainApplication.kt")).toMatch(
    /super\.onCreate\(\)\s*registerActivityLifecycleCallbacks[^]*onActivityCreated[^}]*setRecentsScreenshotEnabled\(false\)/
  )
})

test("an iPhone's app delegate covers the system's own screens from the time that JavaScript stores", () => {
  // JavaScript and Swift share nothing but this key, so renaming it on one side alone would leave
  // the app delegate without the time.
  expect(read("src/device/lockTime.ts")).toContain("Settings.set({ lockTime:")
  expect(read("ios/Orvex/AppDelegate.swift")).toMatch(
    /import QuickLook[^]*double\(forKey: "lockTime"\)[^]*applicationWillResignActive[^]*addSubview\(cover\)/
  )
})

test("an iPhone shows the app in a scene, and starts it without one for a background task", () => {
  const scene = "EXExpoAppSceneDelegate"
  expect(read("ios/Orvex/Info.plist")).toMatch(new RegExp(`UISceneDelegateClassName</key>\\s*<string>${scene}<`))
  // Info.plist refers to the class by its Objective-C name, so that name must still exist in the
  // installed Expo package.
  expect(read("node_modules/expo/ios/AppDelegates/ExpoAppSceneDelegate.swift")).toContain(`@objc(${scene})`)
  const appDelegate = read("ios/Orvex/AppDelegate.swift")
  expect(appDelegate).toMatch(
    /ExpoReactNativeFactoryProvider \{[^]*reactNativeFactory = factory\s[^}]*connectedScenes\.isEmpty[^]*initializeReactHost/
  )
  expect(appDelegate).not.toContain("startReactNative")

  // Nothing compiles the app delegate here, so look for what it uses in React Native's sources.
  expect(read("node_modules/react-native/Libraries/AppDelegate/RCTRootViewFactory.h")).toMatch(
    /initializeReactHostWithLaunchOptions:[^;]*\sbundleConfiguration:[^;]*\sdevMenuConfiguration:[^:]*;/
  )
  const constants = read("node_modules/react-native/React/Base/RCTConstants.m")
  // The match includes the quotes, so "RCTSomething" in Swift is looked up as @"RCTSomething", the
  // way Objective-C writes a string.
  for (const [name] of appDelegate.matchAll(/"(RCT\w+|traitCollection)"/g)) expect(constants).toContain(`@${name}`)
})

test("each release has a higher build number, the same on both phones and in the share extension", () => {
  // The plugin is loaded with require, relative to this file, and called with an empty
  // configuration, since only the version code matters here.
  const withRelease = createRequire(import.meta.url)("../../plugins/withRelease.js") as Plugin
  // Listed from the oldest to the newest. Going from 1.9.9 to 1.10.0 catches a number that is
  // built by comparing or joining digits carelessly.
  const numbers = ["0.0.1", "0.9.12", "1.0.0", "1.9.9", "1.10.0", "2.0.0", "999.999.999"].map(
    version => withRelease({}, version).android.versionCode
  )
  // The set drops duplicates and the sort is numeric, so equality means that each number is
  // strictly higher than the one before.
  expect(numbers).toEqual([...new Set(numbers)].sort((one, other) => one - other))
  // Google Play accepts no higher number.
  expect(numbers.at(-1)).toBeLessThanOrEqual(2_100_000_000)
  // A version with a suffix must be refused with a message that names it.
  expect(() => withRelease({}, "1.2.0-beta.1")).toThrow("1.2.0-beta.1")

  const { version } = JSON.parse(read("package.json")) as { version: string }
  const number = withRelease({}, version).android.versionCode
  const gradle = read("android/app/build.gradle")
  expect(gradle).toMatch(new RegExp(`^\\s*versionCode ${number}\\s*versionName "${version}"$`, "m"))
  const plist = read("ios/Orvex/Info.plist")
  expect(plist).toMatch(new RegExp(`<key>CFBundleShortVersionString</key>\\s*<string>${version}</string>`))
  expect(plist).toMatch(new RegExp(`<key>CFBundleVersion</key>\\s*<string>${number}</string>`))
  // The extension's Info.plist refers to these settings, which its debug and its release configuration have.
  const project = read("ios/Orvex.xcodeproj/project.pbxproj")
  // Splitting gives one piece more than there are matches, so three pieces mean exactly two
  // settings.
  expect(project.split(`CURRENT_PROJECT_VERSION = "${number}";`)).toHaveLength(3)
  expect(project.split(`MARKETING_VERSION = ${version};`)).toHaveLength(3)
})

test("every native add-on that the packed worker loads is linked, in the same version, and none is empty", () => {
  const runtime = join(PHONE, "node_modules/react-native-bare-kit")
  // Takes the file names that follow "linked:" in the bundle. An Android library must exist once
  // for each processor type, and "name.framework" is looked up as "name.xcframework".
  const addons = read("phone/build/worker.bundle.json").match(/(?<=linked:)[\w.-]+\.(so|framework)/g) ?? []
  // On Android, bare-posix resolves to a script that loads no add-on.
  const paths = addons
    .filter(name => !name.startsWith("libbare-posix."))
    .flatMap(name =>
      name.endsWith(".so")
        ? ["armeabi-v7a", "arm64-v8a"].map(processor => `android/src/main/addons/${processor}/${name}`)
        : `ios/addons/${name.replace(/framework$/, "xcframework")}`
    )
  // Fails if the bundle names no add-on at all, in which case the next check would prove nothing.
  expect(paths).not.toEqual([])
  expect(paths.filter(path => !existsSync(join(runtime, path)))).toEqual([])

  // Covers every file in the add-on folders, not only those that the worker loads.
  const emptyFiles = ["android/src/main/addons", "ios/addons"]
    .flatMap(folder => readdirSync(join(runtime, folder), { recursive: true, withFileTypes: true }))
    .filter(entry => entry.isFile())
    .map(({ parentPath, name }) => relative(runtime, join(parentPath, name)))
    .filter(path => statSync(join(runtime, path)).size === 0)
  expect(emptyFiles).toEqual([])
})

function mainSource(name: string): string {
  // Searches by the end of the path, so that callers need not know the folder of the Kotlin
  // package.
  const sources = readdirSync(join(ROOT, MAIN), { recursive: true, encoding: "utf8" })
  return read(`${MAIN}/${sources.find(path => path.endsWith(name))}`)
}

/** Asks autolinking for the packages whose manifests Gradle will merge into the app's. */
function linkedManifests(): string[] {
  // Asks both commands, since each can report packages that the other does not. Matching the JSON
  // as text finds the source folders however deeply they are nested.
  const sourceFolders = ["resolve", "react-native-config"].flatMap(
    command => JSON.stringify(autolinking(command)).match(/(?<="sourceDir":")[^"]+/g) ?? []
  )
  // Packages without src/main are passed over, and variants whose names merely begin with
  // AndroidManifest are included.
  return sourceFolders
    .map(folder => join(folder, "src/main"))
    .filter(folder => existsSync(folder))
    .flatMap(folder =>
      readdirSync(folder)
        .filter(name => name.startsWith("AndroidManifest"))
        .map(name => relative(ROOT, join(folder, name)))
    )
}

/**
 * Runs the command line tool in the repository's root and parses its output. An exit with an error
 * throws, so a test cannot go on with partial results.
 */
const autolinking = (command: string, platform = "android"): unknown =>
  JSON.parse(
    execFileSync("npx", ["expo-modules-autolinking", command, "-p", platform, "--json"], {
      cwd: ROOT,
      encoding: "utf8"
    })
  )
