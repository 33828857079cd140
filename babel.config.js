module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === "web")
  return {
    presets: [["babel-preset-expo", isWeb ? { worklets: false, reanimated: false } : {}]],
    // Phones need a string copy of each worklet for their UI thread. Web builds omit these copies to stay small.
    plugins: isWeb ? [["react-native-worklets/plugin", { omitNativeOnlyData: true }]] : []
  }
}
