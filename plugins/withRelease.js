const { resolve } = require("node:path")
const { IOSConfig, withAppBuildGradle } = require("expo/config-plugins")
const { version: appVersion } = require("../package.json")
const { appId, appleTeamId, androidKeystore, androidKeyAlias } = require("../phone/release.json")

/**
 * Returns the number by which app stores tell whether an upload is newer. It grows with every version, because the parts
 * after the dots have three digits each.
 */
function buildNumberOf(version) {
  const parts = /^(\d{1,3})\.(\d{1,3})\.(\d{1,3})$/.exec(version)
  if (!parts)
    throw new Error(`The version in package.json must be like 1.10.0, with up to 999 in each part: ${version}`)
  const [major, minor, patch] = parts.slice(1).map(Number)
  return (major * 1000 + minor) * 1000 + patch
}

/**
 * Applies the version from package.json, and the identifiers and the signing that belong to whoever releases the app.
 * Those are in phone/release.json.
 */
module.exports = function withRelease(config, version = appVersion) {
  const buildNumber = buildNumberOf(version)
  config.version = version
  config.android = { ...config.android, package: appId, versionCode: buildNumber }
  config.ios = { ...config.ios, bundleIdentifier: appId, buildNumber: String(buildNumber) }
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
