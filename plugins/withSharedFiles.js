const { readFileSync, writeFileSync } = require("node:fs")
const { join } = require("node:path")
const { withDangerousMod, withMainActivity, withPlugins } = require("expo/config-plugins")
const { appGroup } = require("../phone/release.json")

const MAX_FILES = 100

const SHARING = {
  ios: {
    enabled: true,
    appGroupId: appGroup,
    activationRule: {
      supportsImageWithMaxCount: MAX_FILES,
      supportsMovieWithMaxCount: MAX_FILES,
      supportsFileWithMaxCount: MAX_FILES
    }
  },
  android: { enabled: true, singleShareMimeTypes: ["*/*"], multipleShareMimeTypes: ["*/*"] }
}

const CLASS_START = "class MainActivity : ReactActivity() {\n"
const ON_CREATE = "super.onCreate(null)"

// Kotlin code that runs before expo-sharing reads the intent. Android hands a recreated activity the intent that first
// opened the app, and the files of that share would be listed again. After a crash or an update of the app, there is no
// saved state, but the list of recent apps still starts it with that intent.
const READ_INTENT = `keepOnlyFiles(intent)
    val isFromRecentApps = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) setIntent(android.content.Intent())
    `

// Kotlin code that reduces a share to its files. Without it, expo-sharing treats every "text/plain" share as a text, so
// it drops a .txt file and fetches a web address.
const METHODS = `  override fun onNewIntent(intent: android.content.Intent) {
    keepOnlyFiles(intent)
    super.onNewIntent(intent)
  }

  private fun keepOnlyFiles(intent: android.content.Intent?) {
    if (intent != null && intent.action == android.content.Intent.ACTION_SEND && intent.type == "text/plain") {
      intent.setType("application/octet-stream")
    }
  }

`

/** Shows the app's name in the share sheet. Must be added before expo-sharing, because plugins run in reverse order. */
const withExtensionName = config =>
  withDangerousMod(config, [
    "ios",
    config => {
      const path = join(config.modRequest.platformProjectRoot, "expo-sharing-extension/Info.plist")
      const name = /(<key>CFBundleDisplayName<\/key>\s*<string>)[^<]*/
      const plist = readFileSync(path, "utf8")
      if (!name.test(plist))
        throw new Error("The share extension has changed, and plugins/withSharedFiles.js no longer fits it.")
      writeFileSync(path, plist.replace(name, `$1${config.name}`))
      return config
    }
  ])

/** Lets other apps share files, and nothing but files, with this one. */
module.exports = config =>
  withMainActivity(withPlugins(config, [withExtensionName, ["expo-sharing", SHARING]]), config => {
    const { contents } = config.modResults
    if (contents.includes("keepOnlyFiles")) return config
    if (!contents.includes(CLASS_START) || !contents.includes(ON_CREATE) || contents.includes("onNewIntent")) {
      throw new Error("MainActivity.kt has changed, and plugins/withSharedFiles.js no longer fits it.")
    }
    config.modResults.contents = contents
      .replace(ON_CREATE, READ_INTENT + ON_CREATE)
      .replace(CLASS_START, CLASS_START + METHODS)
    return config
  })
