const { mkdirSync, writeFileSync } = require("node:fs")
const { join } = require("node:path")
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require("expo/config-plugins")

/** Writes an XML resource for each given source set, and points an attribute of <application> at it. */
module.exports = function withAndroidXml(config, { attribute, name, sourceSets }) {
  config = withAndroidManifest(config, config => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults).$[attribute] = `@xml/${name}`
    return config
  })
  return withDangerousMod(config, [
    "android",
    config => {
      for (const [sourceSet, xml] of Object.entries(sourceSets)) {
        const folder = join(config.modRequest.platformProjectRoot, "app/src", sourceSet, "res/xml")
        mkdirSync(folder, { recursive: true })
        writeFileSync(join(folder, `${name}.xml`), `<?xml version="1.0" encoding="utf-8"?>\n${xml}\n`)
      }
      return config
    }
  ])
}
