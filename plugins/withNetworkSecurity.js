const withAndroidXml = require("./withAndroidXml")

/** Players and viewers read decrypted files from the worker's loopback server. Everything else needs TLS. */
const RELEASE = `<network-security-config>
  <base-config cleartextTrafficPermitted="false" />
  <domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="false">127.0.0.1</domain>
  </domain-config>
</network-security-config>`

/** The development server can have any address in the local network. */
const DEBUG = `<network-security-config>
  <base-config cleartextTrafficPermitted="true" />
</network-security-config>`

module.exports = config =>
  withAndroidXml(config, {
    attribute: "android:networkSecurityConfig",
    name: "network_security_config",
    sourceSets: { main: RELEASE, debug: DEBUG, debugOptimized: DEBUG }
  })
