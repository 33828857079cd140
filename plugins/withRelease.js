const { resolve } = require("node:path")
const { IOSConfig, withAppBuildGradle } = require("expo/config-plugins")
const { appId, appleTeamId, androidKeystore, androidKeyAlias } = require("../phone/release.json")

/** Applies the identifiers and the signing that belong to whoever releases the app. They are in phone/release.json. */
module.exports = function withRelease(config) {
  config.android = { ...config.android, package: appId }
  config.ios = { ...config.ios, bundleIdentifier: appId }
  // Expo's own `appleTeamId` setting leaves out the share extension. Plugins change the Xcode project in reverse order, so
  // this one must come first to find all targets.
  if (appleTeamId) config = IOSConfig.DevelopmentTeam.withDevelopmentTeam(config, { appleTeamId })
  // Without a keystore, release builds keep the template's debug key, which no app store accepts.
  if (!androidKeystore) return config
  return withAppBuildGradle(config, config => {
    config.modResults.contents += `
android {
    signingConfigs {
        release {
            storeFile file(${JSON.stringify(resolve(config.modRequest.projectRoot, androidKeystore))})
            storePassword System.getenv("ORVEX_KEYSTORE_PASSWORD")
            keyAlias ${JSON.stringify(androidKeyAlias)}
            keyPassword System.getenv("ORVEX_KEYSTORE_PASSWORD")
        }
    }
    buildTypes.release.signingConfig = signingConfigs.release
}
`
    return config
  })
}
