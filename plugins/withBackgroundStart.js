const { withAppDelegate } = require("expo/config-plugins")

const FACTORY = "    reactNativeFactory = factory\n"
const NEXT_METHOD = "  // Linking API\n"

const START = `    // The scene that shows the app starts React Native, but a background task runs without one.
    DispatchQueue.main.asyncAfter(deadline: .now() + 1) {
      if !application.connectedScenes.isEmpty { return }
      factory.rootViewFactory.initializeReactHost(
        launchOptions: nil,
        bundleConfiguration: factory.bundleConfiguration,
        // Release builds have no default configuration.
        devMenuConfiguration: RCTDevMenuConfiguration.default() ?? RCTDevMenuConfiguration())
      NotificationCenter.default.addObserver(
        self,
        selector: #selector(AppDelegate.reportColorScheme),
        name: UIApplication.didBecomeActiveNotification,
        object: nil)
    }
`

const REPORT = `  /// Without a window, React Native could not read the colour scheme when it started.
  @objc private func reportColorScheme() {
    guard let traitCollection = window?.traitCollection else { return }
    NotificationCenter.default.post(
      name: Notification.Name("RCTUserInterfaceStyleDidChangeNotification"),
      object: nil,
      userInfo: ["traitCollection": traitCollection])
  }

`

/**
 * Lets iPhones run background tasks after the system has ended the app. A scene that connects later uses the React Native
 * that was started for the task.
 */
module.exports = config =>
  withAppDelegate(config, config => {
    const { contents } = config.modResults
    if (!contents.includes(FACTORY) || !contents.includes(NEXT_METHOD)) {
      throw new Error("AppDelegate.swift has changed, and plugins/withBackgroundStart.js no longer fits it.")
    }
    config.modResults.contents = contents.replace(FACTORY, FACTORY + START).replace(NEXT_METHOD, REPORT + NEXT_METHOD)
    return config
  })
