const { AndroidConfig } = require("expo/config-plugins")
const { used, blocked } = require("./androidPermissions.json")

const fullNames = permissions => Object.keys(permissions).map(name => `android.permission.${name}`)

/** Declares the permissions that the app uses, and removes those that packages or the template would add. */
module.exports = function withAndroidPermissions(config) {
  config = AndroidConfig.Permissions.withPermissions(config, fullNames(used))
  config.android.blockedPermissions = fullNames(blocked)
  return config
}
