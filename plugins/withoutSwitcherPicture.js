const { withMainActivity } = require("expo/config-plugins")

const ON_CREATE = "super.onCreate(null)"

/**
 * Keeps the app's content out of Android's app switcher. The app cannot cover itself in time, because it learns too late
 * that it has left the foreground. People can still take screenshots.
 */
module.exports = config =>
  withMainActivity(config, config => {
    const { contents } = config.modResults
    if (!contents.includes(ON_CREATE)) {
      throw new Error("MainActivity.kt has changed, and plugins/withoutSwitcherPicture.js no longer fits it.")
    }
    config.modResults.contents = contents.replace(
      ON_CREATE,
      `${ON_CREATE}
    if (android.os.Build.VERSION.SDK_INT >= android.os.Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)`
    )
    return config
  })
