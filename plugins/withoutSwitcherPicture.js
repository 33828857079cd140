const { withMainApplication } = require("expo/config-plugins")

const ON_CREATE = "super.onCreate()\n"

// Kotlin code that runs for every activity, because full-screen videos have one of their own.
const CALLBACKS = `    registerActivityLifecycleCallbacks(object : Application.ActivityLifecycleCallbacks {
      override fun onActivityCreated(activity: android.app.Activity, savedInstanceState: android.os.Bundle?) {
        if (android.os.Build.VERSION.SDK_INT >= android.os.Build.VERSION_CODES.TIRAMISU) {
          activity.setRecentsScreenshotEnabled(false)
        }
      }
      override fun onActivityStarted(activity: android.app.Activity) {}
      override fun onActivityResumed(activity: android.app.Activity) {}
      override fun onActivityPaused(activity: android.app.Activity) {}
      override fun onActivityStopped(activity: android.app.Activity) {}
      override fun onActivitySaveInstanceState(activity: android.app.Activity, outState: android.os.Bundle) {}
      override fun onActivityDestroyed(activity: android.app.Activity) {}
    })
`

/**
 * Keeps the app's content out of Android's app switcher. The app cannot cover itself in time, because it learns too late
 * that it has left the foreground. People can still take screenshots.
 */
module.exports = config =>
  withMainApplication(config, config => {
    const { contents } = config.modResults
    if (!contents.includes(ON_CREATE)) {
      throw new Error("MainApplication.kt has changed, and plugins/withoutSwitcherPicture.js no longer fits it.")
    }
    config.modResults.contents = contents.replace(ON_CREATE, ON_CREATE + CALLBACKS)
    return config
  })
