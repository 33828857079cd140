module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === "web")
  return {
    presets: [["babel-preset-expo", isWeb ? { worklets: false, reanimated: false } : {}]],
    // Phones need a string copy of each worklet for their UI thread. Web builds omit these copies to stay small.
    plugins: isWeb ? [["react-native-worklets/plugin", { omitNativeOnlyData: true }], keepTagParsersTogether] : []
  }
}

/**
 * The reader of audio tags loads each of its parsers with import(). The bundler would make a script of each and put
 * the code that they share into the app's first script. This keeps all of them in the reader's own script.
 */
const keepTagParsersTogether = ({ template }) => ({
  visitor: {
    CallExpression(path, { filename }) {
      if (path.node.callee.type !== "Import" || !filename.includes("music-metadata")) return
      path.replaceWith(template.expression.ast`Promise.resolve(require(${path.node.arguments[0]}))`)
    }
  }
})
