const { existsSync } = require("node:fs")
const { join } = require("node:path")

// Autolinking only finds the packages in package.json, and the worker's runtime is installed in phone/ instead.
const root = join(__dirname, "phone/node_modules/react-native-bare-kit")

module.exports = { dependencies: existsSync(root) ? { "react-native-bare-kit": { root } } : {} }
