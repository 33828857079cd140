const withAndroidXml = require("./withAndroidXml")

const DOMAINS = ["root", "file", "database", "sharedpref"].flatMap(domain => [domain, `device_${domain}`])

const excludes = [...DOMAINS, "external"].map(domain => `    <exclude domain="${domain}" path="." />`).join("\n")

const RULES = `<data-extraction-rules>
  <cloud-backup>
${excludes}
  </cloud-backup>
  <device-transfer>
${excludes}
  </device-transfer>
</data-extraction-rules>`

/** Since Android 12, `allowBackup: false` no longer keeps decrypted files out of the transfer to a new phone. */
module.exports = config =>
  withAndroidXml(config, {
    attribute: "android:dataExtractionRules",
    name: "data_extraction_rules",
    sourceSets: { main: RULES }
  })
