const withAndroidXml = require("./withAndroidXml")

/**
 * Release builds allow cleartext only for the worker's loopback server, from which players and viewers read decrypted
 * files.
 */
const RELEASE = `<network-security-config>
  <base-config cleartextTrafficPermitted="false" />
  <domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="false">127.0.0.1</domain>
  </domain-config>
</network-security-config>`

/**
 * Debug builds allow cleartext everywhere, because the development server can have any address in the local network.
 */
const DEBUG = `<network-security-config>
  <base-config cleartextTrafficPermitted="true" />
</network-security-config>`

module.exports = config =>
  withAndroidXml(config, {
    attribute: "android:networkSecurityConfig",
    name: "network_security_config",
    sourceSets: { main: RELEASE, debug: DEBUG, debugOptimized: DEBUG }
  })
