const { IOSConfig, withXcodeProject } = require("expo/config-plugins")
const locales = require("./permissionTexts.json")

/**
 * Adds the texts of the iOS permission dialogs in every language of the app. Expo's `locales` setting would also copy
 * them into the web bundle and the Android resources. This plugin must come before those that set default texts.
 */
module.exports = function withPermissionTexts(config) {
  config.ios = { ...config.ios, infoPlist: { ...config.ios?.infoPlist, ...locales.en } }
  return withXcodeProject(config, async config => {
    const { projectRoot } = config.modRequest
    config.modResults = await IOSConfig.Locales.setLocalesAsync(
      { locales },
      { projectRoot, project: config.modResults }
    )
    return config
  })
}
