const { withAppDelegate } = require("expo/config-plugins")

const IMPORT = "import React\n"
const NEXT_METHOD = "  // Linking API\n"

const METHODS = `  /// When the app locks, in milliseconds, or 0 without an app lock. JavaScript sets it.
  private var lockTime: Double { UserDefaults.standard.double(forKey: "lockTime") }
  private var switcherCovers: [UIView] = []

  public override func applicationWillResignActive(_ application: UIApplication) {
    super.applicationWillResignActive(application)
    if lockTime == 0 { return }
    for case let scene as UIWindowScene in application.connectedScenes {
      for window in scene.windows {
        let cover = UIView(frame: window.bounds)
        cover.autoresizingMask = [.flexibleWidth, .flexibleHeight]
        cover.backgroundColor = .systemBackground
        window.addSubview(cover)
        switcherCovers.append(cover)
      }
    }
  }

  public override func applicationDidBecomeActive(_ application: UIApplication) {
    super.applicationDidBecomeActive(application)
    switcherCovers.forEach { $0.removeFromSuperview() }
    switcherCovers = []
  }

  public override func applicationWillEnterForeground(_ application: UIApplication) {
    super.applicationWillEnterForeground(application)
    if lockTime == 0 || Date().timeIntervalSince1970 * 1000 <= lockTime { return }
    var presenter = window?.rootViewController
    while let presented = presenter?.presentedViewController {
      if presented is QLPreviewController {
        presenter?.dismiss(animated: false)
        return
      }
      presenter = presented
    }
  }

`

/**
 * On iPhones, the system's video player and document viewer lie above all views of React Native, and so above the app's
 * lock screen and its cover for the app switcher. While an app lock is set, this covers them too, and it closes the
 * document viewer when the app returns locked.
 */
module.exports = config =>
  withAppDelegate(config, config => {
    const { contents } = config.modResults
    if (!contents.includes(IMPORT) || !contents.includes(NEXT_METHOD) || contents.includes("applicationWill")) {
      throw new Error("AppDelegate.swift has changed, and plugins/withSwitcherCover.js no longer fits it.")
    }
    config.modResults.contents = contents
      .replace(IMPORT, `import QuickLook\n${IMPORT}`)
      .replace(NEXT_METHOD, METHODS + NEXT_METHOD)
    return config
  })
